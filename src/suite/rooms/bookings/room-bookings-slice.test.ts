/*
 * Checks which held bookings a fetched list pushes out of the store. Each case reduces one answer
 * with a single fresh booking and names the ids that must go; all others have to stay, in their
 * order, with the fresh one behind them.
 */
import { roomBookingsReducers } from './room-bookings-slice';
import type { RoomBooking, RoomBookingsScope } from './types';

const at = (time: string) => Date.parse(`2024-05-10T${time}Z`);

/**
 * The end is a timestamp and the start an ISO string, so the range has to compare both forms.
 */
const book = (id: string, start: string, end: string, fields: Partial<RoomBooking> = {}): RoomBooking => ({
  id,
  dateEnd: at(end),
  dateStart: new Date(at(start)).toISOString(),
  organizationRef: 'A',
  roomRef: 'R',
  userOwner: { id: 'U' },
  ...fields,
});

/**
 * The first booking ends exactly when the day below starts, and the one called "after" starts
 * exactly when it ends; both lie outside.
 */
const held = [
  book('before', '07:00', '08:00'),
  book('across the start', '07:30', '08:30'),
  book('inside', '09:00', '10:00'),
  book('after', '20:00', '21:00'),
  book('other room', '09:00', '10:00', { roomRef: 'S' }),
  book('other owner', '09:00', '10:00', { userOwner: null }),
  book('other location', '09:00', '10:00', { organizationRef: 'B', roomRef: 'T' }),
];

const day = { startDate: at('08:00'), endDate: at('20:00') };

// A room's list without both ends replaces all of that room's bookings, whereas a location's list
// without any range replaces none.
test.each<[string, RoomBookingsScope, string[]]>([
  ['a location’s day', { ...day, organizationRef: 'A' }, ['across the start', 'inside', 'other room', 'other owner']],
  ['a room’s day', { ...day, roomId: 'R' }, ['across the start', 'inside', 'other owner']],
  ['one person’s day', { ...day, organizationRef: 'A', userRef: 'U' }, ['across the start', 'inside', 'other room']],
  ['a later page', { ...day, organizationRef: 'A', searchQueryNext: 'offset=25' }, []],
  [
    'a room without end',
    { roomId: 'R', startDate: day.startDate },
    ['before', 'across the start', 'inside', 'after', 'other owner'],
  ],
  ['a location from an instant on', { organizationRef: 'A', startDate: at('20:00') }, ['after']],
  ['a location without range', { organizationRef: 'A' }, []],
])('%s replaces exactly the bookings that it covers', (_name, meta, dropped) => {
  const fresh = book('fresh', '12:00', '13:00');
  const { roomBookings } = roomBookingsReducers(
    { roomBookings: held },
    { type: 'FETCH_ROOM_BOOKINGS_GET_SUCCESS', meta, payload: { roomBookings: [fresh] } },
  );
  const kept = held.filter(({ id }) => !dropped.includes(id));
  expect(roomBookings).toEqual([...kept, fresh]);
});
