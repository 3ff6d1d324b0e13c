import { createAppSelector, type RootState } from '@/store/store';
import { createSelectorByOrganizationId } from '@/suite/organizations/selectors';
import { compareTexts } from '@/utils/search';
import { getDesksByOrganizationId } from '../selectors';
import type { Desk, DeskBooking, DeskSeat } from '../types';

/** By desk and seat, whichever way the days go. */
const compareWithinDay = (first: DeskBooking, second: DeskBooking) =>
  compareTexts(first.deskTitle, second.deskTitle) || (first.seats[0]?.number ?? 0) - (second.seats[0]?.number ?? 0);

/** From the earliest day; "desc" begins with the latest. */
export function getSortedDeskBookings(bookings: readonly DeskBooking[], order: 'asc' | 'desc' = 'asc'): DeskBooking[] {
  const direction = order === 'asc' ? 1 : -1;
  return [...bookings].sort((first, second) =>
    first.date === second.date ? compareWithinDay(first, second) : direction * (first.date < second.date ? -1 : 1),
  );
}

export const getDeskBookingById = (state: RootState, deskBookingId: string): DeskBooking | undefined =>
  state.deskBookingsReducers.deskBookings.find(({ id }) => id === deskBookingId);

/** In no order. */
const getDeskBookingsByOrganizationId = createSelectorByOrganizationId(
  ({ deskBookingsReducers }) => deskBookingsReducers.deskBookings,
);

const getBookingsOfDay = createAppSelector(
  [getDeskBookingsByOrganizationId, (_state, _organizationId: string, date: string) => date],
  (bookings, date) => bookings.filter((booking) => booking.date === date),
);

export const getDeskBookingsByDate = createAppSelector([getBookingsOfDay], (bookings) =>
  getSortedDeskBookings(bookings),
);

/** The ids of the seats that are taken on a day. */
export const getSeatsTakenByDate = createAppSelector(
  [getBookingsOfDay],
  (bookings): ReadonlySet<string> => new Set(bookings.flatMap(({ seats }) => seats.map(({ id }) => id))),
);

/** A desk that has a seat to offer on a day. */
export interface DeskOfDay extends Desk {
  seatsAvailable: DeskSeat[];
}

export const getDesksByDate = createAppSelector(
  [getDesksByOrganizationId, getSeatsTakenByDate],
  (desks, taken): DeskOfDay[] =>
    desks
      .map((desk) => ({ ...desk, seatsAvailable: desk.seats.filter(({ id }) => !taken.has(id)) }))
      .filter(({ seatsAvailable }) => seatsAvailable.length > 0),
);

/** What somebody has booked at a location, from the latest day. */
export const getDeskBookingsByUser = createAppSelector(
  [getDeskBookingsByOrganizationId, (_state, _organizationId: string, userRef: string) => userRef],
  (bookings, userRef) =>
    getSortedDeskBookings(
      bookings.filter(({ userRefOwner }) => userRefOwner === userRef),
      'desc',
    ),
);
