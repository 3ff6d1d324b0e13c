/*
 * Chooses the sentences shown beside a payment method when a room or a desk is booked. Each
 * function first looks at the type of the method and returns undefined where it has nothing to
 * say, so the caller can leave the text out. Refunds are worded by type and deadline, the quote
 * concerns credits of another location, and the error explains why credits can't pay.
 */
import { defineMessages, type IntlShape } from 'react-intl';
import { getCreditsShortageText } from '@/suite/payments/credits-shortage';
import { displayCredits } from '@/suite/payments/money';
import { paymentTypeIsBill, paymentTypeIsCard, paymentTypeIsCredits } from '@/suite/payments/payment-types';
import type { PaymentOption } from '@/suite/payments/types';
import { getRefundDurationLabel } from '../refunds';
import type { RefundThreshold } from '../types';
import { isCreditsQuoteValid } from './prices';

/** How a room or a desk is about to be paid. */
interface Choice {
  intl: IntlShape;
  /** The location that is booked. */
  organizationId: string;
  /**
   * Undefined as long as nothing is chosen; each function then returns undefined.
   */
  paymentMethod: PaymentOption | undefined;
}

/**
 * `isPassed` outweighs `threshold`: once the time is over, the duration is no longer mentioned.
 */
export interface RefundRule {
  isPassed: boolean;
  threshold: RefundThreshold | null | undefined;
}

/** What becomes of the payment when the booking is deleted; nothing where nothing was paid in the app. */
export function getPaymentMethodRefundDescription(
  { intl, organizationId, paymentMethod }: Choice,
  { isPassed, threshold }: RefundRule,
): string | undefined {
  // Empty when the threshold has no duration to name, as with zero minutes; the texts then say
  // "anytime".
  const duration = getRefundDurationLabel(intl, threshold);
  if (paymentTypeIsCredits(paymentMethod?.type)) {
    // Credits that are used up or don't count at this location can't pay, so there is no refund to
    // describe.
    if (paymentMethod?.balance === 0 || !isCreditsQuoteValid(paymentMethod, organizationId)) return undefined;
    if (isPassed) {
      return intl.formatMessage({ defaultMessage: 'If you delete this booking, no credits will be refunded.' });
    }
    return duration
      ? intl.formatMessage(
          {
            defaultMessage:
              'If you delete this booking {duration} before a starting time, 100% of credits will be refunded.',
          },
          { duration },
        )
      : intl.formatMessage({
          defaultMessage:
            'If you delete this booking anytime before a starting time, 100% of credits will be refunded.',
        });
  }

  const isBill = paymentTypeIsBill(paymentMethod?.type);
  // Credits have returned by now, so only bills and cards go on. A payment outside the app ends
  // here, as does a missing choice.
  if (!isBill && !paymentTypeIsCard(paymentMethod?.type)) return undefined;
  if (isPassed) {
    return intl.formatMessage({ defaultMessage: 'If you delete this booking, the payment will not be refunded.' });
  }
  // A bill promises 100% back, while a card below only speaks of a possible refund.
  if (isBill) {
    return duration
      ? intl.formatMessage(
          {
            defaultMessage:
              'If you delete this booking {duration} before a starting time, 100% of payment will be refunded.',
          },
          { duration },
        )
      : intl.formatMessage({
          defaultMessage:
            'If you delete this booking anytime before a starting time, 100% of payment will be refunded.',
        });
  }
  return duration
    ? intl.formatMessage(
        {
          defaultMessage:
            'If you delete this booking {duration} before a starting time, you may be eligible for a refund.',
        },
        { duration },
      )
    : intl.formatMessage({
        defaultMessage: 'If you delete this booking anytime before a starting time, you may be eligible for a refund.',
      });
}

/** How much of the credits of another location can be spent here. */
export function getPaymentMethodCreditsQuoteDescription({
  intl,
  organizationId,
  paymentMethod,
}: Choice): string | undefined {
  // Without a method all fields are undefined, and the check of the type below ends the function.
  const {
    balance,
    balanceInBranch = 0,
    creditsEmoji,
    organizationRef,
    organizationTitle,
    quotePercent,
    type,
  } = paymentMethod ?? {};
  // Credits of the booked location count in full and need no explanation; an empty balance has
  // nothing to lend.
  if (!paymentTypeIsCredits(type) || balance === 0 || organizationRef === organizationId) return undefined;
  return intl.formatMessage(
    {
      id: 'suite-modal-organization-bookings-booking-create-quite-description',
      defaultMessage:
        '{pointQuote}% of your credits are available from {organizationName} for booking. You have {pointBalanceInBranch} left.',
    },
    {
      organizationName: organizationTitle,
      pointBalanceInBranch: displayCredits(balanceInBranch, creditsEmoji, intl.locale),
      pointQuote: intl.formatNumber(quotePercent ?? 0),
    },
  );
}

/**
 * The caller's findings about the price and the balance; they only matter if the chosen method is
 * credits.
 */
interface Credits {
  isBalanceValid: boolean;
  /** Somebody else's credits can't be bought. */
  isForSomebodyElse: boolean;
  isPriceValid: boolean;
}

/**
 * `getCreditsShortageText` picks one of these by what the payment method says about purchases, and
 * fills in the names of the pages and the company.
 */
const shortageTexts = defineMessages({
  askManager: {
    defaultMessage:
      'Not enough credits to make this booking. Ask your company manager to purchase credits or try a different payment method.',
  },
  buyForCompany: {
    defaultMessage:
      'Not enough credits to make this booking. Purchase credits on {membership} > {company} > {credits} page or try a different payment method.',
  },
  buyForOneself: {
    defaultMessage:
      'Not enough credits to make this booking. Purchase credits on {membership} > {credits} page or try a different payment method.',
  },
  payOtherwise: {
    id: 'suite-modal-organization-bookings-booking-create-pay-with-validation-error',
    defaultMessage: 'Not enough credits to make this booking. Try a different payment method.',
  },
});

/** Why the chosen credits can't pay, and where more of them come from; nothing when they can. */
export function getSectionPaymentMethodTextError(
  { intl, paymentMethod }: Omit<Choice, 'organizationId'>,
  { isBalanceValid, isForSomebodyElse, isPriceValid }: Credits,
): string | undefined {
  if (!paymentMethod || !paymentTypeIsCredits(paymentMethod.type)) return undefined;
  // Checked before the balance, because a shortage can't be judged against an amount that isn't
  // valid.
  if (!isPriceValid) {
    return intl.formatMessage({
      id: 'suite-modal-organization-bookings-booking-create-error-price-credits',
      defaultMessage: 'Type a valid amount of credits.',
    });
  }
  if (isBalanceValid) return undefined;

  // For somebody else only the type is passed on. Without the fields about purchases, the text
  // can't send the reader to buy credits and just suggests another payment method.
  return getCreditsShortageText(intl, isForSomebodyElse ? { type: paymentMethod.type } : paymentMethod, shortageTexts);
}
