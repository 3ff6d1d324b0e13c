/*
 * Puts into words how a payment was made and how it went, and decides when that is worth saying.
 * Two things are looked at apart: the payment type, which has a text for each value, and the
 * transaction type, which the three lists below sort into online, outside and bills. Values
 * missing from the tables fall back to a general text or to undefined, so a new one from the
 * server doesn't break the screen. Callers ask hasTransactionStatus first and then choose the long
 * or the short status.
 */
import { defineMessage, defineMessages, type IntlShape, type TypedMessageDescriptor } from 'react-intl';
import type {
  TransactionMoney,
  TransactionMoneyPaymentType,
  TransactionMoneyStatus,
  TransactionMoneyType,
} from '../types';

const money = defineMessage({ defaultMessage: 'Money' });
const external = defineMessage({ defaultMessage: 'External Payment' });

/**
 * The Record makes the compiler ask for a text when a payment type is added. Several gateways
 * share the word for money, so their names don't show.
 */
const paymentTypes: Record<TransactionMoneyPaymentType, TypedMessageDescriptor> = {
  BANK_TRANSFER_PAYMENT_TYPE: external,
  EXTERNAL_PAYMENT_TYPE: external,
  FLOW_PAYMENT_TYPE: money,
  KAKAOPAY_PAYMENT_TYPE: defineMessage({ defaultMessage: 'KakaoPay' }),
  NOT_SELECTED_PAYMENT_TYPE: defineMessage({ defaultMessage: 'Not Selected' }),
  PAYBOX_PAYMENT_TYPE: money,
  STRIPE_PAYMENT_TYPE: money,
  WAYFORPAY_PAYMENT_TYPE: money,
};

const paymentTypeUnknown = defineMessage({
  id: 'utils-transactions-money-transaction-payment-type-unsupported',
  defaultMessage: 'Type of payment not supported',
});

/**
 * The keys are what the functions below look up; REFUNDED is also used whenever there is a refund,
 * whatever the status says.
 */
const statuses = defineMessages({
  APPROVED: { id: 'utils-transaction-status-paid', defaultMessage: 'Paid' },
  CANCELED: { id: 'utils-transaction-status-canceled', defaultMessage: 'Canceled' },
  FAILED: { id: 'utils-transaction-status-failed', defaultMessage: 'Failed' },
  PENDING: { id: 'utils-transaction-status-pending', defaultMessage: 'Pending' },
  REFUNDED: { id: 'utils-transaction-status-refunded', defaultMessage: 'Refunded' },
  UNPAID: { id: 'utils-transaction-status-unpaid', defaultMessage: 'Unpaid' },
});

const statusUnknown = defineMessage({
  id: 'utils-transaction-status-unsupported',
  defaultMessage: "Update the app. Your version of the app couldn't display the status.",
});

export const getTransactionMoneyPaymentTypeTranslated = (
  intl: IntlShape,
  paymentType: TransactionMoneyPaymentType | null | undefined,
) => intl.formatMessage((paymentType && paymentTypes[paymentType]) || paymentTypeUnknown);

/** Whether a gateway took the money, rather than somebody at the location. */
export const isTransactionMoneyPaymentTypeCard = (paymentType: TransactionMoneyPaymentType | null | undefined) =>
  [
    'FLOW_PAYMENT_TYPE',
    'KAKAOPAY_PAYMENT_TYPE',
    'PAYBOX_PAYMENT_TYPE',
    'STRIPE_PAYMENT_TYPE',
    'WAYFORPAY_PAYMENT_TYPE',
  ].includes(paymentType ?? '');

interface Status {
  /** A text, such as "€18.00", that is said with what is paid or owed. */
  amount?: string;
  refund?: unknown;
  status?: TransactionMoneyStatus | null;
}

