/*
 * Keeps the tickets of all events in one list. Answers that bring the tickets of an event replace
 * within that event, answers about one ticket add or replace it, and deletions go by ticket or by
 * event. Two actions that aren't request results, for adding and deleting, do the same to a single
 * ticket.
 */
import { addOrReplace, removeById, removeWhere, scopedReplace } from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import type { EventUser } from './types';

const setTicket = (tickets: EventUser[], { payload }: { payload: { eventUser: EventUser } }) =>
  addOrReplace(tickets, payload.eventUser);

export const eventUsersReducers = entitySlice<{ eventUsers: EventUser[] }>('eventUsers', {
  FETCH_EVENT_GET_SUCCESS: (tickets, { payload }) =>
    scopedReplace(tickets, payload.eventUsers, { eventRef: payload.event?.id }),
  // The event's id comes from the request here, whereas the row above takes it from the answer.
  FETCH_EVENT_USERS_HOSTS_ADD_SUCCESS: (tickets, { meta, payload }) =>
    scopedReplace(tickets, payload.eventUsers, { eventRef: meta.eventId }),
  FETCH_EVENT_USER_CREATE_SUCCESS: (tickets, { payload }) => addOrReplace(tickets, payload.eventUser),
  FETCH_EVENT_USER_GET_SUCCESS: setTicket,
  FETCH_EVENT_USER_UPDATE_SUCCESS: setTicket,
  FETCH_EVENT_USER_CHECKIN_SUCCESS: setTicket,
  EVENT_USER_ADD: (tickets, { eventUser }) => addOrReplace(tickets, eventUser),
  FETCH_EVENT_USER_DELETE_SUCCESS: (tickets, { meta }) => removeById(tickets, meta.eventUserId),
  EVENT_USER_DELETE: (tickets, { eventUserId }) => removeById(tickets, eventUserId),
  // Tickets go along with their event, which events-slice removes on the same action.
  FETCH_EVENT_DELETE_SUCCESS: (tickets, { meta }) => removeWhere(tickets, { eventRef: meta.eventId }),
});
