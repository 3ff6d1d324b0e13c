/*
 * Answers the requests around support tickets: listing, reading, opening, changing and commenting
 * on them, and naming the support managers of a location. Handlers first find the record and check
 * the rights, then change the shared data in place. What is worth telling goes through log, which
 * adds the entry, moves the ticket's updateDate and creates the notifications together. Tickets
 * hold ids of people, and present swaps in the user records just before an answer leaves.
 */
import { randomUUID } from 'node:crypto';
import type { Membership } from '@/suite/organizations/types';
import type { User } from '@/suite/people/types';
import type { Ticket, TicketActivity, TicketCommentDraft } from '@/suite/support/types';
import { allowFeature } from '../account/visibility';
import type { Data } from '../data';
import { findById, removeById } from '../lists';
import { getTicketNotifications } from '../notifications/sample';
import { allow, allowOwn, findForAdmin, isAdmin } from '../rights';
import { route } from '../router';
import type { StoredTicket } from './sample';

const path = '/tickets/v1.0/:ticketId';

/** The ticket, for whoever asked for it and for whoever runs the location. */
function findTicket(data: Data, user: User, id: string): StoredTicket {
  const ticket = findById(data.tickets, id);
  // The rights check is given the owner as userRef, while a ticket names its owner
  // userRefRequester, so a copy with both is passed.
  allowOwn(data, user, { ...ticket, userRef: ticket.userRefRequester });
  return ticket;
}

/** The record with the people whom it names. */
function present(data: Data, { activities, ...ticket }: StoredTicket): Ticket {
  // Gives undefined for a missing id as well as for one that no user has, so an entry without an
  // assignee simply shows none.
  const find = (userRef: string | null | undefined) => data.users.find(({ id }) => id === userRef);
  return {
    ...ticket,
    activities: activities.map((activity) => ({
      ...activity,
      user: find(activity.userRef),
      userAssigneeAfter: find(activity.userRefAssigneeAfter),
      userAssigneeBefore: find(activity.userRefAssigneeBefore),
    })),
    userAssignee: find(ticket.userRefAssignee),
  };
}

/** Writes what somebody has done into the ticket's log, and tells everybody else whom it concerns. */
function log(
  data: Data,
  ticket: StoredTicket,
  entry: Partial<TicketActivity> & Pick<TicketActivity, 'type' | 'userRef'>,
) {
  // Taken once, so that the entry and the ticket's updateDate carry exactly the same time.
  const createDate = new Date().toISOString();
  // The entry is spread first, so it can't replace the date, id or ticketRef set here. Deleting a
  // comment later relies on ticketRef to find its ticket.
  ticket.activities.push({ ...entry, createDate, id: randomUUID(), ticketRef: ticket.id });
  ticket.updateDate = createDate;
  // Comes last, so the notifications are made from a ticket that already holds the new entry and
  // date.
  data.notifications.push(...getTicketNotifications(data.memberships, ticket, entry.userRef));
}

/** A change that only administrators can make. */
const updating = <Field extends 'status' | 'type' | 'userRefAssignee'>(
  part: string,
  field: Field,
  getEntry?: (
    before: StoredTicket[Field],
    after: StoredTicket[Field],
  ) => Partial<TicketActivity> & Pick<TicketActivity, 'type'>,
) =>
  route('PUT', `${path}/${part}`, ({ body, data, params, user }) => {
    const ticket = findForAdmin(data, user, data.tickets, params.ticketId);
    // Read before the assignment below, as the old value would be lost otherwise.
    const before = ticket[field];
    const after = body<Pick<StoredTicket, Field>>()[field];
    ticket[field] = after;
    // Setting a field to the value it already has leaves no trace in the log. A change of type
    // passes no getEntry, so it makes no entry or notification and leaves updateDate alone.
    if (getEntry && before !== after) log(data, ticket, { ...getEntry(before, after), userRef: user.id });
    return { ticket: present(data, ticket) };
  });

