const { getDefaultConfig } = require('expo/metro-config');
const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { shipNamedIcons } = require('./config/icon-font');
const { arrangePage, runWhenUsed } = require('./config/scripts');

// Gradle and Xcode ask for the script of a release this way, and so does Expo when it calls them.
const isRelease = /^(export:embed|run:)/.test(process.argv[2]) && process.env.NODE_ENV === 'production';
if (isRelease && !process.env.EXPO_PUBLIC_API_URL) {
  throw new Error(
    'EXPO_PUBLIC_API_URL must hold the address of the service, or the app finds none. Set it in .env.local or for this build.',
  );
}

/** Crash reports name the bundle that they come from, and by it their place in the source. */
const config = getDefaultConfig(__dirname, {
  unstable_beforeAssetSerializationPlugins: process.env.SENTRY_AUTH_TOKEN && [
    require('@sentry/react-native/metro').unstableBeforeAssetSerializationDebugIdPlugin,
  ],
});

// They are written into the files that read them, so a build with other ones can't take those over.
const buildValues = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(buildValues.sort());
const resolveDefault = config.resolver.resolveRequest;

/** Browsers would get these with what the app does use of the same library; whoever uses one is told so. */
const unusedModules = [
  // No list is animated.
  './components/AnimatedFlatList',
  './components/AnimatedSectionList',
  // `navigation/address.ts` reads and writes paths.
  './getActionFromState.js',
  './getPathFromState.js',
  './getStateFromPath.js',
  './validatePathConfig.js',
  // Screens are given as children.
  './StaticNavigation.js',
];

const leftOut = join(__dirname, 'config', 'left-out.js');

config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (platform === 'web' && unusedModules.includes(moduleName)) return { type: 'sourceFile', filePath: leftOut };
  // Messages are parsed when the app is built, so the parser stays out of the bundle.
  const name = moduleName === '@formatjs/icu-messageformat-parser' ? `${moduleName}/no-parser.js` : moduleName;
  return (resolveDefault ?? context.resolveRequest)(context, name, platform);
};

// A module runs when something of it is first used, so that a start runs only what its first screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
runWhenUsed(join(__dirname, 'src'), join(__dirname, 'node_modules', 'react-native-svg'));
arrangePage(config.serializer);
shipNamedIcons(config, __dirname);

// `npm start` builds the local service first; then it answers on the same port as the web app.
const service = join(__dirname, 'build', 'service', 'node.js');
if (process.env.LOCAL_SERVICE && existsSync(service)) {
  const { createMiddleware } = require(service);
  config.server.enhanceMiddleware = (metro) => createMiddleware(metro);
}

module.exports = config;
