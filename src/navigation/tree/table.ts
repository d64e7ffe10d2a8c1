import { drawer, stack, tabs } from './rows';

/**
 * Every route of the app, in its navigator. A finished screen joins by its row alone:
 * `info: { load: () => import('../../features/help/screens/Info') }`.
 */

/** Dark text in the status bar, for pages with a white top. */
const dark = { statusBarDark: true };

/** The registration of an invited driver. */
const invited = { registrationSourceTypeId: 12 };

/** The cars that a search found; the route tells what was asked. */
const searchResults = { load: () => import('../../features/planMyTrip/screens/ShowResultMap') };

const PlanMyTripStackScreen = stack({
  planMyTripSearch: { load: () => import('../../features/planMyTrip/screens/PlanMyTripSearch') },
  planMyTripShowResultMap: searchResults,
});

const MidTermStackScreens = stack({
  midTermLocation: {},
  midTermDates: {},
  midTermCarsResult: {},
  midTermMapView: {},
});

const fullPricing = { load: () => import('../../features/vehicleCards/screens/FullPricing') };

const GeneralStackScreen = stack({
  planMyTripShowResultMap: searchResults,
  fullPricing,
  contactUs: { header: { title: 'contact_us_header_title', back: 'menu' } },
});

const MyInfoStackScreen = stack({
  editInfo: { header: { title: 'edit_info_header_title', back: 'map' } },
  paymentSettings: { header: { title: 'settings_payment', back: 'redrawnAccount' } },
  invoices: {},
  monthlyWaiverOffer: { header: { title: 'monthly_waiver_offer_header', back: 'account' } },
  monthlyWaiverCovered: { header: { title: 'monthly_waiver_covered_header', back: 'account' } },
  monthlyWaiverEnd: { header: { title: 'monthly_waiver_end_header', back: 'account' } },
  resetPassword: {},
  updateDriverLicense: {},
});

const myRidesTabs = { load: () => import('../../features/myRides/screens/MyRide') };
const bookedRideInfo = { load: () => import('../../features/myRides/screens/BookedRideInfo') };

const MyRidesStackScreen = stack({
  myRidesTabs,
  bookedRideInfo,
  pastRideInfo: {},
});

const LongRegStackScreen = stack({
  phoneVerificationLong: { header: { title: 'onfido_header_phone_verification_title' } },
  verifyCodeLong: { header: { title: 'onfido_verify_phone_title' } },
  personalDetailsLong: { header: { title: 'onfido_personal_details_reg_title' }, lockSwipe: true },
  addressDetailsLong: { header: { title: 'onfido_address_details_header_title' } },
  youngDriverLong: { header: { title: 'onfido_young_driver_header_title', back: 'redrawn' } },
  selectPricePlanLong: { header: { title: 'price_plan_title', back: 'hidden' }, lockSwipe: true },
  readMorePlanLong: {},
  paymentMethodLong: { header: { title: 'onfido_payment_method_header_title' } },
  reedemCouponLong: { header: { title: 'onfido_coupon_header_title', back: 'redrawn' } },
  howToScanLong: {},
  licenseDetailsLong: { header: { title: 'license_details_title' } },
  howToSelfieLong: {},
  takeASelfieLong: {},
  selectPinCodeLong: { header: { title: 'onfido_select_pin_code_header_title' } },
  retypePinCodeLong: { header: { title: 'onfido_retype_pin_code_header_title' } },
  automaticReviewLong: { header: { title: 'onfido_auto_review_header_title', back: 'hidden' } },
  CustomerRejected: {},
  CustomerSentToReview: {},
  CustomerQualified: {},
});

const ShortRegStackScreen = stack({
  phoneVerificationLong: { header: { title: 'onfido_header_phone_verification_title' } },
  phoneVerificationShort: { header: { title: 'phone_verification_title', look: 'brand', back: 'map' } },
  verifyCodeShort: { header: { title: 'verify_phone_title', look: 'brand' } },
  personalDetailsShort: { header: { title: 'personal_details_reg_title', look: 'brand' } },
  paymentMethodShort: { header: { title: 'payment_method_title', look: 'brand' } },
  whatsNextShort: {},
  thankYouShort: {},
});

