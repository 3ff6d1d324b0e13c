import { parseNumberFromString } from '../../../../utils/checks';
import { getValidPriceAmount } from '../../../payments/currencies';
import { paymentTypeCreditsIsPriceValid, paymentTypeMoneyIsPriceValid } from '../../../payments/payment-types';
import type { PaymentOption, Price } from '../../../payments/types';
import { getBookingPrice } from '../prices';
import type { BookingTimes } from './times';

export interface CreationValues extends BookingTimes {
  /** The people who are invited, by their ids. */
  attendees: string[];
  hourlyPrice: Price;
  memo: string;
  paymentMethod: PaymentOption | undefined;
  /** Of the whole booking. */
  priceCredits: string;
  priceMoney: string;
  title: string;
  /** Whom the booking is for. */
  userRefOwner: string;
}

type Priced = Pick<CreationValues, 'dateEnd' | 'dateStart' | 'hourlyPrice'>;

/** What the booking costs by its length. */
export const getRoomBookingPriceMoneyAndCredits = (
  { dateEnd, dateStart, hourlyPrice }: Priced,
  currencyCode: string,
) => ({
  priceCredits: String(getBookingPrice(hourlyPrice.credits, dateStart, dateEnd)),
  priceMoney: String(getValidPriceAmount(getBookingPrice(hourlyPrice.money, dateStart, dateEnd), currencyCode)),
});

const getTypedPrice = (text: string, { paymentMethod }: CreationValues) => ({
  paymentType: paymentMethod?.type,
  price: parseNumberFromString(text),
});

export const creationRules = {
  priceCredits: (text: string, values: CreationValues) => paymentTypeCreditsIsPriceValid(getTypedPrice(text, values)),
  priceMoney: (text: string, values: CreationValues) => paymentTypeMoneyIsPriceValid(getTypedPrice(text, values)),
};
