import type { RootState } from '@/store/store';
import { createSelectorByOrganizationId } from '@/suite/organizations/selectors';
import { getRoomById } from '../selectors';
import { getSortedBookingsAsc } from './order';
import type { RoomBooking } from './types';

export const getRoomBookingById = (state: RootState, bookingId: string): RoomBooking | undefined =>
  state.roomBookingsReducers.roomBookings.find(({ id }) => id === bookingId);

export const getRoomByBookingId = (state: RootState, bookingId: string) => {
  const booking = getRoomBookingById(state, bookingId);
  return booking && getRoomById(state, booking.roomRef);
};

/** From the earliest. */
export const getRoomBookingsByOrganizationId = createSelectorByOrganizationId(
  ({ roomBookingsReducers }) => roomBookingsReducers.roomBookings,
  getSortedBookingsAsc,
);
