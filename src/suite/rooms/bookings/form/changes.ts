import { paymentTypeIsBill, paymentTypeIsCredits, paymentTypeIsExternal } from '@/suite/payments/payment-types';
import { isNumberAboveZero, isNumberZeroOrMore, parseNumberFromString } from '@/utils/checks';
import { parseDateToTimestamp } from '@/utils/dates';
import type { RoomBooking } from '../types';
import type { BookingTimes } from './times';

export interface ChangeValues extends BookingTimes {
  /** The people who are invited, by their ids. */
  attendees: string[];
  memo: string;
  priceCredits: string;
  priceMoney: string;
  title: string;
}

/** A booking with what can be changed of it as the form has that. */
export type EditableBooking = ChangeValues & Omit<RoomBooking, keyof ChangeValues>;

export const getBookingTimes = ({ dateEnd, dateStart }: RoomBooking): BookingTimes => ({
  dateEnd: parseDateToTimestamp(dateEnd),
  dateStart: parseDateToTimestamp(dateStart),
});

/** Charges can carry a minus. */
const getPriceText = (amount: number | undefined) => (amount === undefined ? '' : String(Math.abs(amount)));

export const getChangeValues = (booking: RoomBooking): ChangeValues => ({
  ...getBookingTimes(booking),
  attendees: booking.attendees?.map(({ user }) => user.id) ?? [],
  memo: booking.memo ?? '',
  priceCredits: getPriceText(booking.transaction?.credits?.amount),
  priceMoney: getPriceText(booking.transaction?.money?.item?.amount ?? booking.billItem?.amount),
  title: booking.title ?? '',
});

/** What administrators can set a new price in; nothing where the price can't change any more. */
export function getPriceKind({ billItem, paymentType, transaction }: RoomBooking): 'credits' | 'money' | undefined {
  if (paymentTypeIsCredits(paymentType)) return 'credits';
  const hasPrice =
    (paymentTypeIsExternal(paymentType) && transaction?.money?.id) || (paymentTypeIsBill(paymentType) && billItem);
  return hasPrice ? 'money' : undefined;
}

export const priceRules = {
  credits: { priceCredits: isNumberAboveZero },
  money: { priceMoney: isNumberZeroOrMore },
};

export const getTypedPrices = ({ priceCredits, priceMoney }: Pick<ChangeValues, 'priceCredits' | 'priceMoney'>) => ({
  priceCredits: parseNumberFromString(priceCredits) ?? 0,
  priceMoney: parseNumberFromString(priceMoney) ?? 0,
});
