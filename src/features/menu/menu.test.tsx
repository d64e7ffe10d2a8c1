import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { texts } from '../../../sandbox/texts';
import { draw } from '../../components/testing';
import { RegionId } from '../../core/operatorNumbers';
import { LOST, scriptedApp } from '../../data/scripted/app';
import { navigationRef } from '../../navigation/service';
import { DbActionTypes, dispatch, GeneralActionTypes, getState, type RootState } from '../../store';
import EditInfo from '../account/screens/EditInfo';
import ResetPassword from '../account/screens/ResetPassword';
import { getUpgradePricePlans } from '../accountUpgrade/plan/pricePlans';
import { fetchAvailableLanguages } from './actions';
import { entries } from './entries';

const app = scriptedApp();
const { en } = texts;

const offered = (list: keyof typeof entries) =>
  entries[list].filter(({ isShown }) => !isShown || isShown(getState())).map(({ icon }) => icon);
const off = { showCoupon: false, upgradePricePlanFlag: false, midTermNavFlag: false, showSpecialOffers: false };

it('offers what this guest, or this customer, can use', async () => {
  app.configure({ addSecondaryDriver: true, regFlag: undefined });
  const common = ['contactUsEurope', 'faqEurope', 'legalEurope'];
  expect(offered('guest')).toEqual(['register', 'loginEurope', 'driverSignUp', 'settingsEurope', ...common]);
  dispatch({ type: GeneralActionTypes.SELECT_YOUR_REGION, payload: { selectedRegion: RegionId.ostrel } });
  app.configure({ regFlag: false });
  expect(offered('guest')).toEqual(['loginEurope', ...common]);

  await app.enter(app.maya);
  app.configure({ ...off, packagesFlag: true, secretPackageFlag: true });
  const own = ['editInfoXml', 'myRidesEurope'];
  const packages = ['packages', 'packages'];
  expect(offered('customer')).toEqual([...own, ...packages, 'settingsEurope', 'paymentSettingsMenu', ...common]);
  const withoutAccount = { ...getState().db.user, accountDetails: null, creditCard: null };
  dispatch({ type: DbActionTypes.UPDATE_CURRENT_USER_DATA, user: withoutAccount });
  expect(offered('customer')).toEqual([...own, 'settingsEurope', ...common]);
});

it.each([fetchAvailableLanguages, getUpgradePricePlans])(
  'opens no page over the map when the menu was closed before the answer: %p',
  async (open) => {
    await app.enter(app.people.noa);
    const menu = { history: [{ type: 'drawer' }] };
    const root = { index: 0, routes: [{ state: menu }] };
    jest.spyOn(navigationRef, 'getRootState').mockReturnValue(root as never);
    const opening = dispatch(open());
    menu.history = [];
    await opening;
    expect(app.told).toEqual([]);
  },
);

type Change = (user: NonNullable<RootState['db']['user']>) => void;

it.each<[string, Change, string[]]>([
  ['with a phone number', () => undefined, ['settings_payment', 'edit_info_udl_button']],
  [
    'who signs in by e-mail',
    (user) => (user.userPhoneIsVerifiedObj!.status = 'pending'),
    ['settings_payment', 'edit_info_reset_password', 'edit_info_udl_button', 'add_phone_number_account_link'],
  ],
  [
    'who was registered by somebody else',
    (user) => {
      user.userPhoneIsVerifiedObj!.status = 'faild';
      user.accountDetails!.registrationSource = 12;
    },
    ['settings_payment', 'edit_info_udl_button', 'add_phone_number_account_link'],
  ],
])('the account of a customer %s', async (_, change, rows) => {
  await app.enter(app.maya);
  const user = structuredClone(getState().db.user!);
  user.userPhoneIsVerifiedObj = { force: false, isPopupOpen: false, status: 'finished' };
  change(user);
  dispatch({ type: DbActionTypes.UPDATE_CURRENT_USER_DATA, user });
  dispatch({ type: GeneralActionTypes.GET_CREDITCARDS, user });
  app.configure({ paymentSettingsFlag: true, invoicesFlagObj: {}, updateLicenseFlagByRegion: { 101: true } });
  dispatch({ type: GeneralActionTypes.SELECT_YOUR_REGION, payload: { selectedRegion: RegionId.dorvia } });
  draw(<EditInfo />, app);
  const words = rows.map((key) => en[key as keyof typeof en]);
  const shown = Object.values(en).filter((text) => screen.queryByRole('button', { name: text }));
  expect(new Set(shown.filter((text) => text !== en.edit_info_logout))).toEqual(new Set(words));
});

it('changes a password, or tells the customer that it may be changed', async () => {
  await app.enter(app.maya);
  app.configure();
  draw(<ResetPassword />, app);
  const type = (key: keyof typeof en, text: string) => fireEvent.changeText(screen.getByLabelText(en[key]), text);
  const submit = () => fireEvent.press(screen.getByRole('button', { name: en.reset_password_submit }));
  type('reset_password_old_password_hint', 'Drive2go');
  type('reset_password_password_hint', 'Harbour#7');
  type('reset_password_reenter_password_hint', 'Harbour#');
  submit();
  type('reset_password_reenter_password_hint', 'Harbour#7');
  app.operator.fail({ call: 'ResetPassword', kind: 'cutBefore' });
  submit();
  expect(await screen.findByText(en.reset_password_lost_popup_content)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: en.reset_password_error_popup_action }));
  expect(JSON.stringify(getState())).not.toContain('Harbour#');
  submit();
  expect(await screen.findByText(en.reset_password_success_popup_content)).toBeOnTheScreen();
  expect([app.count('ResetPassword/'), app.told.includes(LOST)]).toEqual([2, false]);
  fireEvent.press(screen.getByRole('button', { name: en.reset_password_success_popup_action }));
  await waitFor(() => expect(getState().db.user).toBeNull());
});
