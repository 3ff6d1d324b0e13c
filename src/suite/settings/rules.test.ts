/*
 * Checks the rules for opening hours and stream levels, with tables of inputs and expected
 * results. Times are compared in milliseconds since midnight, and stream changes as the exact set
 * of fields that change.
 */
import type { Organization } from '@/suite/organizations/types';
import { createOrganization } from '@/test/createOrganization';
import { formatTimeOfDay, getBookingHours, getStreamChanges, type StreamLevel } from './rules';

const hour = 60 * 60 * 1000;

// An empty text splits into a single part, so its minutes are missing and the default applies: 0
// for opening, 24 hours for closing.
test.each([
  ['09:00:00', '18:00:00', 9 * hour, 18 * hour],
  ['8:30:00', '24:0:00', 8.5 * hour, 24 * hour],
  ['0:00', '0:30:00', 0, hour / 2],
  [undefined, undefined, 0, 24 * hour],
  ['', 'NaN:NaN:00', 0, 24 * hour],
])('rooms that open from %s until %s', (roomBookingFromTime, roomBookingUntilTime, from, until) => {
  expect(getBookingHours({ roomBookingFromTime, roomBookingUntilTime })).toEqual({ from, until });
});

// Hours and minutes are written without a leading zero. For 8.5 hours the whole hours are 8, and
// 510 - 60 * 8 leaves 30 minutes.
test.each([
  [9, '9:0:00'],
  [8.5, '8:30:00'],
  [0.5, '0:30:00'],
  [24, '24:0:00'],
])('%s hours after midnight are written %s', (hours, text) => {
  expect(formatTimeOfDay(hours * hour)).toBe(text);
});

/**
 * A level in the tables below belongs to the field at the same position here, so a new order would
 * change what the cases mean.
 */
const fields = [
  'streamVisibilityType',
  'streamPostPermissionType',
  'streamCommentsVisibilityType',
  'streamCommentPermissionType',
] as const;
type Levels = readonly Organization[(typeof fields)[number]][];

/**
 * A gap or a list that ends early leaves the field out: [undefined, 'admins'] becomes just
 * streamPostPermissionType with 'admins'.
 */
const toFields = (levels: Levels) =>
  Object.fromEntries(fields.flatMap((field, index) => (levels[index] ? [[field, levels[index]]] : [])));

// Seeing, posting, seeing comments, commenting; where nothing stands, nothing changes.
test.each<[Levels, (typeof fields)[number], StreamLevel, Levels]>([
  [
    ['public', 'public', 'networkMembers', 'members'],
    'streamVisibilityType',
    'members',
    ['members', 'members', 'members'],
  ],
  [['members', 'admins', 'members', 'members'], 'streamVisibilityType', 'public', ['public']],
  [
    ['members', 'members', 'members', 'members'],
    'streamCommentPermissionType',
    'public',
    ['public', undefined, 'public', 'public'],
  ],
  [
    ['members', 'members', 'members', 'members'],
    'streamCommentsVisibilityType',
    'admins',
    [undefined, undefined, 'admins', 'admins'],
  ],
  [['members', 'members', 'members', 'members'], 'streamPostPermissionType', 'admins', [undefined, 'admins']],
  [['members', 'members', 'members', 'members'], 'streamPostPermissionType', 'public', ['public', 'public']],
  [
    [],
    'streamVisibilityType',
    'networkMembers',
    ['networkMembers', 'networkMembers', 'networkMembers', 'networkMembers'],
  ],
  [['company', 'company'], 'streamPostPermissionType', 'members', ['members', 'members']],
])('in a stream for %j, %s becomes %s', (levels, field, level, expected) => {
  // toEqual fails on a field too many, so this also proves that levels which stay the same are not
  // sent along. With "members" throughout, opening comments to "public" widens both kinds of
  // reading and leaves posting out.
  expect(getStreamChanges(createOrganization(toFields(levels)), field, level)).toEqual(toFields(expected));
});
