/*
 * Checks who may edit, delete, lengthen or shorten a booking. The first table crosses kinds of
 * viewer with a booking paid outside the app, where editing and deleting part ways. The second
 * keeps the owner as the viewer and varies how the booking was charged, because an owner's right
 * to change its length hangs on that.
 */
import type { MembershipOrNetworkMembership } from '@/suite/organizations/types';
import type { Room } from '../types';
import {
  getUserHasRoomBookingDeletePermission,
  getUserHasRoomBookingEditPermission,
  isMembershipCanChangeBookingDuration,
} from './rules';
import type { RoomBooking } from './types';

const member = { roleType: 'MEMBER_ROLE_TYPE' } as MembershipOrNetworkMembership;
const admin = { roleType: 'ADMIN_ROLE_TYPE' } as MembershipOrNetworkMembership;
/**
 * Both prices are 10 an hour, so the cases in credits and in money share their sums.
 */
const room = { moneyPriceDiscounted: 10, priceCredits: 10 } as Room;

/**
 * Starting at 0 makes the end equal to the length, two hours unless a case says otherwise.
 */
const getBooking = (fields: Partial<RoomBooking>, minutes = 120): RoomBooking => ({
  dateEnd: minutes * 60 * 1000,
  dateStart: 0,
  id: 'booking',
  organizationRef: 'house',
  roomRef: 'room',
  userOwner: { id: 'leo' },
  ...fields,
});

test.each([
  ['the owner', member, 'leo', true, false],
  ['another member', member, 'mei', false, false],
  ['an administrator', admin, 'nora', true, true],
  ['nobody', undefined, undefined, false, false],
])('%s of a booking paid outside', (_, membership, userRef, canEdit, canDelete) => {
  const viewer = { booking: getBooking({ paymentType: 'PAYMENT_TYPE_EXTERNAL' }), membership, userRef };
  expect(getUserHasRoomBookingEditPermission(viewer)).toBe(canEdit);
  expect(getUserHasRoomBookingDeletePermission(viewer)).toBe(canDelete);
});

/**
 * Charges are negative amounts, which the rule compares without their sign.
 */
const inCredits = (amount: number, minutes?: number) =>
  getBooking({ paymentType: 'PAYMENT_TYPE_CREDITS_PERSONAL', transaction: { credits: { amount } } }, minutes);
const onBill = (amount: number, currencyCode: string, minutes?: number) =>
  getBooking(
    { billItem: { amount, currencyCode, grossAmount: Math.abs(amount) }, paymentType: 'PAYMENT_TYPE_USER_BILL' },
    minutes,
  );

// Two hours at 10 make 20, so 18 doesn't match. Twenty minutes make 3.333…, which has to be
// rounded like the charge before comparing: 3.33 in credits or euros, 3 in yen, 3.333 in dinars. A
// card payment is neither credits nor a bill, so no charge is compared and the answer is no.
test.each([
  ['free', getBooking({ paymentType: 'PAYMENT_TYPE_FREE' }), true],
  ['at the price in credits', inCredits(-20), true],
  ['at another price in credits', inCredits(-18), false],
  ['at a rounded price in credits', inCredits(-3.33, 20), true],
  ['at a price rounded to cents', onBill(-3.33, 'EUR', 20), true],
  ['at a price rounded to yen', onBill(-3, 'JPY', 20), true],
  ['at a price rounded to fils', onBill(-3.333, 'KWD', 20), true],
  ['a cent off', onBill(-3.34, 'EUR', 20), false],
  ['by card', getBooking({ paymentType: 'PAYMENT_TYPE_STRIPE_CARD' }), false],
])('the owner of a booking that was had %s can change its length: %s', (_, booking, canChange) => {
  expect(isMembershipCanChangeBookingDuration({ booking, membership: member, userRef: 'leo' }, room)).toBe(canChange);
});
