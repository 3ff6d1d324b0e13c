/*
 * Describes support tickets, the log each one carries, and the actions that bring them into the
 * store. A `TicketCommentDraft` goes out and a full `TicketActivity` comes back, which the
 * reducers put into the log of the `Ticket` that its `ticketRef` names.
 */
import type { Fetched } from '@/store/actions';
import type { Notification } from '@/suite/notifications/types';
import type { User } from '@/suite/people/types';

export type TicketType =
  | 'access'
  | 'accountAndBilling'
  | 'bookings'
  | 'cleaning'
  | 'discriminationAndHarassment'
  | 'internet'
  | 'mailAndPackages'
  | 'noiseAndAcoustics'
  | 'printing'
  | 'repairAndMaintenance'
  | 'temperatureAndVentilation'
  | 'websiteAndApp'
  | 'other';

export type TicketStatus = 'new' | 'inProgress' | 'solved' | 'closed';

/** An entry of a ticket's log. */
export interface TicketActivity {
  createDate: string;
  id: string;
  media?: { height: number; mime: string; url: string; width: number } | null;
  text?: string | null;
  ticketRef: string;
  ticketStatusAfter?: TicketStatus | null;
  type: 'assigneeUpdated' | 'comment' | 'statusUpdated' | 'ticketCreated';
  user?: User | null;
  userAssigneeAfter?: User | null;
  userAssigneeBefore?: User | null;
  userRef: string;
  userRefAssigneeAfter?: string | null;
  userRefAssigneeBefore?: string | null;
}

/** A comment as it is sent: a text or the key of an uploaded photo. */
export interface TicketCommentDraft {
  /**
   * Left out for a written comment. A photo or video is sent with this key and a null `text`, so
   * each file is a comment of its own.
   */
  mediaKey?: string;
  text: string | null;
  ticketRef: string;
}

export interface Ticket {
  /**
   * May be null or absent, so readers must allow for a ticket without a log.
   */
  activities?: TicketActivity[] | null;
  createDate: string;
  description: string;
  id: string;
  number: number;
  organizationRef: string;
  status: TicketStatus;
  type: TicketType;
  updateDate?: string;
  userAssignee?: User | null;
  userRefAssignee?: string | null;
  userRefRequester: string;
}

/**
 * The first type of an entry is what was asked and reaches the reducers as `meta`; the second is
 * what was answered, their `payload`.
 */
export interface SupportActions {
  FETCH_TICKETS_GET_SUCCESS: Fetched<{ organizationId: string }, { notifications?: Notification[]; tickets: Ticket[] }>;
  FETCH_TICKET_COMMENT_CREATE_SUCCESS: Fetched<
    { ticketActivity: TicketCommentDraft },
    { ticketActivity: TicketActivity }
  >;
  /**
   * No answer type is given here, so the reducer relies on the two ids of the request.
   */
  FETCH_TICKET_COMMENT_DELETE_SUCCESS: Fetched<{ ticketActivityId: string; ticketId: string }>;
  FETCH_TICKET_CREATE_SUCCESS: Fetched<
    { ticket: Pick<Ticket, 'description' | 'organizationRef' | 'type'> },
    { ticket: Ticket }
  >;
  FETCH_TICKET_GET_SUCCESS: Fetched<{ ticketId: string }, { ticket: Ticket }>;
  FETCH_TICKET_UPDATE_ASSIGNEE_SUCCESS: Fetched<
    { ticketId: string; userRefAssignee: string | null },
    { ticket: Ticket }
  >;
  FETCH_TICKET_UPDATE_STATUS_SUCCESS: Fetched<{ status: TicketStatus; ticketId: string }, { ticket: Ticket }>;
  FETCH_TICKET_UPDATE_TYPE_SUCCESS: Fetched<{ ticketId: string; type: TicketType }, { ticket: Ticket }>;
}
