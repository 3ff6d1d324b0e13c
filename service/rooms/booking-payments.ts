/*
 * Turns the price of a booking into credits taken, a bill item or a money transaction, and undoes
 * it again. The payment type decides the path in charge: free bookings stop at once, credit types
 * go to chargeCredits and the rest to chargeMoney. The result is written onto the booking passed
 * in, and later calls read it back from there to find the difference or the refund. So
 * requestBookingPayment has to follow charge, which creates the money entry that it marks as
 * pending.
 */
import { randomUUID } from 'node:crypto';
import type { Room } from '../../src/suite/rooms/types';
import { moveCredits } from '../credits/ledger';
import type { Data } from '../data';
import { findById, removeById } from '../lists';
import { requestPayment } from '../payments/window';
import { Refusal } from '../router';
import { hourMsec } from '../time';
import type { StoredRoomBooking } from './bookings';

export interface Payment {
  membershipId?: string;
  /** A saved card. */
  paymentMethodId?: string;
  priceCredits?: number;
  priceMoney?: number;
}

/**
 * Both ids are compared as text, so the number 2 and the text '2' are the same membership.
 */
const findMembership = (data: Data, { membershipId }: Pick<StoredRoomBooking, 'membershipId'>) =>
  data.memberships.find(({ id }) => String(id) === String(membershipId));

const findCompany = (data: Data, booking: Pick<StoredRoomBooking, 'membershipId'>) =>
  data.companies.find(({ id }) => id === findMembership(data, booking)?.companyRef);

/** Takes credits from whoever pays the booking, or gives them back when the amount is negative. */
function takeCredits(data: Data, booking: StoredRoomBooking, amount: number) {
  const isOfCompany = booking.paymentType === 'PAYMENT_TYPE_CREDITS_COMPANY';
  const payer = isOfCompany ? findCompany(data, booking) : findMembership(data, booking);
  // A missing payer is refused even when nothing is to be paid or credits are given back. A
  // missing balance counts as 0.
  if (!payer || (payer.creditsBalance ?? 0) < amount) throw new Refusal('EXCEPTION_BOOKING_POINT_BALANCE_INVALID');
  // An edit that leaves the price as it was writes no movement.
  if (!amount) return;
  const booker = data.users.find(({ id }) => id === booking.userRefOwner);
  // The ledger has the opposite sign: taking 2 credits is a movement of -2.
  moveCredits(data, payer, {
    amount: -amount,
    roomBookingEndDate: new Date(booking.dateEnd).toISOString(),
    roomBookingStartDate: new Date(booking.dateStart).toISOString(),
    roomBookingUserNameCreator: booker?.name,
    roomBookingUserSurnameCreator: booker?.surname,
    roomTitle: data.rooms.find(({ id }) => id === booking.roomRef)?.title,
    type: amount > 0 ? 'TRANSACTION_CREDITS_TYPE_BOOKING' : 'TRANSACTION_CREDITS_TYPE_BOOKING_REFUND',
  });
}

/**
 * Charges are stored as negative amounts, hence the absolute value; without a credit transaction
 * it is 0.
 */
const getPaidCredits = ({ transaction }: StoredRoomBooking) => Math.abs(transaction?.credits?.amount ?? 0);

function chargeCredits(data: Data, booking: StoredRoomBooking, amount: number) {
  // With 2 credits paid before and a new price of 3, one more is taken; with a new price of 1, one
  // is given back. This must run before the transaction is replaced, as the old amount is read
  // from it.
  takeCredits(data, booking, amount - getPaidCredits(booking));
  const company = booking.paymentType === 'PAYMENT_TYPE_CREDITS_COMPANY' ? findCompany(data, booking) : undefined;
  booking.transaction = { credits: { amount: -amount, company } };
}

function chargeMoney(data: Data, booking: StoredRoomBooking, amount: number, paymentMethodId: string | undefined) {
  const { organizationRef, paymentType, transaction } = booking;
  const organization = findById(data.organizations, organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
  const { currencyCode, taxEnabled, taxIsInclusive, taxRate } = organization;
  const item = { amount, taxIsInclusive, taxRate: taxEnabled ? taxRate : null };
  // An amount of 100 at a tax rate of 20 gives 120, or stays 100 when the tax is included or
  // switched off.
  const grossAmount = amount * (1 + (taxIsInclusive ? 0 : (item.taxRate ?? 0)) / 100);
  // These two types are billed later, so they get a bill item and no transaction.
  if (paymentType === 'PAYMENT_TYPE_CHARGE_CARD' || paymentType === 'PAYMENT_TYPE_USER_BILL') {
    const company = paymentType === 'PAYMENT_TYPE_CHARGE_CARD' ? findCompany(data, booking) : undefined;
    booking.billItem = { ...item, company, currencyCode, grossAmount };
    return;
  }
  const paymentMethodLabel = data.cards.find(({ id }) => id === paymentMethodId)?.label;
  // On a second charge the id, card label and status of the first are kept; amount, currency and
  // item are replaced.
  const money = transaction?.money ?? { id: randomUUID(), paymentMethodLabel, status: 'APPROVED' };
  booking.transaction = { money: { ...money, amount: grossAmount, currencyCode, item } };
}

/** Charges the difference to what was paid before. */
export function charge(data: Data, booking: StoredRoomBooking, room: Room, payment: Payment) {
  if (booking.paymentType === 'PAYMENT_TYPE_FREE') return;
  // Parts of an hour count: 90 minutes are 1.5.
  const hours = (booking.dateEnd - booking.dateStart) / hourMsec;
  if (booking.paymentType?.startsWith('PAYMENT_TYPE_CREDITS')) {
    // A price sent along wins over the room's price, even when it is 0.
    chargeCredits(data, booking, payment.priceCredits ?? hours * (room.priceCredits ?? 0));
  } else {
    const amount = payment.priceMoney ?? hours * (room.moneyPriceDiscounted ?? 0);
    chargeMoney(data, booking, amount, payment.paymentMethodId);
  }
}

/** Gives back what was paid for a booking that is deleted in time. */
export function refund(data: Data, booking: StoredRoomBooking) {
  const credits = getPaidCredits(booking);
  if (credits > 0) takeCredits(data, booking, -credits);
  // Money is merely reported here, and is undefined without a bill item.
  return { credits, money: booking.billItem?.grossAmount };
}

/** For what is paid in the payment window. The booking stands until its payment fails. */
export function requestBookingPayment(data: Data, booking: StoredRoomBooking, url: string) {
  if (booking.paymentType !== 'PAYMENT_TYPE_STRIPE') return undefined;
  const money = booking.transaction?.money;
  // The callbacks run when the payment window ends: failure removes the booking, success clears
  // its purchase status.
  const id = requestPayment(data, {
    fail: () => removeById(data.roomBookings, booking.id),
    pay: () => {
      booking.purchaseStatus = null;
      if (money) Object.assign(money, { payment: null, status: 'APPROVED' });
    },
  });
  booking.purchaseStatus = 'BOOKING_PURCHASE_IN_PROCESS';
  if (money) Object.assign(money, { payment: { requestId: id, url }, status: 'PENDING' });
  return { id };
}
