import { drawer, stack, tabs } from './rows';

/**
 * Every route of the app, in its navigator and with its status bar. A finished screen joins by its row alone:
 * `info: { load: () => import('../../features/help/screens/InfoPage') }`.
 */

/** The operator's own web pages. */
const infoPage = { load: () => import('../../features/help/screens/InfoPage') } as const;

/** Dark text in the status bar, for pages with a white top. */
const dark = { statusBarDark: true };

/** The registration of an invited driver. */
const invited = { registrationSourceTypeId: 12 };

/** The registration that asks for a card and no licence. */
const short = { registrationSourceTypeId: 2 };

/** The cars that a search found. Which search it was depends on the route. */
const searchResults = { load: () => import('../../features/planMyTrip/screens/ShowResultMap'), bar: 'brand' } as const;

const PlanMyTripStackScreen = stack({
  planMyTripSearch: { load: () => import('../../features/planMyTrip/screens/PlanMyTripSearch'), bar: 'brand' },
  planMyTripShowResultMap: searchResults,
  planMyTripSetLocationOnMap: {
    load: () => import('../../features/planMyTrip/screens/SetLocationOnMap'),
    bar: 'brand',
  },
});

const MidTermStackScreens = stack({
  midTermLocation: { load: () => import('../../features/midTerm/screens/MidTermLocation'), bar: 'clear' },
  midTermDates: { load: () => import('../../features/midTerm/screens/MidTermDates'), bar: 'clear' },
  midTermCarsResult: { load: () => import('../../features/midTerm/screens/MidTermCarsResult'), bar: 'clear' },
  midTermMapView: { load: () => import('../../features/midTerm/screens/MidTermMapView'), bar: 'clear' },
});

const fullPricing = { load: () => import('../../features/vehicleCards/screens/FullPricing'), bar: 'brand' } as const;

const GeneralStackScreen = stack({
  planMyTripShowResultMap: searchResults,
  fullPricing,
  contactUs: {
    ...infoPage,
    params: { page: 'contactUs' },
    header: { title: 'contact_us_header_title', back: 'menu' },
  },
});

const licenceStep = () => import('../../features/registration/screens/Licence');
const howToSelfie = () => import('../../features/registration/screens/HowToSelfie');
const selfieStep = () => import('../../features/registration/screens/Selfie');
const licenceEnd = () => import('../../features/registration/screens/FinishUDL');
const updateDriverLicense = {
  load: () => import('../../features/registration/screens/UpdateDriverLicense'),
  bar: 'shade',
} as const;
/** A signed-in customer's new licence. */
const licenceUpdate = { isUpdate: true };

const MyInfoStackScreen = stack({
  editInfo: {
    load: () => import('../../features/account/screens/EditInfo'),
    header: { title: 'edit_info_header_title', back: 'map' },
  },
  paymentSettings: {
    load: () => import('../../features/payments/screens/PaymentSettings'),
    header: { title: 'settings_payment', back: 'redrawnAccount' },
  },
  invoices: { load: () => import('../../features/payments/screens/Invoices'), bar: 'white' },
  monthlyWaiverOffer: {
    load: () => import('../../features/waiver/screens/MonthlyWaiverOffer'),
    header: { title: 'monthly_waiver_offer_header', back: 'account' },
  },
  monthlyWaiverCovered: {
    load: () => import('../../features/waiver/screens/MonthlyWaiverCovered'),
    header: { title: 'monthly_waiver_covered_header', back: 'account' },
  },
  monthlyWaiverEnd: {
    load: () => import('../../features/waiver/screens/MonthlyWaiverEnd'),
    header: { title: 'monthly_waiver_end_header', back: 'account' },
  },
  resetPassword: { load: () => import('../../features/account/screens/ResetPassword'), bar: 'brand' },
  updateDriverLicense,
});

const myRidesTabs = { load: () => import('../../features/myRides/screens/MyRide'), bar: 'brand' } as const;
const bookedRideInfo = { load: () => import('../../features/myRides/screens/BookedRideInfo'), bar: 'brand' } as const;
const pastRideInfo = { load: () => import('../../features/myRides/screens/PastRideInfo'), bar: 'brand' } as const;

const MyRidesStackScreen = stack({
  myRidesTabs,
  bookedRideInfo,
  pastRideInfo,
});

