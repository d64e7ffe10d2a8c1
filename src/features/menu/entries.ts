import type { IconColors } from '../../components/icon/SvgIcon';
import { conf, isIsland } from '../../core/editions';
import { onPrimary } from '../../core/ink';
import { RegionId } from '../../core/operatorNumbers';
import { isRtl } from '../../core/rtl';
import type { KnownTexts } from '../../core/texts';
import { Actions } from '../../navigation/service';
import type { AdminSettings, AppThunk, RootState } from '../../store';
import { getUpgradePricePlans } from '../accountUpgrade/plan/pricePlans';
import { secretPackage } from '../packages/getPackages';
import { saveRegistrationSourcePage } from '../registration/onboardingFields';
import { fetchAvailableLanguages } from './actions';

export interface Entry {
  /** The key of the line's text, or a function that makes the text. */
  label: keyof KnownTexts | ((state: RootState) => string);
  icon: string;
  /** The colours of a picture whose second colour isn't the menu's. */
  colors?: IconColors;
  width?: number;
  height?: number;
  isShown?(state: RootState): unknown;
  /** The page that opens, as a path from its stack, or an action. */
  opens: string | (() => AppThunk<unknown>);
  hasDot?(state: RootState): unknown;
  /** Leaves a gap below the line. */
  isLast?: true;
}

const isOn =
  (flag: keyof AdminSettings) =>
  ({ admin }: RootState) =>
    admin.settings?.[flag];
const hasAccount = ({ db }: RootState) => db.user?.accountDetails != null;
const withAccount = (flag: keyof AdminSettings) => (state: RootState) => hasAccount(state) && isOn(flag)(state);
const isOstrel = ({ mainReducer }: RootState) => mainReducer.selectedRegion === RegionId.ostrel;

const specialPackage = ({ mainReducer }: RootState) =>
  isRtl(mainReducer.selectedLanguage ?? undefined) ? 'חבילה מיוחדת' : 'special package';

const forAll: Entry[] = [
  { label: 'menu_contact_us', icon: 'contactUsEurope', opens: 'contactUs' },
  { label: 'menu_faq', icon: 'faqEurope', opens: 'faq' },
  { label: 'menu_legal', icon: 'legalEurope', width: 14, opens: 'legal' },
];

/** The lines of the menu for customers and for guests, from top to bottom. */
export const entries: Record<'customer' | 'guest', Entry[]> = {
  customer: [
    {
      label: 'menu_edit_my_info',
      icon: 'editInfoXml',
      width: 21,
      opens: 'editInfo.editInfo',
      hasDot: ({ db }) => db.user?.drivingSettings?.driverLicenseInTimeRangeExpire,
    },
    { label: 'menu_my_rides', icon: 'myRidesEurope', opens: 'myRides.myRidesTabs' },
    {
      label: 'menu_referral_screen',
      icon: 'discountEurope',
      isShown: (state) => conf.settings.referral && isOn('showCoupon')(state),
      opens: 'referrals',
    },
    {
      label: 'menu_upgrade_plan',
      icon: 'upgradePlanMenuIcon',
      isShown: withAccount('upgradePricePlanFlag'),
      opens: getUpgradePricePlans,
    },
    {
      label: ({ admin }) => admin.translations?.mid_term_rent ?? 'mid_term_rent',
      icon: 'midTermSvg',
      isShown: isOn('midTermNavFlag'),
      opens: 'midTerm',
    },
    { label: 'menu_packages', icon: 'packages', isShown: withAccount('packagesFlag'), opens: 'packages' },
    {
      label: specialPackage,
      icon: 'packages',
      isShown: (state) => secretPackage && withAccount('secretPackageFlag')(state),
      opens: 'brazePackage',
    },
    { label: 'menu_info', icon: 'infoEurope', isShown: isOn('showSpecialOffers'), opens: 'info' },
    { label: 'menu_settings', icon: 'settingsEurope', width: 15, opens: fetchAvailableLanguages },
    {
      label: 'menu_payment_settings',
      icon: 'paymentSettingsMenu',
      colors: { colorA: onPrimary, colorB: onPrimary },
      isShown: ({ db }) => db.user?.creditCard != null,
      opens: 'editInfo.paymentSettings',
    },
    ...forAll,
  ],
  guest: [
    {
      label: 'menu_registation',
      icon: 'register',
      height: 14,
      isShown: ({ admin }) => admin.settings?.regFlag ?? true,
      opens: () => saveRegistrationSourcePage('Menu', true),
    },
    { label: 'menu_login', icon: 'loginEurope', height: 14, opens: 'newLogin', isLast: true },
    {
      label: 'driver_sign_up',
      icon: 'driverSignUp',
      isShown: (state) => !isOstrel(state) && !isIsland && isOn('addSecondaryDriver')(state),
      opens: 'secondaryDriverReg.secondaryDriverPreOnboarding',
    },
    {
      label: 'menu_settings',
      icon: 'settingsEurope',
      isShown: (state) => !isOstrel(state),
      opens: fetchAvailableLanguages,
    },
    ...forAll,
  ],
};

export const isCurrent = (path: string) => Actions.currentScene() === path.split('.').pop();
