import { act, fireEvent, screen } from '@testing-library/react-native';

import { texts } from '../../../sandbox/texts';
import { registrations } from '../../../sandbox/world/registrations';
import { draw, onRoute } from '../../components/testing';
import { scriptedApp, until as waitUntil } from '../../data/scripted/app';
import { getState } from '../../store';
import { INVITED, LONG, SHORT, type Source } from './flows';
import Code from './screens/Code';
import Phone from './screens/Phone';

const { en } = texts;
const app = scriptedApp();
const { told } = app;

const button = () => screen.getByRole('button', { name: en.phone_verification_continue_button });
const until = (holds: () => unknown) => act(() => waitUntil(holds));

beforeEach(() => app.configure());

function askForPhone(params: object) {
  draw(
    onRoute('phone', () => <Phone params={params} />),
    app,
  );
  const field = screen.getByLabelText(en.phone_verification_phone_number);
  fireEvent(field, 'focus');
  fireEvent.changeText(field, '054-123 4567');
  fireEvent(field, 'blur');
}

it.each<[Source, string]>([
  [LONG, 'longReg.verifyCodeLong'],
  [SHORT, 'shortRegistration.verifyCodeShort'],
  [INVITED, 'secondaryDriverReg.secondaryRegVerifyCodeLong'],
])('registers the phone of a newcomer of kind %i, who agrees to everything first', async (source, next) => {
  askForPhone({ registrationSourceTypeId: source, customerToken: app.maya.token });
  const switches = screen.getAllByRole('switch');
  switches.forEach((one) => {
    expect(button()).toBeDisabled();
    fireEvent.press(one);
  });
  fireEvent.press(button());
  await until(() => told.length);
  const [[page, params]] = told as [string, object][];
  expect(page).toBe(next);

  await until(() => !getState().onBoardingReducer.isLoading);
  screen.unmount();
  draw(<Code params={{ registrationSourceTypeId: source, ...params }} />, app);
  fireEvent.changeText(screen.getByLabelText('Code'), app.operator.world.sms[0].code);
  fireEvent.press(button());
  await until(() => told.length > 1);
  const [[newcomer, { state, form }]] = [...registrations(app.operator.world)];
  expect([newcomer.phones, state.registrationSource]).toEqual([['+972541234567'], source]);
  expect(form.CustomerToken).toBe(source === INVITED ? app.maya.token : undefined);
});
