/*
 * Keeps bills and their items in two separate slices that listen to many of the same actions. A
 * finished request either brings a whole bill, which replaces the held one, or just an item, from
 * which the bill's totals are worked out here. Creating, changing or deleting an item therefore
 * has to be handled in both slices, or the total and the lines would disagree.
 */
import type { Actions } from '@/store/actions';
import {
  addOrReplace,
  append,
  mergeById,
  patchInPlace,
  removeById,
  removeWhere,
  replaceInPlace,
  type Scope,
  scopedMerge,
} from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import { getValidPriceAmount } from '@/suite/payments/currencies';
import type { Bill, BillItem } from './types';

const setBill = (bills: Bill[], { payload }: { payload: { bill: Bill } }) => addOrReplace(bills, payload.bill);

/**
 * Says which held bills a fresh list stands for, so that others stay untouched. A companyId takes
 * precedence. With neither id the predicate matches nothing; without the Boolean check, an
 * undefined id would match bills that lack a membershipRef, since both turn into 'undefined'.
 */
function getScope({ companyId, membershipId }: Actions['FETCH_BILLS_GET_SUCCESS']['meta']): Scope<Bill> {
  if (companyId) return { companyRef: companyId };
  return ({ membershipRef }) => Boolean(membershipId) && String(membershipRef) === String(membershipId);
}

/** Keeps a bill's totals in step with its items, so that nobody has to fetch it again. */
const addToTotals = (bills: Bill[], billId: string | undefined, difference: number) =>
  patchInPlace(bills, billId, ({ amount, amountWithUpcomingItems, currencyCode }) => ({
    // As the service says it: 54 and 14.04 are 68.04, not 68.03999999999999.
    amount: getValidPriceAmount(amount + difference, currencyCode),
    amountWithUpcomingItems: getValidPriceAmount(amountWithUpcomingItems + difference, currencyCode),
  }));

export const billsReducers = entitySlice<{ bills: Bill[] }>('bills', {
  FETCH_BILLS_GET_SUCCESS: (bills, { meta, payload }) => scopedMerge(bills, payload.bills, getScope(meta)),
  FETCH_WIDGET_ITEMS_GET_SUCCESS: (bills, { payload }) => mergeById(bills, payload.bills),
  FETCH_BILL_CREATE_SUCCESS: setBill,
  FETCH_BILL_FINALIZE_SUCCESS: setBill,
  FETCH_BILL_PAY_SUCCESS: setBill,
  FETCH_BILL_CANCEL_PAYMENT_SUCCESS: setBill,
  FETCH_BILL_ITEMS_GET_SUCCESS: setBill,
  // The difference is added to whatever total is held, so one change must be dispatched once: the
  // same item of 50 dispatched twice would raise 100 to 200.
  FETCH_BILL_ITEM_CREATE_SUCCESS: (bills, { payload: { billItem } }) =>
    billItem ? addToTotals(bills, billItem.billRef, billItem.grossAmount) : bills,
  // The new gross amount alone isn't enough; the item as it was before comes along in meta. From
  // 50 to 30 the difference is -20.
  FETCH_BILL_ITEM_UPDATE_SUCCESS: (bills, { meta, payload: { billItem } }) =>
    billItem ? addToTotals(bills, billItem.billRef, billItem.grossAmount - meta.billItemOld.grossAmount) : bills,
  FETCH_BILL_ITEM_DELETE_SUCCESS: (bills, { meta: { billItem } }) =>
    addToTotals(bills, billItem.billRef, -billItem.grossAmount),
  // The status is derived from the chosen method, taken from meta: going back to
  // NOT_SELECTED_PAYMENT_TYPE makes the bill unpaid again, and other types make it approved.
  FETCH_BILL_TRANSACTION_UPDATE_SUCCESS: (bills, { meta: { billId, paymentType } }) =>
    patchInPlace(bills, billId, {
      transactionMoneyPaymentType: paymentType,
      transactionMoneyStatus: paymentType === 'NOT_SELECTED_PAYMENT_TYPE' ? 'UNPAID' : 'APPROVED',
    }),
  FETCH_BILL_DELETE_SUCCESS: (bills, { meta }) => removeById(bills, meta.billId),
  BILL_REMOVE: (bills, { meta }) => removeById(bills, meta.billId),
  FETCH_ORGANIZATION_DELETE_SUCCESS: (bills, { meta }) => removeWhere(bills, { organizationRef: meta.organizationId }),
});

const setItemsOfBill = (
  items: BillItem[],
  { meta, payload }: { meta: { billId: string }; payload: { billItems?: BillItem[] } },
) => scopedMerge(items, payload.billItems, { billRef: meta.billId });

export const billItemsReducers = entitySlice<{ billItems: BillItem[] }>('billItems', {
  FETCH_BILL_ITEMS_GET_SUCCESS: setItemsOfBill,
  FETCH_BILL_FINALIZE_SUCCESS: setItemsOfBill,
  FETCH_BILL_ITEM_CREATE_SUCCESS: (items, { payload }) => append(items, payload.billItem),
  FETCH_BILL_ITEM_UPDATE_SUCCESS: (items, { payload }) => replaceInPlace(items, payload.billItem),
  FETCH_BILL_ITEM_DELETE_SUCCESS: (items, { meta }) => removeById(items, meta.billItem.id),
  // Items leave together with their bill, as they are held apart from it.
  FETCH_BILL_DELETE_SUCCESS: (items, { meta }) => removeWhere(items, { billRef: meta.billId }),
  BILL_REMOVE: (items, { meta }) => removeWhere(items, { billRef: meta.billId }),
});
