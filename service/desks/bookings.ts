/*
 * Lists, creates, moves and cancels desk bookings, which hold for whole days and one or more
 * seats. Bookings are stored with references, and what goes out passes through `present`, which
 * adds titles and people as far as the viewer may see them. Creating one checks rights, payment,
 * date and free seats before it charges, and stores the booking last. Days are compared as
 * `YYYY-MM-DD` text in the time zone of the location.
 */
import { randomUUID } from 'node:crypto';
import type { DeskBooking, DeskBookingDraft } from '@/suite/desks/types';
import type { User } from '@/suite/people/types';
import { allowFeature, getBookingAccess, getBookingPerson } from '../account/visibility';
import type { CreditMovement } from '../credits/ledger';
import type { Data } from '../data';
import { findById, getPage, removeById } from '../lists';
import { cancel, charge, type Payment } from '../payments/charges';
import { refuseUnoffered } from '../payments/options';
import { getPrice } from '../payments/prices';
import { getPaymentWindowUrl } from '../payments/window';
import { allowOwn } from '../rights';
import { openRoute, Refusal, route } from '../router';
import { findDesk, getDeskOffer } from './routes';

/** People and desks stand in it by reference; `present` puts them in. */
export interface StoredDeskBooking extends Omit<DeskBooking, 'deskTitle' | 'userCreator' | 'userOwner'> {
  /** Who pays it. */
  membershipId?: string;
}

/** A busy day takes several pages. */
const PAGE_SIZE = 50;

const findBooking = (data: Data, id: string) => findById(data.deskBookings, id, 'EXCEPTION_BOOKING_NOT_FOUND');

/** The viewer sees who comes if that person lets them. */
function present(
  data: Data,
  { membershipId: _, userRefCreator, userRefOwner, ...booking }: StoredDeskBooking,
  viewer: User | undefined,
): DeskBooking {
  const { deskRef, organizationRef } = booking;
  const owner = data.users.find(({ id }) => id === userRefOwner);
  const access = getBookingAccess(data, owner, organizationRef, viewer);
  // `access.hidden` comes after the booking so that it can cover fields of it. The references to
  // people were taken out above and return only if the viewer may see them, and `membershipId`
  // stays inside. A desk that is gone leaves `deskTitle` undefined.
  return {
    ...booking,
    ...access.hidden,
    deskTitle: data.desks.find(({ id }) => id === deskRef)?.title,
    ...(access.people
      ? {
          userCreator: getBookingPerson(data, userRefCreator, organizationRef),
          userOwner: getBookingPerson(data, userRefOwner, organizationRef),
          userRefCreator,
          userRefOwner,
        }
      : { userRefOwner: '' }),
  };
}

/** A seat has one booking a day. */
function refuseTaken(data: Data, { date, id, seats }: Pick<StoredDeskBooking, 'date' | 'seats'> & { id?: string }) {
  // One shared seat on the same day is enough for a conflict. A booking doesn't stand in its own
  // way when it is moved; a new one has no id yet and is compared with all. Desks aren't compared,
  // so seat ids have to differ between desks.
  const isInTheWay = (other: StoredDeskBooking) =>
    other.id !== id && other.date === date && other.seats.some((taken) => seats.some((seat) => seat.id === taken.id));
  if (data.deskBookings.some(isInTheWay)) throw new Refusal('EXCEPTION_BOOKING_CONFLICT', 409);
}

