/*
 * Offers the ways to pay for a new booking, with the price and the refund rule below them. The
 * chosen method, the prices and the busy state all live in `checkout`; a selection goes there
 * through `change` and comes back as `values`. Administrators also get a field to type the price,
 * whose kind depends on the chosen method.
 */
import { useIntl } from 'react-intl';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getValidPriceAmount } from '@/suite/payments/currencies';
import { paymentTypeIsBill, paymentTypeIsCredits, paymentTypeIsExternal } from '@/suite/payments/payment-types';
import { SectionPaymentMethods } from '@/suite/payments/SectionPaymentMethods';
import { parseNumberFromString } from '@/utils/checks';
import { isGiven } from '@/utils/is-given';
import {
  getPaymentMethodCreditsQuoteDescription,
  getPaymentMethodRefundDescription,
  type RefundRule,
} from '../payment-texts';
import { type BookingCheckout, getCreditsError } from './checkout';
import { PriceField } from './PriceField';

interface Props {
  checkout: BookingCheckout;
  /**
   * Moves the complaint about credits: members see it at the payment methods, administrators at
   * the price they can change.
   */
  isAdmin: boolean;
  organizationId: string;
  /** Says what one unit costs. */
  priceText: string | undefined;
  refundRule: RefundRule;
}

/** How a new booking, of a room or a desk, is paid, what that costs, and what is given back. */
export function SectionBookingPayment({ checkout, isAdmin, organizationId, priceText, refundRule }: Props) {
  const intl = useIntl();
  const { change, isBusy, paymentOptions, values } = checkout;
  const { paymentMethod } = values;
  // What both descriptions, of the credits quote and of the refund, are worded from.
  const choice = { intl, organizationId, paymentMethod };
  const creditsError = getCreditsError(intl, checkout);
  const refundText = getPaymentMethodRefundDescription(choice, refundRule);
  // Before the options have loaded there is no price, hence the empty object. `money` is looked at
  // only if `credits` is null or undefined. With no method chosen the section stays, so that
  // loading or the lack of any method can still be shown.
  const { credits, money } = paymentOptions.answer?.price ?? {};
  // What has no price has nothing to pay, to type or to give back.
  if (paymentMethod && !isGiven(credits ?? money)) return null;
  return (
    <>
      <SectionPaymentMethods
        footer={[priceText, !isAdmin && getPaymentMethodCreditsQuoteDescription(choice)]}
        isDisabled={isBusy}
        isTooLittle={!isAdmin && Boolean(creditsError)}
        onSelect={(option) => change({ paymentMethod: option })}
        organizationId={organizationId}
        request={paymentOptions}
        selected={paymentMethod}
        textEmpty={intl.formatMessage({
          id: 'suite-modal-organization-bookings-booking-create-no-payment-method',
          defaultMessage: 'There is no payment method to make a reservation.',
        })}
      />
      {isAdmin && <TypedPrice checkout={checkout} creditsError={creditsError} organizationId={organizationId} />}
      {refundText && <SectionGroup footer={refundText} />}
    </>
  );
}

interface TypedPriceProps {
  checkout: BookingCheckout;
  /**
   * Worked out once by the parent; its presence also marks the credits field as invalid.
   */
  creditsError: string | undefined;
  organizationId: string;
}

/**
 * Chooses the price field by the kind of payment: credits, money, or none.
 */
function TypedPrice({ checkout: { isBusy, prices, values }, creditsError, organizationId }: TypedPriceProps) {
  const intl = useIntl();
  const { creditsEmoji, currencyCode = '', organizationRef, type } = values.paymentMethod ?? {};
  if (paymentTypeIsCredits(type)) {
    // Credits of another location can be used to pay, but their price can't be typed here: the
    // field is open only if the method's `organizationRef` is this location.
    return (
      <PriceField
        {...prices.credits}
        currency={creditsEmoji}
        iconLeftNameAndroid="grade"
        isDisabled={isBusy || organizationRef !== organizationId}
        isValid={!creditsError}
        textErrorAndroid={creditsError}
      />
    );
  }
  // The price can be typed for credits, bills and payments outside; other kinds show no field.
  if (!paymentTypeIsBill(type) && !paymentTypeIsExternal(type)) return null;

  const { money } = prices;
  // Tidies the amount when the field is left, not at each key, which would get in the way of
  // typing.
  const round = () => {
    // Text that can't be read as a number gives undefined and stays as typed, so the person can
    // correct it.
    const price = parseNumberFromString(money.value);
    if (price !== undefined) money.onChange(String(getValidPriceAmount(price, currencyCode)));
    // `round` takes the place of the field's own `onBlur`, so it has to call that one itself,
    // after the new amount is set.
    money.onBlur();
  };
  // `onBlur` must come after the spread of `money`, or the field's own handler would win and the
  // amount would not be adjusted.
  return (
    <PriceField
      {...money}
      currency={currencyCode}
      isDisabled={isBusy}
      onBlur={round}
      textErrorAndroid={intl.formatMessage({
        id: 'suite-modal-organization-bookings-booking-create-error-price-money',
        defaultMessage: 'Type a valid amount.',
      })}
    />
  );
}
