const { withPodfile, withSettingsGradle } = require('expo/config-plugins');

const excluded = "['crisp-sdk-react-native']";

function exclude(file, linking, linkingWithout) {
  // The native project may have been made before.
  if (file.contents.includes(excluded)) return;
  if (!file.contents.includes(linking))
    throw new Error(`config/without-crisp.js finds no "${linking}" in ${file.path}.`);
  file.contents = file.contents.replace(linking, linkingWithout);
}

/** Expo links every module that is installed. This leaves out the support chat where a build has no account for it. */
module.exports = (config) => {
  const withAndroid = withSettingsGradle(config, (settings) => {
    const link = 'expoAutolinking.useExpoModules()';
    exclude(settings.modResults, link, `expoAutolinking.exclude = ${excluded}\n${link}`);
    return settings;
  });
  return withPodfile(withAndroid, (podfile) => {
    exclude(podfile.modResults, 'use_expo_modules!', `use_expo_modules!(exclude: ${excluded})`);
    return podfile;
  });
};
