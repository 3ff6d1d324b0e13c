/*
 * Spoils one field at a time in a copy of the real settings and expects `checkWhiteLabel` to name
 * it, then looks at the application ids that app.config.ts makes from an unusual domain.
 */
import type { ExpoConfig } from 'expo/config';
import { checkWhiteLabel } from '../app.config';
import whiteLabel from './white-label.json';

const { config, version, versionCode } = whiteLabel;

test.each([
  ['config.name', { config: { ...config, name: ' ' }, version, versionCode }],
  ['config.associatedDomain', { config: { ...config, associatedDomain: 'https://a.example' }, version, versionCode }],
  ['config.colorMaterialSource', { config: { ...config, colorMaterialSource: 'brown' }, version, versionCode }],
  ['config.networkId', { config: { ...config, networkId: '42' }, version, versionCode }],
  ['config.scheme', { config: { ...config, scheme: 'app://' }, version, versionCode }],
  ['version', { config, version: '1.0', versionCode }],
  ['versionCode', { config, version, versionCode: 0 }],
])('a build with a wrong %s stops and names it', (field, file) => {
  // The real file passes and comes back as the same object, so the error below is due to the
  // spoiled field alone.
  expect(checkWhiteLabel(whiteLabel)).toBe(whiteLabel);
  expect(() => checkWhiteLabel(file)).toThrow(`config/white-label.json: "${field}" must be `);
});

test('a domain whose parts begin with digits makes an id that phones take', () => {
  // The import at the top has already loaded app.config.ts with the real file; without a reset it
  // could keep those values.
  jest.resetModules();
  const domain = { ...config, associatedDomain: '42-up.4you.example' };
  jest.doMock('./white-label.json', () => ({ config: domain, version, versionCode }));
  const { android, ios } = jest.requireActual<{ default: () => ExpoConfig }>('../app.config').default();
  // The parts are reversed and those that begin with a digit get an `x`; the hyphen in `42-up`
  // becomes an underscore for Android alone.
  expect([android?.package, ios?.bundleIdentifier]).toEqual(['example.x4you.x42_up', 'example.x4you.x42-up']);
});
