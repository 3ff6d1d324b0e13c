/*
 * Assigns a plan and reads the bill that comes of it, once for each way in which a next period is
 * billed or not. The first period costs 240 and 15 for the locker, 255 together; a second one
 * makes 510.
 */
import { createSend } from '../fetch';
import { createService } from '../index';

const terms = {
  billAutoFinalize: true,
  planAddons: [{ amount: 15, id: 'locker', title: 'Locker' }],
  planPeriod: 'MONTH',
  planPrice: 240,
  planRepeat: 'PLAN_REPEAT_FOREVER',
  planTitle: 'Workshop',
};

test.each([
  ['with Auto-Bill', {}, ['Workshop', 'Locker'], 510],
  ['that is billed by hand', { billAutoFinalize: false }, [], 255],
  ['in its last period', { planRepeat: 'PLAN_REPEAT_NEVER' }, [], 255],
])('the bill of the running month says what a plan %s costs, and will cost next', async (_, changes, names, total) => {
  const nora = createSend(createService(), 'nora');
  // A plan that starts now has its first period billed at once.
  const planDateStart = new Date().toISOString();
  // Elif has neither a plan nor a bill.
  await nora('POST', '/memberships/v1.2/5/plan/assign', { ...terms, planDateStart, ...changes });
  const [bill] = (await nora('GET', '/bills/v1.0?membershipRef=5')).bills;
  const items: { description?: string; planTitle: string }[] = bill?.upcomingItems ?? [];
  expect(items.map(({ description, planTitle }) => description ?? planTitle)).toEqual(names);
  expect(bill).toMatchObject({ amount: 255, amountWithUpcomingItems: total });
  // Without the plan nothing is to come any more, though the bill itself may stay.
  await nora('DELETE', '/memberships/v1.2/5/plan');
  expect((await nora('GET', '/bills/v1.0?membershipRef=5')).bills[0]?.upcomingItems ?? []).toEqual([]);
});
