import { act, fireEvent, screen } from '@testing-library/react-native';

import { texts } from '../../../sandbox/texts';
import { PASSWORD } from '../../../sandbox/world/customers';
import { draw } from '../../components/testing';
import { LOST, scriptedApp, until as waitUntil } from '../../data/scripted/app';
import { dispatch, getState } from '../../store';
import { forgotPasswordOtp, validateEmailForgotPassword } from './forgottenPassword';
import { loginPressed } from './loginActions';
import TavroLogin from './screens/TavroLogin';

const { en } = texts;
const app = scriptedApp();
const { told } = app;

beforeEach(() => app.configure());

it('signs in with a name that is right once its field was left', async () => {
  draw(<TavroLogin />, app);
  const name = screen.getByLabelText(en.tavro_login_email);
  const button = () => screen.getByRole('button', { name: en.tavro_login_main_button });
  fireEvent.changeText(screen.getByLabelText(en.tavro_login_password), PASSWORD);
  fireEvent.changeText(name, 'maya');
  fireEvent(name, 'blur');
  expect(screen.getByText(en.invalid_email)).toBeOnTheScreen();
  fireEvent.changeText(name, app.maya.data.personal.email);
  expect(button()).toBeDisabled();
  fireEvent(name, 'blur');
  fireEvent.press(button());
  await act(() => waitUntil(() => told.length));
  expect([told, getState().db.user?.personal?.firstName]).toEqual([['only main'], 'Maya']);
});

it.each([
  ['maya.oren@example.com', undefined, { errorSendLink: false }, []],
  ['200000008', undefined, { errorSendLink: false }, []],
  ['nobody@example.com', undefined, { errorSendLink: true }, []],
  ['maya', undefined, { errorSendLink: null, userNameError: true }, []],
  ['maya.oren@example.com', 'refuse', { errorSendLink: true }, []],
  ['maya.oren@example.com', 'cutBefore', { errorSendLink: null }, [LOST]],
] as const)('has a link sent to "%s" (%s) and tells what became of it', async (name, kind, state, toasts) => {
  if (kind) app.operator.fail({ call: 'ForgotPassword', kind });
  dispatch(validateEmailForgotPassword(name));
  await waitUntil(() => !getState().forgotPassword.isLoading);
  expect(getState().forgotPassword).toMatchObject(state);
  expect(told).toEqual(toasts);
});

it('has a new password sent, which takes the place of the old one', async () => {
  await dispatch(forgotPasswordOtp('200000008', { title: 'Sent', description: 'Look' }));
  expect(told).toEqual(['tavroLogin', 'Sent: Look']);
  const { email } = app.maya.data.personal;
  await dispatch(loginPressed(email, PASSWORD));
  expect(getState().db.user).toBeNull();
  await dispatch(loginPressed(email, app.operator.world.sms[0].code));
  expect(getState().db.user).not.toBeNull();
});
