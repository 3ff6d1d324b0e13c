/*
 * Runs single actions against one fixed list and compares what remains. The cases cover dropping
 * by network, dropping by reference, an action that matches nothing, and swapping an
 * organization's entries.
 */
import type { Action } from '@/store/actions';
import { notificationsReducers } from './notifications-slice';
import type { Notification } from './types';

const about = (fields: Partial<Notification>): Notification => ({
  networkRef: 'N',
  organizationRef: 'A',
  type: 'NOTIFICATION_TYPE_TICKET',
  ...fields,
});

const benefit = about({ type: 'NOTIFICATION_TYPE_BENEFIT', benefitRef: '1' });
const ticket = about({ ticketRef: '1' });
/**
 * The same ticket under another network. Dismissing ticket 1 must drop both, as the network isn't
 * compared there.
 */
const ticketAgain = about({ ticketRef: '1', networkRef: 'M' });
/**
 * Belongs to organization B, so it has to survive a fetch of organization A's tickets.
 */
const ticketElsewhere = about({ ticketRef: '2', organizationRef: 'B' });
const request = about({ type: 'NOTIFICATION_TYPE_MEMBERSHIP_REQUEST', membershipRequestRef: '1' });
const all = [benefit, ticket, ticketAgain, ticketElsewhere, request];

// Order counts in the expected lists: entries that stay keep their places and fetched ones go to
// the end, which is why ticket comes last in the tickets case. The visit request case changes
// nothing, although a membership request has the same reference, because the types differ.
test.each<[Partial<Action>, Notification[]]>([
  [
    { type: 'FETCH_NOTIFICATIONS_BENEFITS_DISMISS_SUCCESS', meta: { networkId: 'N' } },
    [ticket, ticketAgain, ticketElsewhere, request],
  ],
  [
    { type: 'FETCH_NOTIFICATIONS_TICKET_DISMISS_SUCCESS', meta: { ticketId: '1' } },
    [benefit, ticketElsewhere, request],
  ],
  [{ type: 'VISIT_REQUEST_REMOVE', visitRequestId: '1' }, all],
  [
    {
      type: 'FETCH_TICKETS_GET_SUCCESS',
      meta: { organizationId: 'A' },
      payload: { notifications: [ticket], tickets: [] },
    },
    [benefit, ticketElsewhere, request, ticket],
  ],
  [{ type: 'FETCH_MEMBERSHIP_REQUEST_GET_SUCCESS', meta: { membershipRequestId: '1' } } as Partial<Action>, all],
])('%j leaves what it isn’t about', (action, expected) => {
  expect(notificationsReducers({ notifications: all }, { type: '', ...action })).toEqual({ notifications: expected });
});