/** For what stands by itself, such as a bill: there is a text for every status. */
export function getTransactionMoneyStatusTranslated(intl: IntlShape, { amount, refund, status }: Status): string {
  // A refund wins over the status: APPROVED with a refund reads "Refunded", and the amount is then
  // not mentioned.
  const shown = refund ? 'REFUNDED' : status;
  if (amount && shown === 'APPROVED') {
    return intl.formatMessage(
      { id: 'utils-transaction-status-paid-with-amount', defaultMessage: 'Paid {amount}' },
      { amount },
    );
  }
  if (amount && shown === 'UNPAID') {
    return intl.formatMessage(
      { id: 'utils-transaction-status-unpaid-with-amount', defaultMessage: 'Unpaid {amount}' },
      { amount },
    );
  }
  // Other statuses are told without the amount. A missing status, or one that isn't in the table,
  // gets the advice to update.
  return intl.formatMessage((shown && statuses[shown]) || statusUnknown);
}

/** For a line of a history: what isn't paid yet, or not known, is left out. */
export function getTransactionMoneyStatusTranslation(intl: IntlShape, { refund, status }: Status): string | undefined {
  const shown = refund ? 'REFUNDED' : status;
  // A status that isn't in the table gives undefined here, where the long text would show its
  // advice.
  const text = shown && shown !== 'UNPAID' ? statuses[shown] : undefined;
  return text && intl.formatMessage(text);
}

/**
 * A type in this list is told as money when it has no label, shows its status and offers a receipt
 * once APPROVED, even after a refund. Adding one changes all three.
 */
const typesPaidOnline: readonly TransactionMoneyType[] = [
  'BOOKING_PAYMENT_CARD',
  'TRANSACTION_MONEY_TYPE_CREDITS_PURCHASE_CARD',
  'TRANSACTION_MONEY_TYPE_DESK_BOOKING_CARD',
  'TRANSACTION_MONEY_TYPE_EVENT_USER_CARD',
  'TRANSACTION_MONEY_TYPE_SERVICE_APPLICATION_CARD',
];
/**
 * Told as an external payment when there is no label, and without a receipt in the app.
 */
const typesPaidOutside: readonly TransactionMoneyType[] = [
  'BOOKING_PAYMENT_CASH',
  'TRANSACTION_MONEY_TYPE_DESK_BOOKING_EXTERNAL',
];
/**
 * Bills are described by their payment type instead of by this type, and they differ in when their
 * status is told.
 */
const typesBill: readonly TransactionMoneyType[] = [
  'INVOICE_PAYMENT_BANK_TRANSFER',
  'INVOICE_PAYMENT_CARD',
  'PAYMENT_INVOICE',
];

const isTransactionMoneyTypeBill = (type: TransactionMoneyType) => typesBill.includes(type);

/** Such as "Visa •••• 4242" or "External Payment". */
export function getTransactionPaidWithMoneyTranslated(
  intl: IntlShape,
  { paymentMethodLabel, paymentType, type }: TransactionMoney,
): string | undefined {
  // The label is the most exact answer, so it goes before the general words, for bills too.
  if (paymentMethodLabel) return paymentMethodLabel;
  if (isTransactionMoneyTypeBill(type)) return getTransactionMoneyPaymentTypeTranslated(intl, paymentType);
  if (typesPaidOnline.includes(type)) return intl.formatMessage(money);
  // A type in none of the lists gives undefined, and callers then leave the method out.
  return typesPaidOutside.includes(type) ? intl.formatMessage(external) : undefined;
}

/** What is paid outside the app counts as paid; only its end is news. */
export function hasTransactionStatus({ refund, status, type }: TransactionMoney): boolean {
  // Goes before the types, so a refund is told even for cash or for a type in none of the lists.
  if (refund) return true;
  // Of the bills, a bank transfer is treated like cash: APPROVED says nothing, CANCELED does.
  if (type === 'INVOICE_PAYMENT_BANK_TRANSFER' || typesPaidOutside.includes(type)) return status === 'CANCELED';
  // These tell their status whatever it is. PAYMENT_INVOICE is in neither group, so it has a
  // status to tell just when refunded.
  return type === 'INVOICE_PAYMENT_CARD' || typesPaidOnline.includes(type);
}

/** Bills have a document of their own, and whoever paid at the desk has a paper. */
export const isReceiptAvailable = ({ status, type }: TransactionMoney) =>
  status === 'APPROVED' && typesPaidOnline.includes(type);
