import { createAppSelector, type RootState } from '@/store/store';
import { getHasFeatureAccess, getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import { getUserRef } from '@/suite/people/selectors';
import { hasEventAccess } from './rules';
import type { Event, EventUser } from './types';

export const getEventById = (state: RootState, eventId: string | undefined): Event | undefined =>
  state.eventsReducers.events.find(({ id }) => id === eventId);

/** In the given order; those that aren't known are left out. */
export const getEventsByIds = createAppSelector(
  [({ eventsReducers }) => eventsReducers.events, (_state, ids: readonly (number | string)[]) => ids],
  (events, ids) => {
    const eventById = new Map<number | string, Event>(events.map((event) => [event.id, event]));
    return ids.flatMap((id) => eventById.get(id) ?? []);
  },
);

/** Whether the signed-in person, or a visitor whom nobody knows, sees an event on the pages of a location. */
export const getHasEventAccess = (state: RootState, organizationId: string, event: Event | undefined): boolean =>
  event !== undefined &&
  getHasFeatureAccess(state, organizationId, 'events') &&
  hasEventAccess(event, getMembershipByOrganizationIdAndUserId(state, organizationId)?.roleType, organizationId);

/** Hosts and attendees with their names, in the order in which they joined. */
export const getEventUsersByEventId = createAppSelector(
  [
    ({ eventUsersReducers }) => eventUsersReducers.eventUsers,
    ({ usersReducers }) => usersReducers.users,
    (_state, eventId: string) => eventId,
  ],
  (eventUsers, users, eventId) => {
    const userById = new Map(users.map((user) => [user.id, user]));
    return eventUsers
      .filter(({ eventRef }) => eventRef === eventId)
      .map((eventUser): EventUser => ({ ...eventUser, user: userById.get(eventUser.userRef) }))
      .sort((first, second) => (first.createDate ?? '').localeCompare(second.createDate ?? ''));
  },
);

/** The signed-in person's own ticket. */
export const getOwnTicket = (state: RootState, eventId: string): EventUser | undefined =>
  state.eventUsersReducers.eventUsers.find(
    ({ eventRef, userRef }) => eventRef === eventId && userRef === getUserRef(state),
  );

export const getEventUserById = (state: RootState, eventUserId: string): EventUser | undefined =>
  state.eventUsersReducers.eventUsers.find(({ id }) => id === eventUserId);

/** What the code of a ticket says, if it was ever loaded. */
export const getTicketCode = ({ ticketCodesReducers }: RootState, eventUserId: string) =>
  ticketCodesReducers.ticketCodes.find(({ id }) => id === eventUserId)?.link;
