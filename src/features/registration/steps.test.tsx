import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { texts } from '../../../sandbox/texts';
import { ages, judge, registrations } from '../../../sandbox/world/registrations';
import { draw, onRoute } from '../../components/testing';
import { LOST, scriptedApp, until as waitUntil } from '../../data/scripted/app';
import { Actions, pop } from '../../navigation/service';
import { scripted } from '../../platform/scripted';
import { dispatch, getState } from '../../store';
import { hasWaitingCard } from '../payments/card/attempt';
import { getPhoneLoginAuthenticationCode, phoneLoginPressed } from '../signIn/loginActions';
import { getAgeRanges, onlyAge } from './ages';
import { INVITED, LONG, SHORT, type Source } from './flows';
import { updateRegistrationFormObject } from './onboardingFields';
import { create } from './road';
import Address from './screens/Address';
import Age from './screens/Age';
import Card from './screens/Card';
import Coupon from './screens/Coupon';
import Details from './screens/Details';
import Identity from './screens/Identity';

const { en } = texts;
const app = scriptedApp();
const { told } = app;
const last = () => told[told.length - 1];
const until = (holds: () => unknown) => act(() => waitUntil(holds));

/** The latest newcomer in the operator's records. */
const known = () => [...registrations(app.operator.world).values()].at(-1)!;

beforeEach(() => app.configure());

async function begin(source: Source = LONG, phone = '+972541234567') {
  const { world } = app.operator;
  world.sms.unshift({ phone, code: '1111', identity: 'v1', text: '', time: world.now() });
  await dispatch(create(source, { username: phone, SMSVerificationCode: '1111' }));
  told.length = 0;
}

const open = (Page: ComponentType<{ params?: object }>, registrationSourceTypeId: Source = LONG) =>
  draw(
    onRoute('step', () => <Page params={{ registrationSourceTypeId }} />),
    app,
  );
const type = (label: string, text: string) => {
  fireEvent.changeText(screen.getByLabelText(label), text);
  fireEvent(screen.getByLabelText(label), 'blur');
};
const button = (name: string) => screen.getByRole('button', { name });
async function press(name: string) {
  await until(() => !button(name).props.accessibilityState?.disabled);
  fireEvent.press(button(name));
}

it.each<[Source, number, object]>([
  [LONG, 3, { registrationSourceTypeId: '11', ageRangeId: undefined }],
  [LONG, 1, { registrationSourceTypeId: '11', ageRangeId: '1' }],
  [INVITED, 1, { registrationSourceTypeId: '12', ageRangeId: '1' }],
  [SHORT, 1, { pricePlanId: '30', ageRangeId: undefined }],
])('hands in who the newcomer is: flow %i with %i ages to choose from', async (source, count, told) => {
  ages(app.operator.world).splice(count);
  await begin(source);
  open(Details, source);
  type(en.personal_details_reg_firstname, 'Lia 🚗');
  type(en.personal_details_reg_lastname, 'Bar');
  const email =
    source === INVITED ? 'onfido_personal_details_reg_email_secondary_driver' : 'onfido_personal_details_reg_email';
  type(en[email], 'lia@example');
  expect(screen.getByText(en.personal_details_reg_not_valid_email)).toBeVisible();
  expect(button(en.phone_verification_continue_button)).toBeDisabled();
  type(en[email], 'lia@example.com ');
  await press(en.phone_verification_continue_button);
  await act(() => until(() => known().form.email));
  expect(known().form).toMatchObject({ firstName: 'Lia ', email: 'lia@example.com', receiveSpecialOffers: 'false' });
  for (const [name, value] of Object.entries(told)) expect([name, known().form[name]]).toEqual([name, value]);
});

