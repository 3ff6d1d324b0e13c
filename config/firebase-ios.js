const { withPlugins } = require('expo/config-plugins');
const { dirname, join } = require('node:path');

const ios = require(join(dirname(require.resolve('@react-native-firebase/app/package.json')), 'plugin/build/ios'));

/** What the package's own plugin does for iPhones; it would set up Android as well, which does without it. */
module.exports = (config) =>
  withPlugins(config, [
    ios.withFirebaseAppDelegate,
    ios.withIosGoogleServicesFile,
    [ios.withIosDisableSPM, { ios: { disableSPM: true } }],
  ]);
