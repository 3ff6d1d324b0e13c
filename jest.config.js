const esmPackages = [
  '@formatjs',
  '@material',
  '@intercom',
  'crisp-sdk-react-native',
  'intl-messageformat',
  'react-intl',
  'react-redux',
  'redux',
  'redux-thunk',
  'reselect',
  'uuid',
  'marked',
];

module.exports = {
  preset: 'jest-expo',
  setupFilesAfterEnv: ['<rootDir>/src/test/setup.ts'],
  // Roads through whole screens take their time on a busy machine.
  testTimeout: 20_000,
  testPathIgnorePatterns: ['/node_modules/', '/build/', '<rootDir>/e2e/'],
  transformIgnorePatterns: [
    `node_modules/(?!(.pnpm|((jest-)?react-native|@react-native(-community)?)|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|@sentry/react-native|native-base|react-native-svg|${esmPackages.join('|')}))`,
  ],
};
