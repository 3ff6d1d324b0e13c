/*
 * Checks that an organization and at most one further id are enough for a full path, so that no
 * type's page needs an id which its message doesn't bring.
 */
import { readPush } from './read-push';

test.each([
  ['BILL_AUTO_CHARGE_FAILED_PUSH', 'billId'],
  ['BOOKING_START_PUSH', 'roomBookingId'],
  ['COMPANY_PLAN_ASSIGNED_PUSH', ''],
  ['CREDITS_COMPANY_PUSH', 'transactionId'],
  ['CREDITS_MEMBERSHIP_PUSH', 'transactionId'],
  ['DESK_BOOKING_PUSH', 'deskBookingId'],
  ['EVENT_PUSH', 'eventId'],
  ['MEMBERSHIP_PLAN_ASSIGNED_PUSH', ''],
  ['MEMBERSHIP_REQUEST_PUSH', 'membershipRequestId'],
  ['PRODUCT_UPDATE_PUSH', ''],
  ['STREAM_POST_COMMENT_PUSH', 'activityId'],
  ['STREAM_POST_PUSH', 'activityId'],
  ['TICKET_PUSH', 'ticketId'],
  ['VISIT_CHECK_IN_PUSH', 'visitId'],
  ['VISIT_REQUEST_PUSH', 'visitRequestId'],
])('%s opens a page with what the message brings', (type, id) => {
  // With an empty `id` the spread adds no property, and the action is left with its organization
  // and type.
  const action = { organizationId: 'here', type, ...(id && { [id]: 'one' }) };
  expect(readPush({ action: JSON.stringify(action) })?.route).toMatch(/^\/suite\/(organizations\/here\/|updates)/);
});
