/*
 * Handles purchases, gifts and charges of credits, and shows the histories of credits and money
 * with receipts. An owner is a company or a membership: `findOwner` resolves it, `allowOwner`
 * checks the viewer's rights, and `moveCredits` changes the balance and writes the entry. Both
 * histories have new entries put in front, and reading them just filters and pages, so the latest
 * come first without sorting.
 */
import { randomUUID } from 'node:crypto';
import type { TransactionCredits, TransactionCreditsDraft, TransactionMoney } from '@/suite/credits/types';
import type { User } from '@/suite/people/types';
import { getTaxes, putOnBill } from '../bills/ledger';
import type { Data } from '../data';
import { findById, getPage } from '../lists';
import { takeMoney } from '../payments/money';
import { refuseUnoffered } from '../payments/options';
import { getPrice } from '../payments/prices';
import { createPdf } from '../pdf';
import { allow, allowOwn, allowOwnCompany, isAdmin } from '../rights';
import { Refusal, route } from '../router';
import { type CreditOwner, getOwnerRef, moveCredits } from './ledger';
import { findCreditOption, getCreditOptionOffer } from './options';

type OwnerRef = Pick<TransactionCredits, 'companyRef' | 'membershipRefOwner'>;

export type StoredTransactionMoney = OwnerRef & TransactionMoney & { organizationRef: string };

const PAGE_SIZE = 15;

/**
 * A company goes before a membership if both are named. Membership ids are numbers in the sample
 * data, hence the conversion to a string. If neither is named, the search is for 'undefined' and
 * ends as an unknown user.
 */
function findOwner(data: Data, { companyRef, membershipRefOwner }: OwnerRef): CreditOwner {
  return companyRef
    ? findById(data.companies, companyRef)
    : findById(data.memberships, String(membershipRefOwner), 'EXCEPTION_USER_NOT_FOUND');
}

function allowOwner(data: Data, user: User, owner: CreditOwner, isForMembers = false) {
  // A `title` marks a company; memberships have a `planTitle` instead. `isForMembers` has no
  // effect on a membership.
  if ('title' in owner) allowOwnCompany(data, user, owner.id, isForMembers);
  else allowOwn(data, user, owner);
}

