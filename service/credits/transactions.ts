import { randomUUID } from 'node:crypto';
import type {
  TransactionCredits,
  TransactionCreditsDraft,
  TransactionMoney,
  TransactionSubject,
} from '../../src/suite/credits/types';
import type { User } from '../../src/suite/people/types';
import { putOnBill } from '../bills/ledger';
import { isAdmin } from '../community/memberships';
import type { Data } from '../data';
import { findById, getPage } from '../lists';
import { requestPayment } from '../payments/window';
import { createPdf } from '../pdf';
import { Refusal, route } from '../router';
import { type CreditOwner, getOwnerRef, moveCredits } from './ledger';
import { findCreditOption } from './options';

type OwnerRef = Pick<TransactionCredits, 'companyRef' | 'membershipRefOwner'>;

export type StoredTransactionMoney = OwnerRef & TransactionMoney & { organizationRef: string };

const PAGE_SIZE = '15';

function findOwner(data: Data, { companyRef, membershipRefOwner }: OwnerRef): CreditOwner {
  return companyRef
    ? findById(data.companies, companyRef, 'EXCEPTION_INTERNAL_ERROR')
    : findById(data.memberships, String(membershipRefOwner), 'EXCEPTION_USER_NOT_FOUND');
}

/** Writes down that somebody has paid, and with what. */
export function recordMoney(
  data: Data,
  owner: CreditOwner,
  payment: Pick<TransactionMoney, 'amount' | 'type'> & Partial<TransactionMoney> & TransactionSubject,
) {
  const { currencyCode } = findById(data.organizations, owner.organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
  data.transactionsMoney.unshift({
    currency: currencyCode,
    date: new Date().toISOString(),
    id: randomUUID(),
    status: 'APPROVED',
    ...payment,
    ...getOwnerRef(owner),
    organizationRef: owner.organizationRef,
  });
}

function buy(data: Data, { paymentMethodId, paymentType, transactionCredits }: TransactionCreditsDraft) {
  const owner = findOwner(data, transactionCredits);
  const {
    amount,
    id: creditOptionRef,
    priceDiscounted,
  } = findCreditOption(data, transactionCredits.creditOptionRef ?? '');
  const give = () =>
    moveCredits(data, owner, { amount, creditOptionRef, type: 'TRANSACTION_CREDITS_TYPE_PURCHASE_ALLOCATION' });
  const pay = (paymentMethodLabel?: string | null) => {
    recordMoney(data, owner, {
      amount: priceDiscounted ?? 0,
      creditsPurchasedAmount: amount,
      paymentMethodLabel,
      type: 'TRANSACTION_MONEY_TYPE_CREDITS_PURCHASE_CARD',
    });
    return give();
  };
  if (paymentType === 'PAYMENT_TYPE_STRIPE') return { paymentRequest: { id: requestPayment(data, { pay }) } };
  const card = data.cards.find(({ id }) => id === paymentMethodId);
  if (card) return { transactionCredits: pay(card.label) };
  const bought = give();
  const company = data.companies.find(({ id }) => 'companyRef' in owner && id === owner.companyRef);
  const payer = paymentType === 'PAYMENT_TYPE_CHARGE_CARD' && company ? company : owner;
  const line = { amount: priceDiscounted ?? 0, id: bought.id, transactionCreditsAmount: amount };
  if (line.amount) putOnBill(data, payer, { ...line, type: 'BILL_ITEM_TYPE_CREDITS' });
  return { transactionCredits: bought };
}

/** Nobody can lose more credits than they have. */
function giveOrCharge(
  data: Data,
  user: User,
  { amount = 0, ...transaction }: TransactionCreditsDraft['transactionCredits'],
) {
  if (!isAdmin(data, user, transaction.organizationRef)) throw new Refusal('EXCEPTION_USER_HAS_NO_PERMISSION', 403);
  const owner = findOwner(data, transaction);
  const { creditsBalanceExpiring, creditsBalancePermanent } = owner;
  const balance = transaction.type.endsWith('_EXPIRING') ? creditsBalanceExpiring : creditsBalancePermanent;
  if ((balance ?? 0) + Math.min(0, amount) < 0) {
    throw new Refusal(
      transaction.companyRef
        ? 'EXCEPTION_CHARGE_TRANSACTION_TEAM_AMOUNT_IS_NOT_VALID'
        : 'EXCEPTION_CHARGE_TRANSACTION_USER_AMOUNT_IS_NOT_VALID',
    );
  }
  const creator = { userNameCreator: user.name, userSurnameCreator: user.surname };
  return { transactionCredits: moveCredits(data, owner, { ...transaction, ...creator, amount }) };
}

function getHistory<Item extends OwnerRef>(
  items: readonly Item[],
  query: URLSearchParams,
  isOfOwner: (item: Item) => boolean,
) {
  const asked = new URLSearchParams(query);
  if (!asked.has('limit')) asked.set('limit', PAGE_SIZE);
  return getPage(items.filter(isOfOwner), asked);
}

/** A person's history at a location, or everybody's without a person. */
const getIsOfPerson = (data: Data, query: URLSearchParams) => {
  const own = data.memberships.filter(
    ({ organizationRef, userRef }) =>
      organizationRef === query.get('organizationRef') && userRef === query.get('userRef'),
  );
  return ({ membershipRefOwner }: OwnerRef) => own.some(({ id }) => String(id) === String(membershipRefOwner));
};

export const transactionRoutes = [
  route('POST', '/transactions/v1.2/credits', ({ body, data, user }) => {
    const draft = body<TransactionCreditsDraft>();
    return draft.paymentType ? buy(data, draft) : giveOrCharge(data, user, draft.transactionCredits);
  }),
  route('GET', '/transactions/v1.2/credits', ({ data, query }) => {
    const { items, searchQueryNext } = getHistory(data.transactionsCredits, query, getIsOfPerson(data, query));
    return { searchQueryNext, transactionsCredits: items };
  }),
  route('GET', '/transactions/v1.2/credits/:id', ({ data, params }) => ({
    transactionCredits: findById(data.transactionsCredits, params.id, 'EXCEPTION_INTERNAL_ERROR'),
  })),
  route('GET', '/transactions/v1.2/money', ({ data, query }) => {
    const { items, searchQueryNext } = getHistory(data.transactionsMoney, query, getIsOfPerson(data, query));
    return { searchQueryNext, transactionsMoney: items };
  }),
  route('GET', '/companies/v1.0/:companyId/transactions/credits', ({ data, params, query }) => {
    const isOfCompany = ({ companyRef }: OwnerRef) => companyRef === params.companyId;
    const { items, searchQueryNext } = getHistory(data.transactionsCredits, query, isOfCompany);
    return { searchQueryNext, transactionsCredits: items };
  }),
  route('GET', '/companies/v1.0/:companyId/transactions/money', ({ data, params, query }) => {
    const isOfCompany = ({ companyRef }: OwnerRef) => companyRef === params.companyId;
    const { items, searchQueryNext } = getHistory(data.transactionsMoney, query, isOfCompany);
    return { searchQueryNext, transactionsMoney: items };
  }),
  route('GET', '/transactions/v1.2/:id/pdf', ({ data, params }) => {
    const { amount, currency, date, paymentMethodLabel } = findById(
      data.transactionsMoney,
      params.id,
      'EXCEPTION_INTERNAL_ERROR',
    );
    return createPdf(['Receipt', date.slice(0, 10), `${amount} ${currency}`, paymentMethodLabel ?? '']);
  }),
];
