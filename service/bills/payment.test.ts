/*
 * Follows one bill through a failed and then a successful payment, by way of the routes that the
 * app calls.
 */
import { createSend } from '../fetch';
import { createService } from '../index';

test('a bill stays on the home page until its payment has succeeded', async () => {
  const leo = createSend(createService(), 'leo');
  const isOnHome = async () => {
    const { bills } = await leo('GET', '/widget/v1.0/items');
    return bills.some(({ id }: { id: string }) => id === '2-1');
  };
  const pay = async (outcome: string) => {
    const { paymentRequest } = await leo('POST', '/bills/v1.0/2-1/pay', { paymentType: 'PAYMENT_TYPE_STRIPE' });
    // A payment that has only begun is pending, and the bill still waits for it.
    expect(await isOnHome()).toBe(true);
    await leo('POST', `/payments/v1.1/window/${paymentRequest.id}/${outcome}`);
  };
  await pay('failure');
  expect(await isOnHome()).toBe(true);
  await pay('success');
  expect(await isOnHome()).toBe(false);
});
