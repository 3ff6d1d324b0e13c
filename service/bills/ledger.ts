/*
 * Keeps the bills and their lines, and what companies and members owe. Bills are opened for a
 * payer, lines are added or taken off, and settle then reckons the bill's amounts and the payer's
 * balances anew from the lists. The balances are stored and not worked out on reading, so whoever
 * changes a line or the state of a bill has to call settle afterwards. One bill per payer may be
 * active: it gathers the lines of the running month.
 */
import { randomUUID } from 'node:crypto';
import type { Bill, BillItem, BillItemDraft } from '@/suite/bills/types';
import type { Company } from '@/suite/community/companies/types';
import type { Membership, Organization } from '@/suite/organizations/types';
import { removeWhere } from '../lists';
import { getInstant } from '../time';

/** Whoever pays bills. */
export type Payer = Company | Membership;

export interface Books {
  billItems: BillItem[];
  bills: Bill[];
  companies: Company[];
  memberships: Membership[];
  organizations: Organization[];
}

/**
 * Only companies have a title, which is how the two kinds of payers are told apart.
 */
const isCompany = (payer: Payer): payer is Company => 'title' in payer;

const getPayerRef = (payer: Payer) => (isCompany(payer) ? { companyRef: payer.id } : { membershipRef: payer.id });

/**
 * The defaults give both keys to either kind of payer. Membership ids are compared as texts, so
 * that 5 and '5' are the same; a bill without a membership never matches a member.
 */
export const isBillOf = (payer: Payer) => {
  const { companyRef, membershipRef } = { companyRef: undefined, membershipRef: undefined, ...getPayerRef(payer) };
  return (bill: Pick<Bill, 'companyRef' | 'membershipRef'>) =>
    companyRef
      ? bill.companyRef === companyRef
      : Boolean(membershipRef) && String(bill.membershipRef) === String(membershipRef);
};

/** Halves go up: 7.5 at 19 % come to 8.925, though computers reckon a little less. */
export const toCents = (amount: number) => Math.round(Number((amount * 100).toPrecision(14))) / 100;

const sum = (items: readonly { grossAmount: number }[]) =>
  toCents(items.reduce((total, { grossAmount }) => total + grossAmount, 0));

/** With the location's tax, which stands in the price or comes on top of it. */
export function getTaxes({ taxEnabled, taxIsInclusive, taxRate }: Organization, amount: number, quantity = 1) {
  const rate = taxEnabled ? (taxRate ?? 0) : 0;
  // 100 at 19 % come to 119 when the tax comes on top, and stay 100 when it stands in the price.
  // Rounding happens once, after the quantity.
  const grossAmount = toCents(amount * quantity * (taxIsInclusive ? 1 : 1 + rate / 100));
  // Taken out of the gross amount, so it fits both kinds of price: 119 at 19 % hold 19. Null means
  // that there is no tax, unlike 0 for a rate of nought.
  const taxAmount = taxEnabled ? toCents(grossAmount - grossAmount / (1 + rate / 100)) : null;
  return { grossAmount, taxAmount, taxIsInclusive, taxRate: taxEnabled ? taxRate : null };
}

/**
 * A payment that is still pending counts as owed too.
 */
const isOwed = ({ transactionMoneyStatus }: Bill) => transactionMoneyStatus !== 'APPROVED';

/** Reckons a bill anew, and what its payer owes. */
export function settle({ billItems, bills, companies, memberships }: Books, bill: Bill) {
  bill.amount = sum(billItems.filter(({ billRef }) => billRef === bill.id));
  bill.amountWithUpcomingItems = toCents(bill.amount + sum(bill.upcomingItems));
  const payer = [...companies, ...memberships].find((each) => isBillOf(each)(bill));
  // Somebody who has left isn't in these lists: the bill is reckoned, but no balance is kept.
  if (!payer) return;
  const owed = bills.filter(isBillOf(payer)).filter(isOwed);
  // Nobody owes yet what the next period of a plan will cost.
  const getBalance = (list: Bill[]) => -toCents(list.reduce((total, { amount }) => total + amount, 0)) || 0;
  // Nor what still gathers for the running month.
  payer.billBalanceTotal = getBalance(owed.filter(({ isActive }) => !isActive));
  // Only finalized bills ask for payment, whereas the total above also counts drafts. Debts are
  // negative: bills of 30 and 20 give -50, and the "|| 0" turns -0 into 0.
  payer.billBalanceToPay = getBalance(owed.filter(({ finalizeDate }) => finalizeDate));
  payer.billAutoChargeFailed = owed.some(({ autoChargeFailed }) => autoChargeFailed);
}

