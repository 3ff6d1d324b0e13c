/*
 * Words what the join modal says about money: what comes back after a cancellation, why the
 * credits don't suffice, and what the tap on the button will cost. The three functions take the
 * same choice of event and payment method, so the modal can build them from one selection. With no
 * method selected, the refund text and the credits error are undefined. Nothing here reads the
 * clock: the refund text gets its moment from the caller.
 */
import { defineMessage, defineMessages, type IntlShape, type TypedMessageDescriptor } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import { getCreditsShortageText, isBalanceEnough } from '@/suite/payments/credits-shortage';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { paymentTypeIsBill, paymentTypeIsCard, paymentTypeIsCredits } from '@/suite/payments/payment-types';
import { getGrossPrice } from '@/suite/payments/taxes';
import type { PaymentOption } from '@/suite/payments/types';
import { getRefundDurationLabel, isRefundThresholdPassed } from '@/suite/rooms/refunds';
import type { Event } from '../types';

interface Choice {
  event: Event;
  intl: IntlShape;
  /**
   * Undefined as long as nothing is selected, which is how the join form starts.
   */
  paymentMethod: PaymentOption | undefined;
}

/**
 * The three outcomes of a cancellation: money back until the start, money back only up to some
 * time before it, or none.
 */
interface RefundTexts {
  always: TypedMessageDescriptor;
  early: TypedMessageDescriptor<{ duration: string }>;
  never: TypedMessageDescriptor;
}

/**
 * The kinds differ in what they promise. Bills and credits name a refund of 100%, while a card
 * payment only "may be eligible" for one, so the bill and card texts can't be merged although they
 * look alike.
 */
const refunds: Record<'bill' | 'card' | 'credits', RefundTexts> = {
  bill: {
    always: defineMessage({
      defaultMessage:
        'If you cancel this ticket anytime before an event starting time, 100% of payment will be refunded.',
    }),
    early: defineMessage<{ duration: string }>({
      defaultMessage:
        'If you cancel this ticket {duration} before an event starting time, 100% of payment will be refunded.',
    }),
    never: defineMessage({ defaultMessage: 'If you cancel this ticket, the payment will not be refunded.' }),
  },
  card: {
    always: defineMessage({
      defaultMessage:
        'If you cancel this ticket anytime before an event starting time, you may be eligible for a refund.',
    }),
    early: defineMessage<{ duration: string }>({
      defaultMessage:
        'If you cancel this ticket {duration} before an event starting time, you may be eligible for a refund.',
    }),
    never: defineMessage({ defaultMessage: 'If you cancel this ticket, the payment will not be refunded.' }),
  },
  credits: {
    always: defineMessage({
      defaultMessage:
        'If you cancel this ticket anytime before an event starting time, 100% of credits will be refunded.',
    }),
    early: defineMessage<{ duration: string }>({
      defaultMessage:
        'If you cancel this ticket {duration} before an event starting time, 100% of credits will be refunded.',
    }),
    never: defineMessage({ defaultMessage: 'If you cancel this ticket, no credits will be refunded.' }),
  },
};

/**
 * Answers a key of refunds, or undefined where no refund text applies.
 */
function getRefundKind({ balance, type }: PaymentOption) {
  // Only a balance of exactly 0 leaves the text out. A missing balance isn't 0, so it still counts
  // as credits.
  if (paymentTypeIsCredits(type)) return balance === 0 ? undefined : 'credits';
  if (paymentTypeIsBill(type)) return 'bill';
  return paymentTypeIsCard(type) ? 'card' : undefined;
}

/** What becomes of the payment when the ticket is cancelled; nothing where nothing is paid in the app. */
export function getTicketRefundDescription({ event, intl, paymentMethod }: Choice, now: number): string | undefined {
  const kind = paymentMethod && getRefundKind(paymentMethod);
  if (!kind) return undefined;
  const { refundThreshold, startDate } = event;
  const texts = refunds[kind];
  // Has to come before the duration is looked at: once the threshold has passed, nothing is given
  // back, and a text such as "early" would promise a refund that is no longer due.
  if (isRefundThresholdPassed(startDate, refundThreshold, now)) return intl.formatMessage(texts.never);
  const duration = getRefundDurationLabel(intl, refundThreshold);
  // No duration to name means that no notice is asked for, so the text says "anytime".
  return duration ? intl.formatMessage(texts.early, { duration }) : intl.formatMessage(texts.always);
}

/**
 * The keys are what getCreditsShortageText picks from. No values are passed for {membership},
 * {company} and {credits} here, so filling them is left to that function.
 */
const shortageTexts = defineMessages({
  askManager: {
    defaultMessage:
      'Not enough credits to join the event. Ask your company manager to purchase credits or try a different payment method.',
  },
  buyForCompany: {
    defaultMessage:
      'Not enough credits to join the event. Purchase credits on {membership} > {company} > {credits} page or try a different payment method.',
  },
  buyForOneself: {
    defaultMessage:
      'Not enough credits to join the event. Purchase credits on {membership} > {credits} page or try a different payment method.',
  },
  payOtherwise: { defaultMessage: 'Not enough credits to join the event. Try a different payment method.' },
});

/** Why the chosen credits can't pay, and where more of them come from; nothing when they can. */
export const getTicketCreditsError = ({ event, intl, paymentMethod }: Choice) =>
  paymentMethod && !isBalanceEnough(paymentMethod, event.creditsPrice)
    ? getCreditsShortageText(intl, paymentMethod, shortageTexts)
    : undefined;

/** Says what the tap will cost, taxes included. */
export function getEventBuyButtonLabel({ event, intl, paymentMethod }: Choice, organization: Organization): string {
  const { creditsPrice, currencyCode, moneyPriceDiscounted } = event;
  const type = paymentMethod?.type;
  if (type === 'PAYMENT_TYPE_FREE') return intl.formatMessage({ defaultMessage: 'Join for free' });
  if (paymentTypeIsCredits(type)) {
    // The credits price goes in as it stands, with none of the tax step that money takes below. A
    // price of 4 with the emoji ✦ reads 'Join for ✦ 4', and a missing price counts as 0.
    const balance = displayCredits(creditsPrice ?? 0, paymentMethod?.creditsEmoji, intl.locale);
    return intl.formatMessage({ defaultMessage: 'Join for {balance}' }, { balance });
  }
  if (paymentTypeIsCard(type) || paymentTypeIsBill(type)) {
    // Bills and cards show the gross price. It is worked out from the discounted price and the
    // organization's taxes, which is why the organization is a parameter.
    const price = displayPrice(getGrossPrice(moneyPriceDiscounted ?? 0, organization), currencyCode, intl.locale);
    return intl.formatMessage({ defaultMessage: 'Join for {price}' }, { price });
  }
  // Where no test above takes the type, the button names no price.
  return intl.formatMessage({ defaultMessage: 'Join' });
}
