// Xcode and Gradle don't read the files that Expo takes such variables from.
require('@expo/env').load(__dirname, { silent: true });

const { EXPO_PUBLIC_INTERCOM_API_KEY, EXPO_PUBLIC_INTERCOM_APP_ID, GOOGLE_SERVICES_FILE_IOS } = process.env;
const hasIntercom = EXPO_PUBLIC_INTERCOM_API_KEY && EXPO_PUBLIC_INTERCOM_APP_ID;

/** Firebase reaches iPhones, and only in builds that have its file: Android has its own way to push messages. */
const firebase = { platforms: { android: null, ...(!GOOGLE_SERVICES_FILE_IOS && { ios: null }) } };

module.exports = {
  dependencies: {
    '@react-native-firebase/app': firebase,
    '@react-native-firebase/messaging': firebase,
    ...(!hasIntercom && { '@intercom/intercom-react-native': { platforms: { android: null, ios: null } } }),
    // On Android it makes a black ground of a transparent one.
    'react-native-image-crop-picker': { platforms: { android: null } },
  },
};
