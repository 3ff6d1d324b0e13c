/*
 * Defines the requests that create, read, change, delete and list bookings. Those made with
 * `dispatching` end in an action that the bookings' slice reduces, while those made with `plain`
 * only hand their answer to the caller. Reading a single booking is the hub: creation uses it to
 * look for a booking that may already exist, an update starts from it, and the removal of an
 * attendee is followed by it.
 */
import { defineMessage } from 'react-intl';
import type { MetaOf } from '@/store/actions';
import { EXCEPTION_BOOKING_NOT_FOUND } from '@/store/error-types';
import { toTypedError } from '@/store/errors';
import { dispatching, plain } from '@/store/request';
import type { Thunk } from '@/store/store';
import { updating } from '@/store/updating';
import { getGateway } from '@/suite/payments/reservation';
import type { Price } from '@/suite/payments/types';
import { type EditableBooking, getChangeValues, getTypedPrices } from './form/changes';
import { getBookingReservation, getPaymentRequest } from './payment-status';
import type { RoomBooking, RoomBookingDraft, RoomBookingsScope } from './types';

/** What a booking costs, where an administrator or the form says so. */
interface TypedPrices {
  priceCredits?: number;
  priceMoney?: number;
}

interface Creation extends TypedPrices {
  booking: RoomBookingDraft;
  /** Whose credits or bill pay. */
  membershipId?: number | string | null;
  /** A saved card. */
  paymentMethodId?: string;
}

/**
 * Turns a booking that isn't found into undefined and throws everything else again, so that a
 * failed connection isn't mistaken for a missing booking.
 */
function ignoreNotFound(error: unknown): undefined {
  if (toTypedError(error).type !== EXCEPTION_BOOKING_NOT_FOUND) throw error;
}

export const fetchBookingCreate = dispatching('FETCH_ROOM_BOOKING_CREATE_SUCCESS', {
  method: 'POST',
  path: '/room_bookings/v1.0',
  body: ({ booking, membershipId, paymentMethodId, priceCredits, priceMoney }: Creation) => ({
    membershipId,
    paymentMethodId,
    priceCredits,
    priceMoney,
    roomBooking: booking,
  }),
  creates: {
    name: 'roomBooking',
    label: defineMessage({ defaultMessage: 'Booking' }),
    getGateway: ({ booking }) => getGateway(booking.paymentType),
    isUnique: true,
    // Each try gives it another id.
    subject: ({ booking: { id: _id, paymentType: _paymentType, ...booking } }) => booking,
    // Looks the booking up by the id it was sent with. An empty list means that the service
    // doesn't have it; otherwise the one result has the shape of a creation's answer, with the
    // reservation beside it.
    find:
      ({ booking: { id: bookingId } }) =>
      async (dispatch) => {
        // This read also updates the store: a booking that is found is put there, one that is gone
        // is taken out.
        const answer = await dispatch(fetchBookingGet({ bookingId })).catch(ignoreNotFound);
        if (!answer) return [];
        const { roomBooking } = answer;
        // The deletion is only prepared here and handed over, not dispatched.
        const reservation = getBookingReservation(roomBooking, fetchBookingDelete({ bookingId }));
        const paymentRequest = getPaymentRequest(roomBooking);
        // A booking with no reservation left counts as paid.
        return [{ payload: { isPaid: !reservation, paymentRequest, roomBooking }, reservation }];
      },
  },
});

export const fetchBookingGet = dispatching('FETCH_ROOM_BOOKING_GET_SUCCESS', {
  path: '/room_bookings/v1.0/:bookingId',
  // Takes a booking that the service no longer has out of the store, too.
  gone: ({ bookingId }) => ({ type: 'ROOM_BOOKING_DELETE', roomBookingId: bookingId }),
});

interface Change {
  bookingId: string;
  /** Administrators say what it costs, too. */
  isAdmin: boolean;
}

const sendBooking = dispatching('FETCH_ROOM_BOOKING_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/room_bookings/v1.0/:bookingId',
  // Splits the edited booking into what the service expects. Prices leave the booking and travel
  // beside it, for administrators only; for others the spread of `false` adds nothing. Attendees
  // are held as ids, so ['mei'] is sent as [{ user: { id: 'mei' } }].
  body: ({ isAdmin, roomBooking }: Change & { roomBooking: EditableBooking }) => {
    const { attendees, priceCredits, priceMoney, ...booking } = roomBooking;
    return {
      ...(isAdmin && getTypedPrices({ priceCredits, priceMoney })),
      roomBooking: { ...booking, attendees: attendees.map((id) => ({ user: { id } })) },
    };
  },
  meta: ({ bookingId }) => ({ bookingId }),
});

