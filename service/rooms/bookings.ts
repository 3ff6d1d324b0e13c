/*
 * Answers the requests about room bookings: listing, reading, making, changing and deleting them,
 * and taking an attendee off. Bookings are stored with references to people, and present turns
 * them into what one viewer may see. Making or changing one runs the checks first, then the
 * charge, and stores the result last, so a refusal on the way leaves the list as it was. Deleting
 * settles the payment before the booking is removed. Times are in milliseconds throughout, and
 * prices are worked out per hour by getSale.
 */
import { randomUUID } from 'node:crypto';
import type { BookingPeriod, Weekday } from '@/suite/organizations/types';
import type { User } from '@/suite/people/types';
import type { RoomBooking, RoomBookingDraft } from '@/suite/rooms/bookings/types';
import type { RefundThreshold, Room, RoomPreparationMinutes } from '@/suite/rooms/types';
import { allowFeature, getBookingAccess, getBookingPerson } from '../account/visibility';
import type { CreditMovement } from '../credits/ledger';
import type { Data } from '../data';
import { findById, getPage, removeById } from '../lists';
import { cancel, charge, type Payment } from '../payments/charges';
import { refuseUnoffered } from '../payments/options';
import { getPrice } from '../payments/prices';
import { getPaymentWindowUrl } from '../payments/window';
import { allowOwn, isAdmin } from '../rights';
import { openRoute, Refusal, route } from '../router';
import { getInstant, hourMsec } from '../time';
import { findRoom, getRoomOffer } from './routes';

/** People stand in it by reference; `present` puts them in. */
export interface StoredRoomBooking extends Omit<RoomBooking, 'attendees' | 'roomTitle' | 'userCreator' | 'userOwner'> {
  /**
   * The id belongs to the invitation, not to the person, and is what the route for removing an
   * attendee expects.
   */
  attendees: { id: string; userRef: string }[];
  dateEnd: number;
  dateStart: number;
  /** Who pays it. */
  membershipId?: string;
  /**
   * Who sent the request; it differs from the owner when an administrator books for somebody else.
   * Rights and prices go by the owner.
   */
  userRefCreator: string;
  userRefOwner: string;
}

/**
 * The payment fields lie beside roomBooking in the body, so the routes split them off with a rest
 * pattern.
 */
interface BookingBody extends Payment {
  roomBooking: RoomBookingDraft;
}

/** A busy day takes several pages. */
const PAGE_SIZE = 50;

/**
 * How long a room stays empty between two bookings; refuseConflict applies it on both sides.
 */
const preparationMinutes: Record<RoomPreparationMinutes, number> = {
  PROPERTY_PREPARATION_MINUTES_FIFTEEN_MINUTES: 15,
  PROPERTY_PREPARATION_MINUTES_THIRTY_MINUTES: 30,
  PROPERTY_PREPARATION_MINUTES_ZERO_MINUTES: 0,
  ROOM_PREPARATION_MINUTES_FIVE_MINUTES: 5,
  ROOM_PREPARATION_MINUTES_TEN_MINUTES: 10,
};

/**
 * Hours that must be left before the start for a refund. No time left ever reaches infinity, so
 * that threshold never refunds, while 0 refunds up to the start itself.
 */
const refundHours: Record<RefundThreshold, number> = {
  REFUND_THRESHOLD_FIFTEEN_MINUTES: 0.25,
  REFUND_THRESHOLD_FOUR_HOURS: 4,
  REFUND_THRESHOLD_NO_REFUND: Number.POSITIVE_INFINITY,
  REFUND_THRESHOLD_ONE_DAY: 24,
  REFUND_THRESHOLD_ONE_HOUR: 1,
  REFUND_THRESHOLD_SIX_HOURS: 6,
  REFUND_THRESHOLD_THIRTY_MINUTES: 0.5,
  REFUND_THRESHOLD_TWELVE_HOURS: 12,
  REFUND_THRESHOLD_TWO_HOURS: 2,
  REFUND_THRESHOLD_ZERO_MINUTES: 0,
};

