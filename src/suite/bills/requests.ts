/*
 * Defines the requests that create, finalize, pay and delete bills and that load and edit their
 * items. Most are declared as data for the shared request helpers and tied to an action type from
 * `BillActions`. Requests that create something also bring a `find`, which loads the current state
 * and reports what is already there. Loading a bill with its items is the step that paying, adding
 * and editing items all lean on.
 */
import { defineMessage } from 'react-intl';
import { v1 as createId } from 'uuid';
import type { MetaOf } from '@/store/actions';
import { agreesWith, toMade } from '@/store/creations/made';
import { EXCEPTION_BILL_NOT_FOUND } from '@/store/error-types';
import { toTypedError } from '@/store/errors';
import { dispatching, download, plain } from '@/store/request';
import type { Thunk } from '@/store/store';
import { updating } from '@/store/updating';
import { fetchCompanyGet } from '@/suite/community/companies/requests';
import { fetchMembershipGet } from '@/suite/community/requests';
import { fetchBillsGet } from '@/suite/payments/debts';
import { paymentTypeIsCard, paymentTypeIsOffered } from '@/suite/payments/payment-types';
import { getGateway, getReservation } from '@/suite/payments/reservation';
import type { PaymentOption, PaymentOptions } from '@/suite/payments/types';
import { isBillPaymentRunning, isBillToPay } from './rules';
import type { Bill, BillItem } from './types';

/** Somebody has deleted the bill meanwhile. */
const removeBill = ({ billId }: { billId: string }) => ({ type: 'BILL_REMOVE', meta: { billId } }) as const;
/**
 * Keyed by error type: when the server no longer finds the bill, the action made here takes it out
 * of the store. Requests that pass it on need no error handling of their own for this case.
 */
const gone = { [EXCEPTION_BILL_NOT_FOUND]: removeBill };

/** What the bill's payer owes has changed with it; nobody waits for the new sum. */
export const refreshBillOwner =
  ({ companyRef, membershipRef }: Pick<Bill, 'companyRef' | 'membershipRef'>): Thunk<void> =>
  (dispatch) => {
    // A reference that isn't set leaves an empty value in the array, which `Promise.allSettled`
    // accepts like a finished request.
    const requests = [
      companyRef && dispatch(fetchCompanyGet({ companyId: companyRef })),
      membershipRef && dispatch(fetchMembershipGet({ membershipId: membershipRef })),
    ];
    // `allSettled` doesn't reject when a request fails, so there is nothing to catch and the
    // caller goes on undisturbed.
    void Promise.allSettled(requests);
  };

export const fetchBillCreate = dispatching('FETCH_BILL_CREATE_SUCCESS', {
  method: 'POST',
  path: '/bills/v1.0/',
  body: ({ bill }) => ({ bill }),
  creates: {
    name: 'bill',
    label: defineMessage({ defaultMessage: 'Bill' }),
    // Looks among the bills of the same payer, since the payer is what the request consists of.
    find:
      ({ bill: { companyRef, membershipRef } }) =>
      async (dispatch) => {
        // The company wins when both references are set. A null membership becomes undefined, as
        // the scope has no place for null.
        const scope = companyRef ? { companyId: companyRef } : { membershipId: membershipRef ?? undefined };
        // No bill is filtered out here: the request holds nothing besides the payer that a bill
        // could be compared with.
        return toMade((await dispatch(fetchBillsGet(scope))).bills, (bill) => ({ bill }));
      },
  },
});

export const fetchBillDelete = dispatching('FETCH_BILL_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/bills/v1.0/:billId',
  answer: 'ignored',
});

export const fetchBillPdf = download('/bills/v1.0/:billId/pdf');

/** Charges the bill, or makes it ready for payment; from then on its items stay as they are. */
export const fetchBillFinalize = dispatching('FETCH_BILL_FINALIZE_SUCCESS', {
  method: 'POST',
  path: '/bills/v1.0/:billId/finalize',
  gone,
});

/**
 * Has no `gone` of its own; the wrapper below deals with a missing bill.
 */
const sendAgain = plain({ method: 'POST', path: '/bills/v1.0/:billId/resend', answer: 'ignored' });

/** Tells the payer once more; the bill stays as it is. */
export const fetchBillResend =
  (args: { billId: string }): Thunk<Promise<void>> =>
  (dispatch) =>
    sendAgain(args).catch((error) => {
      // The error is thrown again after the removal, so the caller still learns that nothing was
      // sent. Other errors leave the store as it is.
      if (toTypedError(error).type === EXCEPTION_BILL_NOT_FOUND) dispatch(removeBill(args));
      throw error;
    });

/**
 * The server's methods come without an id; one is made for each when the answer is read.
 */
interface PaymentAnswer {
  paymentMethods: Omit<PaymentOption, 'id'>[];
  price: { amount: number; currencyCode: string };
}

/** A bill can't be put on another bill, nor paid with credits: only with cards and at gateways. */
export const fetchBillPaymentOptionsGet = plain({
  path: '/payments/v1.1/methods',
  list: 'paymentMethods',
  query: ({ billId }: { billId: string }) => ({ billRef: billId }),
  // A method has to pass both checks to be kept. The ids are made anew with each answer, so one
  // remembered from an earlier load matches nothing in a later one.
  answer: ({ paymentMethods, price }: PaymentAnswer): PaymentOptions & { currencyCode: string } => ({
    currencyCode: price.currencyCode,
    paymentMethods: paymentMethods
      .filter(({ type }) => paymentTypeIsOffered(type) && paymentTypeIsCard(type))
      .map((option) => ({ ...option, id: createId() })),
    price: { money: price.amount },
  }),
});

