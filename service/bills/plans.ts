import type { BillItem } from '@/suite/bills/types';
import { getPlanDates } from '../plans/periods';
import { type Books, findActiveBill, getTaxes, openActiveBill, type Payer, settle } from './ledger';

const MINUTE_MSEC = 60 * 1000;

/** What the next period of somebody's plan costs with its add-ons, if there is one. */
function getNextPeriod(
  { organizations }: Books,
  payer: Payer,
  now: Date,
): Omit<BillItem, 'billRef' | 'currencyCode'>[] {
  const organization = organizations.find(({ id }) => id === payer.organizationRef);
  const { planAddons, planDateEnd, planDateStart, planIntervalDateEnd, planPeriod, planPrice, planRepeat } = payer;
  if (!organization || !planDateStart || !planIntervalDateEnd || !planPeriod || !planRepeat) return [];
  const isAhead = new Date(planDateStart) > now;
  if (!isAhead && planDateEnd && planDateEnd <= planIntervalDateEnd) return [];
  const start = isAhead ? new Date(planDateStart) : new Date(Date.parse(planIntervalDateEnd) + MINUTE_MSEC);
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
  return lines.map((line) => ({
    ...line,
    ...getTaxes(organization, line.amount),
    planEndDate: dates.planIntervalDateEnd,
    planStartDate: start.toISOString(),
    planTitle: payer.planTitle,
    quantity: 1,
  }));
}

/** A plan with Auto-Bill stands on the bill of the running month before its next period begins. */
export function billPlan(books: Books, payer: Payer, now = new Date()) {
  const isAutoFinalizeEnabled = Boolean(payer.billAutoFinalize);
  const lines = isAutoFinalizeEnabled ? getNextPeriod(books, payer, now) : [];
  const bill = findActiveBill(books, payer) ?? (lines.length > 0 ? openActiveBill(books, payer, now) : undefined);
  if (!bill) return;
  const { currencyCode, id: billRef } = bill;
  Object.assign(bill, {
    isAutoFinalizeEnabled,
    isPrepaid: lines.length > 0 && new Date(payer.planDateStart ?? now) > now,
    upcomingItems: lines.map((line) => ({ ...line, billRef, currencyCode })),
  });
  settle(books, bill);
}
