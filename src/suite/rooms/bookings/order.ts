import { parseDateToTimestamp } from '@/utils/dates';
import { compareTexts } from '@/utils/search';
import type { RoomBooking } from './types';

type Sortable = Pick<RoomBooking, 'dateEnd' | 'dateStart' | 'id'>;

const compareEnds = (first: Sortable, second: Sortable) =>
  parseDateToTimestamp(first.dateEnd) - parseDateToTimestamp(second.dateEnd) || compareTexts(first.id, second.id);

const compareBookings = (first: Sortable, second: Sortable) =>
  parseDateToTimestamp(first.dateStart) - parseDateToTimestamp(second.dateStart) || compareEnds(first, second);

/** By start, then by end; bookings of the same time always come in the same order. */
export const getSortedBookingsAsc = <Booking extends Sortable>(bookings: readonly Booking[]): Booking[] =>
  [...bookings].sort(compareBookings);
