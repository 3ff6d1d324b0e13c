import type { Organization } from '@/suite/organizations/types';
import { getValidPriceAmount } from '@/suite/payments/currencies';
import { roundCredits } from '@/suite/payments/money';
import { paymentTypeIsCredits } from '@/suite/payments/payment-types';
import { getGrossPrice } from '@/suite/payments/taxes';
import type { PaymentOptions } from '@/suite/payments/types';
import type { PlanAssignment } from '@/suite/plans/types';
import { parseDateToTimestamp } from '@/utils/dates';
import type { CreditOption, Transaction, TransactionCreditsType } from './types';

/** What cannot be compared counts as equal. */
const compareNumbers = (first: number | null | undefined, second: number | null | undefined) =>
  (first ?? Number.NaN) - (second ?? Number.NaN) || 0;

/** From the smallest package on; of equal ones first the cheapest, then the newest. */
export const getSortedCreditOptions = (options: readonly CreditOption[]): CreditOption[] =>
  [...options].sort(
    (first, second) =>
      compareNumbers(first.amount, second.amount) ||
      compareNumbers(first.priceDiscounted, second.priceDiscounted) ||
      compareNumbers(parseDateToTimestamp(second.createDate), parseDateToTimestamp(first.createDate)),
  );

/** The latest first; at the same moment the greater id. */
export const getSortedBalanceHistoryByDate = (transactions: readonly Transaction[]): Transaction[] =>
  [...transactions].sort(
    (first, second) =>
      parseDateToTimestamp(second.date) - parseDateToTimestamp(first.date) ||
      Number(first.id < second.id) - Number(first.id > second.id),
  );

/** Members and companies alike. A balance that is missing is 0. */
export interface CreditBalances extends PlanAssignment {
  creditsBalance?: number | null;
  creditsBalanceExpiring?: number | null;
  creditsBalancePermanent?: number | null;
}

/** What is left when the plan's credits have lapsed: as the service says, or by what else it says. */
export const getBalancePermanent = (balances: CreditBalances) =>
  roundCredits(
    balances.creditsBalancePermanent ?? (balances.creditsBalance ?? 0) - (balances.creditsBalanceExpiring ?? 0),
  );

/** How many credits lapse, and when; nothing once the date has passed and the new balances aren't known yet. */
export function getCreditsLapse(
  { creditsBalanceExpiring, planIntervalDateEnd, planPeriod }: CreditBalances,
  now: number,
): { amount: number; date: number } | undefined {
  const amount = creditsBalanceExpiring ?? 0;
  const date = parseDateToTimestamp(planIntervalDateEnd) ?? 0;
  return planPeriod && amount > 0 && date > now ? { amount, date } : undefined;
}

/** The type follows the sign that is sent, whichever form it was typed into. */
export function getTransactionType(amount: number, isExpiring: boolean): TransactionCreditsType {
  if (isExpiring) {
    return amount > 0
      ? 'TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_EXPIRING'
      : 'TRANSACTION_CREDITS_TYPE_CHARGE_ADMIN_EXPIRING';
  }
  return amount > 0
    ? 'TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_PERMANENT'
    : 'TRANSACTION_CREDITS_TYPE_CHARGE_ADMIN_PERMANENT';
}

const AMOUNT_DEFAULT = 10;

export const getDefaultValueForGivingCredits = () => String(AMOUNT_DEFAULT);

/** Never more than there is to take: from nothing, or from less, nothing. */
export const getDefaultValueForChargingCredits = (balance: number) =>
  String(Math.min(Math.max(roundCredits(balance), 0), AMOUNT_DEFAULT));

/** What a package costs its buyer: after the discount, with the tax that comes on top. */
export const getPriceToPay = (
  { price, priceDiscounted }: Pick<CreditOption, 'price' | 'priceDiscounted'>,
  { currencyCode, ...taxes }: Pick<Organization, 'currencyCode' | 'taxEnabled' | 'taxIsInclusive' | 'taxRate'>,
) => getValidPriceAmount(getGrossPrice(priceDiscounted ?? price, taxes), currencyCode);

/**
 * The ways to buy credits: not with credits. Whatever isn't free says its price, so that nobody is
 * charged by a way to pay that they haven't seen.
 */
export function getPurchaseOptions(
  { paymentMethods, price }: PaymentOptions,
  { price: fullPrice, priceDiscounted }: CreditOption,
): PaymentOptions {
  const offered = paymentMethods.filter(({ type }) => !paymentTypeIsCredits(type));
  const isFree = offered.every(({ type }) => type === 'PAYMENT_TYPE_FREE');
  return {
    paymentMethods: offered,
    price: { money: price.money ?? (isFree ? undefined : (priceDiscounted ?? fullPrice)) },
  };
}
