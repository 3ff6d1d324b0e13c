// Expo replaces only variables that are written out in full, so these can't be read by a computed name.
const apiUrl = process.env.EXPO_PUBLIC_API_URL;
const hostApp = process.env.EXPO_PUBLIC_HOST_APP;

export const sentryKey = process.env.EXPO_PUBLIC_SENTRY_KEY;
export const amplitudeToken = process.env.EXPO_PUBLIC_AMPLITUDE_TOKEN;
/** The push project that `GOOGLE_SERVICES_FILE` of the native build belongs to. */
export const firebaseProjectId = process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID;

/** Where this build was loaded from: on the web its own server, on a phone in development the development server. */
const getOrigin = () => globalThis.location?.origin ?? 'http://localhost:8081';

/** The address that paths of the service are appended to, so it never ends in a slash. */
export const getCompanyApiUrl = () => (apiUrl || getOrigin()).replace(/\/+$/, '');

/** Host and port of the web app; a network's own address puts its subdomain before it. */
export const getHostAppWithPort = () => hostApp || new URL(getOrigin()).host;

/** The service's help centre; without it nothing links there. */
export const helpUrl = process.env.EXPO_PUBLIC_HELP_URL?.replace(/\/+$/, '');

/** The service's own site; without it nothing links there. */
export const websiteUrl = process.env.EXPO_PUBLIC_WEBSITE_URL?.replace(/\/+$/, '');

/** Hosts beside the service's own that its pages load pictures and scripts from, parted by commas. */
export const assetHosts = process.env.EXPO_PUBLIC_ASSET_HOSTS?.split(',') ?? [];

/** The service's own support chat. */
export const crispWebsiteId = process.env.EXPO_PUBLIC_CRISP_WEBSITE_ID;
/** The network's messenger with its members. */
export const intercomAppId = process.env.EXPO_PUBLIC_INTERCOM_APP_ID;
export const intercomApiKey = process.env.EXPO_PUBLIC_INTERCOM_API_KEY;

const developerId = process.env.EXPO_PUBLIC_INTERCOM_DEVELOPER_ID;
/** Whom the messenger knows in place of the people who try out a staging build. */
export const intercomDeveloper = developerId
  ? {
      email: process.env.EXPO_PUBLIC_INTERCOM_DEVELOPER_EMAIL,
      id: developerId,
      name: process.env.EXPO_PUBLIC_INTERCOM_DEVELOPER_NAME ?? '',
      signedUpAt: new Date(2017, 3, 1).getTime() / 1000,
    }
  : undefined;
