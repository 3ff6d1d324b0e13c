/*
 * Works out what an order costs and puts it into words for the checkout button, and explains a
 * shortage of credits. The button's label follows the payment type: free, credits, money, or a
 * neutral text when no price can be named. Nothing is kept between calls, so the caller passes the
 * current option, method and quantity each time.
 */
import { defineMessages, type IntlShape } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import { getCreditsShortageText } from '@/suite/payments/credits-shortage';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { paymentTypeIsCredits, paymentTypeIsMoney } from '@/suite/payments/payment-types';
import { getGrossPrice } from '@/suite/payments/taxes';
import type { PaymentOption } from '@/suite/payments/types';
import type { Service, ServiceOption } from '../types';

/** Of the whole order. */
export const getPriceCredits = (option: ServiceOption | undefined, quantity: number) =>
  (option?.priceCredits ?? 0) * quantity;

/**
 * The option may be missing, which makes the price 0, and so may the method, which leads to the
 * neutral label.
 */
interface Order {
  intl: IntlShape;
  option: ServiceOption | undefined;
  organization: Organization;
  paymentMethod: PaymentOption | undefined;
  quantity: number;
  service: Service;
}

/** Says what the tap will cost, taxes included. */
export function getServiceApplyButtonLabel(order: Order): string {
  const { intl, option, organization, paymentMethod, quantity, service } = order;
  // The payment type counts only for purchases. Other orders carry the free method from useOrder,
  // and without this check their button would say "Get for free" instead of "Place".
  const type = service.applicationType === 'SERVICE_APPLICATION_TYPE_BY_PURCHASE' ? paymentMethod?.type : undefined;
  if (type === 'PAYMENT_TYPE_FREE') {
    return intl.formatMessage({
      id: 'suite-modal-organization-service-apply-button-confirm-for-free',
      defaultMessage: 'Get for free',
    });
  }
  // Credits are shown as they are; tax is added to money alone.
  if (paymentTypeIsCredits(type)) {
    return intl.formatMessage(
      { id: 'suite-modal-organization-service-apply-button-confirm-for-credits', defaultMessage: 'Get for {balance}' },
      { balance: displayCredits(getPriceCredits(option, quantity), paymentMethod?.creditsEmoji, intl.locale) },
    );
  }
  if (paymentTypeIsMoney(type)) {
    // The quantity comes first and the tax after it: 8 × 2 = 16, with 20% on top 19.20. The
    // discounted price is the one charged, so priceMoney isn't used here.
    const price = getGrossPrice((option?.moneyPriceDiscounted ?? 0) * quantity, organization);
    return intl.formatMessage(
      { defaultMessage: 'Get for {price}' },
      { price: displayPrice(price, service.currencyCode, intl.locale) },
    );
  }
  // Reached by orders that aren't purchases, and by purchases whose method hasn't been chosen yet.
  return intl.formatMessage({ id: 'place-order', defaultMessage: 'Place' });
}

/**
 * The keys are what getCreditsShortageText chooses from, and the names in braces are filled in
 * there, so both have to match it.
 */
const shortageTexts = defineMessages({
  askManager: {
    defaultMessage:
      'Not enough credits to get the product. Ask your company manager to purchase credits or try a different payment method.',
  },
  buyForCompany: {
    defaultMessage:
      'Not enough credits to get the product. Purchase credits on {membership} > {company} > {credits} page or try a different payment method.',
  },
  buyForOneself: {
    defaultMessage:
      'Not enough credits to get the product. Purchase credits on {membership} > {credits} page or try a different payment method.',
  },
  payOtherwise: { defaultMessage: 'Not enough credits to get the product. Try a different payment method.' },
});

/** Where more credits come from, when the chosen ones aren't enough. */
export const getShortageText = (intl: IntlShape, paymentMethod: PaymentOption) =>
  getCreditsShortageText(intl, paymentMethod, shortageTexts);
