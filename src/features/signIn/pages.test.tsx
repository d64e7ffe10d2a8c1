import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { texts } from '../../../sandbox/texts';
import { draw } from '../../components/testing';
import { ISLAND_EDITION, MAIN_EDITION } from '../../core/editions';
import { scriptedApp } from '../../data/scripted/app';
import { scripted } from '../../platform/scripted';
import { dispatch, GeneralActionTypes, getState } from '../../store';
import { setWrongCode } from '../registration/onboardingFields';
import { normalizePhoneNumber } from './code/normalizePhoneNumber';
import { VerifyPhoneCode } from './code/VerifyPhoneCode';
import PhoneLogin from './screens/PhoneLogin';

const { en } = texts;
const insets = { top: 0, left: 0, right: 0, bottom: 0 };
const metrics = { insets, frame: { x: 0, y: 0, width: 375, height: 812 } };

const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.press(button(name));

describe('the phone page', () => {
  const app = scriptedApp();
  function open(region = 101) {
    const { store } = draw(<></>, { translations: en });
    store.dispatch({ type: GeneralActionTypes.SELECT_YOUR_REGION, payload: { selectedRegion: region } });
    screen.rerender(
      <SafeAreaProvider initialMetrics={metrics}>
        <PhoneLogin />
      </SafeAreaProvider>,
    );
  }

  const type = (number: string) =>
    fireEvent.changeText(screen.getByLabelText(en.phone_verification_phone_number), number);
  const typeCode = (code: string) => fireEvent.changeText(screen.getByLabelText('Country calling code'), code);
  const send = () => press(en.main_login_main_button);
  async function sentTo() {
    await waitFor(() => expect(getState().login.verificationIdentity).toBeTruthy());
    return app.operator.world.sms[0].phone;
  }

  it.each([
    ['with separators and a leading zero', 101, '050-123 4567', '+972501234567'],
    ['written in full', 101, '+49 1511 2345678', '+4915112345678'],
    ['copied from the contacts', 101, '\u202a050-1234567\u202c', '+972501234567'],
    ['of the island that shows its neighbour’s flag', 3, '79123456', '+35679123456'],
    ['of that neighbour', 3, '612345678', '+34612345678'],
    ['of the other island', 4, '612345678', '+34612345678'],
    ['of any other region', 7, '015112345678', '+4915112345678'],
  ])('sends a code to a number %s', async (_, region, typed, phone) => {
    Object.assign(scripted.device, { bundleId: region === 101 ? MAIN_EDITION : ISLAND_EDITION });
    open(region);
    type(typed);
    send();
    expect(await sentTo()).toBe(phone);
  });

  it('follows the calling code that is typed or picked', async () => {
    open();
    typeCode('+34');
    type('612345678');
    send();
    expect(await sentTo()).toBe('+34612345678');

    open();
    press('Choose a country');
    fireEvent.changeText(screen.getByLabelText('Search'), 'germ');
    press('Germany +49');
    type('015112345678');
    send();
    expect(await sentTo()).toBe('+4915112345678');
  });

  it('refuses what is no number, until it is changed', async () => {
    open();
    type('05');
    expect(button(en.main_login_main_button)).toBeDisabled();
    type('05012');
    send();
    expect(screen.getByText(en.phone_verification_phone_not_valid)).toBeTruthy();
    type('050123');
    expect(screen.queryByText(en.phone_verification_phone_not_valid)).toBeNull();
    expect(app.sent).toEqual([]);
  });
});

describe('the code page', () => {
  const onSubmit = jest.fn();
  const Page = ({ isWrong = false }) => (
    <VerifyPhoneCode
      validForm={(code) => code.length === 4}
      onSubmit={onSubmit}
      wrongCode={isWrong}
      setWrongCodeHandler={(value) => dispatch(setWrongCode(value))}
      hasAresend
    />
  );
  const field = () => screen.getByLabelText('Code');

  it('takes four signs, and begins anew when the field is entered', () => {
    draw(<Page />, { translations: en });
    fireEvent.changeText(field(), '123');
    expect(button(en.phone_verification_continue_button)).toBeDisabled();
    fireEvent.changeText(field(), '1234');
    press(en.phone_verification_continue_button);
    expect(onSubmit.mock.calls).toEqual([['1234']]);

    act(() => void dispatch(setWrongCode(true)));
    screen.rerender(<Page isWrong />);
    expect(screen.getByText(en.verify_phone_wrong_code_text)).toBeTruthy();
    expect(field().props.value).toBe('1234');
    fireEvent(field(), 'focus');
    expect([field().props.value, getState().onBoardingReducer.wrongCode]).toEqual(['', false]);

    fireEvent.changeText(field(), '12');
    press(en.onfido_verify_phone_resend);
    expect(field().props.value).toBe('');
  });

  it.each([
    ['+972501234567', '+972501234567'],
    ['972501234567+', '+972501234567'],
    ['+', ''],
    [undefined, ''],
  ])('writes the number %s with its plus sign in front', (given, shown) => {
    expect(normalizePhoneNumber(given)).toBe(shown);
  });
});
