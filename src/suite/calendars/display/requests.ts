/*
 * Describes a room's calendar requests for `plain`: the path and query are built from the
 * parameters, and `answer` takes the useful part out of the response.
 */
import { plain } from '../../../store/request';
import type { RoomBooking } from '../../room-bookings/types';

interface Scope {
  /** In epoch milliseconds. */
  endDate: number;
  roomId: string;
  startDate: number;
}

/**
 * Room "r1" from 0 to 3600000 asks `/rooms/v1.0/r1/bookings/display_mode` for one hour, with both
 * dates in the query and the room only in the path.
 */
export const fetchRoomBookingsDisplayModeGet = plain({
  path: ({ roomId }: Scope) => `/rooms/v1.0/${roomId}/bookings/display_mode`,
  query: ({ endDate, startDate }) => ({ endDate, startDate }),
  answer: ({ roomBookings }: { roomBookings: RoomBooking[] }) => roomBookings,
});

/** Says that the booking's people have come. */
export const fetchRoomBookingCheckIn = plain({
  method: 'POST',
  path: ({ roomBookingId }: { roomBookingId: string }) => `/room_bookings/v1.0/${roomBookingId}/check_in`,
  answer: 'ignored',
});

/** The short link to the room's calendar. */
export const fetchRoomLink = plain({
  path: ({ roomId }: { roomId: string }) => `/rooms/v1.0/${roomId}/link`,
  answer: ({ dynamicLink }: { dynamicLink: { shortLink: string } }) => dynamicLink.shortLink,
});