it('takes a street that nobody knows, and all that was told before goes along', async () => {
  await begin();
  dispatch(updateRegistrationFormObject({ firstName: 'Lia' }));
  open(Address);
  const street = screen.getByPlaceholderText(en.onfido_address_details_street_placeholder);
  expect(screen.queryByLabelText(en.onfido_address_details_city)).toBeNull();
  fireEvent.changeText(street, 'Own Street');
  fireEvent(street, 'blur');
  type(en.onfido_address_details_house_number, '12b');
  expect(screen.getByText(en.onfido_address_details_house_number_error)).toBeVisible();
  type(en.onfido_address_details_flat_number, '3');
  type(en.onfido_address_details_city, 'Old Town 7');
  type(en.onfido_address_details_country, 'Dorvia');
  type(en.onfido_address_details_postcode, '1234');
  expect(button(en.onfido_address_details_main_button)).toBeDisabled();
  type(en.onfido_address_details_postcode, '12345');
  await press(en.onfido_address_details_main_button);
  await act(() => until(() => last() === 'longReg.youngDriverLong'));
  expect(known().form).toMatchObject({
    firstName: 'Lia',
    Address: 'Own Street',
    HouseNumber: '12b',
    City: 'Old Town ',
  });
});

it('knows the only age, though it can’t be asked for once more', async () => {
  ages(app.operator.world).splice(1);
  await begin();
  await dispatch(getAgeRanges());
  app.operator.fail({ call: 'GetAgeRanges', kind: 'cutBefore', always: true });
  await dispatch(getAgeRanges());
  expect(onlyAge(getState())).toEqual({ ageRangeId: 1 });
});

it('asks the youngest for a second consent, and offers another try when no ages come', async () => {
  await begin();
  // The app sends this question twice by itself.
  for (const kind of ['refuse', 'cutBefore'] as const) app.operator.fail({ call: 'GetAgeRanges', kind });
  open(Age);
  await until(() => screen.queryByText('Try again'));
  expect(button(en.onfido_young_driver_main_button)).toBeDisabled();
  fireEvent.press(screen.getByText('Try again'));
  await until(() => screen.queryByLabelText('18–20'));
  fireEvent.press(screen.getByLabelText('18–20'));
  expect(screen.getAllByRole('switch')).toHaveLength(2);
  fireEvent.press(screen.getAllByRole('switch')[0]);
  expect(button(en.onfido_young_driver_main_button)).toBeDisabled();
  fireEvent.press(screen.getByLabelText('24+'));
  expect(screen.getByRole('switch')).not.toBeChecked();
  fireEvent.press(screen.getByRole('switch'));
  await press(en.onfido_young_driver_main_button);
  await act(() => until(() => known().form.ageRangeId === '3'));
});

it('tells whether a coupon is good, and goes on with it unless the page was left', async () => {
  await begin();
  const { unmount } = open(Coupon);
  type(en.onfido_coupon_above_input, 'NOTHING');
  fireEvent.press(button(en.onfido_coupon_apply_button));
  await until(() => screen.queryByText(en.onfido_coupon_error_input));
  fireEvent.press(button(en.onfido_coupon_error_input));
  expect(screen.getByLabelText(en.onfido_coupon_above_input)).toHaveProp('value', '');
  type(en.onfido_coupon_above_input, 'welcome');
  fireEvent.press(button(en.onfido_coupon_apply_button));
  await until(() => screen.queryByText(en.onfido_coupon_valid_input));
  expect(button(en.onfido_coupon_continue_button)).toBeDisabled();
  unmount();
  expect(getState().onBoardingReducer.isLoading).toBe(false);

  open(Coupon);
  type(en.onfido_coupon_above_input, 'welcome');
  fireEvent.press(button(en.onfido_coupon_apply_button));
  await act(() => until(() => last() === 'longReg.selectPinCodeLong'));
  expect(known().form).toMatchObject({ couponCode: 'welcome', CouponTypeId: '3' });
  expect(app.count('Update')).toBe(1);
});

const picture = () => press(en.onfido_how_to_scan_button);
const hasEnded = () => screen.findByText(en.onfido_how_to_scan_button);

