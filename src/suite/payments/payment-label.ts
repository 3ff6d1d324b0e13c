/*
 * Turns a payment into one line of text. The payment type decides which part of the data is read:
 * bills take their price from `billItem`, card and external payments from `transaction.money`, and
 * credits from `transaction.credits`. A bill or credits payment without its part reads as free,
 * while a card or external payment without a price keeps its name and drops the brackets.
 */
import type { IntlShape } from 'react-intl';
import { displayCredits, displayPrice } from './money';
import { paymentTypeIsCard } from './payment-types';
import type { PaymentType } from './types';

interface Payer {
  title?: string | null;
}

/** How a room, a desk or a ticket was paid for. */
export interface Paid {
  /**
   * Read for the two bill types alone; `company` matters only when a company pays.
   */
  billItem?: { company?: Payer | null; currencyCode: string; grossAmount: number } | null;
  paymentType?: PaymentType | null;
  transaction?: {
    credits?: { amount: number; company?: Payer | null } | null;
    money?: { amount?: number; currencyCode?: string | null; paymentMethodLabel?: string | null } | null;
  } | null;
}

/** Such as "Personal Credits (✦ 2)" or "Company Bill (€18.00)". */
export function getPaymentLabel(
  intl: IntlShape,
  creditsEmoji: string | null | undefined,
  { billItem, paymentType, transaction }: Paid,
): string {
  const { credits, money } = transaction ?? {};
  const free = intl.formatMessage({ id: 'utils-booking-payment-label-free', defaultMessage: 'Free' });
  const getPrice = (amount: number, currencyCode: string) => displayPrice(amount, currencyCode, intl.locale);
  // Compared with undefined and not by truth, so an amount of 0 still shows as a price such as
  // "€0.00". Without a currency there is no price.
  const price =
    money?.currencyCode && money.amount !== undefined ? getPrice(money.amount, money.currencyCode) : undefined;

  // Stands before the switch because a helper decides what counts as a card, and those types have
  // no case below.
  if (paymentTypeIsCard(paymentType)) {
    // `||` lets an empty label fall back to the general word too, which `??` would not.
    const method = money?.paymentMethodLabel || intl.formatMessage({ defaultMessage: 'Money' });
    return price ? `${method} (${price})` : method;
  }
  switch (paymentType) {
    case 'PAYMENT_TYPE_CHARGE_CARD': {
      if (!billItem) return free;
      const values = { price: getPrice(billItem.grossAmount, billItem.currencyCode) };
      const companyTitle = billItem.company?.title;
      // A missing, null or empty title gets the wording without a name, so the text never begins
      // with a blank.
      return companyTitle
        ? intl.formatMessage({ defaultMessage: '{companyTitle} Bill ({price})' }, { ...values, companyTitle })
        : intl.formatMessage({ defaultMessage: 'Company Bill ({price})' }, values);
    }
    case 'PAYMENT_TYPE_USER_BILL':
      if (!billItem) return free;
      return intl.formatMessage(
        { defaultMessage: 'Personal Bill ({price})' },
        { price: getPrice(billItem.grossAmount, billItem.currencyCode) },
      );
    case 'PAYMENT_TYPE_EXTERNAL':
      return price
        ? intl.formatMessage(
            { id: 'utils-booking-payment-label-money-cash', defaultMessage: 'External Payment ({price})' },
            { price },
          )
        : intl.formatMessage({ defaultMessage: 'External Payment' });
    case 'PAYMENT_TYPE_CREDITS_COMPANY': {
      if (!credits) return free;
      // Spent credits are stored below zero; the label shows how many, so -3 is written as 3 after
      // the sign.
      const values = { balance: displayCredits(Math.abs(credits.amount), creditsEmoji, intl.locale) };
      const companyTitle = credits.company?.title;
      return companyTitle
        ? intl.formatMessage(
            {
              id: 'utils-booking-payment-label-credits-company-with-name',
              defaultMessage: '{companyTitle} Credits ({balance})',
            },
            { ...values, companyTitle },
          )
        : intl.formatMessage(
            { id: 'utils-booking-payment-label-credits-company', defaultMessage: 'Company Credits ({balance})' },
            values,
          );
    }
    case 'PAYMENT_TYPE_CREDITS_PERSONAL':
      if (!credits) return free;
      return intl.formatMessage(
        { id: 'utils-booking-payment-label-credits-personal', defaultMessage: 'Personal Credits ({balance})' },
        { balance: displayCredits(Math.abs(credits.amount), creditsEmoji, intl.locale) },
      );
    // Takes in a missing type and types without a case, so a new payment type reads as free until
    // it gets one.
    default:
      return free;
  }
}
