/*
 * Checks the bills reducer directly, with plain action objects and no store. One bill of 100, or
 * 120 with upcoming items, is the start of each case.
 */
import { billsReducers } from './bills-slice';
import type { Bill, BillItem } from './types';

const bill: Bill = {
  amount: 100,
  amountWithUpcomingItems: 120,
  currencyCode: 'EUR',
  id: 'bill',
  membershipRef: '42',
  organizationRef: 'A',
  title: 'May',
  upcomingItems: [],
};

const billItem: BillItem = {
  amount: 50,
  billRef: 'bill',
  currencyCode: 'EUR',
  grossAmount: 50,
  id: 'item',
  quantity: 1,
  type: 'BILL_ITEM_TYPE_CUSTOM',
};

const cheaperItem = { ...billItem, grossAmount: 30 };
const smallItem = { ...billItem, grossAmount: 14.04 };

// Both totals move by the same difference: adding 50 gives 150 and 170, removing it gives 50 and
// 70, and going from 50 to 30 takes off 20, which gives 80 and 100.
test.each([
  ['added', { type: 'FETCH_BILL_ITEM_CREATE_SUCCESS', payload: { billItem } }, [150, 170]],
  ['added with cents', { type: 'FETCH_BILL_ITEM_CREATE_SUCCESS', payload: { billItem: smallItem } }, [114.04, 134.04]],
  ['removed', { type: 'FETCH_BILL_ITEM_DELETE_SUCCESS', meta: { billItem } }, [50, 70]],
  [
    'made cheaper',
    { type: 'FETCH_BILL_ITEM_UPDATE_SUCCESS', meta: { billItemOld: billItem }, payload: { billItem: cheaperItem } },
    [80, 100],
  ],
])('an item that is %s changes the totals of its bill', (_, action, expected) => {
  const [changed] = billsReducers({ bills: [bill] }, action).bills;
  expect([changed?.amount, changed?.amountWithUpcomingItems]).toEqual(expected);
});

// The action carries the number 42 while the held bill has the text '42'. The empty payload must
// clear that member's bill yet leave the company's, whose membershipRef is null.
test('a member’s bills replace the held ones, whether their membership is a number or a text', () => {
  const ofCompany = { ...bill, companyRef: 'company', id: 'other', membershipRef: null };
  const action = { type: 'FETCH_BILLS_GET_SUCCESS', meta: { membershipId: 42 }, payload: { bills: [] } };
  expect(billsReducers({ bills: [bill, ofCompany] }, action).bills).toEqual([ofCompany]);
});
