/**
 * The names by which the code calls the routes. Several may stand for one route, and some for none any more: asking for
 * those changes nothing. A new page needs no name here, since `Actions` knows the route table.
 */

// Menu, account and bookings
export const MAIN = 'mapView';
export const MY_RIDES = 'myRides';
export const DISCOUNT = 'promotion';
export const PAYMENT_SETTINGS = 'paymentSettings';
export const SETTINGS = 'settings';
export const SECONDARY_DRIVER_REG = 'secondaryDriverReg';
export const CONTACT_US = 'contactUs';
export const INFO = 'info';
export const FAQ = 'faq';
export const LEGAL = 'legal';
export const LOGIN_FORM = 'loginForm';
export const ACCOUNT_SETUP = 'accountSetup';
export const PLAN_MY_TRIP = 'planMyTrip';
export const PLAN_MY_TRIP_SHOW_RESULT_MAP = 'planMyTripShowResultMap';
export const RESET_PASSWORD = 'resetPassword';
export const ADD_CREDIT_CARD = 'addCreditCard';
export const SCAN_LICENSE = 'scanLicense';
export const SCAN_CREDITCARD = 'scanCreditCard';
export const REGION_SELECTION = 'regionSelection';
export const PACKAGES = 'packages';
export const BRAZE_PACKAGE = 'brazePackage';
export const MONTHLY_WAIVER_OFFER = 'monthlyWaiverOffer';
export const MONTHLY_WAIVER_COVERED = 'monthlyWaiverCovered';
export const MONTHLY_WAIVER_END = 'monthlyWaiverEnd';

// Ride
export const IM_HERE_A2A = 'iamHereA2A';
export const IM_HERE_A2B = 'iamHereA2B';
export const IM_HERE_MOPED = 'iamHereMoped';
export const IM_HERE_BICYCLE = 'iamHereBicycle';
export const IM_HERE_SCOOTER = 'iamHereScooter';
export const IM_HERE_EBIKE = 'iamHereEbike';
export const DAMAGE_REPORT = 'damageReport';
export const STOP_OVER = 'stopOver';
export const FTR_TUTORIAL = 'fTRTutorial';
export const DRIVING_A2A = 'drivingA2A';
export const DRIVING_A2B = 'drivingA2B';
export const DRIVING_MOPED = 'drivingMoped';
export const DRIVING_BICYCLE = 'drivingBicycleV2';
export const DRIVING_SCOOTER = 'drivingScooter';
export const DRIVING_EBIKE = 'drivingEbike';
export const DRIVING_WIND = 'drivingWind';
export const END_RIDE_A2B = 'endRideA2BCars';
export const END_RIDE_MOPED = 'endRideMoped';
export const END_RIDE_BICYCLE = 'endRideBicycle';
export const END_RIDE_SCOOTER = 'endRideScooter';
export const END_RIDE_EBIKE = 'endRideEbike';
export const ADD_DAMAGE_A2A = 'addDamagesReportA2A';
export const ADD_DAMAGE_A2B = 'addDamagesReportA2B';
export const DrivingBicycle = 'drivingBicycle';
export const NoteToFinishRideBicycle = 'noteToFinishRideBicycle';

// Short registration
export const SHORT_REG = 'shortRegistration';
export const SHORT_REG_PHONE_VERIFICATION = 'phoneVerificationShort';
export const SHORT_REG_VERIFY_CODE = 'verifyCodeShort';
export const SHORT_REG_PERSONAL_DETAILS = 'personalDetailsShort';
export const SHORT_REG_PAYMENT_METHOD = 'paymentMethodShort';
export const SHORT_REG_WHATS_NEXT = 'whatsNextShort';
export const SHORT_REG_THANK_YOU = 'thankYouShort';

// Short registration with a licence
export const SHORTDL_REG = 'shortRegistrationWithDL';
export const SHORTDL_REG_PHONE_VERIFICATION = 'phoneVerificationShortDL';
export const SHORTDL_REG_VERIFY_CODE = 'verifyCodeShortDL';
export const SHORTDL_REG_PERSONAL_DETAILS = 'personalDetailsShortDL';
export const SHORTDL_REG_HOW_TO_SCAN = 'howToScanShortDL';
export const SHORTDL_REG_LICENSE_DETAILS = 'licenseDetailsShortDL';
export const SHORTDL_REG_HOW_TO_SELFIE = 'howToSelfieShortDL';
export const SHORTDL_REG_TAKE_A_SELFIE = 'takeASelfieShortDL';
export const SHORTDL_REG_PAYMENT_METHOD = 'paymentMethodShortDL';
export const SHORTDL_REG_WHATS_NEXT = 'whatsNextShortDL';
export const SHORTDL_REG_THANK_YOU = 'thankYouShortDL';

// Long registration
export const LONG_REG = 'longReg';
export const LONG_REG_PHONE_VERIFICATION = 'phoneVerificationLong';
export const LONG_REG_VERIFY_CODE = 'verifyCodeLong';
export const LONG_REG_PERSONAL_DETAILS = 'personalDetailsLong';
export const LONG_REG_SELECT_PRICE_PLAN = 'selectPricePlanLong';
export const LONG_REG_PAYMENT_METHOD = 'paymentMethodLong';
export const LONG_REG_HOW_TO_SCAN = 'howToScanLong';
export const LONG_REG_LICENSE_DETAILS = 'licenseDetailsLong';
export const LONG_REG_HOW_TO_SELFIE = 'howToSelfieLong';
export const LONG_REG_TAKE_A_SELFIE = 'takeASelfieLong';
export const LONG_REG_SELECT_PINCODE = 'selectPinCodeLong';
export const LONG_REG_RETYPE_PINCODE = 'retypePinCodeLong';
export const LONG_REG_ADDRESS_DETAILS = 'addressDetailsLong';
export const LONG_REG_YOUNG_DRIVER = 'youngDriverLong';
export const LONG_REG_REEDEM_COUPON = 'reedemCouponLong';
export const LONG_REG_AUTOMATIC_REVIEW = 'automaticReviewLong';
export const LONG_REG_WHATS_NEXT = 'whatsNextLong';
export const LONG_REG_THANK_YOU = 'thankYouLong';
export const CUSTOMER_REJECTED = 'CustomerRejected';
export const CUSTOMER_QUALIFIED = 'CustomerQualified';
export const CUSTOMER_SENT_TO_REVIEW = 'CustomerSentToReview';

