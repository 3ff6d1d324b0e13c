import { getValidPriceAmount } from '@/suite/payments/currencies';
import type { PaymentOption, Price } from '@/suite/payments/types';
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
