/*
 * Describes the requests for desk bookings: creating, reading, changing, deleting and listing
 * them. Creation carries the most, since it also tells how to find a booking that an earlier
 * attempt may have made, along with its payment. An update is put together from the single read
 * and the sending request. The two lists share path and query, and both report under the same
 * action type, so their bookings reach the store by the same way.
 */
import { defineMessage } from 'react-intl';
import { dispatching } from '@/store/request';
import { updating } from '@/store/updating';
import { getGateway } from '@/suite/payments/reservation';
import { getBookingReservation, getPaymentRequest } from '@/suite/rooms/bookings/payment-status';
import { fetchDeskGet } from '../requests';
import type { DeskBooking, DeskBookingDraft, DeskBookingsScope } from '../types';

interface Creation {
  deskBooking: DeskBookingDraft;
  /** Whose credits or bill pay. */
  membershipId?: string | null;
  /** A saved card. */
  paymentMethodId?: string;
  priceCredits?: number;
  priceMoney?: number;
}

export const fetchDeskBookingCreate = dispatching('FETCH_DESK_BOOKING_CREATE_SUCCESS', {
  method: 'POST',
  path: '/desk_bookings/v1.0',
  body: ({ deskBooking, membershipId, paymentMethodId, priceCredits, priceMoney }: Creation) => ({
    deskBooking,
    membershipId,
    paymentMethodId,
    priceMoney,
    priceCredits,
  }),
  creates: {
    name: 'deskBooking',
    label: defineMessage({ defaultMessage: 'Booking' }),
    getGateway: ({ deskBooking }) => getGateway(deskBooking.paymentType),
    isUnique: true,
    // The payment type is left out, so two attempts for the same day, desk, seats and people have
    // the same subject even if they are to be paid differently.
    subject: ({ deskBooking: { paymentType: _, ...deskBooking } }) => deskBooking,
    find:
      ({ deskBooking: draft }) =>
      async (dispatch, getState) => {
        const held = getState().desksReducers.desks.find(({ id }) => id === draft.deskRef);
        // After a new start the desks may not be there yet.
        const { organizationRef } = held ?? (await dispatch(fetchDeskGet({ deskId: draft.deskRef }))).desk;
        const day = { date: draft.date, organizationRef };
        const { deskBookings } = await dispatch(fetchDeskBookingsOfDayGet(day));
        // Same owner, and each drafted seat is in the booking. A draft for seats 1 and 2 matches a
        // booking of 1, 2 and 3, but not one of seat 1 alone.
        const isSame = ({ seats, userRefOwner }: DeskBooking) =>
          userRefOwner === draft.userRefOwner && draft.seats.every(({ id }) => seats.some((seat) => seat.id === id));
        return deskBookings.filter(isSame).map((deskBooking) => {
          // Only prepared here, not dispatched: it goes into the reservation as the way to let go
          // of the seats. A booking without a reservation counts as paid below.
          const giveUp = fetchDeskBookingDelete({ deskBookingId: deskBooking.id });
          const reservation = getBookingReservation(deskBooking, giveUp);
          const paymentRequest = getPaymentRequest(deskBooking);
          return { payload: { deskBooking, isPaid: !reservation, paymentRequest }, reservation };
        });
      },
  },
});

export const fetchDeskBookingGet = dispatching('FETCH_DESK_BOOKING_GET_SUCCESS', {
  path: '/desk_bookings/v1.0/:deskBookingId',
  // Names the action for a booking that no longer exists, with the id that was asked for.
  gone: ({ deskBookingId }) => ({ type: 'DESK_BOOKING_DELETE', deskBookingId }),
});

const sendDeskBooking = dispatching('FETCH_DESK_BOOKING_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/desk_bookings/v1.0/:deskBookingId',
  body: ({ deskBooking }) => ({ deskBooking }),
});

export const fetchDeskBookingUpdate = updating('deskBooking', fetchDeskBookingGet, sendDeskBooking);

export const fetchDeskBookingDelete = dispatching('FETCH_DESK_BOOKING_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/desk_bookings/v1.0/:deskBookingId',
});

const list = {
  path: '/organizations/v1.0/:organizationRef/desk_bookings',
  list: 'deskBookings',
  // The organization is part of the path and so stays out of the query. Without an offset the list
  // starts at its beginning.
  query: ({ date, limit, offset = 0, order, userRef }: DeskBookingsScope) => ({ date, limit, offset, order, userRef }),
} as const;

/** Bookings at a location, page by page. */
export const fetchDeskBookingsByOrganizationRefGet = dispatching('FETCH_DESK_BOOKINGS_GET_SUCCESS', list);

/** What is booked on one day. */
export const fetchDeskBookingsOfDayGet = dispatching('FETCH_DESK_BOOKINGS_GET_SUCCESS', {
  ...list,
  isWhole: true,
});