const getToday = (data: Data, organizationRef: string) => {
  const { timezoneId } = findById(data.organizations, organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
  // Swedish format gives `YYYY-MM-DD`, which compares with booking dates as plain text. The time
  // zone matters around midnight: at 23:30 UTC on 4 March it is already 2024-03-05 in Berlin.
  return new Intl.DateTimeFormat('sv-SE', { timeZone: timezoneId }).format(Date.now());
};

/**
 * Takes the booking first and whether it is a refund later, so charging and cancelling share one
 * description. Names and titles are looked up at that later moment.
 */
const getDescription =
  (data: Data, { date, deskRef, userRefOwner }: StoredDeskBooking) =>
  (isRefund: boolean): Omit<CreditMovement, 'amount'> => {
    const booker = data.users.find(({ id }) => id === userRefOwner);
    return {
      deskBookingDate: date,
      deskBookingUserNameCreator: booker?.name,
      deskBookingUserSurnameCreator: booker?.surname,
      deskTitle: data.desks.find(({ id }) => id === deskRef)?.title,
      type: isRefund ? 'TRANSACTION_CREDITS_TYPE_DESK_BOOKING_REFUND' : 'TRANSACTION_CREDITS_TYPE_DESK_BOOKING',
    };
  };

export const deskBookingRoutes = [
  openRoute('GET', '/organizations/v1.0/:organizationId/desk_bookings', ({ data, params, query, user }) => {
    allowFeature(data, user, params.organizationId, 'desks');
    const userRef = query.get('userRef');
    // Asking for one person's bookings needs a right to that person; the list of a whole location
    // doesn't, as `present` hides who comes.
    if (userRef) allowOwn(data, user, { organizationRef: params.organizationId, userRef });
    const from = query.get('date') ?? query.get('date[gte]') ?? '';
    // A single `date` sets both ends and wins over a range. Without an upper end, '9999' sorts
    // after dates of earlier years, as '2024-03-05' does before it.
    const until = query.get('date') ?? query.get('date[lte]') ?? '9999';
    const direction = query.get('order') === 'desc' ? -1 : 1;
    // `filter` returns a new array, so sorting leaves the stored order alone. A missing `userRef`
    // is null and lets everybody's bookings through.
    const found = data.deskBookings
      .filter(
        ({ date, organizationRef, userRefOwner }) =>
          organizationRef === params.organizationId &&
          date >= from &&
          date <= until &&
          [null, userRefOwner].includes(userRef),
      )
      .sort((first, second) => direction * first.date.localeCompare(second.date));
    const { items, searchQueryNext } = getPage(found, query, PAGE_SIZE);
    return { deskBookings: items.map((booking) => present(data, booking, user)), searchQueryNext };
  }),
  route('GET', '/desk_bookings/v1.0/:deskBookingId', ({ data, params, user }) => ({
    deskBooking: present(data, findBooking(data, params.deskBookingId), user),
  })),
  route('POST', '/desk_bookings/v1.0', ({ body, data, url, user }) => {
    // What stands beside the booking in the body is the payment.
    const { deskBooking: draft, ...payment } = body<Payment & { deskBooking: DeskBookingDraft }>();
    const desk = findDesk(data, draft.deskRef);
    const { organizationRef } = desk;
    allowFeature(data, user, organizationRef, 'desks');
    allowOwn(data, user, { organizationRef, userRef: draft.userRefOwner });
    const offer = getDeskOffer(data, desk.id);
    const purchase = { ...offer, organizationRef, url, user, userRef: draft.userRefOwner };
    refuseUnoffered(data, purchase, { ...payment, paymentType: draft.paymentType });
    // Today can still be booked; just earlier days are refused.
    if (draft.date < getToday(data, organizationRef)) throw new Refusal('EXCEPTION_BOOKING_PAST_DATE');
    // Has to come before `charge`, so that nobody pays for a seat that is taken.
    refuseTaken(data, draft);
    // Id, location, creator and seats are set after the draft and replace what it says. The seats
    // are picked from the desk itself: one that the desk doesn't have drops out, and one named
    // twice counts once.
    const booking: StoredDeskBooking = {
      ...draft,
      id: randomUUID(),
      membershipId: payment.membershipId,
      organizationRef,
      seats: desk.seats.filter(({ id }) => draft.seats.some((seat) => seat.id === id)),
      userRefCreator: user.id,
    };
    const count = booking.seats.length;
    const { credits, money } = getPrice(data, offer, booking.userRefOwner);
    // Counted from the seats that were kept, not those asked for: two seats at 5 credits cost 10.
    // A price missing in credits or money counts as 0.
    const price = { credits: count * (credits ?? 0), money: count * (money ?? 0) };
    // Runs before the booking is stored, so a refusal here leaves no booking behind. `cancel`
    // searches by id when it is called, and can therefore be passed on before the push below.
    const paymentRequest = charge(data, booking, { describe: getDescription(data, booking), price, user }, payment, {
      cancel: () => removeById(data.deskBookings, booking.id),
      url: getPaymentWindowUrl(url),
    });
    data.deskBookings.push(booking);
    return { deskBooking: present(data, booking, user), paymentRequest };
  }),
  route('PUT', '/desk_bookings/v1.0/:deskBookingId', ({ body, data, params, user }) => {
    // Nothing but the date is taken from the body, so seats, desk and owner stay the same.
    const { date } = body<{ deskBooking: DeskBooking }>().deskBooking;
    const booking = findBooking(data, params.deskBookingId);
    allowOwn(data, user, { ...booking, userRef: booking.userRefOwner });
    // The stored booking is passed with its id, otherwise it could conflict with itself.
    refuseTaken(data, { ...booking, date });
    return { deskBooking: present(data, Object.assign(booking, { date }), user) };
  }),
  /** Seats are refunded until their day begins. */
  route('DELETE', '/desk_bookings/v1.0/:deskBookingId', ({ data, params, user }) => {
    const booking = findBooking(data, params.deskBookingId);
    // The refund requires a date after today: a booking for 5 March is refunded on the 4th but not
    // on the 5th.
    const answer = cancel(data, booking, {
      describe: getDescription(data, booking),
      isRefunded: booking.date > getToday(data, booking.organizationRef),
      user,
    });
    // Removed after `cancel`, so if that throws, the booking is still there.
    removeById(data.deskBookings, booking.id);
    return answer;
  }),
];

/** The person's bookings that aren't over yet, for the cards of the home page. */
export const getDeskBookingsAhead = (data: Data, user: User) =>
  data.deskBookings
    .filter(
      ({ date, organizationRef, userRefOwner }) => userRefOwner === user.id && date >= getToday(data, organizationRef),
    )
    .map((booking) => present(data, booking, user));
