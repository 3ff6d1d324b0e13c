/*
 * Checks the place and access rules on plain objects, with no store and no rendered screen. The
 * first table feeds the same counts to both place rules, so their thresholds can be compared row
 * by row. The second lays a few fields over one members-only event and asks who sees it at the
 * location 'brewery'.
 */
import { areFewTicketsLeft, hasEventAccess, isEventSoldOut } from './rules';
import type { Event } from './types';

const event: Event = {
  applicationType: 'purchase',
  currencyCode: 'EUR',
  endDate: '2026-10-13T12:00:00Z',
  id: 'breakfast',
  networkRef: 'fernhill',
  startDate: '2026-10-13T10:00:00Z',
  timezoneId: 'Europe/Berlin',
  title: 'Breakfast',
  visibilityType: 'members',
};

// With 10 places, 7 attendees leave 3, which is still plenty; 8 leave 2, exactly the threshold for
// few. The last row switches the limit off, so a full count no longer matters.
test.each([
  [{ attendeesCount: 7, hasLimitedAttendees: true, maxAttendees: 10 }, false, false],
  [{ attendeesCount: 8, hasLimitedAttendees: true, maxAttendees: 10 }, true, false],
  [{ attendeesCount: 10, hasLimitedAttendees: true, maxAttendees: 10 }, true, true],
  [{ attendeesCount: 10, hasLimitedAttendees: false, maxAttendees: 10 }, false, false],
])('%j', (places, areFew, isSoldOut) => {
  expect([areFewTicketsLeft(places), isEventSoldOut(places)]).toEqual([areFew, isSoldOut]);
});

const here = { isPrivate: true, organizationIds: ['brewery'] };

// An event with isPrivate but without organizationIds belongs nowhere, so the location check fails
// for everyone whom the administrator shortcut hasn't already let in.
test.each<[string, Partial<Event>, Parameters<typeof hasEventAccess>[1], boolean]>([
  ['a member sees what members may see', {}, 'MEMBER_ROLE_TYPE', true],
  ['a member of another location does not', {}, 'MEMBER_NETWORK_ROLE_TYPE', false],
  ['anybody sees a public event', { visibilityType: 'public' }, undefined, true],
  ['but a private one only where it belongs', { ...here, visibilityType: 'public' }, undefined, true],
  ['and nowhere else', { isPrivate: true, organizationIds: ['loft'], visibilityType: 'public' }, undefined, false],
  ['a private event of no location is for administrators', { isPrivate: true }, 'MEMBER_ROLE_TYPE', false],
  ['who see everything', { isPrivate: true, visibilityType: 'admins' }, 'ADMIN_ROLE_TYPE', true],
])('%s', (_, part, roleType, isAllowed) => {
  expect(hasEventAccess({ ...event, ...part }, roleType, 'brewery')).toBe(isAllowed);
});