/** Steps that several registrations share. */
const phone = {
  load: () => import('../../features/registration/screens/Phone'),
  header: { title: 'onfido_header_phone_verification_title' },
} as const;
const code = {
  load: () => import('../../features/registration/screens/Code'),
  header: { title: 'onfido_verify_phone_title' },
} as const;
const details = {
  load: () => import('../../features/registration/screens/Details'),
  header: { title: 'onfido_personal_details_reg_title' },
} as const;
const address = {
  load: () => import('../../features/registration/screens/Address'),
  header: { title: 'onfido_address_details_header_title' },
} as const;
const age = {
  load: () => import('../../features/registration/screens/Age'),
  header: { title: 'onfido_young_driver_header_title', back: 'redrawn' },
} as const;
const plan = {
  load: () => import('../../features/registration/screens/Plan'),
  header: { title: 'price_plan_title', back: 'hidden' },
} as const;
const readMorePlan = { load: () => import('../../features/registration/screens/ReadMorePlan'), bar: 'white' } as const;
const card = {
  load: () => import('../../features/registration/screens/Card'),
  header: { title: 'onfido_payment_method_header_title' },
} as const;
const coupon = {
  load: () => import('../../features/registration/screens/Coupon'),
  header: { title: 'onfido_coupon_header_title', back: 'redrawn' },
} as const;
const identity = { load: () => import('../../features/registration/screens/Identity'), bar: 'shade' } as const;
const licence = { load: licenceStep, header: { title: 'license_details_title' } } as const;
const selfie = { load: selfieStep, bar: 'clear' } as const;
const pin = {
  load: () => import('../../features/registration/screens/Pin'),
  header: { title: 'onfido_select_pin_code_header_title' },
} as const;
const pinAgain = { ...pin, header: { title: 'onfido_retype_pin_code_header_title' } } as const;

const sentToReview = { load: () => import('../../features/registration/screens/SentToReview'), bar: 'white' } as const;
const qualified = { load: () => import('../../features/registration/screens/Qualified'), bar: 'white' } as const;

/** How a registration with a licence ends. */
const verdicts = {
  automaticReviewLong: {
    load: () => import('../../features/registration/screens/AutomaticReview'),
    header: { title: 'onfido_auto_review_header_title', back: 'hidden' },
  },
  CustomerRejected: { load: () => import('../../features/registration/screens/Rejected'), bar: 'white' },
  CustomerSentToReview: sentToReview,
  CustomerQualified: qualified,
} as const;

const LongRegStackScreen = stack({
  phoneVerificationLong: phone,
  verifyCodeLong: code,
  personalDetailsLong: { ...details, lockSwipe: true },
  addressDetailsLong: address,
  youngDriverLong: age,
  selectPricePlanLong: { ...plan, lockSwipe: true },
  readMorePlanLong: readMorePlan,
  paymentMethodLong: card,
  reedemCouponLong: coupon,
  howToScanLong: identity,
  licenseDetailsLong: licence,
  howToSelfieLong: { load: howToSelfie, bar: 'shade' },
  takeASelfieLong: selfie,
  selectPinCodeLong: pin,
  retypePinCodeLong: { ...pinAgain, params: { isAgain: true } },
  ...verdicts,
});

const ShortRegStackScreen = stack({
  phoneVerificationLong: { ...phone, params: short },
  phoneVerificationShort: {
    ...phone,
    header: { title: 'phone_verification_title', look: 'brand', back: 'map' },
    params: short,
  },
  verifyCodeShort: { ...code, header: { title: 'verify_phone_title', look: 'brand' }, params: short },
  personalDetailsShort: {
    ...details,
    header: { title: 'personal_details_reg_title', look: 'brand' },
    params: short,
  },
  paymentMethodShort: {
    ...card,
    header: { title: 'payment_method_title', look: 'brand' },
    params: short,
  },
  whatsNextShort: sentToReview,
  thankYouShort: qualified,
});

const SecondaryDriverRegStackScreen = stack({
  secondaryDriverPreOnboarding: {
    load: () => import('../../features/registration/screens/SecondaryDriverPreOnboarding'),
    header: { title: 'sign_up_for_invited_drivers', back: 'menu' },
  },
  secondaryRegPhoneVerificationLong: { ...phone, params: invited },
  secondaryRegVerifyCodeLong: { ...code, params: invited },
  secondaryRegPersonalDetailsLong: { ...details, params: invited },
  secondaryRegAddressDetailsLong: { ...address, params: invited },
  secondaryRegYoungDriverLong: { ...age, params: invited },
  secondaryRegSelectPricePlanLong: { ...plan, params: invited },
  readMorePlanLong: { ...readMorePlan, params: invited },
  secondaryRegPaymentMethodLong: { ...card, params: invited },
  secondaryRegReedemCouponLong: { ...coupon, params: invited },
  secondaryRegHowToScanLong: { ...identity, params: invited },
  secondaryRegLicenseDetailsLong: { ...licence, params: invited },
  secondaryRegHowToSelfieLong: { load: howToSelfie, params: invited, bar: 'shade' },
  secondaryRegsecondaryRegTakeASelfieLong: { ...selfie, params: invited },
  secondaryRegSelectPinCodeLong: {
    ...pin,
    header: { title: 'onfido_select_pin_code_header_title', back: 'disabled' },
    params: invited,
  },
  secondaryRegRetypePinCodeLong: { ...pinAgain, params: { ...invited, isAgain: true } },
  ...verdicts,
});

