/*
 * Asks for the payment options of several purchases, with a service created in the test answering
 * in place of the network.
 */
import { createService } from '../../../service';
import { createFetch } from '../../../service/fetch';
import { fetchPaymentOptionsGet } from './requests';

const organizationRef = 'old-brewery';

test.each([
  ['a room', { roomRef: 'linden-room', userRef: 'leo' }, true],
  ['a desk', { deskRef: 'hall-table', userRef: 'leo' }, true],
  ['a ticket', { eventRef: 'pricing-talk', organizationRef }, false],
  ['an order', { organizationRef, serviceOptionRef: 'lunch' }, false],
  ['credits', { creditOptionRef: 'old-brewery-10' }, false],
])('whether administrators can say that %s was paid outside the app: %o, %s', async (_, purchase, isOffered) => {
  // Set before the request is sent; the service is created anew for each row.
  globalThis.fetch = createFetch(createService(), { userRef: 'nora' }) as typeof fetch;
  const types = (await fetchPaymentOptionsGet(purchase)).paymentMethods.map(({ type }) => type);
  // Proves that options did arrive, so that a missing external one can't be due to an empty list.
  expect(types).toContain('PAYMENT_TYPE_STRIPE');
  expect(types.includes('PAYMENT_TYPE_EXTERNAL')).toBe(isOffered);
});
