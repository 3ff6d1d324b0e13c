/*
 * Defines the requests for tickets, their comments and the support managers, each built by
 * dispatching from a path and the type of action that reports success. The two that create
 * something also say how to find what was made: a ticket is looked up in its location's list by
 * description and type, a comment in the activities of its ticket.
 */
import { defineMessage } from 'react-intl';
import { agreesWith, inList, toMade } from '@/store/creations/made';
import { dispatching } from '@/store/request';
import type { Membership } from '@/suite/organizations/types';
import type { TicketCommentDraft, TicketStatus, TicketType } from './types';

/** The tickets of a location that the signed-in person may see. */
export const fetchTicketsGet = dispatching('FETCH_TICKETS_GET_SUCCESS', {
  path: '/tickets/v1.0',
  list: 'tickets',
  // The arguments say organizationId where the service expects organizationRef.
  query: ({ organizationId }) => ({ organizationRef: organizationId }),
});

export const fetchTicketCreate = dispatching('FETCH_TICKET_CREATE_SUCCESS', {
  method: 'POST',
  path: '/tickets/v1.0',
  body: ({ ticket }) => ({ ticket }),
  creates: {
    name: 'ticket',
    label: defineMessage({ defaultMessage: 'Support Ticket' }),
    find: inList((ticket) => fetchTicketsGet({ organizationId: ticket.organizationRef }), 'tickets', [
      'description',
      'type',
    ]),
  },
});

/**
 * The search in fetchTicketCommentCreate also goes through this request and reads the ticket from
 * its answer.
 */
export const fetchTicketGet = dispatching('FETCH_TICKET_GET_SUCCESS', {
  path: '/tickets/v1.0/:ticketId',
  // The id is taken from what was asked for, not from an answer.
  gone: ({ ticketId: id }) => ({ type: 'RECORD_REMOVE', id, list: 'tickets' }),
});

/** Without an assignee nobody has the ticket any longer. */
export const fetchTicketUpdateAssignee = dispatching('FETCH_TICKET_UPDATE_ASSIGNEE_SUCCESS', {
  method: 'PUT',
  path: '/tickets/v1.0/:ticketId/assignee',
  // Taking the assignee away needs an outright null, as JSON leaves out a field that is undefined.
  body: ({ userRefAssignee }: { userRefAssignee: string | null }) => ({ userRefAssignee }),
});

export const fetchTicketUpdateStatus = dispatching('FETCH_TICKET_UPDATE_STATUS_SUCCESS', {
  method: 'PUT',
  path: '/tickets/v1.0/:ticketId/status',
  body: ({ status }: { status: TicketStatus }) => ({ status }),
});

export const fetchTicketUpdateType = dispatching('FETCH_TICKET_UPDATE_TYPE_SUCCESS', {
  method: 'PUT',
  path: '/tickets/v1.0/:ticketId/type',
  body: ({ type }: { type: TicketType }) => ({ type }),
});

export const fetchTicketCommentCreate = dispatching('FETCH_TICKET_COMMENT_CREATE_SUCCESS', {
  method: 'POST',
  path: '/tickets/v1.0/comment',
  body: ({ ticketActivity }: { ticketActivity: TicketCommentDraft }) => ({ ticketActivity }),
  creates: {
    name: 'ticketComment',
    label: defineMessage({ defaultMessage: 'Comment' }),
    // Loads the ticket again instead of trusting the store, which may not have heard of the
    // comment yet.
    find:
      ({ ticketActivity: { text, ticketRef } }) =>
      async (dispatch, getState) => {
        const { userRef } = getState().settingsReducers;
        const { activities } = (await dispatch(fetchTicketGet({ ticketId: ticketRef }))).ticket;
        // The author is compared too, so that the same words from somebody else don't pass for
        // this comment.
        const isSame = agreesWith({ text, type: 'comment' as const, userRef }, 'text', 'type', 'userRef');
        // All matches are handed over, since a person can write the same words twice. Activities
        // may be missing, and then toMade gets undefined.
        return toMade(activities?.filter(isSame), (ticketActivity) => ({ ticketActivity }));
      },
  },
});

/**
 * The answer isn't used, so whoever deletes a comment can't expect a ticket back from it.
 */
export const fetchTicketCommentDelete = dispatching('FETCH_TICKET_COMMENT_DELETE_SUCCESS', {
  answer: 'ignored',
  method: 'DELETE',
  path: '/tickets/v1.0/comment/:ticketActivityId',
});

export const fetchOrganizationSupportManagersUpdate = dispatching(
  'FETCH_ORGANIZATION_SUPPORT_MANAGERS_UPDATE_SUCCESS',
  {
    method: 'PUT',
    path: '/organizations/v1.3/:organizationId/support/managers',
    body: ({ memberships }: { memberships: Membership[] }) => ({ memberships }),
    // The same memberships as in the body, under the longer name
    // membershipsWithSupportManagerPermission.
    sent: ({ memberships }) => ({ membershipsWithSupportManagerPermission: memberships }),
  },
);