export const supportRoutes = [
  /** Administrators see every ticket, members their own. */
  route('GET', '/tickets/v1.0', ({ data, query, user }) => {
    const organizationId = query.get('organizationRef') ?? '';
    const seesAll = isAdmin(data, user, organizationId);
    return {
      notifications: data.notifications.filter(
        ({ organizationRef, type, userRef }) =>
          organizationRef === organizationId && type === 'NOTIFICATION_TYPE_TICKET' && userRef === user.id,
      ),
      tickets: data.tickets
        .filter(
          ({ organizationRef, userRefRequester }) =>
            organizationRef === organizationId && (seesAll || userRefRequester === user.id),
        )
        .map((ticket) => present(data, ticket)),
    };
  }),
  route('GET', path, ({ data, params, user }) => ({ ticket: present(data, findTicket(data, user, params.ticketId)) })),
  route('POST', '/tickets/v1.0', ({ body, data, user }) => {
    const { ticket: draft } = body<{ ticket: Pick<Ticket, 'description' | 'organizationRef' | 'type'> }>();
    allowFeature(data, user, draft.organizationRef, 'support');
    // The draft is spread first, so the fields set here win over any of the same name in the body.
    // Numbers run across all locations: with 130 as the highest, the next ticket is 131 even where
    // the last one was 14. The 0 makes the very first ticket number 1.
    const ticket: StoredTicket = {
      ...draft,
      activities: [],
      createDate: new Date().toISOString(),
      id: randomUUID(),
      number: Math.max(0, ...data.tickets.map(({ number }) => number)) + 1,
      status: 'new',
      userRefRequester: user.id,
    };
    data.tickets.push(ticket);
    // Makes 'ticketCreated' the first entry and sets updateDate, which the new ticket lacks until
    // then.
    log(data, ticket, { type: 'ticketCreated', userRef: user.id });
    return { ticket: present(data, ticket) };
  }),
  updating('type', 'type'),
  updating('status', 'status', (_before, ticketStatusAfter) => ({ ticketStatusAfter, type: 'statusUpdated' })),
  updating('assignee', 'userRefAssignee', (userRefAssigneeBefore, userRefAssigneeAfter) => ({
    type: 'assigneeUpdated',
    userRefAssigneeAfter,
    userRefAssigneeBefore,
  })),
  route('POST', '/tickets/v1.0/comment', ({ body, data, user }) => {
    const { mediaKey, text, ticketRef } = body<{ ticketActivity: TicketCommentDraft }>().ticketActivity;
    // Comes before the feature check, which needs the location of the ticket found.
    const ticket = findTicket(data, user, ticketRef);
    allowFeature(data, user, ticket.organizationRef, 'support');
    // With a key but no stored file, the sizes are 0 and the type is empty. Only a comment without
    // a key gets no media at all.
    const { height = 0, type: mime = '', width = 0 } = data.files.get(mediaKey ?? '') ?? {};
    const media = mediaKey ? { height, mime, url: `/storage/${mediaKey}`, width } : undefined;
    log(data, ticket, { media, text, type: 'comment', userRef: user.id });
    // log has just added the comment at the end, so the last entry is the new one, now with its
    // user filled in.
    return { ticketActivity: present(data, ticket).activities?.at(-1) };
  }),
  route('DELETE', '/tickets/v1.0/comment/:ticketActivityId', ({ data, params, user }) => {
    // The address holds only the comment's id, so the entries of all tickets are searched, and
    // ticketRef then leads to the ticket.
    const comment = findById(
      data.tickets.flatMap(({ activities }) => activities),
      params.ticketActivityId,
    );
    const { activities, organizationRef } = findById(data.tickets, comment.ticketRef);
    // The owner here is the writer of the comment, not the person who opened the ticket.
    allowOwn(data, user, { organizationRef, userRef: comment.userRef });
    removeById(activities, comment.id);
  }),
  route('PUT', '/organizations/v1.3/:organizationId/support/managers', ({ body, data, params, user }) => {
    allow(isAdmin(data, user, params.organizationId));
    // The body is the complete list of managers, not an addition. If it names two of three
    // memberships, the third loses the role, and an empty list takes it from everybody at this
    // location.
    const managerIds = new Set(body<{ memberships: Membership[] }>().memberships.map(({ id }) => id));
    for (const membership of data.memberships) {
      if (membership.organizationRef === params.organizationId)
        membership.isSupportManager = managerIds.has(membership.id);
    }
  }),
];