/** Pays with a saved card at once; for a gateway it answers the payment that the person makes in its window. */
export const fetchBillPay = dispatching('FETCH_BILL_PAY_SUCCESS', {
  method: 'POST',
  path: '/bills/v1.0/:billId/pay',
  body: ({ paymentMethodId, paymentType }: MetaOf<'FETCH_BILL_PAY_SUCCESS'>) => ({ paymentMethodId, paymentType }),
  creates: {
    name: 'billPayment',
    label: defineMessage({ defaultMessage: 'Bill' }),
    // Decided by the payment type alone, before any answer has come.
    getGateway: ({ paymentType }) => getGateway(paymentType),
    isUnique: true,
    subject: ({ billId }) => billId,
    // Works out from a freshly loaded bill what became of a payment, as the bill itself records
    // its state.
    find:
      ({ billId }) =>
      async (dispatch) => {
        const { bill } = await dispatch(fetchBillItemsGet({ billId }));
        // A failed or cancelled payment leaves the bill to be paid, so such an attempt counts as
        // not made and the list is empty.
        if (isBillToPay(bill)) return [];
        const { paymentRequestId: id, transactionMoneyStatus } = bill;
        // Needs the id as well as a running payment; with the id alone, no payment window is left
        // to return to.
        const paymentRequest = id && isBillPaymentRunning(bill) ? { id } : undefined;
        // The cancel request is built here but not dispatched; it is handed over for later use. It
        // may be declared further down because this function runs after the module has loaded.
        const reservation = getReservation(bill, transactionMoneyStatus, fetchBillCancelPayment({ billId }));
        // Without a reservation the payment counts as made, so `isPaid` is simply its opposite.
        return [{ payload: { bill, isPaid: !reservation, paymentRequest }, reservation }];
      },
  },
  gone,
});

export const fetchBillCancelPayment = dispatching('FETCH_BILL_CANCEL_PAYMENT_SUCCESS', {
  method: 'POST',
  path: '/bills/v1.0/:billId/cancel_payment',
  gone,
});

/** Writes down how the bill was paid outside the app, or that it wasn't. */
export const fetchBillTransactionUpdate = dispatching('FETCH_BILL_TRANSACTION_UPDATE_SUCCESS', {
  method: 'POST',
  path: '/bills/v1.0/:billId/transaction',
  body: ({ paymentType }: MetaOf<'FETCH_BILL_TRANSACTION_UPDATE_SUCCESS'>) => ({ paymentType }),
  answer: 'ignored',
  gone,
});

/** The bill with all its items. */
export const fetchBillItemsGet = dispatching('FETCH_BILL_ITEMS_GET_SUCCESS', {
  path: '/bills/v1.0/:billId/items',
  list: 'billItems',
  gone: removeBill,
});

export const fetchBillItemCreate = dispatching('FETCH_BILL_ITEM_CREATE_SUCCESS', {
  method: 'POST',
  path: '/bill_items/v1.0',
  body: ({ billItem }) => ({ billItem }),
  creates: {
    name: 'billItem',
    label: defineMessage({ defaultMessage: 'Bill' }),
    find:
      ({ billItem: draft }) =>
      async (dispatch) => {
        const { billItems } = await dispatch(fetchBillItemsGet({ billId: draft.billRef }));
        // An item counts as the same when these three fields agree: a draft of 2 × "Locker" at 10
        // doesn't match a stored one with a quantity of 3.
        const isSame = agreesWith(draft, 'amount', 'description', 'quantity');
        // The payload can be empty, because the items have already arrived with the request above.
        return toMade(billItems.filter(isSame), () => ({}));
      },
  },
});

/**
 * The id in the path comes from `billItemOld`, while the body carries the new item. Both have to
 * be passed, and they have to share their id.
 */
const sendBillItem = dispatching('FETCH_BILL_ITEM_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/bill_items/v1.0/:billItemOld.id',
  body: ({ billItem }: { billItem: BillItem; billItemOld: BillItem }) => ({ billItem }),
});

/**
 * Items are loaded by bill and not one by one, so the item's id alone isn't enough.
 */
interface ItemOfBill {
  billId: string;
  billItemId: string;
}

/**
 * Pairs two steps: the first loads the item as it stands now, the second sends the changed one.
 */
export const fetchBillItemUpdate = updating(
  'billItem',
  ({ billId, billItemId }: ItemOfBill): Thunk<Promise<{ billItem?: BillItem }>> =>
    async (dispatch) => {
      const { billItems } = await dispatch(fetchBillItemsGet({ billId }));
      // Undefined when the bill no longer has such an item.
      return { billItem: billItems.find(({ id }) => id === billItemId) };
    },
  ({ billItem }: ItemOfBill & { billItem: BillItem }): Thunk<Promise<{ billItem: BillItem }>> =>
    (dispatch, getState) => {
      // The store's copy is still the one from before the change. When the store doesn't hold the
      // item, the new one takes its place, which gives the path the same id.
      const held = getState().billItemsReducers.billItems.find(({ id }) => id === billItem.id);
      return dispatch(sendBillItem({ billItem, billItemOld: held ?? billItem }));
    },
);

/**
 * Takes the whole item and not just its id, so the action also tells through `billRef` which bill
 * it belonged to.
 */
export const fetchBillItemDelete = dispatching('FETCH_BILL_ITEM_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/bill_items/v1.0/:billItem.id',
  answer: 'ignored',
});
