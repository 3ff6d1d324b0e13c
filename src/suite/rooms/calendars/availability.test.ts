/*
 * Checks what a room's availability says at a given moment, and when people may check in. Times
 * are written as short texts on one Monday in Berlin, opening hours are 8:00 to 18:00 and a
 * booking takes at least 30 minutes. Each row of the tables gives a moment, the bookings around it
 * and the expected result.
 */
import { createIntl } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import type { RoomBooking } from '../bookings/types';
import type { Room } from '../types';
import { getRoomAvailability, isRoomBookingInCheckInInterval } from './availability';

const intl = createIntl({ locale: 'en' });
const organization = {
  roomBookingFromTime: '08:00:00',
  roomBookingMondayEnabled: true,
  roomBookingUntilTime: '18:00:00',
  timezoneId: 'Europe/Berlin',
} as Organization;
/**
 * The minimum of 30 minutes decides which gaps between bookings count in the table below.
 */
const room = { bookingStepMinutes: 15, id: 'room', minimumTime: 30 } as Room;

/** A time of day on a Monday in Berlin. */
const at = (time: string) => Date.parse(`2026-03-02T${time}+01:00`);

/** Written as "10:00-11:00 leo". */
const getBookings = (texts: string[]): RoomBooking[] =>
  texts.map((text) => {
    // "09:00-10:20 leo" gives 09:00, 10:20 and leo. Without a name the last part is an empty
    // string, and the booking gets no owner.
    const [, from = '', until = '', id] = text.match(/(.+)-(\S+) ?(.*)/) ?? [];
    return {
      dateEnd: at(until),
      dateStart: at(from),
      id: text,
      organizationRef: 'house',
      roomRef: 'room',
      userOwner: id ? { id } : null,
    };
  });

// With bookings until 12:00 and from 12:20, the 20 minutes between are too short to book, so the
// room is taken until 13:20: 3 hours 20 minutes from 10:00. A gap from 12:30 on is just long
// enough, which leaves 2 hours. At 10:19:59 the seconds are dropped, so 10:20 is 1 minute away.
test.each([
  ['07:00', [], 'UNAVAILABLE', 'Available in 1 hour'],
  ['18:00', [], 'UNAVAILABLE', 'Unavailable'],
  ['10:00', [], 'FREE', 'Available for 8 hours'],
  ['10:00', ['12:00-13:00'], 'FREE', 'Available for 2 hours'],
  ['10:00', ['09:00-10:00', '10:30-11:00'], 'FREE', 'Available for 30 minutes'],
  ['10:00', ['09:00-10:20'], 'SOON', 'Available in 20 minutes'],
  ['10:19:59', ['09:00-10:20'], 'SOON', 'Available in 1 minute'],
  ['10:00', ['09:00-10:20 leo'], 'SOON', 'In use'],
  ['10:10', ['09:00-10:05', '10:30-10:45'], 'SOON', 'Available in 35 minutes'],
  ['17:20', ['17:00-18:00'], 'BUSY', 'Unavailable'],
  ['17:20', ['17:00-19:00'], 'BUSY', 'Unavailable'],
  ['17:20', ['17:00-18:00 leo'], 'BUSY', 'In use'],
  ['10:00', ['10:00-12:00', '12:00-13:00'], 'BUSY', 'Unavailable for 3 hours'],
  ['10:00', ['10:00-12:00', '12:20-13:20'], 'BUSY', 'Unavailable for 3 hours 20 minutes'],
  ['10:00', ['10:00-12:00', '12:30-13:30'], 'BUSY', 'Unavailable for 2 hours'],
])('at %s with %j it is %s: %s', (time, bookings, status, label) => {
  // The label and the person are passed in each case, so it is the owner of the booking that
  // decides whether "In use" appears.
  const roomBookings = getBookings(bookings);
  const now = { inUseLabel: 'In use', intl, now: at(time), organization, room, roomBookings, userRef: 'leo' };
  expect(getRoomAvailability(now)).toEqual({ label, status: `AVAILABILITY_STATUS_${status}` });
});

// The same moment is free in the table above; the weekday's flag is all that differs.
test('nobody books on a closed weekday', () => {
  const closed = { ...organization, roomBookingMondayEnabled: false };
  const { status } = getRoomAvailability({ intl, now: at('10:00'), organization: closed, room, roomBookings: [] });
  expect(status).toBe('AVAILABILITY_STATUS_UNAVAILABLE');
});

// The limit itself is excluded: with ten minutes, 10:09 is before 10:10 and 10:10 is not. With
// zero minutes the booking must have begun before now.
test.each([
  ['CHECK_IN_INTERVAL_TYPE_TEN_MINUTES', '10:09', true],
  ['CHECK_IN_INTERVAL_TYPE_TEN_MINUTES', '10:10', false],
  ['CHECK_IN_INTERVAL_TYPE_ZERO_MINUTES', '09:59', true],
  ['CHECK_IN_INTERVAL_TYPE_ZERO_MINUTES', '10:00', false],
] as const)('with %s people can check in at 10:00 for %s: %s', (bookingCheckInInterval, start, canCheckIn) => {
  expect(isRoomBookingInCheckInInterval({ dateStart: at(start) }, { bookingCheckInInterval }, at('10:00'))).toBe(
    canCheckIn,
  );
});
