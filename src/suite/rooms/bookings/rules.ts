import { isMembershipAdmin } from '@/suite/organizations/rules';
import type { MembershipOrNetworkMembership } from '@/suite/organizations/types';
import { getValidPriceAmount } from '@/suite/payments/currencies';
import { roundCredits } from '@/suite/payments/money';
import { paymentTypeIsBill, paymentTypeIsCard, paymentTypeIsCredits } from '@/suite/payments/payment-types';
import { parseDateToTimestamp } from '@/utils/dates';
import type { Room } from '../types';
import { getBookingPrice } from './prices';
import type { RoomBooking } from './types';

interface Viewer {
  booking: RoomBooking | undefined;
  /** The signed-in person's place at the booking's location. */
  membership: MembershipOrNetworkMembership | undefined;
  userRef: string | undefined;
}

const isOwner = ({ booking, userRef }: Viewer) => Boolean(userRef) && booking?.userOwner?.id === userRef;

/** Edits the booking, and sees its memo and how it was paid. */
export const getUserHasRoomBookingEditPermission = (viewer: Viewer) =>
  Boolean(viewer.booking) && (isMembershipAdmin(viewer.membership) || isOwner(viewer));

/** What was paid outside the app is settled by the administrators. */
export const getUserHasRoomBookingDeletePermission = (viewer: Viewer) =>
  getUserHasRoomBookingEditPermission(viewer) &&
  (isMembershipAdmin(viewer.membership) || viewer.booking?.paymentType !== 'PAYMENT_TYPE_EXTERNAL');

/** Whether the booking was charged at the room's present price, which a new length can be charged at too. */
function isChargedAtPrice({ billItem, dateEnd, dateStart, paymentType, transaction }: RoomBooking, room: Room) {
  const getPrice = (hourlyPrice: number | null | undefined) =>
    getBookingPrice(hourlyPrice, parseDateToTimestamp(dateStart), parseDateToTimestamp(dateEnd));
  if (paymentTypeIsCredits(paymentType) && transaction?.credits) {
    return roundCredits(getPrice(room.priceCredits)) === roundCredits(Math.abs(transaction.credits.amount));
  }
  if (paymentTypeIsBill(paymentType) && billItem) {
    const round = (money: number) => getValidPriceAmount(money, billItem.currencyCode);
    return round(getPrice(room.moneyPriceDiscounted)) === round(Math.abs(billItem.amount));
  }
  return false;
}

/** Whether somebody can make a booking longer or shorter: the difference has to be charged without asking again. */
export function isMembershipCanChangeBookingDuration(viewer: Viewer, room: Room): boolean {
  const { booking, membership } = viewer;
  if (!booking) return false;
  if (isMembershipAdmin(membership)) return !paymentTypeIsCard(booking.paymentType);
  return isOwner(viewer) && (booking.paymentType === 'PAYMENT_TYPE_FREE' || isChargedAtPrice(booking, room));
}
