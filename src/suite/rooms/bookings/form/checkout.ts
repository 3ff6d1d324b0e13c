import type { IntlShape } from 'react-intl';
import type { useForm } from '@/components/helpers/useForm';
import type { PaymentOption } from '@/suite/payments/types';
import type { usePaymentOptions } from '@/suite/payments/usePaymentOptions';
import { getSectionPaymentMethodTextError } from '../payment-texts';
import { isBalanceCreditsValid } from '../prices';

interface Prices {
  priceCredits: string;
  priceMoney: string;
}

type PriceInput = ReturnType<ReturnType<typeof useForm<Prices>>['input']>;

/** What a new booking, of a room or a desk, has to say of its payment. */
export interface BookingCheckout {
  buy: () => void;
  change: (part: { paymentMethod: PaymentOption }) => void;
  form: { canSubmit: boolean; isBusy: boolean };
  isBusy: boolean;
  paymentOptions: ReturnType<typeof usePaymentOptions>;
  /** The fields in which administrators change the price. */
  prices: { credits: PriceInput; money: PriceInput };
  userRef: string;
  values: { paymentMethod: PaymentOption | undefined; userRefOwner: string };
}

/** Why the chosen credits can't pay; nothing when they can. */
export const getCreditsError = (intl: IntlShape, { prices, userRef, values }: BookingCheckout) =>
  getSectionPaymentMethodTextError(
    { intl, paymentMethod: values.paymentMethod },
    {
      isBalanceValid: isBalanceCreditsValid(prices.credits.value, values.paymentMethod),
      isForSomebodyElse: values.userRefOwner !== userRef,
      isPriceValid: prices.credits.isValid,
    },
  );
