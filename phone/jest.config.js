/** The phones are run by plain Node. */
module.exports = {
  rootDir: '..',
  roots: ['<rootDir>/phone'],
  testEnvironment: 'node',
  testPathIgnorePatterns: process.env.TAP === undefined ? ['<rootDir>/phone/taps'] : [],
  testTimeout: 300_000,
};
