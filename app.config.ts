import type { ExpoConfig } from 'expo/config';
import permissionTexts from './config/permission-texts.json';
import whiteLabel from './config/white-label.json';

type WhiteLabel = typeof whiteLabel;

const rules: [field: string, read: (file: WhiteLabel) => unknown, pattern: RegExp, expected: string][] = [
  ['config.name', (file) => file.config?.name, /\S/, 'a display name'],
  [
    'config.associatedDomain',
    (file) => file.config?.associatedDomain,
    /^([a-z0-9]([a-z0-9-]*[a-z0-9])?\.)+[a-z][a-z0-9-]*[a-z0-9]$/,
    'a host name without scheme or path, such as "space.example"',
  ],
  [
    'config.colorMaterialSource',
    (file) => file.config?.colorMaterialSource,
    /^#[0-9a-f]{6}$/i,
    'a colour of "#" and six hexadecimal digits',
  ],
  [
    'config.networkId',
    (file) => file.config?.networkId,
    /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i,
    "the network's UUID",
  ],
  ['config.scheme', (file) => file.config?.scheme, /^[a-z][a-z0-9+.-]*$/, 'a URL scheme without "://"'],
  ['version', (file) => file.version, /^\d+\.\d+\.\d+$/, 'three dotted numbers'],
  ['versionCode', (file) => file.versionCode, /^[1-9]\d*$/, 'a whole number above 0'],
];

/** Throws a sentence that names the first field of the white-label file that no build can use. */
export function checkWhiteLabel(file: WhiteLabel): WhiteLabel {
  for (const [field, read, pattern, expected] of rules) {
    const value = read(file);
    if (!pattern.test(String(value ?? ''))) {
      throw new Error(`config/white-label.json: "${field}" must be ${expected}, but is ${JSON.stringify(value)}.`);
    }
  }
  return file;
}

const { config, version, versionCode } = checkWhiteLabel(whiteLabel);
/** Each part of it begins with a letter. */
const reversedDomain = config.associatedDomain.split('.').reverse().join('.').replace(/-/g, '_');
const applicationId = process.env.APPLICATION_ID ?? reversedDomain.replace(/\b(?=\d)/g, 'x');

const {
  EXPO_PUBLIC_CRISP_WEBSITE_ID,
  EXPO_PUBLIC_INTERCOM_API_KEY,
  EXPO_PUBLIC_INTERCOM_APP_ID,
  GOOGLE_SERVICES_FILE_IOS: firebaseFileIOS,
  SENTRY_AUTH_TOKEN,
} = process.env;

/** What depends on the build's accounts with others. */
const vendorPlugins: NonNullable<ExpoConfig['plugins']> = [];
// Push messages reach iPhones through it.
if (firebaseFileIOS) vendorPlugins.push('./config/firebase-ios');
if (!EXPO_PUBLIC_CRISP_WEBSITE_ID) vendorPlugins.push('./config/without-crisp');
if (EXPO_PUBLIC_INTERCOM_API_KEY && EXPO_PUBLIC_INTERCOM_APP_ID) {
  // The app starts the messenger itself, once it knows its keys.
  vendorPlugins.push(['@intercom/intercom-react-native', { useManualInit: true }]);
}
if (SENTRY_AUTH_TOKEN) {
  const { SENTRY_ORG: organization, SENTRY_PROJECT: project, SENTRY_URL: url } = process.env;
  vendorPlugins.push(['@sentry/react-native/expo', { organization, project, url }]);
}

export default (): ExpoConfig => ({
  name: config.name,
  slug: config.scheme,
  scheme: config.scheme,
  version,
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  icon: './src/assets/icon.png',
  locales: permissionTexts,
  android: {
    package: applicationId,
    versionCode,
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    // What members see of each other stays on the phone.
    allowBackup: false,
    permissions: ['ACCESS_FINE_LOCATION', 'CAMERA', 'VIBRATE'],
    // People choose and take pictures in the system's own windows. Stores ask an app for reasons that lists these.
    blockedPermissions: ['READ_MEDIA_IMAGES', 'READ_MEDIA_VIDEO', 'READ_MEDIA_VISUAL_USER_SELECTED', 'RECORD_AUDIO'],
    adaptiveIcon: { foregroundImage: './src/assets/icon.png', backgroundColor: config.colorMaterialSource },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{ scheme: 'https', host: config.associatedDomain, pathPrefix: '/suite' }],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
  ios: {
    bundleIdentifier: applicationId.replace(/_/g, '-'),
    buildNumber: String(versionCode),
    googleServicesFile: firebaseFileIOS,
    supportsTablet: true,
    associatedDomains: [`applinks:${config.associatedDomain}`],
    // Without it each upload to the store waits until somebody answers a question about encryption.
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      ...permissionTexts.en.ios,
      CFBundleLocalizations: [...Object.keys(permissionTexts), 'en-GB'],
      // iPads turn, as their own list says.
      UISupportedInterfaceOrientations: ['UIInterfaceOrientationPortrait'],
      // Each screen says how the status bar looks on it.
      UIViewControllerBasedStatusBarAppearance: true,
    },
  },
  web: { bundler: 'metro', favicon: './src/assets/icon.png', output: 'single' },
  plugins: [
    ...vendorPlugins,
    [
      'expo-build-properties',
      {
        ios: {
          // Without it an app that Xcode 27 has built ends as it starts.
          enableSceneSupport: true,
          ...(firebaseFileIOS && { forceStaticLinking: ['RNFBApp', 'RNFBMessaging'], useFrameworks: 'static' }),
        },
      },
    ],
    ['./config/android', config],
    [
      'expo-splash-screen',
      // Android shows a circle as wide as this.
      { backgroundColor: config.colorMaterialSource, image: './src/assets/icon.png', imageWidth: 192 },
    ],
    [
      'expo-location',
      {
        // The texts of the others stand in infoPlist.
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
      },
    ],
    [
      'expo-notifications',
      {
        color: config.colorMaterialSource,
        defaultChannel: 'default',
        icon: './src/assets/notification-icon.png',
      },
    ],
    'react-native-wifi-reborn',
  ],
  experiments: { reactCompiler: true },
  // Expo takes this folder for the pages of a router that isn't installed, and says so at each start unless it is named.
  extra: { root: 'src/app' },
});