/** How far ahead members can book. */
const periodDays: Record<BookingPeriod, number> = {
  BOOKING_PERIOD_ONE_MONTH: 31,
  BOOKING_PERIOD_ONE_WEEK: 7,
  BOOKING_PERIOD_ONE_YEAR: 366,
  BOOKING_PERIOD_SIX_MONTHS: 184,
  BOOKING_PERIOD_THREE_MONTHS: 92,
  BOOKING_PERIOD_TWO_WEEKS: 14,
};

/** Whether what starts then is given up in time. */
export const isRefunded = (dateStart: number, threshold: RefundThreshold = 'REFUND_THRESHOLD_NO_REFUND') =>
  (dateStart - Date.now()) / hourMsec >= refundHours[threshold];

const findBooking = (data: Data, id: string) => findById(data.roomBookings, id, 'EXCEPTION_BOOKING_NOT_FOUND');

/** The viewer sees what the people of the booking let them see; whoever is invited sees who comes, and to what. */
function present(
  data: Data,
  { membershipId: _, userRefCreator, userRefOwner, ...booking }: StoredRoomBooking,
  viewer?: User,
): RoomBooking {
  const findUser = (userRef: string) => getBookingPerson(data, userRef, booking.organizationRef);
  // An attendee for whom getBookingPerson gives nobody is dropped from the list.
  const attendees = booking.attendees.flatMap(({ id, userRef }) => {
    const user = findUser(userRef);
    return user ? [{ id, user }] : [];
  });
  const owner = findUser(userRefOwner);
  const access = getBookingAccess(data, owner, booking.organizationRef, viewer);
  // Being invited opens the people and the title even where the owner's settings hide them. A
  // viewer who isn't signed in matches nobody.
  const isInvited = attendees.some(({ user }) => user.id === viewer?.id);
  const arePeopleShown = access.people || isInvited;
  // Later entries win: the hidden fields replace those of the booking, and the lines below them
  // replace both. The membership that pays is left out of the answer.
  return {
    ...booking,
    ...access.hidden,
    attendees: arePeopleShown ? attendees : [],
    roomTitle: data.rooms.find(({ id }) => id === booking.roomRef)?.title,
    title: access.title || isInvited ? booking.title : undefined,
    userCreator: arePeopleShown ? findUser(userRefCreator) : undefined,
    userOwner: arePeopleShown ? owner : undefined,
  };
}

function refuseConflict(
  data: Data,
  room: Room,
  { dateEnd, dateStart, id }: Pick<StoredRoomBooking, 'dateEnd' | 'dateStart' | 'id'>,
) {
  // A room without a preparation time has no gap, so one booking may start the moment another
  // ends.
  const gapMsec = (room.preparationMinutes ? preparationMinutes[room.preparationMinutes] : 0) * 60 * 1000;
  // The booking itself is skipped by its id, or a small move would collide with its own old time.
  // The comparisons are strict: with a gap of 15 minutes and another booking that ends at 15:00, a
  // start at 15:10 is refused and one at 15:15 is accepted.
  const isInTheWay = (other: StoredRoomBooking) =>
    other.id !== id &&
    other.roomRef === room.id &&
    other.dateStart < dateEnd + gapMsec &&
    other.dateEnd + gapMsec > dateStart;
  if (data.roomBookings.some(isInTheWay)) throw new Refusal('EXCEPTION_BOOKING_CONFLICT', 409);
}

