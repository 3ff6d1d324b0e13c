/*
 * Checks which held bookings survive the answer to a list request. An empty answer shows the scope
 * most clearly: whatever it covers has to go and the rest has to stay. The last test adds a page
 * that is cut off in the middle of a day.
 */
import { deskBookingsReducers } from './desk-bookings-slice';
import type { DeskBooking, DeskBookingsScope } from './types';

/**
 * The id spells out the other arguments, so book('A', 'mara', 2) is A-mara-2. Days must have one
 * digit, as the zero before them is fixed.
 */
const book = (organizationRef: string, userRefOwner: string, day: number): DeskBooking => ({
  date: `2024-05-0${day}`,
  deskRef: 'desk',
  id: `${organizationRef}-${userRefOwner}-${day}`,
  organizationRef,
  seats: [],
  userRefOwner,
});

const held = [
  book('A', 'mara', 1),
  book('A', 'mara', 2),
  book('A', 'mara', 3),
  book('A', 'tom', 2),
  book('B', 'mara', 2),
];

// The last column holds the ids that stay. Both ends of a range count as inside: from 2024-05-02
// on, mara loses days 2 and 3 at A and keeps day 1.
test.each<[string, DeskBookingsScope, string[]]>([
  ['one day', { date: '2024-05-02', organizationRef: 'A' }, ['A-mara-1', 'A-mara-3', 'B-mara-2']],
  [
    'somebody’s coming days',
    { date: { gte: '2024-05-02' }, organizationRef: 'A', userRef: 'mara' },
    ['A-mara-1', 'A-tom-2', 'B-mara-2'],
  ],
  [
    'somebody’s past days',
    { date: { lte: '2024-05-02' }, organizationRef: 'A', userRef: 'mara' },
    ['A-mara-3', 'A-tom-2', 'B-mara-2'],
  ],
  [
    'a range with both ends',
    { date: { gte: '2024-05-02', lte: '2024-05-02' }, organizationRef: 'A' },
    ['A-mara-1', 'A-mara-3', 'B-mara-2'],
  ],
  ['all that somebody booked', { organizationRef: 'A', userRef: 'mara' }, ['A-tom-2', 'B-mara-2']],
  ['a later page', { organizationRef: 'A', searchQueryNext: 'offset=25' }, held.map(({ id }) => id)],
])('an empty list of %s drops just those bookings', (_, meta, expected) => {
  const { deskBookings } = deskBookingsReducers(
    { deskBookings: held },
    { type: 'FETCH_DESK_BOOKINGS_GET_SUCCESS', meta, payload: { deskBookings: [] } },
  );
  // Compared unsorted, so the survivors must also keep their order.
  expect(deskBookings.map(({ id }) => id)).toEqual(expected);
});

test('a first page with more to come says nothing about the day it ends on, nor what lies beyond', () => {
  const first = book('A', 'mara', 2);
  const { deskBookings } = deskBookingsReducers(
    { deskBookings: held },
    {
      type: 'FETCH_DESK_BOOKINGS_GET_SUCCESS',
      meta: { order: 'asc', organizationRef: 'A', userRef: 'mara' },
      payload: { deskBookings: [first], searchQueryNext: 'offset=1' },
    },
  );
  // Only A-mara-1 lies before the page's last day and goes. Sorting leaves the order after the
  // merge out of this test.
  expect(deskBookings.map(({ id }) => id).sort()).toEqual(['A-mara-2', 'A-mara-3', 'A-tom-2', 'B-mara-2']);
});
