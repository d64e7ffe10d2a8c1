import { atLeast, flag, number, type Of, record, text } from '../core/kinds';

const A_SECOND = 1000;

/**
 * The settings that could do harm with a value of the wrong kind. Such a value counts as absent, and each reader has
 * its own default. All other settings pass as they are.
 */
export const settingsKind = record({
  carSharingServices: record({ roundTrip: flag, oneWay: flag }),
  currency: record({ symbol: text }),
  displayQuickFilterNumber: number,
  ebikePayload: record({ key: text, iv: text }),
  /** With null the app doesn't search for free parking spots. */
  freeParkingIntervalTimer: (value) => (value === null ? null : atLeast(A_SECOND)(value)),
  isInRangeTime: atLeast(0),
  regFlag: flag,
  registrationFlags: record({ long: flag, shortDL: flag, continue: flag }),
  scrollAssetCardDetails: number,
});

/** All further settings that the app reads. A name that isn't here doesn't compile. */
export type SettingName =
  // Start and map
  | 'appId'
  | 'callCenterNumber'
  | 'createAndEditA2A'
  | 'displayCreditFlag'
  | 'forceOverrideUrl'
  | 'getAllVehicles'
  | 'iOSAppstoreLink'
  | 'isBetaQrl'
  | 'languageKeys'
  | 'legendFlag'
  | 'midTermNavFlag'
  | 'minimalAndroidAppVersion'
  | 'minimaliOSAppVersion'
  | 'quickFilters'
  | 'radarFlagObj'
  | 'searchaA2aBrazeEvent'
  | 'showSingleSmallVehicles'
  | 'startSessionAfterSplashBrazeEvent'
  | 'timezoneOffset'
  | 'totpGeneratorKey'
  // Rides
  | 'duringRideFuelFlag'
  | 'isTakeAphotoMandatoryObj'
  | 'newWaiverFlag'
  | 'parkingInfoFlag'
  | 'rateLeadingToStoreRating'
  | 'scanScreenImages'
  | 'skipRating'
  | 'smartCardFlowFlag'
  | 'useBleInHelpSection'
  | 'waiverFlag'
  // Registration and sign-in
  | 'addSecondaryDriver'
  | 'changePlanLink'
  | 'dynamicScreenByRegion'
  | 'forgotPasswordOtpFlag'
  | 'newYoungDriverFlag'
  | 'privacyPolicy'
  | 'registrationColors'
  | 'showIDFlag'
  | 'termAndConditions'
  | 'updateLicenseFlag'
  | 'updateLicenseFlagByRegion'
  | 'upgradePricePlanFlag'
  | 'yungDriver'
  | 'yungDriverBox'
  | 'zip_code_mandatory'
  // Money
  | 'addCreditCardFlag'
  | 'brazeCardsFlag'
  | 'howItWorksLinks'
  | 'howItWorksPunchCard'
  | 'invoicesFlagObj'
  | 'packagesFlag'
  | 'paymentSettingsFlag'
  | 'promotionContent'
  | 'referalShareText'
  | 'rivhit'
  | 'rivhit3DsFlag'
  | 'secretPackageFlag'
  | 'showCoupon'
  | 'showSpecialOffers'
  // Account and help
  | 'accidentReportObj'
  | 'deleteAccountMyInfoFlag'
  | 'favoriteFlag'
  | 'helpScreenWhatsapp'
  | 'helpScreenWhatsappMain'
  | 'helpSectionFlag'
  | 'helpSectionFlagMain'
  | 'memberTypes'
  | 'resetPasswordFlag';

export type AdminSettings = Of<typeof settingsKind> & { [Name in SettingName]?: any };
