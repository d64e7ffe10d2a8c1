import type { ExpoConfig } from 'expo/config';
import { withAppDelegate, withMainActivity } from 'expo/config-plugins';

interface Build {
  name: string;
  scheme: string;
  android: string;
  ios: string;
  /** The ground of its icon. */
  color: string;
}

/** One code base, four apps in the stores. `EDITION` chooses which one is built. */
const builds: Record<string, Build> = {
  main: { name: 'Tavro', scheme: 'tavro', android: 'vantik.Tavro', ios: 'vantik.Tavro', color: '#1f1f68' },
  island: {
    name: 'Tavro Ostrel',
    scheme: 'tavroostrel',
    android: 'vantik.Tavro.ostrel',
    ios: 'vantik.Tavro.ostrel',
    color: '#1f1f68',
  },
  city: {
    name: 'QuarVel',
    scheme: 'quarvel',
    android: 'com.mirvo.quarvel',
    ios: 'com.mirvo.QuarVel',
    color: '#003b89',
  },
  regional: {
    name: 'Yelko Sharing',
    // It has no scheme of its own.
    scheme: 'tavro',
    android: 'com.yelko.android',
    ios: 'de.yelko-sharing.app',
    color: '#8ac75a',
  },
};

const env = process.env;
const edition = env.EDITION || 'main';
const build = builds[edition];
if (!build) throw new Error(`EDITION is "${edition}", known are ${Object.keys(builds).join(', ')}`);

const uses = {
  camera: 'We use the camera to scan vehicles and documents and to photograph the car at the end of a ride.',
  location: 'We use your location to show the vehicles around you and to open the one you reserved.',
  exactLocation: 'You can only open your vehicle when you stand beside it, so we need your exact location now.',
  tracking: 'We use this to learn which of our invitations brought you here.',
  bluetooth: 'We use Bluetooth to lock and unlock your vehicle.',
  // Never asked for, but the kits could: the App Store refuses builds that don't say why.
  microphone: 'The app records no sound.',
  motion: 'The app doesn’t follow how you move.',
};

/** The system's questions on iPhones. Without English in the list, phones that also know Hebrew would get that. */
const locales = {
  en: {
    ios: {
      NSCameraUsageDescription: uses.camera,
      NSLocationWhenInUseUsageDescription: uses.location,
      ExactPositionAtVehicle: uses.exactLocation,
      NSUserTrackingUsageDescription: uses.tracking,
      NSBluetoothAlwaysUsageDescription: uses.bluetooth,
    },
  },
  he: {
    ios: {
      NSCameraUsageDescription: 'המצלמה משמשת לסריקת כלי רכב ומסמכים ולצילום הרכב בסיום הנסיעה.',
      NSLocationWhenInUseUsageDescription: 'המיקום שלך משמש להצגת כלי הרכב שסביבך ולפתיחת הרכב שהזמנת.',
      ExactPositionAtVehicle: 'הרכב נפתח רק כשעומדים לידו, ולכן דרוש עכשיו המיקום המדויק שלך.',
      NSUserTrackingUsageDescription: 'כך נדע איזו מההזמנות שלנו הביאה אותך לכאן.',
      NSBluetoothAlwaysUsageDescription: 'Bluetooth משמש לנעילה ולפתיחה של הרכב שלך.',
    },
  },
  es: {
    ios: {
      NSCameraUsageDescription:
        'Usamos la cámara para escanear vehículos y documentos y para fotografiar el coche al final del viaje.',
      NSLocationWhenInUseUsageDescription:
        'Usamos tu ubicación para mostrarte los vehículos cercanos y abrir el que has reservado.',
      ExactPositionAtVehicle:
        'El vehículo solo se abre si estás a su lado, así que ahora necesitamos tu ubicación exacta.',
      NSUserTrackingUsageDescription: 'Así sabemos cuál de nuestras invitaciones te trajo aquí.',
      NSBluetoothAlwaysUsageDescription: 'Usamos Bluetooth para abrir y cerrar tu vehículo.',
    },
  },
};

