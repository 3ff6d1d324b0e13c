/*
 * Checks the order of bookings where start, end and id each have to decide once.
 */
import { getSortedBookingsAsc } from './order';

/**
 * Three start at 10: `long` ends last, and only the id separates `a` from `b`.
 */
const bookings = [
  { dateEnd: 12, dateStart: 10, id: 'long' },
  { dateEnd: 11, dateStart: 10, id: 'b' },
  { dateEnd: 11, dateStart: 10, id: 'a' },
  { dateEnd: 14, dateStart: 9, id: 'early' },
];
const getIds = (sorted: typeof bookings) => sorted.map(({ id }) => id);

test('bookings come by start, end and id, so that equal times never change places', () => {
  expect(getIds(getSortedBookingsAsc(bookings))).toEqual(['early', 'a', 'b', 'long']);
});
