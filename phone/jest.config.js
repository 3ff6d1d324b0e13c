/** The phones are run by plain Node. */
module.exports = { rootDir: '..', roots: ['<rootDir>/phone'], testEnvironment: 'node', testTimeout: 300_000 };
