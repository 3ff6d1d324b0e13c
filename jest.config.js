/** What these names begin comes as modules or untranslated, and is compiled like the app's own files. */
const compiledPackages = [
  '@expo',
  '@formatjs',
  '@material',
  '@react-native',
  '@react-navigation',
  'expo',
  'intl-messageformat',
  'marked',
  'react-intl',
  'react-native',
  'react-redux',
  'redux',
  'reselect',
  'uuid',
];

// What the device's own clock shows is the same on every machine.
process.env.TZ = 'UTC';

module.exports = {
  preset: 'jest-expo',
  // Nothing compiles their modules; beside them lies a form that runs as it is.
  moduleNameMapper: { '^(d3-[\\w-]+)$': '<rootDir>/node_modules/$1/dist/$1.js' },
  roots: ['<rootDir>/config', '<rootDir>/service', '<rootDir>/src'],
  setupFilesAfterEnv: ['<rootDir>/src/test/setup.ts'],
  // Roads through whole screens take their time on a busy machine.
  testTimeout: 120_000,
  transformIgnorePatterns: [`/node_modules/(?!${compiledPackages.join('|')})`],
  // What a file has left behind is cleared away late, and mounts up to gigabytes.
  workerIdleMemoryLimit: '800MB',
};