// Registration of a secondary driver
export const SECONDARY_REG = 'secondaryRegLongReg';
export const SECONDARY_REG_PHONE_VERIFICATION = 'secondaryRegPhoneVerificationLong';
export const SECONDARY_REG_VERIFY_CODE = 'secondaryRegVerifyCodeLong';
export const SECONDARY_REG_PERSONAL_DETAILS = 'secondaryRegPersonalDetailsLong';
export const SECONDARY_REG_SELECT_PRICE_PLAN = 'secondaryRegSelectPricePlanLong';
export const SECONDARY_REG_PAYMENT_METHOD = 'secondaryRegPaymentMethodLong';
export const SECONDARY_REG_HOW_TO_SCAN = 'secondaryRegHowToScanLong';
export const SECONDARY_REG_LICENSE_DETAILS = 'secondaryRegLicenseDetailsLong';
export const SECONDARY_REG_HOW_TO_SELFIE = 'secondaryRegHowToSelfieLong';
export const SECONDARY_REG_TAKE_A_SELFIE = 'secondaryRegTakeASelfieLong';
export const SECONDARY_REG_SELECT_PINCODE = 'secondaryRegSelectPinCodeLong';
export const SECONDARY_REG_RETYPE_PINCODE = 'secondaryRegRetypePinCodeLong';
export const SECONDARY_REG_ADDRESS_DETAILS = 'secondaryRegAddressDetailsLong';
export const SECONDARY_REG_YOUNG_DRIVER = 'secondaryRegYoungDriverLong';
export const SECONDARY_REG_REEDEM_COUPON = 'secondaryRegReedemCouponLong';
export const SECONDARY_REG_AUTOMATIC_REVIEW = 'automaticReviewLong';
export const SECONDARY_REG_CUSTOMER_REJECTED = 'CustomerRejected';
export const SECONDARY_REG_CUSTOMER_QUALIFIED = 'CustomerQualified';
export const SECONDARY_REG_CUSTOMER_SENT_TO_REVIEW = 'CustomerSentToReview';
export const SECONDARY_REG_WHATS_NEXT = 'secondaryRegWhatsNextLong';
export const SECONDARY_REG_THANK_YOU = 'secondaryRegThankYouLong';

// Short upgrade
export const SHORT_UPGRADE_FLOW = 'shortUpgradeFlow';
export const SHORT_UPGRADE_FLOW_SELECT_PRICE_PLAN = 'selectPricePlanShortUpgrade';
export const SHORT_UPGRADE_FLOW_SELECT_PINCODE = 'selectPinCodeShortUpgrade';
export const SHORT_UPGRADE_FLOW_RETYPE_PINCODE = 'retypePinCodeShortUpgrade';
export const SHORT_UPGRADE_FLOW_WHATS_NEXT = 'whatsNextShortUpgrade';
export const SHORT_UPGRADE_FLOW_THANK_YOU = 'thankYouShortUpgrade';

// Upgrade
export const UPGRADE_FLOW = 'upgradeFlow';
export const UPGRADE_FLOW_SELECT_PRICE_PLAN = 'selectPricePlanUpgrade';
export const UPGRADE_FLOW_HOW_TO_SCAN = 'howToScanUpgrade';
export const UPGRADE_FLOW_LICENSE_DETAILS = 'licenseDetailsUpgrade';
export const UPGRADE_FLOW_HOW_TO_SELFIE = 'howToSelfieUpgrade';
export const UPGRADE_FLOW_TAKE_A_SELFIE = 'takeASelfieUpgrade';
export const UPGRADE_FLOW_SELECT_PINCODE = 'selectPinCodeUpgrade';
export const UPGRADE_FLOW_RETYPE_PINCODE = 'retypePinCodeUpgrade';
export const UPGRADE_FLOW_WHATS_NEXT = 'whatsNextUpgrade';
export const UPGRADE_FLOW_THANK_YOU = 'thankYouUpgrade';

// Upgrade from subscription to sharing
export const UPGRADE_SUB_TO_SHARING = 'subToSharingUpgradeFlow';
export const WELCOME_UPGRADE_SUB_TO_SHARING = 'STSWelcome';
export const YOUNG_DRIVER_UPGRADE_SUB_TO_SHARING = 'STSYoungDriver';
export const PAYMENT_METHOD_UPGRADE_SUB_TO_SHARING = 'STSpaymentMethod';
export const PIN_CODE_UPGRADE_SUB_TO_SHARING = 'STSpinCode';
export const RETYPE_PIN_CODE_UPGRADE_SUB_TO_SHARING = 'STSretypePinCode';
export const SUCCESS_UPGRADE_SUB_TO_SHARING = 'STSsuccess';
export const PRICE_PLAN_UPGRADE_SUB_TO_SHARING = 'STSpricePlan';

// Mid-term rental
export const MID_TERM = 'midTerm';
export const MID_TERM_LOCATION = 'midTermLocation';
export const MID_TERM_DATES = 'midTermDates';
export const MID_TERM_CARS_RESULT = 'midTermCarsResult';
export const MID_TERM_MAPVIEW = 'midTermMapView';
