/*
 * Tests push messages from the raw data to the page or the store. The first test calls `readPush`
 * alone. The others render the home page with `startPush` mocked, take the listeners that the page
 * handed to it, and call them as the platform would.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { type PushListeners, startPush } from '@/platform/push';
import { renderScreen } from '@/test/renderScreen';
import { createSend } from '../../../../service/fetch';
import { readPush } from './read-push';

/**
 * The action travels as a JSON string under `action`, which is the form that `readPush` parses.
 */
const toData = (action: object) => ({ action: JSON.stringify(action) });
const place = '/suite/organizations/brewery';

// The last two cases have no route for different reasons: `..` is refused as an id within a path,
// whereas `BILL_FINALIZE_PUSH` is no known type, so that `readPush` returns nothing at all.
test.each([
  [{ type: 'INVOICE_FINALIZE_PUSH', billId: '7' }, `${place}/membership/bills/7`],
  [{ type: 'BOOKING_START_PUSH', roomBookingId: '7' }, `${place}/rooms/booking/7`],
  [{ type: 'CREDITS_MEMBERSHIP_PUSH', transactionId: '7' }, `${place}/membership/member/credits?transactionId=7`],
  [{ type: 'STREAM_POST_COMMENT_PUSH', activityId: '7' }, `${place}/stream/activities/7`],
  [{ type: 'VISIT_REQUEST_PUSH', visitRequestId: '7' }, `${place}/visitors/requests/7`],
  [{ type: 'PRODUCT_UPDATE_PUSH' }, '/suite/updates'],
  [{ type: 'DEEP_LINK_PUSH', route: '/suite/account' }, '/suite/account'],
  [{ type: 'TICKET_PUSH', ticketId: '..' }, undefined],
  [{ type: 'BILL_FINALIZE_PUSH', billId: '7' }, undefined],
])('%j leads to %s', (action, route) => {
  expect(readPush(toData({ organizationId: 'brewery', ...action }))?.route).toBe(route);
});

/**
 * The listeners exist once the page has rendered and somebody is signed in. `lastCall` takes those
 * of the latest `startPush`.
 */
async function openHome() {
  const home = await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
  const [listeners] = jest.mocked(startPush).mock.lastCall as [PushListeners];
  return { ...home, ...listeners };
}

test('a message can’t sign anybody out, nor change anything else in the store', async () => {
  const { onMessage, store } = await openHome();
  // Without this wait, the arrival of the locations could pass for a change that a message made.
  await waitFor(() => expect(store.getState().organizationsReducers.organizations).not.toEqual([]));
  const before = store.getState();
  act(() => {
    onMessage(toData({ type: 'FETCH_ACCOUNT_LOGOUT_SUCCESS' }));
    onMessage(toData({ type: 'FETCH_ORGANIZATION_DELETE_SUCCESS', meta: { organizationId: 'old-brewery' } }));
    onMessage({ action: 'null' });
    onMessage({});
  });
  // `toBe` compares identity, so even an equal copy of the state would count as a change.
  expect(store.getState()).toBe(before);
});

test('a message of a new request brings its notification', async () => {
  const { onMessage, service, store } = await openHome();
  const getNotifications = () => store.getState().notificationsReducers.notifications;
  await waitFor(() => expect(getNotifications()).not.toEqual([]));
  const countBefore = getNotifications().length;
  const membershipRequest = { organizationRef: 'old-brewery' };
  // Somebody else makes the request directly at the service, so this store can learn of it only by
  // asking again, which the message's `isCounted` brings about.
  await createSend(service, 'sam')('POST', '/membership_requests/v1.1', { membershipRequest, user: {} });
  act(() => onMessage(toData({ type: 'MEMBERSHIP_REQUEST_PUSH', organizationId: 'old-brewery' })));
  await waitFor(() => expect(getNotifications()).toHaveLength(countBefore + 1));
});

test('the tap that started the app opens its page', async () => {
  // Has to be in place before the page renders, because the tap is reported while `startPush` is
  // still running. The returned function stands for the one that ends the listening, which the
  // effect uses as its cleanup.
  jest.mocked(startPush).mockImplementationOnce(({ onTap }) => {
    onTap(toData({ type: 'DEEP_LINK_PUSH', route: '/suite/profile/leo' }));
    return () => undefined;
  });
  await openHome();
  expect(await screen.findByText('Leo Brandt')).toBeVisible();
});
