/*
 * Gathers what a location has earned from four tables into one flat list of entries with a day, a
 * source, a currency and a value. Direct payments and bill items find their source through the two
 * maps, while tickets and service orders have a fixed one. The list isn't sorted or converted, so
 * callers filter it by source, month or currency.
 */
import type { RevenueSource } from '@/suite/analytics/types';
import type { BillItemType } from '@/suite/bills/types';
import type { TransactionMoneyType } from '@/suite/credits/types';
import type { Data } from '../data';
import type { Calendar, Entry } from './ticks';

/** Money that a location has earned. */
export interface Income extends Entry {
  currency: string;
  source: RevenueSource;
  /** The room or desk that it was paid for. */
  title?: string | null;
  value: number;
}

/**
 * Partial on purpose of the lookup below: a payment whose type has no entry here is not counted as
 * income.
 */
const sourcesOfPayments: Partial<Record<TransactionMoneyType, RevenueSource>> = {
  BOOKING_PAYMENT_CARD: 'rooms',
  BOOKING_PAYMENT_CASH: 'rooms',
  TRANSACTION_MONEY_TYPE_CREDITS_PURCHASE_CARD: 'credits',
  TRANSACTION_MONEY_TYPE_DESK_BOOKING_CARD: 'desks',
  TRANSACTION_MONEY_TYPE_DESK_BOOKING_EXTERNAL: 'desks',
};

/**
 * Complete by its type, so a new kind of bill item must be given a source before this compiles.
 * Plans and their add-ons share one.
 */
const sourcesOfBillItems: Record<BillItemType, RevenueSource> = {
  BILL_ITEM_TYPE_CREDITS: 'credits',
  BILL_ITEM_TYPE_CUSTOM: 'customItems',
  BILL_ITEM_TYPE_DESK_BOOKING: 'desks',
  BILL_ITEM_TYPE_EVENT_USER: 'events',
  BILL_ITEM_TYPE_PLAN: 'plans',
  BILL_ITEM_TYPE_PLAN_ADDON: 'plans',
  BILL_ITEM_TYPE_SERVICE_APPLICATION: 'services',
  BOOKING_PAYMENT_INVOICE: 'rooms',
};

/** What was paid at once, and what stands on bills. */
export function getIncome(data: Data, organizationRef: string, { getDay }: Calendar): Income[] {
  const isHere = (record: { organizationRef: string }) => record.organizationRef === organizationRef;
  // Only approved payments count, and a refunded one drops out entirely.
  const payments = data.transactionsMoney
    .filter((payment) => isHere(payment) && payment.status === 'APPROVED' && !payment.refund)
    .flatMap(({ amount, currency, date, deskTitle, roomTitle, type }): Income[] => {
      const source = sourcesOfPayments[type];
      return source ? [{ currency, day: getDay(date), source, title: roomTitle ?? deskTitle, value: amount }] : [];
    });
  // Bill items are matched to the location through their bill, so its bill ids are collected
  // first.
  const bills = new Set(data.bills.filter(isHere).map(({ id }) => id));
  const billed = data.billItems
    .filter(({ billRef }) => bills.has(billRef))
    .map(({ createDate = '', currencyCode, deskTitle, grossAmount, roomTitle, type }) => ({
      currency: currencyCode,
      day: getDay(createDate),
      source: sourcesOfBillItems[type],
      title: roomTitle ?? deskTitle,
      value: grossAmount,
    }));
  // An approved ticket without an amount still gives an entry, with the value 0.
  const tickets = data.eventUsers
    .filter((ticket) => isHere(ticket) && ticket.transactionMoneyStatus === 'APPROVED')
    .map(({ createDate = '', transactionMoneyAmount, transactionMoneyCurrencyCode }) => ({
      currency: transactionMoneyCurrencyCode ?? '',
      day: getDay(createDate),
      source: 'events' as const,
      value: transactionMoneyAmount ?? 0,
    }));
  // An order without a transaction has no currency here and is left out, as is one that isn't
  // approved.
  const orders = data.serviceApplications.filter(isHere).flatMap(({ createDate, transaction }) => {
    const { amount = 0, currencyCode: currency, status } = transaction ?? {};
    const source = 'services' as const;
    return currency && status === 'APPROVED' ? [{ currency, day: getDay(createDate), source, value: amount }] : [];
  });
  return [...payments, ...billed, ...tickets, ...orders];
}
