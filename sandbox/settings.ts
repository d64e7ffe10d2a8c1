/** The settings of the configuration service, as the screens read them. */
export const firstSettings = () => ({
  // Start
  timezoneOffset: { offset: 2 },
  languageKeys: { en: 'en', he: 'he', es: 'sp' },
  totpGeneratorKey: 'KRAVMUSPKNAU4RCCJ5MFSUSTKRHU4RI7',
  forceOverrideUrl: '',
  minimalAndroidAppVersion: '0.0.0',
  minimaliOSAppVersion: '0.0.0',
  iOSAppstoreLink: '0000000000',
  carSharingServices: { roundTrip: true, oneWay: true },
  createAndEditA2A: {},
});

export type Settings = ReturnType<typeof firstSettings> & Record<string, unknown>;
