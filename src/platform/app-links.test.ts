/*
 * Checks which links `getAppRoute` turns into a path inside the app and which it refuses. The
 * scheme and domain are mocked, so the cases don't hang on the real configuration.
 */
import { getAppRoute } from './app-links';

jest.mock('../../config/white-label.json', () => ({
  config: { associatedDomain: 'fernhill.example', scheme: 'fernhill' },
}));

test.each([
  ['fernhill://suite/organizations/42/rooms', '/suite/organizations/42/rooms'],
  ['https://fernhill.example/suite/updates?tab=a#b', '/suite/updates?tab=a#b'],
  ['HTTPS://Fernhill.example/suite', '/suite'],
  [
    'fernhill://suite/profile/1?from=https://other.example/suite/account',
    '/suite/profile/1?from=https://other.example/suite/account',
  ],
])('%s leads into the app', (url, route) => {
  expect(getAppRoute(url)).toBe(route);
});

test.each([
  'fernhill://',
  'fernhill:///suite/account',
  'fernhill://return?code=1',
  'https://fernhill.example',
  'https://fernhill.example//suite/account',
  'https://fernhill.example.other.example/suite/account',
  'https://fernhill.example@other.example/suite/account',
  'https://other.example/suite/account',
  'https://other.example/?fernhill://suite/account',
  'other://suite/account',
  '/suite/account',
])('%s does not', (url) => {
  expect(getAppRoute(url)).toBeUndefined();
});
