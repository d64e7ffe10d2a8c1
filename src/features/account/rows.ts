import type { KnownTexts } from '../../core/texts';
import { Actions } from '../../navigation/service';
import { DbActionTypes, type AdminSettings, type AppThunk, type RootState, type StoreAction } from '../../store';
import { openLicenseUpdate } from './updateLicense';

interface AccountRow {
  text: keyof KnownTexts;
  fallback?: string;
  isShown(state: RootState): unknown;
  open: () => AppThunk | StoreAction | void;
  hasDot?: (state: RootState) => unknown;
}

/** The number for customers who signed up in the app, with a password. */
const BY_PASSWORD = 1;

const hasCards = ({ paymentSettings }: RootState) => !!paymentSettings.user?.accountDetails?.creditCardList;
const inRegion = (flag: keyof AdminSettings) => (state: RootState) =>
  state.admin.settings?.[flag]?.[state.mainReducer.selectedRegion ?? ''];
const lacksPhone = ({ db }: RootState) => ['pending', 'faild'].includes(db.user?.userPhoneIsVerifiedObj?.status ?? '');

const hasPassword = (state: RootState) =>
  (state.admin.settings?.resetPasswordFlag ?? true) &&
  lacksPhone(state) &&
  (state.db.user?.accountDetails?.registrationSource ?? BY_PASSWORD) === BY_PASSWORD;

/** The rows of the account page. */
export const accountRows: AccountRow[] = [
  {
    text: 'settings_payment',
    isShown: (state) => state.admin.settings?.paymentSettingsFlag && hasCards(state),
    open: () => Actions.paymentSettings(),
  },
  {
    text: 'invoices_button',
    fallback: 'Invoices',
    isShown: (state) => inRegion('invoicesFlagObj')(state) && hasCards(state),
    open: () => Actions.invoices(),
  },
  { text: 'edit_info_reset_password', isShown: hasPassword, open: () => Actions.resetPassword() },
  {
    text: 'edit_info_udl_button',
    fallback: 'My driver license',
    isShown: inRegion('updateLicenseFlagByRegion'),
    open: openLicenseUpdate,
    hasDot: ({ db }) => db.user?.drivingSettings?.driverLicenseInTimeRangeExpire,
  },
  {
    text: 'add_phone_number_account_link',
    fallback: 'Add Phone Number',
    isShown: lacksPhone,
    open: () => ({ type: DbActionTypes.TOGGLE_VERIFY_PHONE_POPUP, visible: true }),
  },
];