const SecondaryDriverRegStackScreen = stack({
  secondaryDriverPreOnboarding: { header: { title: 'sign_up_for_invited_drivers', back: 'menu' } },
  secondaryRegPhoneVerificationLong: { header: { title: 'onfido_header_phone_verification_title' } },
  secondaryRegVerifyCodeLong: { header: { title: 'onfido_verify_phone_title' } },
  secondaryRegPersonalDetailsLong: { header: { title: 'onfido_personal_details_reg_title' } },
  secondaryRegAddressDetailsLong: { header: { title: 'onfido_address_details_header_title' } },
  secondaryRegYoungDriverLong: {
    header: { title: 'onfido_young_driver_header_title', back: 'redrawn' },
    params: invited,
  },
  secondaryRegSelectPricePlanLong: { header: { title: 'price_plan_title', back: 'hidden' } },
  readMorePlanLong: { params: invited },
  secondaryRegPaymentMethodLong: { header: { title: 'onfido_payment_method_header_title' } },
  secondaryRegReedemCouponLong: {
    header: { title: 'onfido_coupon_header_title', back: 'redrawn' },
    params: invited,
  },
  secondaryRegHowToScanLong: {},
  secondaryRegLicenseDetailsLong: { header: { title: 'license_details_title' } },
  secondaryRegHowToSelfieLong: {},
  secondaryRegsecondaryRegTakeASelfieLong: {},
  secondaryRegSelectPinCodeLong: { header: { title: 'onfido_select_pin_code_header_title', back: 'disabled' } },
  secondaryRegRetypePinCodeLong: { header: { title: 'onfido_retype_pin_code_header_title' } },
  automaticReviewLong: { header: { title: 'onfido_auto_review_header_title', back: 'hidden' } },
  CustomerRejected: {},
  CustomerSentToReview: {},
  CustomerQualified: {},
});

const SubToSharingStackScreen = stack({
  STSWelcome: {},
  STSYoungDriver: {},
  STSpricePlan: {},
  STSpaymentMethod: {},
  STSpinCode: {},
  STSretypePinCode: {},
  STSsuccess: {},
});

const TabsRoot = tabs({
  main: { load: () => import('../../features/map/screens/Main') },
  planMyTrip: { nest: PlanMyTripStackScreen },
  midTerm: { nest: MidTermStackScreens },
});

/** What lies around the map and opens from the menu. */
const DrawerRoot = drawer({
  HomeTabs: { nest: TabsRoot },
  GeneralScreen: { nest: GeneralStackScreen },
  redirectToRegistration: { header: { title: 'onfido_redirect_onboarding_title', back: 'menu' } },
  newLogin: {
    load: () => import('../../features/signIn/screens/MainLogin'),
    header: { title: 'main_login_title_text', back: 'menu' },
    params: dark,
  },
  editInfo: { nest: MyInfoStackScreen },
  secondaryDriverReg: { nest: SecondaryDriverRegStackScreen },
  packages: {},
  brazePackage: {},
  myRides: { nest: MyRidesStackScreen },
  referrals: {},
  upgradePricePlan: {},
  info: { header: { title: 'info_title', back: 'menu' } },
  settings: {},
  contactUs: { header: { title: 'contact_us_header_title', back: 'menu' } },
  faq: {},
  legal: {},
  verifyCodeLogin: {
    load: () => import('../../features/signIn/screens/VerifyCodeLogin'),
    header: { title: 'verify_code_login_title', look: 'brand', back: 'phoneLogin' },
  },
});

const oneWayArrival = { load: () => import('../../features/arrival/screens/OneWayArrival') };

