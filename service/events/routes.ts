/*
 * Lists, reads, creates, changes, cancels and deletes events, and offers the lookups and
 * presenters that the ticket code shares. Stored events hold no attendance: `presentEvent` counts
 * it from `data.eventUsers` each time and adds the money price for the asking user. Both lists run
 * through `getEventsPage`, which filters, sorts, takes a page and then presents just the items on
 * it. Cancelling keeps the event and its tickets, while deleting also clears the tickets and
 * notifications that refer to it.
 */
import { randomUUID } from 'node:crypto';
import type { Event, EventDraft } from '@/suite/events/types';
import type { User } from '@/suite/people/types';
import { isVisibleTo } from '../account/visibility';
import type { Data } from '../data';
import { findById, getFeedPage, removeById, removeWhere } from '../lists';
import { getOfferNotifications } from '../notifications/sample';
import { getListPrice, getPrice, type Offer } from '../payments/prices';
import { adminRoute, isAdmin } from '../rights';
import { openRoute, route } from '../router';
import type { StoredEvent } from './sample';

const path = '/events/v1.0/:eventId';

export const findEvent = (data: Data, id: string) => findById(data.events, id);

const getTickets = (data: Data, eventId: string) => data.eventUsers.filter(({ eventRef }) => eventRef === eventId);

/**
 * Carries no organization, because an event may be seen from several locations. `getEventOffer`
 * adds the one where somebody joins.
 */
const getOffer = ({ creditsPrice, currencyCode, moneyPrice, ...event }: StoredEvent): Offer => ({
  area: 'events',
  currencyCode,
  price: getListPrice(event, { credits: creditsPrice, money: moneyPrice }),
});

/** What everybody who may see the event gets to know of it. */
export function presentEvent(data: Data, event: StoredEvent, user: User | undefined): Event {
  const tickets = getTickets(data, event.id);
  // Hosts are not counted as attendees, but they do count as joined: seven attendees and one host
  // give an `attendeesCount` of 7. Without a user, `isJoined` is false.
  return {
    ...event,
    attendeesCount: tickets.filter(({ role }) => role === 'EVENT_ROLE_TYPE_ATTENDEE').length,
    isJoined: tickets.some(({ userRef }) => userRef === user?.id),
    moneyPriceDiscounted: getPrice(data, getOffer(event), user?.id).money,
  };
}

/** Everybody who comes, with their names. */
export function presentPeople(data: Data, eventId: string) {
  const eventUsers = getTickets(data, eventId);
  // The set keeps the user filter to one quick check per person, however many tickets there are.
  const userRefs = new Set(eventUsers.map(({ userRef }) => userRef));
  return { eventUsers, users: data.users.filter(({ id }) => userRefs.has(id)) };
}

/** For whoever joins at the location. */
export const getEventOffer = (data: Data, id: string, organizationRef: string) => ({
  ...getOffer(findEvent(data, id)),
  organizationRef,
});

/** What lies ahead comes first, then what is over, the latest first. */
function compareEvents(first: StoredEvent, second: StoredEvent): number {
  // An event is over once its end has passed, so one that is still running ranks with those ahead.
  const [firstIsOver, secondIsOver] = [first, second].map(({ endDate }) => Date.parse(endDate) < Date.now());
  if (firstIsOver !== secondIsOver) return firstIsOver ? 1 : -1;
  // Ahead, the earliest start comes first; among past events the sign is turned. Starts on days 5,
  // -10, 1 and -6 come out as 1, 5, -6, -10. Comparing the texts gives the order in time as long
  // as the dates share one ISO format and zone.
  return (firstIsOver ? -1 : 1) * first.startDate.localeCompare(second.startDate);
}

interface Search {
  data: Data;
  query: URLSearchParams;
  user?: User;
}

/**
 * The network route uses this function itself as its handler, so the default for `isWanted` lets
 * all events through there.
 */
function getEventsPage({ data, query, user }: Search, isWanted: (event: StoredEvent) => boolean = () => true) {
  // `filter` makes a new array, so sorting leaves the order of `data.events` alone.
  const events = data.events.filter(isWanted).sort(compareEvents);
  const { deletedIds, items, ...feed } = getFeedPage({ found: events, ids: data.feedIds, list: data.events }, query);
  return { ...feed, events: items.map((event) => presentEvent(data, event, user)), eventsDeleted: deletedIds };
}

/** An uploaded picture is named by its key. */
const withPicture = <Draft extends EventDraft>(event: Draft): Draft => ({
  ...event,
  imageUrl: event.imageKey ? `/storage/${event.imageKey}` : event.imageUrl,
});

export const eventRoutes = [
  openRoute('GET', '/organizations/v1.3/:organizationId/events', ({ data, params, query, user }) => {
    const { organizationId } = params;
    // Administrators see all events in this list. Others need the matching visibility, and a
    // private event has to name the location: one with `organizationIds` of just `harbour-loft`
    // stays off the list of `old-brewery`. A private event without any `organizationIds` is hidden
    // from them everywhere.
    return getEventsPage(
      { data, query, user },
      ({ isPrivate, organizationIds, visibilityType }) =>
        isAdmin(data, user, organizationId) ||
        (isVisibleTo(data, user, organizationId, visibilityType) &&
          (!isPrivate || organizationIds?.includes(organizationId) === true)),
    );
  }),
  route('GET', '/networks/v1.1/:networkId/events', getEventsPage),
  openRoute('GET', path, ({ data, params, user }) => ({
    event: presentEvent(data, findEvent(data, params.eventId), user),
    ...presentPeople(data, params.eventId),
  })),
  adminRoute('POST', '/events/v1.0', ({ body, data, user }) => {
    // An uploaded key wins over an `imageUrl` in the body, and the new id comes last so that it
    // wins over the draft.
    const event: StoredEvent = { ...withPicture(body<{ event: EventDraft }>().event), id: randomUUID() };
    data.events.push(event);
    // `eventRef` is the field by which deleting an event finds its notifications.
    const about = { eventRef: event.id, type: 'NOTIFICATION_TYPE_EVENT' } as const;
    data.notifications.push(...getOfferNotifications(data.memberships, event, about, user.id));
    return { event: presentEvent(data, event, user) };
  }),
  adminRoute('PUT', path, ({ body, data, params, user }) => {
    // Changes the stored object in place, so fields that the body leaves out keep their values.
    const event = Object.assign(findEvent(data, params.eventId), withPicture(body<{ event: Event }>().event));
    return { event: presentEvent(data, event, user) };
  }),
  adminRoute('PUT', `${path}/cancel`, ({ data, params, user }) => {
    const event = Object.assign(findEvent(data, params.eventId), { cancelDate: new Date().toISOString() });
    return { event: presentEvent(data, event, user) };
  }),
  adminRoute('DELETE', path, ({ data, params }) => {
    removeById(data.events, findEvent(data, params.eventId).id);
    // The ticket list looks up the event of each ticket it shows, so tickets must not outlive
    // their event. Notifications without an `eventRef` match nothing here and stay.
    for (const list of [data.eventUsers, data.notifications]) {
      removeWhere<{ eventRef?: string }>(list, ({ eventRef }) => eventRef === params.eventId);
    }
  }),
  route('GET', `${path}/translation`, ({ data, params, query }) => ({
    text: `[${query.get('locale')}] ${findEvent(data, params.eventId).description}`,
  })),
];
