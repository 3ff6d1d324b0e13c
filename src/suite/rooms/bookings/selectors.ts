import { createAppSelector, type RootState } from '@/store/store';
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

const getRoomBookingsByOrganizationId = createSelectorByOrganizationId(
  ({ roomBookingsReducers }) => roomBookingsReducers.roomBookings,
);

/** A location's bookings by the rooms that they take, from the earliest. */
export const getBookingsOfRooms = createAppSelector(
  [getRoomBookingsByOrganizationId],
  (bookings): ReadonlyMap<string, readonly RoomBooking[]> => {
    const ofRooms = new Map<string, RoomBooking[]>();
    for (const booking of bookings) {
      const ofRoom = ofRooms.get(booking.roomRef);
      if (ofRoom) ofRoom.push(booking);
      else ofRooms.set(booking.roomRef, [booking]);
    }
    return new Map(Array.from(ofRooms, ([roomId, ofRoom]) => [roomId, getSortedBookingsAsc(ofRoom)]));
  },
);
