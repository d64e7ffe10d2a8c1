import { wait } from '../../platform/wait';
import { currentScene, jump, open } from './container';

export interface ScreenTree {
  [name: string]: ScreenTree;
}

const STEP = 500;

const screens = (...names: string[]): ScreenTree => Object.fromEntries(names.map((name) => [name, {}]));

/** Where the screens of nested stacks are found. A name that stands twice is looked for from the top. */
export const nestedScreens: ScreenTree = {
  // The pages of the menu. A link may open another one before the map and its menu are there.
  main: screens(
    'redirectToRegistration',
    'newLogin',
    'verifyCodeLogin',
    'upgradePricePlan',
    'referrals',
    'settings',
    'contactUs',
    'info',
    'faq',
    'legal',
  ),
  HomeTabs: {},
  GeneralScreen: screens('planMyTripShowResultMap', 'fullPricing', 'contactUs'),
  editInfo: screens(
    'editInfo',
    'paymentSettings',
    'invoices',
    'monthlyWaiverOffer',
    'monthlyWaiverCovered',
    'monthlyWaiverEnd',
    'resetPassword',
    'updateDriverLicense',
  ),
  myRides: screens('myRidesTabs', 'bookedRideInfo', 'pastRideInfo'),
  longReg: screens(
    'phoneVerificationLong',
    'verifyCodeLong',
    'personalDetailsLong',
    'addressDetailsLong',
    'youngDriverLong',
    'selectPricePlanLong',
    'readMorePlanLong',
    'paymentMethodLong',
    'reedemCouponLong',
    'howToScanLong',
    'licenseDetailsLong',
    'howToSelfieLong',
    'takeASelfieLong',
    'selectPinCodeLong',
    'retypePinCodeLong',
    'automaticReviewLong',
    'CustomerRejected',
    'CustomerSentToReview',
    'CustomerQualified',
  ),
  shortRegistration: screens(
    'phoneVerificationLong',
    'phoneVerificationShort',
    'verifyCodeShort',
    'personalDetailsShort',
    'paymentMethodShort',
    'whatsNextShort',
    'thankYouShort',
  ),
  midTerm: screens('midTermLocation', 'midTermDates', 'midTermCarsResult', 'midTermMapView'),
  subToSharingUpgradeFlow: screens('STSWelcome', 'STSYoungDriver', 'STSpricePlan', 'STSpaymentMethod'),
  secondaryDriverReg: {},
  planMyTrip: screens('planMyTripSearch', 'planMyTripShowResultMap'),
};

export function findScreenPath(tree: ScreenTree, name: string, prefix: string[] = []): string[] | undefined {
  for (const [own, below] of Object.entries(tree)) {
    const path = [...prefix, own];
    const found = own === name ? path : findScreenPath(below, name, path);
    if (found) return found;
  }
  return undefined;
}

/** Opens a screen that lies in a stack not drawn yet: the stack at once, the screen a step later. */
export async function navigateToNestedScreen(name: string, params?: object) {
  const path = findScreenPath(nestedScreens, name);
  if (!path || path.length < 2) return false;
  if (currentScene() === name) return true;
  if (path[0] === 'main') {
    jump(path.join('.'), params);
    return true;
  }
  for (const step of path) {
    open(step);
    await wait(STEP);
  }
  return true;
}
