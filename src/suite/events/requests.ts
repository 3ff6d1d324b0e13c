/*
 * Declares the requests about events and their tickets. Those built with dispatching name the
 * action that brings the answer to the store, while the plain ones only hand it to the caller.
 * Creations also bring a find, which looks up what the service already holds, so that a record
 * made before its answer got lost can be recognized. For this the requests lean on each other:
 * creating a ticket reads the event, and checking in reads the ticket.
 */
import { defineMessage } from 'react-intl';
import { agreesWith, toMade } from '@/store/creations/made';
import { EXCEPTION_EVENT_USER_IS_MISSING } from '@/store/error-types';
import type { FeedRequest } from '@/store/feed';
import { dispatching, plain } from '@/store/request';
import type { Thunk } from '@/store/store';
import { updating } from '@/store/updating';
import { getGateway, getReservation } from '@/suite/payments/reservation';
import { isPaymentOpen } from './rules';
import type { Event, EventUser } from './types';

/** Which part of a list is asked for. */
const feedQuery = ({ offset, refreshSearchToken, searchToken }: FeedRequest) => ({
  offset,
  refreshSearchToken,
  searchToken,
});

export const fetchOrganizationEventsGet = dispatching('FETCH_ORGANIZATION_EVENTS_GET_SUCCESS', {
  path: '/organizations/v1.3/:organizationId/events',
  list: 'events',
  query: feedQuery,
  // Keeps the scope of the question beside the answer: whose events, for which search, and from
  // which offset.
  meta: ({ offset, organizationId, searchToken }) => ({ offset, organizationRef: organizationId, searchToken }),
});

export const fetchNetworkEventsGet = dispatching('FETCH_NETWORK_EVENTS_GET_SUCCESS', {
  path: '/networks/v1.1/:networkRef/events',
  list: 'events',
  query: feedQuery,
});

/** The event with everybody who comes. */
export const fetchEventGet = dispatching('FETCH_EVENT_GET_SUCCESS', {
  path: '/events/v1.0/:eventId',
  // An event that turns out to be gone is dropped from the events list by its id.
  gone: ({ eventId: id }) => ({ type: 'RECORD_REMOVE', id, list: 'events' }),
});

/** What is new may stand far down: the list is sorted by when events are. */
const fetchAllEvents =
  (networkRef: string, held: Event[] = [], searchToken?: string): Thunk<Promise<Event[]>> =>
  async (dispatch) => {
    // The first round has no token and asks for a refreshed search. Later rounds go on with the
    // token that came back and skip what is held: after a first page of 20 events, the next asks
    // for offset 20.
    const scope = searchToken ? { offset: held.length, searchToken } : { refreshSearchToken: true };
    const page = await dispatch(fetchNetworkEventsGet({ ...scope, networkRef }));
    const events = [...held, ...page.events];
    // searchQueryNext only tells whether more follows; the token and the number held do the
    // paging. The last round answers the whole list, and the rounds before it pass that on.
    return page.searchQueryNext ? dispatch(fetchAllEvents(networkRef, events, page.searchToken)) : events;
  };

export const fetchEventCreate = dispatching('FETCH_EVENT_CREATE_SUCCESS', {
  method: 'POST',
  path: '/events/v1.0',
  body: ({ event }) => ({ event }),
  creates: {
    name: 'event',
    label: defineMessage({ defaultMessage: 'Event' }),
    isUnique: true,
    find:
      ({ event: draft }) =>
      async (dispatch) => {
        const events = await dispatch(fetchAllEvents(draft.networkRef));
        // An event is taken for the drafted one when end, start and title all agree. The network
        // needs no check, since only its events were loaded.
        return toMade(events.filter(agreesWith(draft, 'endDate', 'startDate', 'title')), (event) => ({ event }));
      },
  },
});

const sendEvent = dispatching('FETCH_EVENT_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/events/v1.0/:eventId',
  body: ({ event }) => ({ event }),
});

/**
 * A start or an end means little without the zone it is read in, and a start has to fit its end,
 * so related names the fields that belong together.
 */
export const fetchEventUpdate = updating('event', fetchEventGet, sendEvent, {
  related: { endDate: ['timezoneId'], imageKey: ['imageUrl'], startDate: ['endDate', 'timezoneId'] },
  times: ['startDate', 'endDate'],
});

export const fetchEventCancel = dispatching('FETCH_EVENT_CANCEL_SUCCESS', {
  method: 'PUT',
  path: '/events/v1.0/:eventId/cancel',
});

export const fetchEventDelete = dispatching('FETCH_EVENT_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/events/v1.0/:eventId',
  answer: 'ignored',
});

/** What the event says of itself, in another language. */
export const fetchEventTranslation = plain({
  path: '/events/v1.0/:eventId/translation',
  // Only the locale goes into the query; eventId is there to fill the path.
  query: ({ locale }: { eventId: string; locale: string }) => ({ locale }),
  answer: ({ text }: { text: string }) => ({ text }),
});

/** Makes people hosts, and answers everybody who comes. */
export const fetchEventUsersHostsAdd = dispatching('FETCH_EVENT_USERS_HOSTS_ADD_SUCCESS', {
  method: 'PUT',
  path: '/events/v1.0/:eventId/hosts',
  body: ({ eventUsers, organizationId }) => ({ eventUsers, organizationId }),
});

