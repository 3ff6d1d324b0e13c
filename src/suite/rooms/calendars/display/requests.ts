import { plain } from '@/store/request';
import type { RoomBooking } from '../../bookings/types';

interface Scope {
  /** In epoch milliseconds. */
  endDate: number;
  roomId: string;
  startDate: number;
}

export const fetchRoomBookingsDisplayModeGet = plain({
  path: '/rooms/v1.0/:roomId/bookings/display_mode',
  list: 'roomBookings',
  query: ({ endDate, startDate }: Scope) => ({ endDate, startDate }),
  answer: ({ roomBookings }: { roomBookings: RoomBooking[] }) => roomBookings,
});

/** Says that the booking's people have come. */
export const fetchRoomBookingCheckIn = plain({
  method: 'POST',
  path: '/room_bookings/v1.0/:roomBookingId/check_in',
  answer: 'ignored',
});

/** The short link to the room's calendar. */
export const fetchRoomLink = plain({
  path: '/rooms/v1.0/:roomId/link',
  answer: ({ dynamicLink }: { dynamicLink: { shortLink: string } }) => dynamicLink.shortLink,
});