export const fetchBookingUpdate = updating(
  'roomBooking',
  ({ bookingId }: Change): Thunk<Promise<{ roomBooking: EditableBooking }>> =>
    async (dispatch) => {
      // The change starts from the service's present booking, not from the store's copy, which may
      // be older.
      const { roomBooking } = await dispatch(fetchBookingGet({ bookingId }));
      // The order matters: the editable values have to win over fetched fields of the same name,
      // since `sendBooking` expects attendees as plain ids.
      return { roomBooking: { ...roomBooking, ...getChangeValues(roomBooking) } };
    },
  sendBooking,
  { related: { dateStart: ['dateEnd'] }, times: ['dateStart', 'dateEnd'] },
);

export const fetchBookingDelete = dispatching('FETCH_ROOM_BOOKING_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/room_bookings/v1.0/:bookingId',
});

/**
 * The answer isn't needed, because the slice finds the booking and the attendee by the ids in the
 * action's meta.
 */
const removeAttendee = dispatching('FETCH_ROOM_BOOKING_ATTENDEE_REMOVE_SUCCESS', {
  method: 'DELETE',
  path: '/room_bookings/v1.0/attendees/:attendeeId',
  answer: 'ignored',
});

/** An invitee who isn't found may have gone with the whole booking, of which only its own answer tells. */
export const fetchBookingAttendeeRemove =
  (args: MetaOf<'FETCH_ROOM_BOOKING_ATTENDEE_REMOVE_SUCCESS'>): Thunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(removeAttendee(args));
    // Nobody waits for this read, so the caller is done once the attendee is removed; the catch
    // keeps a failure from becoming an unhandled rejection.
    dispatch(fetchBookingGet({ bookingId: args.roomBookingId })).catch(() => undefined);
  };

/**
 * Picks the list's fields by name, so a `signal` or a room's id in the scope stays out of the
 * query. Without an order given, the result asks for `startDate:asc` from offset 0.
 */
const getListQuery = ({
  endDate,
  limit,
  offset = 0,
  orderDirection = 'asc',
  orderField = 'startDate',
  startDate,
}: RoomBookingsScope) => ({ endDate, startDate, limit, offset, order: `${orderField}:${orderDirection}` });

/** `signal` ends a request whose answer nobody waits for any more. */
type List = RoomBookingsScope & { signal?: AbortSignal };

/**
 * Shares its action with the room's list below; the slice tells the two apart by the `roomId` in
 * the meta.
 */
export const fetchBookingsByOrganizationRefGet = dispatching('FETCH_ROOM_BOOKINGS_GET_SUCCESS', {
  path: '/organizations/v1.0/:organizationRef/room_bookings',
  list: 'roomBookings',
  query: ({ userRef, ...scope }: List & { organizationRef: string }) => ({ userRef, ...getListQuery(scope) }),
  isWhole: true,
});

export const fetchBookingsByRoomIdGet = dispatching('FETCH_ROOM_BOOKINGS_GET_SUCCESS', {
  path: '/rooms/v1.0/:roomId/bookings',
  list: 'roomBookings',
  query: ({ limit = 25, ...scope }: List & { roomId: string }) => getListQuery({ ...scope, limit }),
  isWhole: true,
});

/** Somebody's bookings at a location, page by page; they stay out of the store. */
export const fetchUserRoomBookingsGet = plain({
  path: '/users/v1.1/:userRef/room_bookings',
  list: 'roomBookings',
  query: ({ organizationRef, ...scope }: RoomBookingsScope & { organizationRef: string; userRef: string }) => ({
    organizationRef,
    ...getListQuery(scope),
  }),
  // The page is passed on whole, because the caller needs `searchQueryNext` to ask for the next
  // one.
  answer: (page: { roomBookings: RoomBooking[]; searchQueryNext?: string | null }) => page,
});

/** An hour of the room, for somebody. */
export const fetchRoomPriceGet = plain({
  path: '/rooms/v1.0/:roomId/price',
  query: ({ userRef }: { userRef: string }) => ({ userRef }),
  answer: ({ price }: { price: Price }) => price,
});
