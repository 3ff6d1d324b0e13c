/*
 * Orders a lunch box through the service's own routes and checks what payment type and currency
 * make of it. Each call of the helper creates a new service, so a changed product stays within its
 * call. Nora changes the product before Leo orders, and the results are read back with separate
 * requests.
 */
import type { Service } from '@/suite/services/types';
import { createSend } from '../fetch';
import { createService } from '../index';

const organizationRef = 'old-brewery';

/** What Leo's last order says, after he has ordered a box of a lunch that was changed so. */
async function order(changes: Partial<Service>, paymentType: string) {
  const service = createService();
  const [leo, nora] = [createSend(service, 'leo'), createSend(service, 'nora')];
  // The whole product is fetched and sent back with the changes on top, so the fields that aren't
  // tested keep their values.
  const { service: lunch } = await nora('GET', '/services/v1.0/lunch-box');
  await nora('PUT', '/services/v1.0/lunch-box', { service: { ...lunch, ...changes } });
  const serviceApplication = { organizationRef, paymentType, quantity: 1, serviceOptionRef: 'lunch' };
  await leo('POST', '/service_applications/v1.0', {
    serviceApplication: { ...serviceApplication, serviceRef: 'lunch-box' },
  });
  const query = `organizationRef=${organizationRef}&userRef=leo`;
  const { transactionsMoney } = await leo('GET', `/transactions/v1.2/money?${query}`);
  const { serviceApplications } = await leo('GET', `/service_applications/v1.0?${query}`);
  // New orders go to the front of the list and the sample has none of Leo's, so a refused order
  // shows as undefined here.
  return { order: serviceApplications[0], payment: transactionsMoney[0] };
}

test('what is given away can be ordered whatever its options cost', async () => {
  // The option still has its price of 9.5; only the application type and the payment type together
  // make the order free.
  const { order: placed } = await order({ applicationType: 'SERVICE_APPLICATION_TYPE_BY_EMAIL' }, 'PAYMENT_TYPE_FREE');
  expect(placed).toMatchObject({ serviceOptionRef: 'lunch' });
  expect(placed).not.toHaveProperty('transaction');
});

test('an order is paid in the currency of its product', async () => {
  const { order: placed, payment } = await order({ currencyCode: 'USD' }, 'PAYMENT_TYPE_STRIPE');
  expect(placed.transaction).toMatchObject({ amount: 9.5, currencyCode: 'USD' });
  expect(payment).toMatchObject({ amount: 9.5, currency: 'USD' });
});

test('a bill takes only what is sold in its own currency', async () => {
  const { order: lunch } = await order({}, 'PAYMENT_TYPE_USER_BILL');
  expect(lunch.billItem).toMatchObject({ currencyCode: 'EUR', grossAmount: 9.5 });
  // Only the currency differs from the order above, so the refusal can't come from the payment
  // type alone.
  const { order: refused } = await order({ currencyCode: 'USD' }, 'PAYMENT_TYPE_USER_BILL');
  expect(refused).toBeUndefined();
});
