/*
 * Lists a room's bookings for a screen and records that somebody has checked in. The list is for
 * administrators of the room's location, while checking in is also open to the booking's owner.
 */
import { getName } from '../account/names';
import { findById } from '../lists';
import { allow, allowOwn, isAdmin } from '../rights';
import { route } from '../router';
import { findRoom } from './routes';

/** What the tablet at a room's door asks, signed in as an administrator. */
export const roomDisplayRoutes = [
  route('GET', '/rooms/v1.0/:roomId/bookings/display_mode', ({ data, params, query, user }) => {
    const room = findRoom(data, params.roomId);
    allow(isAdmin(data, user, room.organizationRef));
    const from = Number(query.get('startDate'));
    // A missing endDate becomes 0 here, not an open end as in the other lists, so a caller has to
    // send it.
    const until = Number(query.get('endDate'));
    const bookings = data.roomBookings.filter(
      ({ dateEnd, dateStart, roomRef }) => roomRef === room.id && dateStart < until && dateEnd > from,
    );
    // The owner's reference is replaced by a plain name, and attendees are emptied.
    return {
      roomBookings: bookings.map(({ userRefOwner, ...booking }) => ({
        ...booking,
        attendees: [],
        userName: getName(data, userRefOwner),
      })),
    };
  }),
  route('POST', '/room_bookings/v1.0/:bookingId/check_in', ({ data, params, user }) => {
    const booking = findById(data.roomBookings, params.bookingId, 'EXCEPTION_BOOKING_NOT_FOUND');
    allowOwn(data, user, { ...booking, userRef: booking.userRefOwner });
    booking.isCheckedIn = true;
  }),
];