/** A ticket that the service no longer knows leaves the store. */
const removeTicket = ({ eventUserId }: { eventUserId: string }) =>
  ({ type: 'EVENT_USER_DELETE', eventUserId }) as const;

export const fetchEventUserCreate = dispatching('FETCH_EVENT_USER_CREATE_SUCCESS', {
  method: 'POST',
  path: '/event_users/v1.0',
  body: ({ eventUser, organizationId, paymentMethodId }) => ({ eventUser, organizationId, paymentMethodId }),
  creates: {
    name: 'eventUser',
    label: defineMessage({ defaultMessage: 'Ticket' }),
    // The gateway depends on how this ticket is paid, so it is worked out for each creation.
    getGateway: ({ eventUser }) => getGateway(eventUser.paymentType),
    isUnique: true,
    subject: ({ eventUser }) => eventUser.eventRef,
    find:
      ({ eventUser: { eventRef } }) =>
      async (dispatch, getState) => {
        // The event comes with everybody who attends, so one's own ticket is found by keeping the
        // entries with the user's own userRef. An answer without a list counts as no ticket.
        const { eventUsers = [] } = await dispatch(fetchEventGet({ eventId: eventRef }));
        const { userRef } = getState().settingsReducers;
        return eventUsers.filter(agreesWith({ userRef }, 'userRef')).map((eventUser) => {
          const { createDate, id: eventUserId, paymentRequestId: id, transactionMoneyStatus } = eventUser;
          // A payment is handed on only while it is open. A settled ticket may still have its
          // paymentRequestId, but gets null here, so nobody is led to pay again.
          const paymentRequest = id && isPaymentOpen(eventUser) ? { id } : null;
          // The deletion is prepared here and not dispatched. Its request is declared further
          // down, which works because find runs only after the module has loaded.
          const reservation = getReservation(eventUser, transactionMoneyStatus, fetchEventUserDelete({ eventUserId }));
          // isPaid follows from the reservation: where none is left, nothing waits to be settled.
          return { createDate, payload: { eventUser, isPaid: !reservation, paymentRequest }, reservation };
        });
      },
  },
});

export const fetchEventUserGet = dispatching('FETCH_EVENT_USER_GET_SUCCESS', {
  path: '/event_users/v1.0/:eventUserId',
  gone: removeTicket,
});

/**
 * Here the removal from the store is tied to one error type.
 */
export const fetchEventUserUpdate = dispatching('FETCH_EVENT_USER_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/event_users/v1.0/:eventUserId',
  // Partial lets a caller send just the fields that change; eventUserId fills the path and stays
  // out of the body.
  body: ({ eventUser }: { eventUser: Partial<EventUser>; eventUserId: string }) => ({ eventUser }),
  gone: { [EXCEPTION_EVENT_USER_IS_MISSING]: removeTicket },
});

/** Cancels a ticket, and answers what is refunded. */
export const fetchEventUserDelete = dispatching('FETCH_EVENT_USER_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/event_users/v1.0/:eventUserId',
});

export const fetchEventUserCheckIn = dispatching('FETCH_EVENT_USER_CHECKIN_SUCCESS', {
  method: 'POST',
  path: '/event_users/v1.0/:eventUserId/checkin',
  // A ticket counts once. Its holder must not look like a cheat because an answer got lost.
  creates: {
    name: 'checkIn',
    isUnique: true,
    // Asks the service and not the store, which can't know of a check-in whose answer was lost.
    find:
      ({ eventUserId }) =>
      async (dispatch) => {
        const { eventUser } = await dispatch(fetchEventUserGet({ eventUserId }));
        // A check-in date proves that the earlier attempt got through, and it serves as the date
        // of creation. Without one, the empty list says that nothing was made yet.
        return eventUser.checkInDate ? [{ createDate: eventUser.checkInDate, payload: { eventUser } }] : [];
      },
  },
});

/** What a ticket's code says. */
export const fetchEventUserLink = dispatching('FETCH_EVENT_USER_LINK_SUCCESS', {
  path: '/event_users/v1.0/:eventUserId/link',
  isAside: true,
  // Unwraps the answer, so callers get the short link as a bare string.
  answer: ({ dynamicLink }: { dynamicLink: { shortLink: string } }) => dynamicLink.shortLink,
});

/**
 * Leaving isOver out is a third case beside true and false: the tickets then come whether or not
 * their events have ended.
 */
interface TicketFilters {
  /** Whether the events have ended. */
  isOver?: boolean;
  order?: `eventStartDate:${'asc' | 'desc'}`;
  organizationRef: string;
  searchQueryNext?: string;
  userRef: string;
}

interface TicketsPage {
  eventUsers: EventUser[];
  searchQueryNext?: string | null;
}

/** Somebody's tickets at a location, with their events. The store doesn't keep them. */
export const fetchEventUsersGet = plain({
  path: '/event_users/v1.0',
  list: 'eventUsers',
  // With isOver true, the end must be at or before the present moment, with false after it, so an
  // event that ends exactly now counts as over.
  query: ({ isOver, order, organizationRef, userRef }: TicketFilters) => ({
    // Each time anew: what was ahead when the page opened may be over since.
    endDate: isOver === undefined ? undefined : { [isOver ? 'lte' : 'gt']: new Date().toISOString() },
    order,
    organizationRef,
    userRef,
  }),
  answer: (page: TicketsPage) => page,
});
