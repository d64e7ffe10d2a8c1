import type { RouteName } from '../service';

/** Pages that have nothing to show before somebody signs in. */
const own: RouteName[] = [
  'myRides',
  'myRidesTabs',
  'editInfo',
  'paymentSettings',
  'addCreditCard',
  'invoices',
  'creditHome',
  'monthlyWaiverOffer',
  'packages',
  'brazePackage',
  'referrals',
  'upgradePricePlan',
  'updateDriverLicense',
];

/**
 * The pages that links of mails, messages and other apps may open: each stands by itself, outside of any ride or form
 * under way. All others open from within the app alone.
 */
const pages: RouteName[] = [
  ...own,

  'RadarMainPage',
  'planMyTrip',
  'planMyTripSearch',
  'midTerm',
  'midTermLocation',

  'newLogin',
  'phoneLogin',
  'forgotPassword',
  'redirectToRegistration',
  'longReg',
  'shortRegistration',
  'secondaryDriverReg',
  'secondaryDriverPreOnboarding',
  'subToSharingUpgradeFlow',

  'settings',

  'HelpSectionPage',
  'contactUs',
  'faq',
  'info',
  'legal',
  'introTutorial',
  'scExplain',
];

const known = new Set<string>(pages);
const forCustomers = new Set<string>(own);

export const isOpenToLinks = (route: string) => known.has(route);
export const isForCustomers = (route: string) => forCustomers.has(route);
