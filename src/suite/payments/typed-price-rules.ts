import { parseNumberFromString } from '@/utils/checks';
import { paymentTypeCreditsIsPriceValid, paymentTypeMoneyIsPriceValid } from './payment-types';
import type { PaymentOption } from './types';

interface Values {
  paymentMethod: PaymentOption | undefined;
}

const getTypedPrice = (text: string, { paymentMethod }: Values) => ({
  paymentType: paymentMethod?.type,
  price: parseNumberFromString(text),
});

/** For forms in which administrators change a price: only that of the chosen way to pay is looked at. */
export const typedPriceRules = {
  priceCredits: (text: string, values: Values) => paymentTypeCreditsIsPriceValid(getTypedPrice(text, values)),
  priceMoney: (text: string, values: Values) => paymentTypeMoneyIsPriceValid(getTypedPrice(text, values)),
};
