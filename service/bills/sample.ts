/*
 * Fills a set of books with sample bills for companies and for members of one location. Every bill
 * goes through one inner writer, which works out the month, opens the bill in the ledger and then
 * adds its lines. Which bills a payer gets is looked up in a table of small functions, and plan
 * billing runs for the payer right after. All of it works on a single books object, whose bill
 * lists start empty and are handed back at the end.
 */
import type { Bill, BillItem } from '@/suite/bills/types';
import type { Company } from '@/suite/community/companies/types';
import type { Membership } from '@/suite/organizations/types';
import { hourMsec } from '../time';
import { addBillItem, type Books, getMonthOfBill, openBill, type Payer } from './ledger';
import { billPlan } from './plans';

/** Whether the locations offer it. */
export const billFeatures = { chargeCardEnabled: true };

type Line = Parameters<typeof addBillItem>[2];

const leo = { roomBookingUserNameOwner: 'Leo', roomBookingUserSurnameOwner: 'Brandt' };

const posters: Line = { amount: 15, description: 'Printed posters', quantity: 3, type: 'BILL_ITEM_TYPE_CUSTOM' };
const credits: Line = { amount: 81, transactionCreditsAmount: 50, type: 'BILL_ITEM_TYPE_CREDITS' };
const booking: Line = { amount: 54, roomTitle: 'Linden Room', type: 'BOOKING_PAYMENT_INVOICE', ...leo };
const locker: Line = { amount: 15, description: 'Locker', type: 'BILL_ITEM_TYPE_CUSTOM' };

/** The first day of a month so many months before that of a bill. */
function getMonth({ title }: { title: string }, monthsAgo: number) {
  // A title such as "2024-03" gives 2024 and 3. Date.UTC counts months from zero, hence the minus
  // one: one month ago gives month 1, the first of February. Numbers below zero roll into the year
  // before, so "2024-01" with one month ago becomes the first of December 2023.
  const [year = 0, month = 0] = title.split('-').map(Number);
  return new Date(Date.UTC(year, month - 1 - monthsAgo));
}

/** The bills of some months: what is being written, what waits for its payment, and what is over. */
export function createBillData(now: Date, places: Omit<Books, 'billItems' | 'bills'>) {
  // The copy is shallow: the bill lists are new, while the other lists stay the caller's own.
  const books: Books = { ...places, billItems: [], bills: [] };

  const write = (payer: Payer, monthsAgo: number, lines: readonly Line[], fields: Partial<Bill> = {}) => {
    // Counting back starts from the title of the payer's present bill and not from the calendar
    // date of now.
    const month = getMonth(getMonthOfBill(books, payer, now), monthsAgo);
    const { endDate, title } = getMonthOfBill(books, payer, monthsAgo ? month : now);
    // The passed fields come last, so they win over the defaults: a past bill is finalized and
    // unpaid unless they say otherwise. For the current month the condition is false, and
    // spreading false adds nothing.
    const bill = openBill(books, payer, {
      createDate: month.toISOString(),
      endDate,
      finalizeDate: monthsAgo ? endDate : null,
      id: `${payer.id}-${monthsAgo}`,
      isActive: monthsAgo === 0,
      isAutoFinalizeEnabled: Boolean(payer.billAutoFinalize),
      title,
      ...(monthsAgo > 0 && {
        transactionMoneyPaymentType: 'NOT_SELECTED_PAYMENT_TYPE',
        transactionMoneyStatus: 'UNPAID',
      }),
      ...fields,
    });
    for (const [index, line] of lines.entries()) {
      // Lines are a week apart, beginning two days after the first: indexes 0, 1 and 2 fall on the
      // 3rd, 10th and 17th.
      const day = month.getTime() + (index * 7 + 2) * 24 * hourMsec;
      // Nine in the morning UTC, but never later than now, or a line of the running month could
      // lie in the future.
      const createDate = new Date(Math.min(day + 9 * hourMsec, now.getTime()));
      const { planTitle, roomTitle } = line;
      addBillItem(books, bill, {
        ...line,
        createDate: createDate.toISOString(),
        id: `${bill.id}-${index}`,
        ...(planTitle && {
          planEndDate: endDate,
          planStartDate: month.toISOString(),
        }),
        ...(roomTitle && {
          roomBookingEndDate: new Date(createDate.getTime() + 3 * hourMsec).toISOString(),
          roomBookingStartDate: createDate.toISOString(),
        }),
      });
    }
  };

  // Handed over as fields, these replace the unpaid status of a past bill.
  const paid = {
    transactionMoneyPaymentType: 'STRIPE_PAYMENT_TYPE',
    transactionMoneyStatus: 'APPROVED',
    transactionPaymentMethodLabel: 'Visa •••• 4242',
  } as const;
  const plan = (planTitle: string, amount: number): Line => ({ amount, planTitle, type: 'BILL_ITEM_TYPE_PLAN' });
  const payers: Record<string, (payer: Payer) => void> = {
    jonas: (payer) => write(payer, 1, [plan('Flex 10', 95)], { autoChargeFailed: true }),
    'kiln-studio': (payer) => {
      write(payer, 2, [posters, booking], paid);
      write(payer, 1, [posters, booking, credits], { autoChargeFailed: true });
      write(payer, 0, [booking]);
    },
    leo: (payer) => {
      write(payer, 2, [locker], paid);
      // The copy with another quantity leaves the shared posters line as it is for the other
      // payers.
      write(payer, 1, [locker, { ...posters, quantity: 1 }]);
      write(payer, 0, [locker]);
    },
    // Their month is over, but nobody has sent them their bill yet.
    mei: (payer) =>
      write(payer, 1, [locker, posters], {
        finalizeDate: null,
        isAutoFinalizeEnabled: false,
        transactionMoneyStatus: null,
      }),
    'northlight-studio': (payer) => write(payer, 1, [posters, booking, credits]),
    piotr: (payer) => write(payer, 1, [plan('Day Pass', 25)]),
  };
  const { companies, memberships } = places;
  for (const payer of [
    ...companies,
    ...memberships.filter(({ organizationRef }) => organizationRef === 'old-brewery'),
  ]) {
    // Members are looked up by their user, companies by their own id. The bill ids still use the
    // payer's id, so the bill of jonas is named after his membership number. A payer without an
    // entry is passed over here and only goes through billPlan.
    payers['userRef' in payer ? payer.userRef : payer.id]?.(payer);
    billPlan(books, payer, now);
  }
  return {
    billItems: books.billItems as BillItem[],
    bills: books.bills,
    /** Who has left, for the bills that name them. */
    former: { companies: [] as Company[], memberships: [] as Membership[] },
  };
}
