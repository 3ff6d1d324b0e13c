/*
 * Holds the requests for credit options and for the credit and money transactions of members and
 * companies. Those built with dispatching name an action for the store, while those built with
 * plain hand their answer to the caller. Creating a transaction takes one of two requests,
 * depending on whether the draft has a companyRef, and both can look for an equal transaction that
 * already exists through fetchTransactionsLike. That search refreshes the owner first, reads the
 * latest transactions and then filters them. Credit and money histories are brought into one page
 * shape, so callers can treat them alike.
 */
import { defineMessage } from 'react-intl';
import { agreesWith, inList, type Made } from '@/store/creations/made';
import { EXCEPTION_USER_NOT_FOUND } from '@/store/error-types';
import { toTypedError } from '@/store/errors';
import { dispatching, download, plain } from '@/store/request';
import type { Thunk } from '@/store/store';
import { updating } from '@/store/updating';
import { fetchCompanyGet } from '@/suite/community/companies/requests';
import { fetchMembershipGet } from '@/suite/community/requests';
import { getGateway } from '@/suite/payments/reservation';
import type {
  Transaction,
  TransactionAnswer,
  TransactionCredits,
  TransactionCreditsDraft,
  TransactionMoney,
} from './types';

export const fetchCreditOptionsGet = dispatching('FETCH_CREDIT_OPTIONS_GET_SUCCESS', {
  path: '/credit_options/v1.0',
  list: 'creditOptions',
  query: ({ organizationId }) => ({ organizationRef: organizationId }),
});

export const fetchCreditOptionGet = dispatching('FETCH_CREDIT_OPTION_GET_SUCCESS', {
  path: '/credit_options/v1.0/:creditOptionId',
  // Builds the action that takes the option out of creditOptions, by the id that was asked for.
  gone: ({ creditOptionId: id }) => ({ type: 'RECORD_REMOVE', id, list: 'creditOptions' }),
});

/**
 * An existing option is looked for in the organization's list by amount and price alone. Two
 * packages of 50 for 90 count as the same even if their discounts differ.
 */
export const fetchCreditOptionCreate = dispatching('FETCH_CREDIT_OPTION_CREATE_SUCCESS', {
  method: 'POST',
  path: '/credit_options/v1.0',
  body: ({ creditOption }) => ({ creditOption }),
  creates: {
    name: 'creditOption',
    label: defineMessage({ defaultMessage: 'Credit Option' }),
    find: inList((option) => fetchCreditOptionsGet({ organizationId: option.organizationRef }), 'creditOptions', [
      'amount',
      'price',
    ]),
  },
});

/**
 * Not exported: edits go through fetchCreditOptionEdit, which pairs this request with the one that
 * reads the option.
 */
const sendCreditOption = dispatching('FETCH_CREDIT_OPTION_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/credit_options/v1.0/:creditOptionId',
  body: ({ creditOption }) => ({ creditOption }),
});

export const fetchCreditOptionEdit = updating('creditOption', fetchCreditOptionGet, sendCreditOption);

export const fetchCreditOptionDelete = dispatching('FETCH_CREDIT_OPTION_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/credit_options/v1.0/:creditOptionId',
  answer: 'ignored',
});

type Draft = TransactionCreditsDraft['transactionCredits'];

/** What somebody's credits have been through of late. The store learns what is left of them. */
const fetchLatestOfOwner =
  ({ companyRef, membershipRefOwner, organizationRef }: Draft): Thunk<Promise<TransactionsPage>> =>
  async (dispatch) => {
    // A companyRef decides for the company even if a membership is given as well. The company is
    // fetched only for the store's sake; its answer isn't used here.
    if (companyRef) {
      await dispatch(fetchCompanyGet({ companyId: companyRef }));
      return fetchCompanyTransactionsCreditsGet({ companyId: companyRef });
    }
    // Transactions are asked for by user, but the draft knows only the membership, so the
    // membership has to be read first to learn its userRef.
    const { membership } = await dispatch(fetchMembershipGet({ membershipId: membershipRefOwner ?? '' }));
    return fetchUserTransactionsCreditsGet({ organizationRef, userRef: membership.userRef });
  };

/**
 * Tells whether a transaction is a purchase like the draft. Failed ones never count; a pending one
 * counts only if the payment type has no gateway. One that names no package is let through, one
 * that names another package isn't. The transaction's own creditOptionRef stays inside made
 * because the draft's has the same name.
 */
const isPurchaseOf =
  ({ paymentType, transactionCredits: { creditOptionRef } }: TransactionCreditsDraft) =>
  ({ status, type, ...made }: TransactionCredits) =>
    type === 'TRANSACTION_CREDITS_TYPE_PURCHASE_ALLOCATION' &&
    status !== 'FAILED' &&
    // In the payment window nothing is bought until it is paid; a saved card is already being charged.
    !(status === 'PENDING' && getGateway(paymentType)) &&
    (!made.creditOptionRef || made.creditOptionRef === creditOptionRef);

