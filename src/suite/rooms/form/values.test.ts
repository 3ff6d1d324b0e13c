/*
 * Checks the way from a room to the form's values and back to a draft, and the rules that judge
 * the values in between. The cases take the result of getRoomValues, usually override a few fields
 * and look either at part of the draft or at what a single rule returns. The shared organization
 * has credits enabled, which the rule for the credits price depends on.
 */
import { createOrganization } from '@/test/createOrganization';
import type { Room } from '../types';
import { getRoomDraft, getRoomRules, getRoomValues, type RoomValues } from './values';

const organization = createOrganization({ creditsEnabled: true });
/**
 * Prices are set although both switches are off, and the title has spaces around it, so a draft
 * that zeroed or trimmed them would fail the first test.
 */
const room: Room = {
  bookingAutoReleaseEnabled: true,
  bookingAutoReleaseInterval: 'AUTO_RELEASE_INTERVAL_TYPE_TEN_MINUTES',
  bookingCheckInInterval: 'CHECK_IN_INTERVAL_TYPE_TEN_MINUTES',
  bookingStepMinutes: 15,
  companyIds: [],
  createDate: '2025-01-01T00:00:00Z',
  description: '',
  googleCalendarId: 'calendar',
  id: 'room',
  isCreditsEnabled: false,
  isMoneyEnabled: false,
  isPrivate: false,
  // No setting of the form, but of the room.
  maximumTime: 90,
  minimumTime: 30,
  numberOfSeats: 4,
  organizationRef: 'here',
  priceCredits: 3,
  priceMoney: 12.5,
  title: ' Attic ',
  visibilityType: 'admins',
};

test('a room that is saved untouched stays as it is', () => {
  // The form's values carry neither of these two, so the draft can't contain them. The
  // organizationRef does stay in the comparison; the draft takes it from the organization's id.
  const { createDate: _, id: __, ...fields } = room;
  expect(getRoomDraft(getRoomValues(organization, room), organization, room)).toMatchObject(fields);
});

test.each<[string, Partial<RoomValues>, Partial<Room>]>([
  ['seats that nobody typed are none', { numberOfSeats: ' ' }, { numberOfSeats: null }],
  [
    'without check-in its intervals are the usual ones',
    { bookingAutoReleaseEnabled: false },
    {
      bookingAutoReleaseInterval: 'AUTO_RELEASE_INTERVAL_TYPE_FIVE_MINUTES',
      bookingCheckInInterval: 'CHECK_IN_INTERVAL_TYPE_ZERO_MINUTES',
    },
  ],
])('%s', (_, values, saved) => {
  expect(getRoomDraft({ ...getRoomValues(organization, room), ...values }, organization, room)).toMatchObject(saved);
});

test('a new room has only the prices that are switched on', () => {
  // Without a room the prices begin at 1 and 10. Passing no room to getRoomDraft either is what
  // turns the switched-off credits into 0.
  const values = getRoomValues(organization);
  expect(getRoomDraft({ ...values, isCreditsEnabled: false }, organization)).toMatchObject({
    priceCredits: 0,
    priceMoney: 10,
  });
});

test.each<[keyof ReturnType<typeof getRoomRules>, Partial<RoomValues>, boolean]>([
  ['title', { title: '  ' }, false],
  ['numberOfSeats', { numberOfSeats: '' }, true],
  ['numberOfSeats', { numberOfSeats: '2.5' }, false],
  ['priceMoney', { isMoneyEnabled: true, priceMoney: '0' }, false],
  ['priceMoney', { isMoneyEnabled: false, priceMoney: '0' }, true],
  ['minimumTime', { bookingStepMinutes: 30, minimumTime: 15 }, false],
  ['minimumTime', { bookingStepMinutes: 30, minimumTime: 30 }, true],
])('%s %j', (key, changes, isValid) => {
  const values = { ...getRoomValues(organization), ...changes };
  // The rules take values of different types, so one looked up by a variable key needs a common
  // signature before it can be called.
  const rule = getRoomRules(organization)[key] as (value: unknown, values: RoomValues) => boolean;
  expect(rule(values[key], values)).toBe(isValid);
});

test('a price in credits holds nothing up where the location has none', () => {
  // The same empty price is judged twice, and only creditsEnabled differs between the two calls.
  const values = { ...getRoomValues(organization), isCreditsEnabled: true, priceCredits: '' };
  expect(getRoomRules(organization).priceCredits('', values)).toBe(false);
  expect(getRoomRules({ ...organization, creditsEnabled: false }).priceCredits('', values)).toBe(true);
});
