/*
 * Checks the credit routes through whole requests to a service with sample data. Each test opens
 * its own service, so a charge in one can't change the balances of another.
 */
import { createService } from '../index';

function open(userRef: string) {
  const service = createService();
  const cookie = service.signIn(userRef);
  // With a body the request is a POST, without one a GET.
  return async (path: string, body?: unknown) => {
    const headers = { cookie, 'content-type': 'application/json' };
    const init = body ? { body: JSON.stringify(body), headers, method: 'POST' } : { headers };
    return (await service.handle(new Request(`http://localhost${path}`, init))).json();
  };
}

/**
 * Membership 2 is leo's; nora may charge it as admin of old-brewery.
 */
const place = { membershipRefOwner: 2, organizationRef: 'old-brewery' };

test('credits that expire are charged apart from those that stay, and never more than there are', async () => {
  const send = open('nora');
  const charge = (amount: number) =>
    send('/transactions/v1.2/credits', {
      transactionCredits: { ...place, amount, type: 'TRANSACTION_CREDITS_TYPE_CHARGE_ADMIN_EXPIRING' },
    });
  await charge(-3);
  // Leo starts with 24, of which 8 expire: 24 - 3 = 21 and 8 - 3 = 5, while the 16 stay.
  expect(await send('/memberships/v1.2/2')).toMatchObject({
    membership: { creditsBalance: 21, creditsBalanceExpiring: 5, creditsBalancePermanent: 16 },
  });
  // Refused because 5 - 6 is below zero, although 21 credits are left in total.
  expect(await charge(-6)).toMatchObject({ error: { type: 'EXCEPTION_CHARGE_TRANSACTION_USER_AMOUNT_IS_NOT_VALID' } });
});

test('a history is handed out page by page, the latest first', async () => {
  const send = open('leo');
  const path = '/transactions/v1.2/credits?';
  const first = await send(`${path}organizationRef=old-brewery&userRef=leo`);
  const second = await send(path + first.searchQueryNext);
  const dates = [...first.transactionsCredits, ...second.transactionsCredits].map(({ date }) => date);
  // Seven events in four months, on pages of 15 and 13.
  expect(dates).toHaveLength(28);
  expect(dates).toEqual(dates.toSorted().toReversed());
  expect(second.searchQueryNext).toBeUndefined();
});
