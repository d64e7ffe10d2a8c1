const REGIONS = [101, 200, 3, 4, 6, 7, 8];

/** One value for every region. */
const everywhere = <T>(value: T) => Object.fromEntries(REGIONS.map((region) => [region, value])) as Record<number, T>;

const INVITATION = {
  before: {
    en: 'Come and drive with me! Type this code beside the coupons:',
    he: 'בואו לנסוע איתי! הקוד הזה ליד הקופונים:',
    es: '¡Ven a conducir conmigo! Escribe este código donde los cupones:',
  },
  after: { en: 'It is worth 20.', he: 'הוא שווה 20.', es: 'Vale 20.' },
};
const PROMOTION = {
  en: 'Whoever joins with your code has credit for the first rides.',
  he: 'מי שמצטרף עם הקוד שלך מקבל קרדיט לנסיעות הראשונות.',
  es: 'Quien se une con tu código tiene saldo para los primeros viajes.',
};

/** The settings of the configuration service, as the screens read them. */
export const firstSettings = () => ({
  // Start
  timezoneOffset: { offset: 2 },
  languageKeys: { en: 'en', he: 'he', es: 'sp' } as Record<string, string>,
  totpGeneratorKey: 'KRAVMUSPKNAU4RCCJ5MFSUSTKRHU4RI7',
  forceOverrideUrl: '',
  minimalAndroidAppVersion: '0.0.0',
  minimaliOSAppVersion: '0.0.0',
  iOSAppstoreLink: '0000000000',
  startSessionAfterSplashBrazeEvent: false,
  carSharingServices: { roundTrip: true, oneWay: true },
  createAndEditA2A: { minDuration: 2, maxDuration: 10, upToDateInAdvance: { amount: 3, type: 'months' } },

  // Signing in
  regFlag: true,
  registrationFlags: { long: true, shortDL: false, continue: true },
  forgotPasswordOtpFlag: false,
  showIDFlag: false,
  newYoungDriverFlag: { long: everywhere(true) },
  yungDriverBox: everywhere({
    en: 'I’m younger than 24',
    he: 'עוד לא מלאו לי 24',
    es: 'Tengo menos de 24 años',
  }),
  yungDriver: everywhere({
    en: 'Until you are 24, insurance costs a little more: 2 an hour on top.',
    he: 'עד גיל 24 הביטוח יקר קצת יותר: תוספת של 2 לשעה.',
    es: 'Hasta los 24 años el seguro cuesta algo más: 2 adicionales por hora.',
  }),

  // Map
  getAllVehicles: false,
  freeParkingIntervalTimer: 20_000,
  displayQuickFilterNumber: 1,
  showSingleSmallVehicles: true,
  displayCreditFlag: everywhere(true),
  radarFlagObj: everywhere(true),
  helpSectionFlagMain: true,
  legendFlag: false,
  isBetaQrl: false,
  midTermNavFlag: true,
  callCenterNumber: everywhere('*3700'),

  // Menu and account
  showCoupon: true,
  showSpecialOffers: true,
  packagesFlag: true,
  secretPackageFlag: true,
  addSecondaryDriver: true,
  memberTypes: { 1: 'translations.member_private', 2: 'translations.member_business' } as Record<string, string>,
  paymentSettingsFlag: true,
  invoicesFlagObj: everywhere(true),
  resetPasswordFlag: true,
  updateLicenseFlagByRegion: everywhere(true),
  deleteAccountMyInfoFlag: true,

  // Money
  brazeCardsFlag: true,
  referalShareText: { before: everywhere(INVITATION.before), after: everywhere(INVITATION.after) },
  promotionContent: everywhere(PROMOTION),
  favoriteFlag: true,
  helpScreenWhatsappMain: '+972 37 001 234',
  helpScreenWhatsapp: '+972 37 001 235',
  helpSectionFlag: true,
  smartCardFlowFlag: everywhere(true),

  // Vehicle cards and reservations
  scrollAssetCardDetails: 750,
  isInRangeTime: 10_000,
  addCreditCardFlag: true,
  upgradePricePlanFlag: true,
  rivhit3DsFlag: true,
  updateLicenseFlag: false,
  parkingInfoFlag: true,
  waiverFlag: true,
  newWaiverFlag: true,

  // Rides
  duringRideFuelFlag: true,
  /** The keys for what the server sends about an e-bike's lock: AES-128, with 16 letters each. */
  ebikePayload: { key: 'harbour-bicycles', iv: 'old-town-e-bikes' },
  /** The vehicles that are drawn over the camera while the customer looks for one to reserve. */
  scanScreenImages: everywhere({ kickScooter: true, ebike: true, moped: true, car: true }),
  /** Whether a ride ends with a photo, by region and type of vehicle. */
  isTakeAphotoMandatoryObj: { 4: { 1: true, 2: true } } as Record<number, Record<number, boolean> | undefined>,
});

export type Settings = ReturnType<typeof firstSettings> & Record<string, unknown>;