const SubToSharingStackScreen = stack({
  STSWelcome: { load: () => import('../../features/accountUpgrade/screens/WelcomeSubToSharingUpgrade'), bar: 'white' },
  STSYoungDriver: {
    load: () => import('../../features/accountUpgrade/screens/YoungDriverSubToSharingUpgrade'),
    bar: 'white',
  },
  STSpricePlan: { load: () => import('../../features/accountUpgrade/screens/PricePlanSTSUpgrade'), bar: 'white' },
  STSpaymentMethod: {
    load: () => import('../../features/accountUpgrade/screens/PaymentMethodSTSUpgrade'),
    bar: 'white',
  },
  STSpinCode: { load: () => import('../../features/accountUpgrade/screens/PinCodeSTSUpgrade'), bar: 'white' },
  STSretypePinCode: {
    load: () => import('../../features/accountUpgrade/screens/PinCodeSTSUpgrade'),
    params: { isAgain: true },
    bar: 'white',
  },
  STSsuccess: { load: () => import('../../features/accountUpgrade/screens/SuccessSTSUpgrade'), bar: 'white' },
});

const TabsRoot = tabs({
  main: { load: () => import('../../features/home/screens/Main'), bar: 'brand' },
  planMyTrip: { nest: PlanMyTripStackScreen },
  midTerm: { nest: MidTermStackScreens },
});

/** What lies around the map and opens from the menu. */
const DrawerRoot = drawer({
  HomeTabs: { nest: TabsRoot },
  GeneralScreen: { nest: GeneralStackScreen },
  redirectToRegistration: {
    load: () => import('../../features/signIn/screens/RedirectToRegistration'),
    header: { title: 'onfido_redirect_onboarding_title', back: 'menu' },
  },
  newLogin: {
    load: () => import('../../features/signIn/screens/MainLogin'),
    header: { title: 'main_login_title_text', back: 'menu' },
    params: dark,
  },
  editInfo: { nest: MyInfoStackScreen },
  secondaryDriverReg: { nest: SecondaryDriverRegStackScreen },
  myRides: { nest: MyRidesStackScreen },
  referrals: { load: () => import('../../features/account/screens/PromotionHowItWorks'), bar: 'brand' },
  upgradePricePlan: { load: () => import('../../features/accountUpgrade/screens/UpgradePricePlan'), bar: 'white' },
  info: { ...infoPage, params: { page: 'aboutUs' }, header: { title: 'info_title', back: 'menu' } },
  settings: { load: () => import('../../features/settings/screens/Settings'), bar: 'brand' },
  contactUs: {
    ...infoPage,
    params: { page: 'contactUs' },
    header: { title: 'contact_us_header_title', back: 'menu' },
  },
  faq: { ...infoPage, bar: 'brand' },
  legal: { load: () => import('../../features/settings/screens/Legal'), bar: 'white' },
  verifyCodeLogin: {
    load: () => import('../../features/signIn/screens/VerifyCodeLogin'),
    header: { title: 'verify_code_login_title', look: 'brand', back: 'phoneLogin' },
  },
});

const oneWayArrival = { load: () => import('../../features/arrival/screens/OneWayArrival'), bar: 'brand' } as const;

const oneWayRide = {
  load: () => import('../../features/ride/screens/OneWayRide'),
  bar: 'brand',
  lockSwipe: true,
} as const;
const scanVehicle = { load: () => import('../../features/unlock/screens/ScanVehicle'), bar: 'clear' } as const;
const typeVehicleCode = { load: () => import('../../features/unlock/screens/TypeVehicleCode'), bar: 'brand' } as const;
const endSmallRide = {
  load: () => import('../../features/endRide/screens/EndSmallRide'),
  params: dark,
  bar: 'white',
} as const;

