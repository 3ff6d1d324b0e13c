import { getName } from '../account/names';
import { isAdmin } from '../community/memberships';
import { findById } from '../lists';
import { Refusal, route } from '../router';
import { findRoom } from './routes';

/** What the tablet at a room's door asks, signed in as an administrator. */
export const roomDisplayRoutes = [
  route('GET', '/rooms/v1.0/:roomId/bookings/display_mode', ({ data, params, query, user }) => {
    const room = findRoom(data, params.roomId);
    if (!isAdmin(data, user, room.organizationRef)) throw new Refusal('EXCEPTION_USER_HAS_NO_PERMISSION', 403);
    const from = Number(query.get('startDate'));
    const until = Number(query.get('endDate'));
    const bookings = data.roomBookings.filter(
      ({ dateEnd, dateStart, roomRef }) => roomRef === room.id && dateStart < until && dateEnd > from,
    );
    return {
      roomBookings: bookings.map(({ userRefOwner, ...booking }) => ({
        ...booking,
        attendees: [],
        userName: getName(data, userRefOwner),
      })),
    };
  }),
  route('POST', '/room_bookings/v1.0/:bookingId/check_in', ({ data, params }) => {
    findById(data.roomBookings, params.bookingId, 'EXCEPTION_BOOKING_NOT_FOUND').isCheckedIn = true;
  }),
];