/** Writes down that somebody has paid, and with what. Guests have no history. */
export function recordMoney(
  data: Data,
  owner: CreditOwner | undefined,
  organizationRef: string,
  payment: Pick<TransactionMoney, 'amount' | 'type'> & Partial<TransactionMoney>,
): TransactionMoney {
  const { currencyCode } = findById(data.organizations, organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
  // The payment may replace currency, date, id and status, as a pending one needs to, but owner
  // and location are set after it and win.
  const money: StoredTransactionMoney = {
    currency: currencyCode,
    date: new Date().toISOString(),
    id: randomUUID(),
    status: 'APPROVED',
    ...payment,
    ...(owner && getOwnerRef(owner)),
    organizationRef,
  };
  // In front, to keep the latest first. A guest's record is still returned to the caller.
  if (owner) data.transactionsMoney.unshift(money);
  return money;
}

function buy(
  data: Data,
  { url, user }: { url: URL; user: User },
  { paymentMethodId, paymentType, transactionCredits }: TransactionCreditsDraft,
) {
  const owner = findOwner(data, transactionCredits);
  // Any member may buy for their company.
  allowOwner(data, user, owner, true);
  const { organizationRef } = owner;
  // The amount comes from the stored option, and so does the price below; an amount in the draft
  // has no effect.
  const { amount, id: creditOptionRef } = findCreditOption(data, transactionCredits.creditOptionRef ?? '');
  const offer = getCreditOptionOffer(data, creditOptionRef);
  const companyRef = 'title' in owner ? owner.id : undefined;
  // The price is worked out for the person who holds the membership, even when somebody else buys
  // for them. For a company it is the buyer.
  const userRef = 'title' in owner ? user.id : owner.userRef;
  refuseUnoffered(
    data,
    { ...offer, companyRef, organizationRef, url, user, userRef },
    { paymentMethodId, paymentType },
  );
  const price = getPrice(data, offer, userRef).money ?? 0;
  // Kept as a function because the moment differs: at once when it goes on a bill, otherwise
  // handed to `takeMoney` or called at the end.
  const give = () =>
    moveCredits(data, owner, { amount, creditOptionRef, type: 'TRANSACTION_CREDITS_TYPE_PURCHASE_ALLOCATION' });
  if (paymentType === 'PAYMENT_TYPE_CHARGE_CARD' || paymentType === 'PAYMENT_TYPE_USER_BILL') {
    // The credits come first, as the bill line takes over the id of their transaction.
    const transaction = give();
    const company = data.companies.find(({ id }) => 'companyRef' in owner && id === owner.companyRef);
    // `PAYMENT_TYPE_CHARGE_CARD` puts a member's purchase on their company's bill if they have
    // one; the credits still go to the member. Leo buying 25 credits gets them himself, and Kiln
    // Studio gets the line. A company that buys for itself has no `companyRef` and pays as owner.
    const payer = paymentType === 'PAYMENT_TYPE_CHARGE_CARD' && company ? company : owner;
    const line = { amount: price, id: transaction.id, transactionCreditsAmount: amount };
    putOnBill(data, payer, { ...line, type: 'BILL_ITEM_TYPE_CREDITS' });
    return { transactionCredits: transaction };
  }
  const payment = { organizationRef, paymentMethodId, paymentType };
  const type = 'TRANSACTION_MONEY_TYPE_CREDITS_PURCHASE_CARD' as const;
  const organization = findById(data.organizations, organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
  // The money taken here is the gross amount, whereas the bill lines above carry the price as it
  // is.
  const { grossAmount } = getTaxes(organization, price);
  const sale = { ...payment, amount: grossAmount, creditsPurchasedAmount: amount, type };
  // Options that cost nothing skip the payment. If `takeMoney` returns a request, the answer holds
  // just that, and no credits are given at this point; otherwise they are given right away.
  const paymentRequest = price > 0 ? takeMoney(data, owner, sale, { pay: give }).paymentRequest : undefined;
  return paymentRequest ? { paymentRequest } : { transactionCredits: give() };
}

/** Nobody can lose more credits than they have. */
function giveOrCharge(
  data: Data,
  user: User,
  { amount = 0, ...transaction }: TransactionCreditsDraft['transactionCredits'],
) {
  const owner = findOwner(data, transaction);
  allow(isAdmin(data, user, owner.organizationRef));
  const { creditsBalanceExpiring, creditsBalancePermanent } = owner;
  // Each kind is checked against its own part of the balance. With 8 expiring and 16 permanent
  // credits, taking 9 expiring ones is refused although there are 24.
  const balance = transaction.type.endsWith('_EXPIRING') ? creditsBalanceExpiring : creditsBalancePermanent;
  // A gift counts as 0 here, so its size doesn't matter.
  if ((balance ?? 0) + Math.min(0, amount) < 0) {
    throw new Refusal(
      transaction.companyRef
        ? 'EXCEPTION_CHARGE_TRANSACTION_TEAM_AMOUNT_IS_NOT_VALID'
        : 'EXCEPTION_CHARGE_TRANSACTION_USER_AMOUNT_IS_NOT_VALID',
    );
  }
  // Spread after the draft, so the entry names the admin who is signed in, whatever the draft
  // said.
  const creator = { userNameCreator: user.name, userSurnameCreator: user.surname };
  return { transactionCredits: moveCredits(data, owner, { ...transaction, ...creator, amount }) };
}

function getHistory<Item extends OwnerRef>(
  items: readonly Item[],
  query: URLSearchParams,
  isOfOwner: (item: Item) => boolean,
) {
  // Filtered before paging, so that a page is filled with the owner's entries.
  return getPage(items.filter(isOfOwner), query, PAGE_SIZE);
}

/** A person's history at a location. */
function getIsOfPerson(data: Data, viewer: User, query: URLSearchParams) {
  const asked = { organizationRef: query.get('organizationRef'), userRef: query.get('userRef') };
  allowOwn(data, viewer, asked);
  // No membership at that location means an empty history, not an error.
  const own = data.memberships.filter(
    ({ organizationRef, userRef }) => organizationRef === asked.organizationRef && userRef === asked.userRef,
  );
  // Compared as strings, since ids may be numbers or text. A company's entries have no
  // `membershipRefOwner` and so stay out of a person's history.
  return ({ membershipRefOwner }: OwnerRef) => own.some(({ id }) => String(id) === String(membershipRefOwner));
}

export const transactionRoutes = [
  route('POST', '/transactions/v1.2/credits', ({ body, data, url, user }) => {
    const draft = body<TransactionCreditsDraft>();
    // A payment type makes it a purchase; without one it is a gift or charge, which needs an
    // admin.
    return draft.paymentType ? buy(data, { url, user }, draft) : giveOrCharge(data, user, draft.transactionCredits);
  }),
  route('GET', '/transactions/v1.2/credits', ({ data, query, user }) => {
    const isOfPerson = getIsOfPerson(data, user, query);
    const { items, searchQueryNext } = getHistory(data.transactionsCredits, query, isOfPerson);
    return { searchQueryNext, transactionsCredits: items };
  }),
  route('GET', '/transactions/v1.2/credits/:id', ({ data, params, user }) => {
    const transactionCredits = findById(data.transactionsCredits, params.id);
    allowOwner(data, user, findOwner(data, transactionCredits), true);
    return { transactionCredits };
  }),
  route('GET', '/transactions/v1.2/money', ({ data, query, user }) => {
    const isOfPerson = getIsOfPerson(data, user, query);
    const { items, searchQueryNext } = getHistory(data.transactionsMoney, query, isOfPerson);
    return { searchQueryNext, transactionsMoney: items };
  }),
  route('GET', '/companies/v1.0/:companyId/transactions/credits', ({ data, params, query, user }) => {
    allowOwnCompany(data, user, params.companyId, true);
    const isOfCompany = ({ companyRef }: OwnerRef) => companyRef === params.companyId;
    const { items, searchQueryNext } = getHistory(data.transactionsCredits, query, isOfCompany);
    return { searchQueryNext, transactionsCredits: items };
  }),
  route('GET', '/companies/v1.0/:companyId/transactions/money', ({ data, params, query, user }) => {
    // Stricter than the route for credits above, which passes `true` to let plain members in as
    // well.
    allowOwnCompany(data, user, params.companyId);
    const isOfCompany = ({ companyRef }: OwnerRef) => companyRef === params.companyId;
    const { items, searchQueryNext } = getHistory(data.transactionsMoney, query, isOfCompany);
    return { searchQueryNext, transactionsMoney: items };
  }),
  route('GET', '/transactions/v1.2/:id/pdf', ({ data, params, user }) => {
    const transactionMoney = findById(data.transactionsMoney, params.id);
    // Checked like the money history: membership in the company alone isn't enough for its
    // receipts.
    allowOwner(data, user, findOwner(data, transactionMoney));
    const { amount, currency, date, paymentMethodLabel } = transactionMoney;
    // The first ten characters of the ISO string are the day in UTC. Payments without a card
    // label, such as cash, leave that line empty.
    return createPdf(['Receipt', date.slice(0, 10), `${amount} ${currency}`, paymentMethodLabel ?? '']);
  }),
];