it.each([
  [true, 'Price Plan Selection', 'Update'],
  [false, 'Before DL scan', 'OnfidoCreateCheck'],
])(
  'takes pictures once, whatever gets lost after them; by a plan of the operator: %s',
  async (hasWorkflow, name, lost) => {
    judge(app.operator.world).hasWorkflow = hasWorkflow;
    await begin();
    open(Identity);
    await act(() => until(() => getState().onBoardingReducer.onfidoSdkToken));
    scripted.identity = 'Cancelled';
    await picture();
    await hasEnded();
    scripted.identity = 'Onfido.OnfidoFlowError';
    await picture();
    await act(() => until(() => getState().onBoardingReducer.displayOnfidoCameraPopup));
    await hasEnded();
    expect(told).toEqual([]);

    scripted.identity = 'complete';
    scripted.identityChecks.length = 0;
    // The first lost call tells the operator that the pictures begin.
    for (const kind of ['cutAfter', 'cutAfter'] as const) app.operator.fail({ call: lost, kind });
    for (let tries = 0; tries < 3 && last() !== 'longReg.selectPricePlanLong'; tries += 1) {
      await picture();
      await hasEnded();
    }
    expect(told).toEqual([LOST, LOST, 'longReg.selectPricePlanLong']);
    expect(scripted.identityChecks).toEqual([
      expect.objectContaining(hasWorkflow ? { workflowRunId: expect.any(String) } : { flowSteps: expect.any(Object) }),
    ]);
    expect([known().state.registrationStage, known().form.registrationStageName]).toEqual([6, name]);
  },
);

it('has a new entry to the identity kit for who comes back to the page hours later', async () => {
  await begin();
  open(Identity);
  await act(() => until(() => getState().onBoardingReducer.onfidoSdkToken));
  const later = Date.now() + 2 * 60 * 60_000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  await picture();
  await act(() => until(() => scripted.identityChecks.length));
  expect(app.count('OnfidoCreateApplicant')).toBe(2);
});

it('takes no pictures of a newcomer who has to sign in again, and leads nobody on who has gone back', async () => {
  judge(app.operator.world).hasWorkflow = false;
  await begin();
  Actions.howToScanLong();
  open(Identity);
  await act(() => until(() => getState().onBoardingReducer.onfidoSdkToken));
  app.operator.fail({ call: 'Update', kind: 'refuse', status: 401, code: 0 });
  await picture();
  await hasEnded();
  expect([last(), scripted.identityChecks]).toEqual([en.error_customMessage_4014, []]);

  pop();
  app.operator.fail({ call: 'OnfidoCreateCheck', kind: 'delay', milliseconds: 200 });
  await picture();
  await act(() => until(() => app.count('/OnfidoCreateCheck') === 1));
  pop();
  await hasEnded();
  expect([last(), known().state.registrationStage]).toEqual(['back', 5]);
});

it('gives the second newcomer on a phone nothing of the first', async () => {
  app.configure({
    rivhit3DsFlag: false,
    rivhit: { url: `${app.operator.url}/provider/tokenise`, CreditboxToken: 'box' },
  });
  await begin();
  dispatch(updateRegistrationFormObject({ email: 'lia@example.com' }));
  app.operator.fail({ call: 'Update', kind: 'cutBefore' });
  const first = open(Card);
  type(en.card_number, '4580 4580 4580 4580');
  type(en.card_cvv, '123');
  type(en.card_holders_name, 'Lia Bar');
  await press(en.onfido_payment_method_main_button);
  await act(() => until(() => last() === LOST));
  await until(() => hasWaitingCard());
  first.unmount();

  await begin(LONG, '+972541234568');
  expect(hasWaitingCard()).toBe(false);
  const second = open(Card);
  await until(() => button(en.onfido_payment_method_main_button));
  expect(button(en.onfido_payment_method_main_button)).toBeDisabled();
  expect(known().form.ccToken).toBeUndefined();

  second.unmount();
  // The first newcomer comes back by a login. The pages of the second one are closed, with all that was typed there.
  await dispatch(getPhoneLoginAuthenticationCode('+972541234567'));
  const [{ code, identity }] = app.operator.world.sms;
  await dispatch(phoneLoginPressed('+972541234567', code, identity));
  expect(told.slice(-2)).toEqual(['only main', 'longReg.personalDetailsLong']);
});
