/*
 * Keeps the ticket list in step with the service's answers. A whole ticket from any of the ticket
 * requests goes through `setTicket`, while comments touch the `activities` inside one ticket.
 * Fetching or deleting an organization's tickets affects that organization's share.
 */
import { addOrReplace, addOrReplaceInPlace, patchInPlace, removeById, removeWhere, scopedReplace } from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import type { Ticket } from './types';

const setTicket = (tickets: Ticket[], { payload }: { payload: { ticket: Ticket } }) =>
  addOrReplace(tickets, payload.ticket);

export const ticketsReducers = entitySlice<{ tickets: Ticket[] }>('tickets', {
  FETCH_TICKETS_GET_SUCCESS: (tickets, { meta, payload }) =>
    scopedReplace(tickets, payload.tickets, { organizationRef: meta.organizationId }),
  FETCH_TICKET_CREATE_SUCCESS: setTicket,
  FETCH_TICKET_GET_SUCCESS: setTicket,
  FETCH_TICKET_UPDATE_ASSIGNEE_SUCCESS: setTicket,
  FETCH_TICKET_UPDATE_STATUS_SUCCESS: setTicket,
  FETCH_TICKET_UPDATE_TYPE_SUCCESS: setTicket,
  // The answer names its ticket in `ticketRef`; a ticket whose `activities` are null or absent
  // starts from an empty log.
  FETCH_TICKET_COMMENT_CREATE_SUCCESS: (tickets, { payload: { ticketActivity } }) =>
    patchInPlace(tickets, ticketActivity?.ticketRef, ({ activities }) => ({
      activities: addOrReplaceInPlace(activities ?? [], ticketActivity),
    })),
  // Both ids come from the request. Missing `activities` stay missing instead of becoming an empty
  // log.
  FETCH_TICKET_COMMENT_DELETE_SUCCESS: (tickets, { meta }) =>
    patchInPlace(tickets, meta.ticketId, ({ activities }) => ({
      activities: activities && removeById(activities, meta.ticketActivityId),
    })),
  FETCH_ORGANIZATION_DELETE_SUCCESS: (tickets, { meta }) =>
    removeWhere(tickets, { organizationRef: meta.organizationId }),
});
