import { CITY_EDITION, conf } from '../../core/editions';
import { IS_IOS } from '../../core/rtl';
import { setStatusBar, type StatusBarLook } from '../../platform/statusBar';

const white: StatusBarLook = { background: '#ffffff', isTranslucent: false, content: 'dark' };
const brand: StatusBarLook = { background: conf.colors.primary, isTranslucent: false, content: 'light' };
const shade: StatusBarLook = { background: 'rgba(12, 12, 39, 0.85)', isTranslucent: false, content: 'light' };
const clear: StatusBarLook = { background: 'transparent', isTranslucent: true, content: 'light' };
const clearDark: StatusBarLook = { background: 'transparent', isTranslucent: true, content: 'dark' };

const looks: [StatusBarLook, string][] = [
  [
    white,
    `secondaryDriverPreOnboarding secondaryRegPhoneVerificationLong secondaryRegVerifyCodeLong
    secondaryRegPersonalDetailsLong secondaryRegAddressDetailsLong secondaryRegYoungDriverLong
    secondaryRegSelectPricePlanLong secondaryRegPaymentMethodLong secondaryRegReedemCouponLong
    secondaryRegHowToScanLong secondaryRegLicenseDetailsLong secondaryRegHowToSelfieLong
    secondaryRegTakeASelfieLong secondaryRegSelectPinCodeLong secondaryRegRetypePinCodeLong
    automaticReviewLong CustomerRejected CustomerSentToReview CustomerQualified
    phoneVerificationLong verifyCodeLong personalDetailsLong addressDetailsLong youngDriverLong
    selectPricePlanLong readMorePlanLong paymentMethodLong reedemCouponLong licenseDetailsLong
    selectPinCodeLong retypePinCodeLong
    STSWelcome STSYoungDriver STSpaymentMethod STSpinCode STSretypePinCode STSsuccess STSpricePlan
    RadarMainPage AddUserPhonePage AddUserPhoneOTPPage newLogin phoneLogin tavroLogin redirectToRegistration
    scExplain scStepOne scStepTwo scSuccess scFail HelpSectionPage info contactUs
    editInfo paymentSettings invoices creditDetails packages upgradePricePlan limitedRate wrongRatePlan
    monthlyWaiverOffer monthlyWaiverCovered monthlyWaiverEnd licenseDetailsUpdate finishUDLFail
    preBookingDetailsA2A SecondaryDriverReason fullPricing
    damageReport allDamages addDamageDescription unlockVehiclePinCode parkingInfo preBlePermission
    stopOver endRideA2BCars endRideA2ACars endRideMoped endRideScooter
    photoExplanation photoConfirmationMM rateTheTrip`,
  ],
  [
    brand,
    `main forgotPasswordOtp forgotPassword verifyCodeLogin resetPassword drivingA2A drivingA2B
    planMyTripSearch planMyTripShowResultMap A2aListView
    iamHereA2A iamHereA2B iamHereScooter iamHereMoped iamHereEbike
    webViewPage creditHome bookedRideInfo faq`,
  ],
  [shade, 'updateDriverLicense howToScanLong howToSelfieLong howToSelfieUDL'],
  [
    clear,
    `addDamage takeVehiclePhoto takeASelfieLong unlockVehicle takePhotoMM takeAselfieUDL
    midTermLocation midTermDates midTermCarsResult midTermMapView introTutorial`,
  ],
  [clearDark, 'scratchCard'],
];

const lookOf = new Map(looks.flatMap(([look, routes]) => routes.split(/\s+/).map((route) => [route, look])));
if (conf.overRideBundleId === CITY_EDITION) lookOf.set('creditDetails', brand);

interface Shown {
  routeName?: string;
  params?: { statusBarDark?: boolean };
}

/** Sets the phone's status bar for the screen that is shown now. */
export function updateStatusBar({ routeName, params }: Shown) {
  if (!routeName) return;
  if (IS_IOS && (params?.statusBarDark === true || routeName === 'damageReport')) {
    setStatusBar({ content: 'dark' });
    return;
  }
  const look = lookOf.get(routeName);
  if (look) setStatusBar(look);
  else if (params) setStatusBar({ content: 'light' });
}