export function openBill(books: Books, payer: Payer, fields: Partial<Bill> & Pick<Bill, 'title'>): Bill {
  const organization = books.organizations.find(({ id }) => id === payer.organizationRef);
  // The fields come last and can replace any default, such as isActive.
  const bill: Bill = {
    amount: 0,
    amountWithUpcomingItems: 0,
    createDate: new Date().toISOString(),
    currencyCode: organization?.currencyCode ?? 'EUR',
    id: randomUUID(),
    isActive: false,
    organizationRef: payer.organizationRef,
    upcomingItems: [],
    ...getPayerRef(payer),
    ...fields,
  };
  books.bills.push(bill);
  return bill;
}

type Line = Pick<BillItemDraft, 'amount' | 'type'> & Partial<BillItem>;

export function addBillItem(books: Books, bill: Bill, { amount, quantity = 1, ...line }: Line): BillItem {
  const organization = books.organizations.find(({ id }) => id === bill.organizationRef);
  // The order of the spreads matters: a line may bring its own id and date, but tax and gross
  // amount are always reckoned here, and the bill decides the currency. The amount is for one
  // piece.
  const item: BillItem = {
    createDate: new Date().toISOString(),
    id: randomUUID(),
    ...line,
    ...(organization ? getTaxes(organization, amount, quantity) : { grossAmount: amount * quantity }),
    amount,
    billRef: bill.id,
    currencyCode: bill.currencyCode,
    quantity,
  };
  // Has to come before settle, which adds up the lines it finds in the list.
  books.billItems.push(item);
  settle(books, bill);
  return item;
}

export function removeBill(books: Books, bill: Bill) {
  removeWhere(books.billItems, ({ billRef }) => billRef === bill.id);
  removeWhere(books.bills, ({ id }) => id === bill.id);
  // The bill is gone from the list by now, so this lowers what its payer owes.
  settle(books, bill);
}

/** Takes a line back, unless its bill has been sent. */
export function takeOffBill(books: Books, itemId: string) {
  const item = books.billItems.find(({ id }) => id === itemId);
  const bill = books.bills.find(({ finalizeDate, id }) => id === item?.billRef && !finalizeDate);
  if (!bill) return;
  removeWhere(books.billItems, ({ id }) => id === itemId);
  settle(books, bill);
}

/** Puts something on the bill of the month that is running, in place of the line with the same id. */
export function putOnBill(books: Books, payer: Payer, line: Line & Pick<BillItem, 'id'>) {
  // Takes the old line off first, so that putting the same id twice doesn't charge twice. If the
  // old line's bill has been finalized, it stays there and the new one is added to the running
  // month.
  takeOffBill(books, line.id);
  addBillItem(books, findActiveBill(books, payer) ?? openActiveBill(books, payer), line);
}

export const findActiveBill = ({ bills }: Books, payer: Payer) =>
  bills.filter(isBillOf(payer)).find(({ isActive }) => isActive);

export const openActiveBill = (books: Books, payer: Payer, now = new Date()) =>
  openBill(books, payer, { ...getMonthOfBill(books, payer, now), isActive: true });

/** The bill of the month that runs then: lists sort by titles, so that these begin with the year. */
export function getMonthOfBill({ organizations }: Books, { organizationRef }: Payer, now: Date) {
  const { timezoneId = 'UTC' } = organizations.find(({ id }) => id === organizationRef) ?? {};
  const today = new Intl.DateTimeFormat('sv-SE', { timeZone: timezoneId }).format(now);
  const [year = 0, month = 0, day = 0] = today.split('-').map(Number);
  // The month counts from 1 here but from 0 in Date.UTC, so day 0 is the last of this month: for
  // 2026-02-10 it gives 28, and the bill ends 18 days on.
  const lastDay = new Date(Date.UTC(year, month, 0)).getUTCDate();
  return {
    endDate: getInstant(now, lastDay - day, '23:59', timezoneId).toISOString(),
    title: today.slice(0, '2026-12'.length),
  };
}
