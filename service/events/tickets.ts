/*
 * Lets people join events, see their tickets and cancel them, and lets administrators check
 * holders in and name hosts. Joining runs its checks first, then stores the ticket and charges it,
 * and takes the ticket out again when charging throws. Cancelling goes the other way: it ends an
 * open payment, removes the ticket and refunds it if there is still time. Attendance is not kept
 * as a number, so adding or removing a ticket is enough to take or free a place.
 */
import { randomUUID } from 'node:crypto';
import type { EventUser, EventUserDraft } from '@/suite/events/types';
import type { User } from '@/suite/people/types';
import { allowFeature } from '../account/visibility';
import type { Data } from '../data';
import { findById, getPage, removeById } from '../lists';
import { refuseUnoffered } from '../payments/options';
import { endPayment } from '../payments/window';
import { adminRoute, allowOwn } from '../rights';
import { isRefunded } from '../rooms/bookings';
import { Refusal, route } from '../router';
import { findEvent, getEventOffer, presentEvent, presentPeople } from './routes';
import type { StoredTicket } from './sample';
import { chargeTicket, refundTicket } from './ticket-payments';

const PAGE_SIZE = 25;

const path = '/event_users/v1.0/:eventUserId';

const findTicket = (data: Data, id: string) => findById(data.eventUsers, id, 'EXCEPTION_EVENT_USER_IS_MISSING');

/** The person's tickets for events that still take place, for the cards of the home page. */
export const getTicketsAhead = (data: Data, user: User) =>
  data.eventUsers.flatMap((eventUser) => {
    // A plain `find` lets tickets without an event drop out. The end decides, so an event that is
    // running still counts as ahead.
    const event = data.events.find(({ id }) => id === eventUser.eventRef);
    return event && !event.cancelDate && eventUser.userRef === user.id && Date.parse(event.endDate) > Date.now()
      ? [{ event, eventUser }]
      : [];
  });

/**
 * Returns the same object that it stores, so what `chargeTicket` later writes to the ticket also
 * shows in the list.
 */
function addTicket(data: Data, ticket: Omit<StoredTicket, 'createDate' | 'id'>): StoredTicket {
  const added = { ...ticket, createDate: new Date().toISOString(), id: randomUUID() };
  data.eventUsers.push(added);
  return added;
}

/** Events that end in the asked time, in the asked order. */
function getTicketsPage(data: Data, query: URLSearchParams, user: User) {
  const asked = { organizationRef: query.get('organizationRef'), userRef: query.get('userRef') };
  // Checks the asked person and location before any ticket is read.
  allowOwn(data, user, asked);
  const after = query.get('endDate[gt]') ?? '';
  // `~` sorts after the digits that ISO dates start with, so a missing upper bound shuts nothing
  // out. The lower bound is exclusive and the upper one inclusive, so two adjoining periods
  // neither share an event nor lose one.
  const until = query.get('endDate[lte]') ?? '~';
  const direction = query.get('order')?.endsWith(':desc') ? -1 : 1;
  // The time filter comes after the mapping because the dates belong to the event, not to the
  // ticket. The period is judged by the end of an event, but the order by its start.
  const tickets = data.eventUsers
    .filter(({ organizationRef, userRef }) => userRef === asked.userRef && organizationRef === asked.organizationRef)
    .map((ticket) => ({
      ...ticket,
      event: presentEvent(data, findEvent(data, ticket.eventRef), user),
      user: data.users.find(({ id }) => id === ticket.userRef),
    }))
    .filter(({ event }) => event.endDate > after && event.endDate <= until)
    .sort((a, b) => direction * a.event.startDate.localeCompare(b.event.startDate));
  const { items, searchQueryNext } = getPage(tickets, query, PAGE_SIZE);
  return { eventUsers: items, searchQueryNext };
}

/** People read the service's own words. */
function refuseTicket(message: string): never {
  throw new Refusal('EXCEPTION_PAYMENT_FAILED', 409, { message });
}

interface TicketBody {
  eventUser: EventUserDraft;
  organizationId: string;
  paymentMethodId?: string;
}

