/** Firebase reaches iPhones, and only in builds that have its file: Android has its own way to push messages. */
const firebase = { platforms: { android: null, ...(!process.env.GOOGLE_SERVICES_FILE_IOS && { ios: null }) } };

module.exports = {
  dependencies: { '@react-native-firebase/app': firebase, '@react-native-firebase/messaging': firebase },
};