const config: ExpoConfig = {
  name: build.name,
  slug: 'tavro',
  version: env.VERSION || '1.0.0',
  scheme: build.scheme,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `./assets/app/${edition}.png`,
  platforms: ['android', 'ios', 'web'],
  locales,
  android: {
    package: build.android,
    // The store takes only a higher number than the last.
    versionCode: Number(env.BUILD_NUMBER) || 1,
    // The operator's Firebase file: without it no push message reaches an Android phone.
    googleServicesFile: env.GOOGLE_SERVICES_FILE,
    // Phones cut a circle out of the middle, so the sign is smaller there.
    adaptiveIcon: { foregroundImage: `./assets/app/${edition}-android.png`, backgroundColor: build.color },
    permissions: ['ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION', 'CAMERA', 'POST_NOTIFICATIONS'],
    // Lets the system open the app for the operator's https links.
    intentFilters: env.SHORT_LINK_HOST
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            data: [{ scheme: 'https', host: env.SHORT_LINK_HOST }],
            category: ['BROWSABLE', 'DEFAULT'],
          },
        ]
      : undefined,
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW', 'android.permission.RECORD_AUDIO'],
  },
  ios: {
    bundleIdentifier: build.ios,
    supportsTablet: false,
    buildNumber: env.BUILD_NUMBER || '1',
    // Lets the system open the app for the operator's https links.
    associatedDomains: env.SHORT_LINK_HOST ? [`applinks:${env.SHORT_LINK_HOST}`] : undefined,
    // The store wants to know to whom an app talks that asks to track; without it the manifest says that it doesn't.
    privacyManifests: env.TRACKING_DOMAINS
      ? { NSPrivacyTracking: true, NSPrivacyTrackingDomains: env.TRACKING_DOMAINS.split(',') }
      : undefined,
    infoPlist: {
      // With the app's own, to which an offer may lead.
      LSApplicationQueriesSchemes: [build.scheme, 'comgooglemaps', 'waze', 'moovit', 'maps', 'tel', 'mailto'],
      NSLocationTemporaryUsageDescriptionDictionary: { ExactPositionAtVehicle: uses.exactLocation },
    },
  },
  web: { bundler: 'metro', output: 'single', name: build.name },
  experiments: { baseUrl: '/app' },
  plugins: [
    // An app built with Xcode 27 doesn't start without it. From Expo 58 on it is there by itself.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: uses.location,
        locationAlwaysAndWhenInUsePermission: uses.location,
        locationAlwaysPermission: false,
        motionUsagePermission: uses.motion,
      },
    ],
    [
      'expo-camera',
      { cameraPermission: uses.camera, microphonePermission: uses.microphone, recordAudioAndroid: false },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-notifications', { icon: './assets/app/bigg.png', color: '#1F1F68', defaultChannel: 'default' }],
    [
      'expo-audio',
      { microphonePermission: uses.microphone, recordAudioAndroid: false, enableBackgroundPlayback: false },
    ],
    ['expo-splash-screen', { backgroundColor: build.color, image: `./assets/app/${edition}.png`, imageWidth: 160 }],
    ['react-native-ble-manager', { bluetoothAlwaysPermission: uses.bluetooth, neverForLocation: true }],
    // The map kit crashes on Android without any key, so an unset one is a dummy.
    ['react-native-maps', { androidGoogleMapsApiKey: env.GOOGLE_MAPS_KEY || 'unset' }],
    [
      'react-native-permissions',
      { iosPermissions: ['Bluetooth', 'Camera', 'LocationAccuracy', 'LocationWhenInUse', 'Notifications'] },
    ],
    ['expo-tracking-transparency', { userTrackingPermission: uses.tracking }],
    'expo-font',
    './androidWindow.ts',
    // Screens lay Hebrew out by themselves, from the first start on.
    ['expo-localization', { supportsRTL: false }],
  ],
  extra: {
    edition,
    scheme: build.scheme,
    // The address of a local operator, for phones on a developer's network.
    operator: env.OPERATOR_URL,
    configurationService: env.CONFIGURATION_SERVICE,
    stagingConfigurationService: env.STAGING_CONFIGURATION_SERVICE,
    hubService: env.HUB_SERVICE,
    // Seven taps on the menu's logo open it. Customers never see it.
    developerPanel: !!env.DEVELOPER_PANEL || !env.CONFIGURATION_SERVICE,
    iosStoreHost: env.IOS_STORE_HOST,
    shortLinkHost: env.SHORT_LINK_HOST,
    // The server wants a PIN with each code that was read, and takes this one.
    scanPin: env.SCAN_PIN || '1234',
    attribution: { devKey: env.ATTRIBUTION_KEY, appId: env.ATTRIBUTION_APP_ID },
  },
};

const NAME = 'TavroPoc';

/** Lets the native projects start the app by the name under which index.ts registers it. */
function changed<Mod extends { modResults: { contents: string } }>(mod: Mod, from: string, to: string) {
  const { contents } = mod.modResults;
  if (!contents.includes(from)) throw new Error(`No ${from} in the native project`);
  mod.modResults.contents = contents.replace(from, to);
  return mod;
}

const withStart = withMainActivity(config, (mod) =>
  changed(mod, 'getMainComponentName(): String = "main"', `getMainComponentName(): String = "${NAME}"`),
);

const provider = 'ExpoReactNativeFactoryProvider {';
const firstStep = 'let delegate = ReactNativeDelegate()';

/** On a Hebrew iPhone the system's sliders alone would run from right to left, against the marks below them. */
const sliders = 'UISlider.appearance().semanticContentAttribute = .forceLeftToRight';

export default withAppDelegate(withStart, (mod) =>
  changed(
    changed(mod, provider, `${provider}\n  let reactNativeFactoryModuleName = "${NAME}"\n`),
    firstStep,
    `${sliders}\n    ${firstStep}`,
  ),
);