export const ticketRoutes = [
  route('GET', '/event_users/v1.0', ({ data, query, user }) => getTicketsPage(data, query, user)),
  route('GET', path, ({ data, params }) => {
    const eventUser = findTicket(data, params.eventUserId);
    return { eventUser, user: data.users.find(({ id }) => id === eventUser.userRef) };
  }),
  route('POST', '/event_users/v1.0', ({ body, data, url, user }) => {
    const { eventUser: draft, organizationId, paymentMethodId } = body<TicketBody>();
    allowFeature(data, user, organizationId, 'events');
    const event = findEvent(data, draft.eventRef);
    // Presenting the event counts its tickets afresh, so the check sees those added or removed a
    // moment ago.
    const { attendeesCount = 0, hasLimitedAttendees, isJoined, maxAttendees } = presentEvent(data, event, user);
    // With a maximum of 9 and seven attendees, two more can join; at nine the event is full. Hosts
    // take no place. A limit without a maximum counts as 0, which makes the event full from the
    // start.
    const isFull = hasLimitedAttendees && attendeesCount >= (maxAttendees ?? 0);
    // Comes before the other refusals, so a holder learns that they have joined already and not
    // that the places are gone.
    if (isJoined) throw new Refusal('EXCEPTION_PAYMENT_ALREADY_FINISHED');
    if (event.cancelDate) refuseTicket('The event has been cancelled.');
    if (isFull) refuseTicket('All places are taken.');
    const offer = getEventOffer(data, event.id, organizationId);
    // The last check before anything is stored; it has to stay ahead of `addTicket`, or a refused
    // payment would leave a ticket behind.
    refuseUnoffered(data, { ...offer, url, user, userRef: user.id }, { ...draft, paymentMethodId });
    // The user and the organization come after the spread, so they win over values in the draft.
    const ticket = addTicket(data, { ...draft, organizationRef: organizationId, userRef: user.id });
    // The ticket is stored before it is paid for, so it already holds a place while a payment is
    // open. If charging throws, it has to go again, or it would take up that place unpaid.
    try {
      return { eventUser: ticket, paymentRequest: chargeTicket(data, ticket, event, { paymentMethodId, url }) };
    } catch (error) {
      removeById(data.eventUsers, ticket.id);
      throw error;
    }
  }),
  adminRoute('PUT', path, ({ body, data, params }) => {
    // Just the role is taken from the body; other fields sent along change nothing.
    const { role } = body<{ eventUser: Pick<EventUser, 'role'> }>().eventUser;
    return { eventUser: Object.assign(findTicket(data, params.eventUserId), { role }) };
  }),
  route('DELETE', path, ({ data, params, user }) => {
    const ticket = findTicket(data, params.eventUserId);
    allowOwn(data, user, ticket);
    // An open payment is ended while the ticket is still in the list, before anything is refunded.
    endPayment(data, ticket.paymentRequestId);
    const event = findEvent(data, ticket.eventRef);
    // The ticket goes even when it is too late for a refund, and the answer is then empty.
    // `refundTicket` works on the object held here, so it does not need the ticket in the list.
    removeById(data.eventUsers, ticket.id);
    return isRefunded(Date.parse(event.startDate), event.refundThreshold)
      ? { refund: refundTicket(data, ticket, event) }
      : {};
  }),
  adminRoute('POST', `${path}/checkin`, ({ data, params }) => {
    const eventUser = findTicket(data, params.eventUserId);
    // A second check-in is refused, so the time of the first one stays.
    if (eventUser.checkInDate) throw new Refusal('EXCEPTION_EVENT_USER_ALREADY_CHECKED_IN');
    return { eventUser: Object.assign(eventUser, { checkInDate: new Date().toISOString() }) };
  }),
  /** What a ticket's code says: where administrators check its holder in. */
  route('GET', `${path}/link`, ({ data, params, url }) => {
    const { id, organizationRef } = findTicket(data, params.eventUserId);
    return { dynamicLink: { shortLink: `${url.origin}/suite/organizations/${organizationRef}/events/${id}` } };
  }),
  /** Who can be made a host. */
  adminRoute('GET', '/networks/v1.0/:networkId/users', ({ data, query }) => {
    const text = query.get('searchValue')?.toLowerCase() ?? '';
    // Name and surname are joined with a space before comparing, so a search text may reach from
    // one into the other. Upper and lower case make no difference.
    const { items, searchQueryNext } = getPage(
      data.users.filter(
        ({ deleteDate, name, surname }) => !deleteDate && `${name} ${surname}`.toLowerCase().includes(text),
      ),
      query,
    );
    return { searchQueryNext, users: items };
  }),
  adminRoute('PUT', '/events/v1.0/:eventId/hosts', ({ body, data, params }) => {
    const { eventUsers, organizationId } = body<{ eventUsers: EventUser[]; organizationId: string }>();
    // A ticket that exists just changes its role, and a person without one gets a ticket without
    // any charge. Tickets of people not named in the body stay as they are, so a host steps down
    // by being sent with another role. An attendee who becomes a host no longer counts towards the
    // maximum.
    for (const { role, userRef } of eventUsers) {
      const held = data.eventUsers.find((ticket) => ticket.eventRef === params.eventId && ticket.userRef === userRef);
      if (held) held.role = role;
      else addTicket(data, { eventRef: params.eventId, organizationRef: organizationId, role, userRef });
    }
    return presentPeople(data, params.eventId);
  }),
];
