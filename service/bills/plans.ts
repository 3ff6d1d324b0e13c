/*
 * Puts plans on bills. getPeriod prices one period with its add-ons; billFirstPeriod adds the
 * current one as real lines, while billPlan only notes the next one as upcoming items, which
 * become lines when the bill is finalized. Both use the payer's active bill and open one when it
 * is needed.
 */
import type { BillItem } from '@/suite/bills/types';
import { getPlanDates } from '../plans/periods';
import { addBillItem, type Books, findActiveBill, getTaxes, openActiveBill, type Payer, settle } from './ledger';

const MINUTE_MSEC = 60 * 1000;

type Line = Omit<BillItem, 'billRef' | 'currencyCode'>;

/** What the period of somebody's plan that begins then costs with its add-ons. */
function getPeriod({ organizations }: Books, payer: Payer, start: Date): Line[] {
  const organization = organizations.find(({ id }) => id === payer.organizationRef);
  const { planAddons, planDateStart, planPeriod, planPrice, planRepeat } = payer;
  if (!organization || !planDateStart || !planPeriod || !planRepeat) return [];
  const dates = getPlanDates({ planDateStart, planPeriod, planRepeat }, start, organization.timezoneId);
  const lines = [
    { amount: planPrice ?? 0, id: 'plan', type: 'BILL_ITEM_TYPE_PLAN' as const },
    ...(planAddons ?? []).map(({ amount, id, title }) => ({
      amount,
      description: title,
      id,
      type: 'BILL_ITEM_TYPE_PLAN_ADDON' as const,
    })),
  ];
  // Each line is priced by itself with the location's tax, so rounding happens per line.
  return lines.map((line) => ({
    ...line,
    ...getTaxes(organization, line.amount),
    planEndDate: dates.planIntervalDateEnd,
    planStartDate: start.toISOString(),
    planTitle: payer.planTitle,
    quantity: 1,
  }));
}

const isAhead = ({ planDateStart }: Payer, now: Date) => Date.parse(planDateStart ?? '') > now.getTime();

/** The next period, if there is one. */
function getNextPeriod(books: Books, payer: Payer, now: Date): Line[] {
  const { planDateEnd, planDateStart, planIntervalDateEnd } = payer;
  if (!planDateStart || !planIntervalDateEnd) return [];
  // For a plan that hasn't begun, the next period is its first.
  if (isAhead(payer, now)) return getPeriod(books, payer, new Date(planDateStart));
  // Ends with this period, so nothing follows. The dates are compared as ISO texts, which sort by
  // time.
  if (planDateEnd && planDateEnd <= planIntervalDateEnd) return [];
  // A period ends a minute before the next begins: after 23:59 comes 00:00.
  return getPeriod(books, payer, new Date(Date.parse(planIntervalDateEnd) + MINUTE_MSEC));
}

/** A new plan is billed from its first day on, unless that is still to come. */
export function billFirstPeriod(books: Books, payer: Payer, now = new Date()) {
  const { planIntervalDateStart } = payer;
  if (!planIntervalDateStart || isAhead(payer, now)) return;
  // The ids, such as plan, would repeat from month to month, so they are dropped and addBillItem
  // gives new ones.
  for (const { id: _, ...line } of getPeriod(books, payer, new Date(planIntervalDateStart))) {
    // Looks for the bill each time: the first line may open it, and the next ones find it. Lines
    // that cost nothing are left out.
    if (line.amount) addBillItem(books, findActiveBill(books, payer) ?? openActiveBill(books, payer, now), line);
  }
}

/** A plan with Auto-Bill stands on the bill of the running month before its next period begins. */
export function billPlan(books: Books, payer: Payer, now = new Date()) {
  const isAutoFinalizeEnabled = Boolean(payer.billAutoFinalize);
  const lines = isAutoFinalizeEnabled ? getNextPeriod(books, payer, now) : [];
  // Opens a bill only when something is to come, but goes on with an existing one even without
  // lines, so that old upcoming items are cleared once Auto-Bill or the plan has ended.
  const bill = findActiveBill(books, payer) ?? (lines.length > 0 ? openActiveBill(books, payer, now) : undefined);
  if (!bill) return;
  const { currencyCode, id: billRef } = bill;
  Object.assign(bill, {
    isAutoFinalizeEnabled,
    isPrepaid: lines.length > 0 && isAhead(payer, now),
    upcomingItems: lines.map((line) => ({ ...line, billRef, currencyCode })),
  });
  settle(books, bill);
}