/** The latest gifts, charges or purchases that are just like this one. */
export const fetchTransactionsLike =
  (draft: TransactionCreditsDraft): Thunk<Promise<TransactionCredits[]>> =>
  async (dispatch) => {
    const { transactionCredits } = draft;
    const { transactions } = await dispatch(fetchLatestOfOwner(transactionCredits));
    // A draft with a package is matched as a purchase, since it need not state an amount; a gift
    // or charge has to agree in amount, description and type.
    const isSame = transactionCredits.creditOptionRef
      ? isPurchaseOf(draft)
      : agreesWith(transactionCredits, 'amount', 'description', 'type');
    return (transactions as TransactionCredits[]).filter(isSame);
  };

/**
 * Shared by the requests for companies and members, which therefore send the same body to the same
 * path.
 */
const creation = {
  method: 'POST',
  path: '/transactions/v1.2/credits',
  // The fields are picked by name, so anything else on the draft stays out of the body.
  body: ({ paymentMethodId, paymentType, transactionCredits }: TransactionCreditsDraft) => ({
    paymentMethodId,
    paymentType,
    transactionCredits,
  }),
  isAside: true,
} as const;

/**
 * What both creations need to recognize a transaction that has already been made.
 */
const creates = {
  getGateway: ({ paymentType }: TransactionCreditsDraft) => getGateway(paymentType),
  label: defineMessage({ defaultMessage: 'Credits' }),
  subject: ({ transactionCredits }: TransactionCreditsDraft) => transactionCredits,
  // Each match is reported as paid. For purchases this rests on isPurchaseOf, which has already
  // dropped failed ones and those still pending at a gateway; loosening that filter would make
  // unpaid ones look paid.
  find:
    (draft: TransactionCreditsDraft): Thunk<Promise<Made<TransactionAnswer>[]>> =>
    async (dispatch) =>
      (await dispatch(fetchTransactionsLike(draft))).map(({ date: createDate, id }) => ({
        createDate,
        id,
        payload: { isPaid: true },
      })),
};

/**
 * Differs from createForMember only in its action and its name, which keep the two kinds of owner
 * apart.
 */
const createForCompany = dispatching('FETCH_COMPANY_POINT_TRANSACTION_CREATE_SUCCESS', {
  ...creation,
  creates: { ...creates, name: 'companyCredits' },
});
const createForMember = dispatching('FETCH_USER_POINT_TRANSACTION_CREATE_SUCCESS', {
  ...creation,
  creates: { ...creates, name: 'memberCredits' },
});

/** Gives, charges or buys credits. The owner's balances in the store follow, unless a payment comes first. */
export const fetchTransactionCreditsCreate = (draft: TransactionCreditsDraft) =>
  draft.transactionCredits.companyRef ? createForCompany(draft) : createForMember(draft);

/**
 * Unwraps the answer, so callers get the transaction itself.
 */
export const fetchTransactionCreditsGet = plain({
  path: '/transactions/v1.2/credits/:transactionId',
  answer: ({ transactionCredits }: { transactionCredits: TransactionCredits }) => transactionCredits,
});

/** Of one kind, from the latest back. */
export interface TransactionsPage {
  searchQueryNext?: string | null;
  transactions: Transaction[];
}

/**
 * The service names the list after its kind; here transactionsCredits becomes transactions, and
 * readMoney does the same for transactionsMoney.
 */
const readCredits = (body: {
  searchQueryNext?: string | null;
  transactionsCredits: TransactionCredits[];
}): TransactionsPage => ({
  searchQueryNext: body.searchQueryNext,
  transactions: body.transactionsCredits,
});

const readMoney = (body: {
  searchQueryNext?: string | null;
  transactionsMoney: TransactionMoney[];
}): TransactionsPage => ({
  searchQueryNext: body.searchQueryNext,
  transactions: body.transactionsMoney,
});

/** A member's history at a location. */
interface MemberScope {
  organizationRef: string;
  userRef: string;
}

/**
 * Picks the two fields, so a scope object that carries more adds nothing to the query.
 */
const getMemberQuery = ({ organizationRef, userRef }: MemberScope) => ({ organizationRef, userRef });

export const fetchCompanyTransactionsCreditsGet = plain({
  path: '/companies/v1.0/:companyId/transactions/credits',
  list: 'transactionsCredits',
  answer: readCredits,
});

export const fetchCompanyTransactionsMoneyGet = plain({
  path: '/companies/v1.0/:companyId/transactions/money',
  list: 'transactionsMoney',
  answer: readMoney,
});

const fetchMemberCredits = plain({
  path: '/transactions/v1.2/credits',
  list: 'transactionsCredits',
  query: getMemberQuery,
  answer: readCredits,
});

/** Of somebody whom the service no longer knows there is nothing to tell. */
export const fetchUserTransactionsCreditsGet = (scope: MemberScope): Promise<TransactionsPage> =>
  fetchMemberCredits(scope).catch((error) => {
    // Only the unknown user is turned into an empty history. Any other error is thrown on, or a
    // failed connection would look like a member without transactions.
    if (toTypedError(error).type !== EXCEPTION_USER_NOT_FOUND) throw error;
    // Without searchQueryNext there is no further page to ask for.
    return { transactions: [] };
  });

export const fetchUserTransactionMoneyGet = plain({
  path: '/transactions/v1.2/money',
  list: 'transactionsMoney',
  query: getMemberQuery,
  answer: readMoney,
});

export const fetchReceiptPdf = download('/transactions/v1.2/:transactionId/pdf');
