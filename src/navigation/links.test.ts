/*
 * Checks that `getPath` and `matchRoute` undo each other for each row of the table that has a
 * path, then pins how `matchRoute` treats addresses that only partly fit. The last tests cover
 * what must give no page or no link.
 */
import { getHref, getPath, matchRoute } from './links';
import { screens } from './table';
import type { PageRow } from './types';

const rows: [string, PageRow][] = Object.entries(screens);
const pages = rows.flatMap(([name, row]) => (row.path ? [{ name, path: row.path, query: row.query }] : []));

describe('links', () => {
  test.each(pages)('$path opens $name with its ids and its query', ({ name, path, query = [] }) => {
    const keys = [...(path.match(/(?<=:)\w+/g) ?? []), ...query];
    // For `roomId` the value is "roomId/ü&1%". Left unencoded, its slash would start another
    // segment and its ampersand would end a query value.
    const props = Object.fromEntries(keys.map((key) => [key, `${key}/ü&1%`]));

    expect(matchRoute(getPath(name, props) ?? '')).toEqual({ name, props });
  });

  const organization = '/suite/organizations/o1';

  // "/rooms/" splits into a last segment that is empty, which fits no parameter, so the shorter
  // route is taken.
  test.each([
    ['an unknown part of an area opens the area', '/analytics/weather', 'PageOrganizationAnalyticsMain', {}],
    [
      'a path that goes on opens the nearest page',
      '/rooms/r1/photos',
      'PageOrganizationRoomCalendar',
      { roomId: 'r1' },
    ],
    ['a part without a page opens the area', '/membership/member', 'PageOrganizationMembershipMain', {}],
    ['a word where an id may stand is an id', '/rooms/booking', 'PageOrganizationRoomCalendar', { roomId: 'booking' }],
    ['a slash at the end changes nothing', '/rooms/', 'PageOrganizationRoomsMain', {}],
    [
      'a fragment and unknown query keys are left out',
      '/desks?date=2027-01-01&admin=1#top',
      'PageOrganizationDesksMain',
      { date: '2027-01-01' },
    ],
    ['a hashtag may come unencoded', '/stream/hashtag/100%', 'PageOrganizationStreamHashtag', { hashtag: '100%' }],
  ])('%s', (_, path, name, props) => {
    expect(matchRoute(organization + path)).toEqual({ name, props: { organizationId: 'o1', ...props } });
  });

  // `decode` turns "%2e%2e" into ".." before `isId` looks at it, so encoded dots don't pass as an
  // id either.
  test.each([
    '',
    '/suite',
    '/suite/login?email=a',
    '/suite/organizations',
    organization,
    '/suite/profile',
    '/suite/profile/%2e%2e',
  ])('"%s" opens nothing', (route) => {
    expect(matchRoute(route)).toBeUndefined();
  });

  test('an id that would lead to another path has no link', () => {
    expect(getHref('PageProfileUserMain', { userId: '..' })).toBeUndefined();
    expect(getHref('PageProfileUserMain', { userId: '' })).toBeUndefined();
  });
});