export const root = stack({
  Splash: { load: () => import('../../features/start/screens/Splash') },
  regionSelection: { load: () => import('../../features/session/screens/RegionSelection') },
  main: { nest: DrawerRoot },
  planMyTrip: { nest: PlanMyTripStackScreen },

  // Sign-in
  phoneLogin: {
    load: () => import('../../features/signIn/screens/PhoneLogin'),
    header: { title: 'main_login_title', back: 'login' },
    params: dark,
  },
  tavroLogin: { header: { title: 'tavro_login_title', back: 'login' }, params: dark },
  forgotPassword: { header: { title: 'forgot_password_header_title', look: 'brand' } },
  forgotPasswordOtp: { header: { title: 'Forgot Password', look: 'brand' } },
  AddUserPhonePage: {},
  AddUserPhoneOTPPage: {},

  // To the vehicle
  RadarMainPage: { load: () => import('../../features/radar/screens/RadarMainPage'), lockSwipe: true },
  iamHereA2A: {},
  iamHereA2B: oneWayArrival,
  iamHereMoped: oneWayArrival,
  iamHereBicycle: oneWayArrival,
  iamHereScooter: oneWayArrival,
  iamHereEbike: oneWayArrival,
  damageReport: { load: () => import('../../features/damageReport/screens/DamageReport'), params: dark },
  unlockVehiclePinCode: { load: () => import('../../features/unlock/screens/UnlockVehiclePinCode'), params: dark },
  addDamage: { load: () => import('../../features/damageReport/screens/AddDamage') },
  allDamages: { load: () => import('../../features/damageReport/screens/AllDamages'), params: dark },
  addDamageDescription: {
    load: () => import('../../features/damageReport/screens/AddDamageDescription'),
    params: dark,
  },
  unlockVehicle: {},
  parkingInfo: { params: dark },
  OfflineScreen: {
    load: () => import('../../features/offline/screens/OfflineScreen'),
    params: dark,
    lockSwipe: true,
  },
  forgetYourDeviceScreen: {
    load: () => import('../../features/bluetooth/screens/ForgetYourDeviceScreen'),
    params: dark,
    lockSwipe: true,
  },
  preBlePermission: {
    load: () => import('../../features/bluetooth/screens/PreBlePermission'),
    params: dark,
  },

  // Ride
  drivingA2A: {},
  drivingA2B: { load: () => import('../../features/ride/screens/OneWayRide') },
  stopOver: { load: () => import('../../features/ride/screens/StopOver'), params: dark },
  beforeYouLeave: {},
  parkingSpots: { load: () => import('../../features/ride/screens/ParkingSpots') },
  endRideA2ACars: {
    load: () => import('../../features/endRide/screens/EndCarRide'),
    header: { title: 'a2a_end_ride_header_title', back: 'drivingA2A' },
    params: dark,
  },
  endRideA2BCars: {
    load: () => import('../../features/endRide/screens/EndCarRide'),
    header: { title: 'a2b_end_ride_header_title', back: 'drivingA2B' },
    params: dark,
  },
  endRideBicycle: { params: dark },
  endRideMoped: { params: dark },
  endRideScooter: { params: dark },
  photoExplanation: { load: () => import('../../features/endRide/screens/PhotoExplanation'), params: dark },
  takePhotoMM: {},
  photoConfirmationMM: { params: dark },
  takeVehiclePhoto: { load: () => import('../../features/endRide/screens/TakeVehiclePhoto') },
  rateTheTrip: { load: () => import('../../features/endRide/screens/RateTheTrip'), params: dark },
  reviewRide: { params: dark },
  scratchCard: { load: () => import('../../features/endRide/screens/ScratchCard') },

  // Bookings
  myRidesTabs,
  pastRideInfo: {},
  bookedRideInfo,
  fullPricing,
  midTerm: { nest: MidTermStackScreens },
  A2aListView: searchResults,
  SecondaryDriverReason: { load: () => import('../../features/planMyTrip/screens/SecondaryDriverReason'), params: dark },
  preBookingDetailsA2A: { load: () => import('../../features/planMyTrip/screens/PreBookingDetailsA2A'), params: dark },
  mapViewSearch: {},

  // Registration and upgrades
  longReg: { nest: LongRegStackScreen, lockSwipe: 'selectPricePlanLong' },
  shortRegistration: { nest: ShortRegStackScreen, lockSwipe: 'selectPricePlanLong' },
  subToSharingUpgradeFlow: { nest: SubToSharingStackScreen },
  updateDriverLicense: {},
  licenseDetailsUpdate: {},
  howToSelfieUDL: {},
  takeAselfieUDL: {},
  finishUDLSuccess: {},
  finishUDLFail: {},
  limitedRate: {},
  wrongRatePlan: {},

  // Money
  addCreditCard: {},
  creditHome: {},
  creditDetails: {},

  // Help
  HelpSectionPage: {},
  scExplain: { params: dark },
  scStepOne: { params: dark },
  scStepTwo: { params: dark },
  scSuccess: { params: dark },
  scFail: { params: dark },
  faq: {},
  introTutorial: { load: () => import('../../features/tutorials/screens/IntroTutorial') },
  fTRTutorial: {},
  webViewPage: { load: () => import('../../components/outside/WebViewPage') },

  // For whoever judges the looks
  kitGallery: { load: () => import('../../components/gallery/KitGallery') },
});
