import { getValidPriceAmount } from '@/suite/payments/currencies';
import { roundCredits } from '@/suite/payments/money';
import { paymentTypeIsBill, paymentTypeIsCredits, paymentTypeIsGateway } from '@/suite/payments/payment-types';
import type { PaymentOption, Price } from '@/suite/payments/types';
import { parseNumberFromString } from '@/utils/checks';
import type { DeskBookingDraft, DeskSeat } from '../../types';

export interface CreationValues {
  paymentMethod: PaymentOption | undefined;
  /** Of all chosen seats. */
  priceCredits: string;
  priceMoney: string;
  /** For the day. */
  seatPrice: Price;
  /** The one that was added last comes first. */
  seats: readonly DeskSeat[];
  /** Whom the seats are for. */
  userRefOwner: string;
}

/** What the chosen seats cost together. */
export const getPrices = ({ seatPrice, seats }: Pick<CreationValues, 'seatPrice' | 'seats'>, currencyCode: string) => ({
  priceCredits: String(roundCredits((seatPrice.credits ?? 0) * seats.length)),
  priceMoney: String(getValidPriceAmount((seatPrice.money ?? 0) * seats.length, currencyCode)),
});

/** The choice once other seats are free: what is left of it, else the first free seat. */
export function keepFree(seats: readonly DeskSeat[], free: readonly DeskSeat[]): readonly DeskSeat[] {
  const left = seats.filter(({ id }) => free.some((seat) => seat.id === id));
  if (left.length === seats.length) return seats;
  return left.length > 0 ? left : free.slice(0, 1);
}

/** What is sent. Whatever is paid in the payment window is priced by the service alone. */
export function getDeskBookingCreation(
  { priceCredits, priceMoney, seats, userRefOwner }: CreationValues,
  { membershipRefOwner, paymentMethodId, type }: PaymentOption,
  booking: Pick<DeskBookingDraft, 'date' | 'deskRef' | 'userRefCreator'>,
) {
  const deskBooking: DeskBookingDraft = { ...booking, paymentType: type, seats: [...seats], userRefOwner };
  if (paymentTypeIsGateway(type)) return { deskBooking };
  return {
    deskBooking,
    membershipId: paymentTypeIsCredits(type) || paymentTypeIsBill(type) ? membershipRefOwner : undefined,
    paymentMethodId,
    priceCredits: parseNumberFromString(priceCredits),
    priceMoney: parseNumberFromString(priceMoney),
  };
}