export const root = stack({
  Splash: { load: () => import('../../features/start/screens/Splash') },
  regionSelection: { load: () => import('../../features/start/screens/RegionSelection'), bar: 'white' },
  main: { nest: DrawerRoot },
  planMyTrip: { nest: PlanMyTripStackScreen },

  // Sign-in
  phoneLogin: {
    load: () => import('../../features/signIn/screens/PhoneLogin'),
    header: { title: 'main_login_title', back: 'login' },
    params: dark,
  },
  tavroLogin: {
    load: () => import('../../features/signIn/screens/TavroLogin'),
    header: { title: 'tavro_login_title', back: 'login' },
    params: dark,
  },
  forgotPassword: {
    load: () => import('../../features/signIn/screens/ForgotPassword'),
    header: { title: 'forgot_password_header_title', look: 'brand' },
  },
  forgotPasswordOtp: {
    load: () => import('../../features/signIn/screens/ForgotPasswordOTP'),
    header: { title: 'Forgot Password', look: 'brand' },
  },
  AddUserPhonePage: {
    load: () => import('../../features/signIn/screens/AddUserPhonePage'),
    header: { title: 'add_user_phone_title', shouldForceMethod: true },
  },
  AddUserPhoneOTPPage: {
    load: () => import('../../features/signIn/screens/AddUserPhoneOTPPage'),
    header: { title: 'user_phone_otp_title' },
  },

  // To the vehicle
  RadarMainPage: { load: () => import('../../features/radar/screens/RadarMainPage'), lockSwipe: true, bar: 'brand' },
  iamHereA2A: { load: () => import('../../features/arrival/screens/RoundTripArrival'), bar: 'navy' },
  iamHereA2B: oneWayArrival,
  iamHereMoped: oneWayArrival,
  iamHereBicycle: oneWayArrival,
  iamHereScooter: oneWayArrival,
  iamHereEbike: oneWayArrival,
  damageReport: {
    load: () => import('../../features/damageReport/screens/DamageReport'),
    params: dark,
    lockSwipe: true,
    bar: 'white',
  },
  unlockVehiclePinCode: {
    load: () => import('../../features/unlock/screens/UnlockVehiclePinCode'),
    params: dark,
    bar: 'white',
  },
  addDamage: { load: () => import('../../features/damageReport/screens/AddDamage'), bar: 'clear' },
  allDamages: { load: () => import('../../features/damageReport/screens/AllDamages'), params: dark, bar: 'white' },
  addDamageDescription: {
    load: () => import('../../features/damageReport/screens/AddDamageDescription'),
    params: dark,
    bar: 'white',
  },
  unlockVehicle: scanVehicle,
  unlockVehicleNumber: typeVehicleCode,
  Scan: scanVehicle,
  scanBikeQR: scanVehicle,
  reserveVehicleWithQr: scanVehicle,
  reserveVehicleWithNumber: typeVehicleCode,
  parkingInfo: { load: () => import('../../features/arrival/screens/ParkingInfo'), params: dark, bar: 'white' },
  OfflineScreen: {
    load: () => import('../../features/offline/screens/OfflineScreen'),
    params: dark,
    lockSwipe: true,
    bar: 'white',
  },
  forgetYourDeviceScreen: {
    load: () => import('../../features/bluetooth/screens/ForgetYourDeviceScreen'),
    params: dark,
    lockSwipe: true,
    bar: 'white',
  },
  preBlePermission: {
    load: () => import('../../features/bluetooth/screens/PreBlePermission'),
    params: dark,
    bar: 'white',
  },

  // Ride
  drivingA2A: { load: () => import('../../features/ride/screens/RoundTripRide'), lockSwipe: true, bar: 'brand' },
  drivingA2B: oneWayRide,
  drivingMoped: oneWayRide,
  drivingScooter: oneWayRide,
  drivingBicycleV2: oneWayRide,
  drivingEbike: oneWayRide,
  drivingWind: oneWayRide,
  stopOver: { load: () => import('../../features/ride/screens/StopOver'), params: dark, bar: 'white' },
  beforeYouLeave: {
    load: () => import('../../features/endRide/screens/BeforeYouLeave'),
    params: dark,
    bar: 'white',
  },
  parkingSpots: { load: () => import('../../features/ride/screens/ParkingSpots'), bar: 'brand' },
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
  endRideBicycle: endSmallRide,
  endRideEbike: endSmallRide,
  endRideMoped: endSmallRide,
  endRideScooter: endSmallRide,
  photoExplanation: {
    load: () => import('../../features/endRide/screens/PhotoExplanation'),
    params: dark,
    bar: 'white',
  },
  takePhotoMM: { load: () => import('../../features/endRide/screens/TakePhotoMM'), bar: 'clear' },
  photoConfirmationMM: {
    load: () => import('../../features/endRide/screens/PhotoConfirmationMM'),
    params: dark,
    bar: 'white',
  },
  takeVehiclePhoto: { load: () => import('../../features/endRide/screens/TakeVehiclePhoto'), bar: 'clear' },
  rateTheTrip: { load: () => import('../../features/endRide/screens/RateTheTrip'), params: dark, bar: 'white' },
  reviewRide: { load: () => import('../../features/endRide/screens/ReviewRide'), params: dark, bar: 'white' },
  scratchCard: { load: () => import('../../features/endRide/screens/ScratchCard'), bar: 'clearDark' },

  // Bookings
  myRidesTabs,
  pastRideInfo,
  bookedRideInfo,
  fullPricing,
  midTerm: { nest: MidTermStackScreens },
  A2aListView: searchResults,
  SecondaryDriverReason: {
    load: () => import('../../features/planMyTrip/screens/SecondaryDriverReason'),
    bar: 'brand',
  },
  preBookingDetailsA2A: {
    load: () => import('../../features/planMyTrip/screens/PreBookingDetailsA2A'),
    params: dark,
    bar: 'white',
  },
  mapViewSearch: { load: () => import('../../features/planMyTrip/screens/SearchLocationForMap'), bar: 'brand' },

  // Registration and upgrades
  longReg: { nest: LongRegStackScreen, lockSwipe: 'selectPricePlanLong' },
  shortRegistration: { nest: ShortRegStackScreen, lockSwipe: 'selectPricePlanLong' },
  subToSharingUpgradeFlow: { nest: SubToSharingStackScreen },
  updateDriverLicense,
  licenseDetailsUpdate: {
    load: licenceStep,
    header: { title: 'license_details_title' },
    params: licenceUpdate,
  },
  howToSelfieUDL: { load: howToSelfie, params: licenceUpdate, bar: 'shade' },
  takeAselfieUDL: { load: selfieStep, params: licenceUpdate, bar: 'clear' },
  finishUDLSuccess: { load: licenceEnd, params: { isAccepted: true }, bar: 'white' },
  finishUDLFail: { load: licenceEnd, bar: 'white' },
  limitedRate: { load: () => import('../../features/accountUpgrade/screens/LimitedRate'), bar: 'white' },
  wrongRatePlan: { load: () => import('../../features/accountUpgrade/screens/WrongRatePlan'), bar: 'white' },

  // Money
  addCreditCard: { load: () => import('../../features/payments/screens/AddCreditCard'), bar: 'brand' },
  creditHome: { load: () => import('../../features/credit/screens/Credit'), bar: 'brand' },
  packages: { load: () => import('../../features/packages/screens/Packages'), params: dark, bar: 'white' },
  brazePackage: { load: () => import('../../features/packages/screens/BrazePackage'), params: dark, bar: 'white' },
  creditDetails: { load: () => import('../../features/credit/screens/CreditDetails'), bar: 'white', cityBar: 'brand' },

  // Help
  HelpSectionPage: { load: () => import('../../features/help/screens/HelpSectionPage'), bar: 'brand' },
  favorites: { load: () => import('../../features/settings/screens/Favorites'), bar: 'brand' },
  scExplain: { load: () => import('../../features/smartCard/screens/ScExplain'), bar: 'brand' },
  scStepOne: { load: () => import('../../features/smartCard/screens/ScStepOne'), bar: 'brand' },
  scStepTwo: { load: () => import('../../features/smartCard/screens/ScStepTwo'), bar: 'brand' },
  scSuccess: { load: () => import('../../features/smartCard/screens/ScSuccess'), bar: 'brand' },
  scFail: { load: () => import('../../features/smartCard/screens/ScFail'), bar: 'brand' },
  faq: { ...infoPage, bar: 'brand' },
  introTutorial: { load: () => import('../../features/tutorials/screens/IntroTutorial'), bar: 'clearBrand' },
  fTRTutorial: { load: () => import('../../features/tutorials/screens/FTRTutorial'), bar: 'brand' },
  webViewPage: { load: () => import('../../components/outside/WebViewPage'), bar: 'brand' },

  // All parts of the UI kit, for developers
  kitGallery: { load: () => import('../../components/gallery/KitGallery') },
});
