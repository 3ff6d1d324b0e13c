/*
 * Checks which of one member's two unpaid bills decides the currency of the debt.
 */
import type { RootState } from '@/store/store';
import type { Bill } from '@/suite/bills/types';
import { getDebtCurrencies } from './debts';

test('a debt is in the currency of the bill that is due, whatever the running month is billed in', () => {
  const due: Partial<Bill> = { amount: 90, currencyCode: 'USD', membershipRef: '2', transactionMoneyStatus: 'UNPAID' };
  // Only `isActive` sets it apart from the due bill. It stands last, so unfiltered its EUR would
  // overwrite USD in the map.
  const running: Partial<Bill> = { ...due, currencyCode: 'EUR', isActive: true };
  const billsReducers = { bills: [due, running] };
  expect(getDebtCurrencies({ billsReducers } as RootState)).toEqual(new Map([['2', 'USD']]));
});
