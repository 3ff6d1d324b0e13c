/** The tests steer a real browser, so they run in plain Node. */
module.exports = { rootDir: '..', roots: ['<rootDir>/e2e'], testEnvironment: 'node', testTimeout: 300_000 };