/** Members can't move a booking to a day on which they couldn't make it. */
function refuseDay(data: Data, organizationRef: string, dateStart: number) {
  const organization = findById(data.organizations, organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
  const { roomBookingPeriod, timezoneId: timeZone } = organization;
  // The weekday is taken in the location's time zone, since the same instant can be another day
  // elsewhere. Its English name completes a key such as roomBookingMondayEnabled, so the locale
  // must stay 'en'.
  const weekday = new Date(dateStart).toLocaleDateString('en', { timeZone, weekday: 'long' }) as Weekday;
  if (!organization[`roomBooking${weekday}Enabled`]) throw new Refusal('EXCEPTION_BOOKING_DAY_UNAVAILABLE');
  // The limit is 00:00 at the location rather than the present moment, so a start earlier on the
  // same day still passes.
  const today = getInstant(new Date(Date.now()), 0, '00:00', timeZone).getTime();
  if (dateStart < today) throw new Refusal('EXCEPTION_BOOKING_PAST_DATE');
  // Whole days, rounded down: with a period of one week, 7.9 days ahead counts as 7 and passes,
  // while 8 is refused. Without a period there is no limit.
  const days = Math.floor((dateStart - Date.now()) / (24 * hourMsec));
  if (roomBookingPeriod && days > periodDays[roomBookingPeriod]) {
    throw new Refusal('EXCEPTION_BOOKING_UNALLOWED_TIME_PERIOD');
  }
}

/** Where a location wants it, nobody holds more than one booking ahead that costs nothing. */
function refuseSecondFree(data: Data, { paymentType, userRefOwner }: RoomBookingDraft, organizationRef: string) {
  const { roomBookForFree } = findById(data.organizations, organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
  // Counts across all rooms of the location, for the owner and not for whoever sends the request.
  // A booking that is still running counts as well.
  const isSecond = data.roomBookings.some(
    (other) =>
      other.organizationRef === organizationRef &&
      other.userRefOwner === userRefOwner &&
      other.paymentType === 'PAYMENT_TYPE_FREE' &&
      other.dateEnd > Date.now(),
  );
  const isLimited = roomBookForFree === 'ORGANIZATION_ROOM_BOOK_FOR_FREE_ONE_ACTIVE';
  if (isLimited && paymentType === 'PAYMENT_TYPE_FREE' && isSecond) {
    throw new Refusal('EXCEPTION_ROOM_BOOK_FOR_FREE_LIMIT_EXCEEDED');
  }
}

/** Bookings that touch the asked range, in the asked order. */
function getBookings(
  data: Data,
  { query, viewer }: { query: URLSearchParams; viewer?: User },
  isWanted: (booking: StoredRoomBooking) => boolean,
) {
  // A missing end of the range leaves that side open. A booking that ends exactly at startDate or
  // starts exactly at endDate is left out.
  const from = Number(query.get('startDate') ?? Number.NEGATIVE_INFINITY);
  const until = Number(query.get('endDate') ?? Number.POSITIVE_INFINITY);
  const direction = query.get('order')?.endsWith(':desc') ? -1 : 1;
  // The filter makes a new array, so sorting doesn't reorder the stored bookings.
  const found = data.roomBookings
    .filter((booking) => isWanted(booking) && booking.dateStart < until && booking.dateEnd > from)
    .sort((a, b) => direction * (a.dateStart - b.dateStart));
  const { items, searchQueryNext } = getPage(found, query, PAGE_SIZE);
  // People are looked up after the page is cut, so just for the bookings that are sent.
  return { roomBookings: items.map((booking) => present(data, booking, viewer)), searchQueryNext };
}

/**
 * Called in two steps: the booking is fixed first, and whoever moves the credits says later
 * whether it is a refund. The amount is left to them too.
 */
const getDescription =
  (data: Data, { dateEnd, dateStart, roomRef, userRefOwner }: StoredRoomBooking) =>
  (isRefund: boolean): Omit<CreditMovement, 'amount'> => {
    const booker = data.users.find(({ id }) => id === userRefOwner);
    return {
      roomBookingEndDate: new Date(dateEnd).toISOString(),
      roomBookingStartDate: new Date(dateStart).toISOString(),
      roomBookingUserNameCreator: booker?.name,
      roomBookingUserSurnameCreator: booker?.surname,
      roomTitle: data.rooms.find(({ id }) => id === roomRef)?.title,
      type: isRefund ? 'TRANSACTION_CREDITS_TYPE_BOOKING_REFUND' : 'TRANSACTION_CREDITS_TYPE_BOOKING',
    };
  };

function getSale(data: Data, user: User, booking: StoredRoomBooking) {
  const hours = (booking.dateEnd - booking.dateStart) / hourMsec;
  // The price is the owner's, even when an administrator makes the booking.
  const { credits, money } = getPrice(data, getRoomOffer(data, booking.roomRef), booking.userRefOwner);
  // An hour and a half at 2 credits an hour makes 3. A price that isn't set counts as 0.
  const price = { credits: hours * (credits ?? 0), money: hours * (money ?? 0) };
  return { describe: getDescription(data, booking), price, user };
}

/**
 * The ids are new on every call, so after a change to the booking the earlier attendee ids no
 * longer work.
 */
const toAttendees = (attendees: RoomBookingDraft['attendees']) =>
  attendees.map(({ user }) => ({ id: randomUUID(), userRef: user.id }));

export const roomBookingRoutes = [
  openRoute('GET', '/organizations/v1.0/:organizationId/room_bookings', ({ data, params, query, user }) => {
    allowFeature(data, user, params.organizationId, 'rooms');
    const userRef = query.get('userRef');
    // Asking for one person's bookings needs the right to see them. Without userRef everybody's
    // are listed, and present hides what the viewer may not see.
    if (userRef) allowOwn(data, user, { organizationRef: params.organizationId, userRef });
    return getBookings(
      data,
      { query, viewer: user },
      ({ organizationRef, userRefOwner }) =>
        organizationRef === params.organizationId && [null, userRefOwner].includes(userRef),
    );
  }),
  openRoute('GET', '/rooms/v1.0/:roomId/bookings', ({ data, params, query, user }) => {
    allowFeature(data, user, findRoom(data, params.roomId).organizationRef, 'rooms');
    return getBookings(data, { query, viewer: user }, ({ roomRef }) => roomRef === params.roomId);
  }),
  route('GET', '/users/v1.1/:userRef/room_bookings', ({ data, params, query, user }) => {
    const asked = { organizationRef: query.get('organizationRef'), userRef: params.userRef };
    // The check and the filter use the same location, so running one location doesn't open a
    // person's bookings at another.
    allowOwn(data, user, asked);
    return getBookings(
      data,
      { query, viewer: user },
      ({ organizationRef, userRefOwner }) =>
        userRefOwner === asked.userRef && organizationRef === asked.organizationRef,
    );
  }),
  route('GET', '/rooms/v1.0/:roomId/price', ({ data, params, query, user }) => ({
    price: getPrice(data, getRoomOffer(data, params.roomId), query.get('userRef') ?? user.id),
  })),

  route('GET', '/room_bookings/v1.0/:bookingId', ({ data, params, user }) => ({
    roomBooking: present(data, findBooking(data, params.bookingId), user),
  })),
  route('POST', '/room_bookings/v1.0', ({ body, data, url, user }) => {
    const { roomBooking: draft, ...payment } = body<BookingBody>();
    const room = findRoom(data, draft.roomRef);
    // The location comes from the room and not from the body, so the rights are checked where the
    // room really is.
    const { organizationRef } = room;
    allowFeature(data, user, organizationRef, 'rooms');
    allowOwn(data, user, { organizationRef, userRef: draft.userRefOwner });
    const purchase = { ...getRoomOffer(data, room.id), organizationRef, url, user, userRef: draft.userRefOwner };
    refuseUnoffered(data, purchase, { ...payment, paymentType: draft.paymentType });
    refuseSecondFree(data, draft, organizationRef);
    // The app makes the id: one that is there already means that the same request has come twice.
    if (data.roomBookings.some(({ id }) => id === draft.id)) throw new Refusal('EXCEPTION_BOOKING_CONFLICT', 409);
    refuseConflict(data, room, draft);
    // The draft is spread first, so the values set here win over those sent. The refund threshold
    // and the check-in rule are copied from the room, and later changes to the room don't touch
    // this booking.
    const booking: StoredRoomBooking = {
      ...draft,
      attendees: toAttendees(draft.attendees),
      isCheckInRequired: room.bookingAutoReleaseEnabled,
      membershipId: payment.membershipId,
      organizationRef,
      refundThreshold: room.bookingRefundThreshold,
      userRefCreator: user.id,
    };
    // Charging comes before storing: if it is refused, no unpaid booking is left behind. The
    // cancel callback finds the booking by id, as it may run long after this request.
    const paymentRequest = charge(data, booking, getSale(data, user, booking), payment, {
      cancel: () => removeById(data.roomBookings, booking.id),
      url: getPaymentWindowUrl(url),
    });
    data.roomBookings.push(booking);
    return { paymentRequest, roomBooking: present(data, booking, user) };
  }),
  route('PUT', '/room_bookings/v1.0/:bookingId', ({ body, data, params, user }) => {
    const { roomBooking: changes, ...payment } = body<BookingBody>();
    const booking = findBooking(data, params.bookingId);
    // allowOwn reads userRef, which a booking doesn't have under that name, so the owner is passed
    // as such.
    allowOwn(data, user, { ...booking, userRef: booking.userRefOwner });
    // Besides the attendees these are the fields that can change; another room, owner or payment
    // type in the body is ignored.
    const { dateEnd, dateStart, memo, title } = changes;
    // Administrators may move a booking to any day. With the start unchanged the day isn't
    // checked, so a new title is still possible for a booking in the past.
    if (dateStart !== booking.dateStart && !isAdmin(data, user, booking.organizationRef)) {
      refuseDay(data, booking.organizationRef, dateStart);
    }
    refuseConflict(data, findRoom(data, booking.roomRef), { dateEnd, dateStart, id: booking.id });
    // The charge works on a copy, so when it is refused the stored booking keeps its old times,
    // title and attendees.
    const moved = { ...booking, attendees: toAttendees(changes.attendees), dateEnd, dateStart, memo, title };
    const isMoved = dateEnd !== booking.dateEnd || dateStart !== booking.dateStart;
    // Compared with undefined, because a price of 0 is a price too.
    const isPriced = payment.priceCredits !== undefined || payment.priceMoney !== undefined;
    // Otherwise a price that was agreed on holds.
    if (isMoved || isPriced) charge(data, moved, getSale(data, user, moved), payment);
    return { roomBooking: present(data, Object.assign(booking, moved), user) };
  }),
  route('DELETE', '/room_bookings/v1.0/:bookingId', ({ data, params, user }) => {
    const booking = findBooking(data, params.bookingId);
    // This has to come before the removal: if it throws, the booking is still there. The threshold
    // is the one stored with the booking, and without one nothing is refunded.
    const answer = cancel(data, booking, {
      describe: getDescription(data, booking),
      isRefunded: isRefunded(booking.dateStart, booking.refundThreshold),
      user,
    });
    removeById(data.roomBookings, booking.id);
    return answer;
  }),
  route('DELETE', '/room_bookings/v1.0/attendees/:attendeeId', ({ data, params, user }) => {
    const isAsked = ({ id }: { id: string }) => id === params.attendeeId;
    const booking = data.roomBookings.find(({ attendees }) => attendees.some(isAsked));
    if (!booking) throw new Refusal('EXCEPTION_BOOKING_NOT_FOUND', 404);
    // Invited people may take themselves off; to remove somebody else takes the owner or an
    // administrator.
    const isInvited = booking.attendees.some((attendee) => isAsked(attendee) && attendee.userRef === user.id);
    if (!isInvited) allowOwn(data, user, { ...booking, userRef: booking.userRefOwner });
    removeById(booking.attendees, params.attendeeId);
  }),
];

/** The person's bookings that haven't ended yet, for the cards of the home page. */
export const getBookingsAhead = (data: Data, user: User) =>
  getBookings(
    data,
    { query: new URLSearchParams({ limit: '3', startDate: String(Date.now()) }), viewer: user },
    ({ userRefOwner }) => userRefOwner === user.id,
  ).roomBookings;
