import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { texts } from '../../../sandbox/texts';
import { draw } from '../../components/testing';
import { setColorsV2 } from '../../core/palette';
import { LOST, scriptedApp, until as waitUntil } from '../../data/scripted/app';
import { Actions } from '../../navigation/service';
import { wait } from '../../platform/wait';
import { dispatch, getState, ROUTE_FOCUS } from '../../store';
import MainMapPopups from '../home/popups/MainMapPopups';
import { sendOTP, verifyOTOP } from './addPhone';
import { loginPressed } from './loginActions';
import AddUserPhoneOTPPage from './screens/AddUserPhoneOTPPage';

const { en } = texts;
const PHONE = '+972587654321';
const FORCE = 4;
const PROMPT = 3;

const app = scriptedApp();
const { told } = app;

beforeAll(() => setColorsV2());
beforeEach(() => app.configure());

const until = (holds: () => unknown) => act(() => waitUntil(holds));
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
/** Waits so long that the next press counts: buttons drop one that follows right after another. */
const breathe = () => act(() => wait(350));
const buttons = () => screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel);
const goTo = (currentRouteName: string) =>
  act(() => void dispatch({ type: ROUTE_FOCUS, payload: { currentRouteName } }));

async function signIn(convertPhoneLoginActionTypeId: number) {
  const { personal } = app.maya.data;
  Object.assign(personal, { convertPhoneLoginActionTypeId });
  await dispatch(loginPressed(personal.email, 'Drive2go'));
  told.length = 0;
}

it.each([
  [PROMPT, 3],
  [FORCE, 1],
])('asks for a phone number as strongly as the operator wants (%i), but never over a ride', async (wish, ways) => {
  await signIn(wish);
  draw(<MainMapPopups bottomSheetRef={createRef()} />, app);
  goTo('drivingA2B');
  expect(buttons()).toEqual([]);
  goTo('main');
  expect(buttons()).toHaveLength(ways);
  await press(en.verify_phone_popup_approve);
  expect([told, buttons()]).toEqual([['AddUserPhonePage'], []]);
});

it('makes the number the customer’s own, also when the answer gets lost, and then tells it', async () => {
  await signIn(FORCE);
  await dispatch(sendOTP(PHONE));
  expect(told).toEqual([['AddUserPhoneOTPPage', { phone: PHONE.slice(1) }]]);
  draw(<AddUserPhoneOTPPage params={{ phone: PHONE.slice(1) }} />, app);
  const type = (code: string) => fireEvent.changeText(screen.getByLabelText('Code'), code);

  // The server refuses a wrong code, or answers with 0.
  for (const status of [undefined, 200]) {
    if (status) app.operator.fail({ call: 'ConvertToPhoneLoginVerify', kind: 'refuse', status, code: 0 });
    type('0000');
    await press(en.phone_verification_continue_button);
    await screen.findByText(en.verify_phone_wrong_code_text);
    await breathe();
  }
  expect(told).not.toContain(LOST);

  type(app.operator.world.sms[0].code);
  app.operator.fail({ call: 'ConvertToPhoneLoginVerify', kind: 'cutAfter' });
  await press(en.phone_verification_continue_button);
  await until(() => told.includes(LOST));
  expect(screen.queryByText(en.verify_phone_wrong_code_text)).toBeNull();

  await breathe();
  await press(en.phone_verification_continue_button);
  await until(() => getState().db.user?.userPhoneIsVerifiedObj?.status === 'finished');
  expect(app.count('ConvertToPhoneLoginVerify')).toBe(3);
  expect(app.maya.phones.filter((phone) => phone === PHONE)).toHaveLength(1);
  screen.unmount();
  goTo('main');
  draw(<MainMapPopups bottomSheetRef={createRef()} />, app);
  expect(screen.getByText(en.success_verify_phone_popup_title)).toBeOnTheScreen();
});

it.each([
  ['stays', ['only main']],
  ['goes elsewhere', ['settings']],
])('who %s while the new number signs her in is led to the map, if at all', async (way, pages) => {
  await signIn(PROMPT);
  await dispatch(sendOTP(PHONE));
  app.operator.fail({ call: 'LoginRefresh', kind: 'delay', milliseconds: 500 });
  await dispatch(verifyOTOP(PHONE, app.operator.world.sms[0].code));
  told.length = 0;
  if (way === 'goes elsewhere') Actions.settings();
  await until(() => getState().db.user?.userPhoneIsVerifiedObj?.status === 'finished');
  await act(() => wait(1200));
  expect(told).toEqual(pages);
});

it('tells on the map that a number was refused, and asks again from the account', async () => {
  await signIn(PROMPT);
  await dispatch(sendOTP(app.dan.phones[0]));
  expect(told).toEqual(['only main']);
  goTo('main');
  draw(<MainMapPopups bottomSheetRef={createRef()} />, app);
  await press(en.faild_verify_phone_popup_approve);
  expect([getState().db.user?.userPhoneIsVerifiedObj, buttons()]).toMatchObject([{ status: 'pending' }, []]);
});
