/*
 * Taps on free time in made-up days and checks which booking gets proposed. Each case goes the way
 * of a real tap: opening hours and bookings make a column, its free gaps are worked out, and the
 * gap around the tap goes to `getBookingProposal`. Times are written as text, turned into instants
 * from the location's midnight, and turned back for comparing. One string holds either the
 * proposal or the refusal, so a single `expect` serves every case.
 */
import { EXCEPTION_BOOKING_PAST_DATE, EXCEPTION_BOOKING_ROOM_MIN_TIME_INVALID } from '@/store/error-types';
import type { Organization } from '@/suite/organizations/types';
import { convertFromMinToMsec } from '@/utils/units';
import type { RoomBooking } from '../bookings/types';
import type { Room } from '../types';
import { getColumn } from './columns';
import { getBookingDay } from './days';
import { getFreeTime } from './free-time';
import { getBookingProposal } from './proposals';

const date = '2026-03-02';
const room = {
  bookingStepMinutes: 15,
  id: 'room',
  minimumTime: 60,
  preparationMinutes: 'ROOM_PREPARATION_MINUTES_TEN_MINUTES',
} as Room;

interface Case {
  /** Written as "10:00-11:00". */
  bookings?: string[];
  day?: string;
  isAdmin?: boolean;
  /**
   * Counted from midnight of the tested day; if left out it is that midnight, so that nothing is
   * over yet.
   */
  now?: string;
  organization?: Partial<Organization>;
  room?: Partial<Room>;
  tap: string;
}

/** What a tap proposes, such as "11:10 for 40 minutes", by the location's clocks, or the type of its refusal. */
function propose({
  bookings = ['10:00-11:00', '12:00-12:30'],
  day = date,
  isAdmin = false,
  now = '00:00',
  tap,
  ...changes
}: Case) {
  const organization = {
    roomBookingFromTime: '9:00',
    roomBookingUntilTime: '18:00',
    timezoneId: 'UTC',
    ...changes.organization,
  } as Organization;
  // Opening at 0:00 makes the day's `from` the midnight of the location's time zone, whatever
  // hours the case sets.
  const midnight = getBookingDay({ ...organization, roomBookingFromTime: '0:00' }, day, { isAdmin, today: day }).from;
  // Adds elapsed minutes, not clock time: on a day when the clocks change, "10:00" means ten hours
  // after midnight.
  const at = (time: string) => {
    const [hours = 0, minutes = 0] = time.split(':').map(Number);
    return midnight + convertFromMinToMsec(hours * 60 + minutes);
  };
  const taken = bookings.map((text): RoomBooking => {
    const [dateStart = 0, dateEnd = 0] = text.split('-').map(at);
    return { dateEnd, dateStart, id: text, organizationRef: 'house', roomRef: 'room' };
  });
  const column = getColumn(
    getBookingDay(organization, day, { isAdmin, today: day }),
    { ...room, ...changes.room },
    taken,
  );
  // The end of a gap isn't part of it: with a booking until 12:30, a tap at 12:30 is free, one at
  // 12:00 is taken.
  const free = getFreeTime(column.bookings, column.day).find(({ from, until }) => from <= at(tap) && at(tap) < until);
  if (!free) return 'taken';
  try {
    const { dateStart, durationMsec } = getBookingProposal(
      { column, free, time: at(tap) },
      { isAdmin, now: at(now), organization },
    );
    const minutes = (dateStart - midnight) / convertFromMinToMsec(1);
    const start = [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0')).join(':');
    return `${start} for ${durationMsec / convertFromMinToMsec(1)} minutes`;
  } catch (error) {
    // An error without a type gives `undefined`, which equals none of the expected texts, so an
    // unforeseen failure can't pass for a refusal.
    return (error as { type?: string }).type;
  }
}

/**
 * Berlin's clocks go forward on 2026-03-29, which leaves that day 23 hours: the minimum of 1440
 * minutes has to shrink to 1380, or the tap would be refused.
 */
const alwaysOpen = { roomBookingFromTime: '0:00', roomBookingUntilTime: '24:00', timezoneId: 'Europe/Berlin' };
const fullDay = { bookings: [], organization: alwaysOpen, room: { minimumTime: 1440 } };

test.each<[string, Case, string]>([
  ['where there is room, the time that was tapped', { tap: '14:00' }, '14:00 for 60 minutes'],
  ['at the end of the day, the last time that fits', { tap: '17:45' }, '17:00 for 60 minutes'],
  ['nothing in a taken time', { tap: '10:30' }, 'taken'],
  ['too little time between bookings that need preparation', { tap: '11:15' }, EXCEPTION_BOOKING_ROOM_MIN_TIME_INVALID],
  ['administrators the little that there is', { isAdmin: true, tap: '11:15' }, '11:10 for 40 minutes'],
  ['no preparation before the first booking', { isAdmin: true, tap: '09:30' }, '09:00 for 50 minutes'],
  ['the first step after the preparation', { tap: '12:30' }, '12:45 for 60 minutes'],
  ['a past start while the end is ahead', { now: '13:30', tap: '13:00' }, '13:00 for 60 minutes'],
  ['else an end at the next step', { now: '14:07', tap: '13:00' }, '13:15 for 60 minutes'],
  [
    'a step on clocks that are 45 minutes off',
    {
      bookings: [],
      now: '14:07',
      organization: { timezoneId: 'Asia/Kathmandu' },
      room: { bookingStepMinutes: 30 },
      tap: '12:30',
    },
    '13:30 for 60 minutes',
  ],
  ['nothing in time that is over', { now: '10:00', tap: '09:30' }, EXCEPTION_BOOKING_PAST_DATE],
  ['the whole day', { ...fullDay, now: '15:00', tap: '10:00' }, '00:00 for 1440 minutes'],
  ['the whole day of 23 hours', { ...fullDay, day: '2026-03-29', tap: '10:00' }, '00:00 for 1380 minutes'],
])('a tap proposes %s', (_, tap, expected) => {
  expect(propose(tap)).toBe(expected);
});
