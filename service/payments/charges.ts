import type { PaymentType, Price } from '@/suite/payments/types';
import type { User } from '@/suite/people/types';
import type { BookingBillItem, BookingTransaction } from '@/suite/rooms/bookings/types';
import { getTaxes, putOnBill, takeOffBill, toCents } from '../bills/ledger';
import { type CreditMovement, payCredits } from '../credits/ledger';
import type { Data } from '../data';
import { findById } from '../lists';
import { allow, allowOwn, isAdmin } from '../rights';
import { returnMoney, takeMoney } from './money';
import { endPayment } from './window';

export interface Payment {
  membershipId?: string;
  /** A saved card. */
  paymentMethodId?: string;
  priceCredits?: number;
  priceMoney?: number;
}

/** The booking of a room or a desk, as far as it is paid for. */
interface Charged {
  billItem?: BookingBillItem | null;
  id: string;
  /** Who pays it. */
  membershipId?: string;
  organizationRef: string;
  paymentType?: PaymentType;
  purchaseStatus?: string | null;
  transaction?: BookingTransaction | null;
  userRefOwner: string;
}

/** What the payer's history says of the booking. */
type Describe = (isRefund: boolean) => Omit<CreditMovement, 'amount'>;

/** Cards and the payment window name no membership: there whoever booked pays. */
const findMembership = (data: Data, { membershipId, organizationRef, userRefOwner }: Charged) =>
  data.memberships.find((own) =>
    membershipId
      ? String(own.id) === String(membershipId)
      : own.organizationRef === organizationRef && own.userRef === userRefOwner,
  );

const findCompany = (data: Data, booking: Charged) =>
  data.companies.find(({ id }) => id === findMembership(data, booking)?.companyRef);

/** Takes credits from whoever pays the booking, or gives them back when the amount is negative. */
function takeCredits(data: Data, booking: Charged, amount: number, describe: Describe) {
  const isOfCompany = booking.paymentType === 'PAYMENT_TYPE_CREDITS_COMPANY';
  const payer = isOfCompany ? findCompany(data, booking) : findMembership(data, booking);
  payCredits(data, payer, booking.organizationRef, { ...describe(amount < 0), amount: -amount });
}

const getPaidCredits = ({ transaction }: Charged) => Math.abs(transaction?.credits?.amount ?? 0);

function chargeCredits(data: Data, booking: Charged, amount: number, describe: Describe) {
  takeCredits(data, booking, amount - getPaidCredits(booking), describe);
  const company = booking.paymentType === 'PAYMENT_TYPE_CREDITS_COMPANY' ? findCompany(data, booking) : undefined;
  booking.transaction = { credits: { amount: -amount, company } };
}

/** The history's words for whoever booked, as a bill writes them. */
const getBillLine = ({ type, ...subject }: Omit<CreditMovement, 'amount'>) =>
  ({
    ...subject,
    deskBookingUserNameOwner: subject.deskBookingUserNameCreator,
    deskBookingUserSurnameOwner: subject.deskBookingUserSurnameCreator,
    roomBookingUserNameOwner: subject.roomBookingUserNameCreator,
    roomBookingUserSurnameOwner: subject.roomBookingUserSurnameCreator,
    type: type === 'TRANSACTION_CREDITS_TYPE_DESK_BOOKING' ? 'BILL_ITEM_TYPE_DESK_BOOKING' : 'BOOKING_PAYMENT_INVOICE',
  }) as const;

/** What the payer's history calls a payment, made in the app or outside it. */
const moneyTypes = {
  desk: {
    online: 'TRANSACTION_MONEY_TYPE_DESK_BOOKING_CARD',
    outside: 'TRANSACTION_MONEY_TYPE_DESK_BOOKING_EXTERNAL',
  },
  room: { online: 'BOOKING_PAYMENT_CARD', outside: 'BOOKING_PAYMENT_CASH' },
} as const;

interface Sale {
  describe: Describe;
  /** Of the whole booking; administrators can type another in its place. */
  price: Price;
  user: User;
}

/** How a new booking that is left to the payment window goes on. */
interface Reservation {
  cancel: () => void;
  /** The page of the window. */
  url: string;
}

interface MoneyCharge extends Pick<Payment, 'paymentMethodId'>, Pick<Sale, 'describe'> {
  amount: number;
  /** Only of a new booking. */
  reservation?: Reservation;
}

function chargeMoney(data: Data, booking: Charged, { amount, describe, paymentMethodId, reservation }: MoneyCharge) {
  const { organizationRef, paymentType, transaction } = booking;
  const organization = findById(data.organizations, organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
  const { currencyCode } = organization;
  const { grossAmount, taxIsInclusive, taxRate } = getTaxes(organization, amount);
  const item = { amount, taxIsInclusive, taxRate };
  if (paymentType === 'PAYMENT_TYPE_CHARGE_CARD' || paymentType === 'PAYMENT_TYPE_USER_BILL') {
    const company = paymentType === 'PAYMENT_TYPE_CHARGE_CARD' ? findCompany(data, booking) : undefined;
    booking.billItem = { ...item, company, currencyCode, grossAmount };
    const payer = company ?? findMembership(data, booking);
    if (payer) putOnBill(data, payer, { ...getBillLine(describe(false)), amount, id: booking.id });
    return undefined;
  }
  if (transaction?.money) {
    booking.transaction = { money: { ...transaction.money, amount: grossAmount, item } };
    return undefined;
  }
  const { type, ...subject } = describe(false);
  const types = type === 'TRANSACTION_CREDITS_TYPE_DESK_BOOKING' ? moneyTypes.desk : moneyTypes.room;
  const sale = {
    ...subject,
    amount: grossAmount,
    organizationRef,
    paymentMethodId,
    paymentType,
    type: paymentType === 'PAYMENT_TYPE_EXTERNAL' ? types.outside : types.online,
  };
  const { money, paymentRequest } = takeMoney(data, findMembership(data, booking), sale, {
    cancel: reservation?.cancel,
    pay: () => {
      booking.purchaseStatus = null;
      booking.transaction = { money: { ...paid, payment: null, status: 'APPROVED' } };
    },
  });
  const { id, paymentMethodLabel, status } = money;
  const paid = { amount: grossAmount, currencyCode, id, item, paymentMethodLabel, status: status ?? 'APPROVED' };
  const payment = paymentRequest && { requestId: paymentRequest.id, url: reservation?.url };
  booking.transaction = { money: { ...paid, payment } };
  if (paymentRequest) booking.purchaseStatus = 'BOOKING_PURCHASE_IN_PROCESS';
  return paymentRequest;
}

/** Charges the difference to what was paid before, and answers what is left to the payment window. */
export function charge(
  data: Data,
  booking: Charged,
  { describe, price, user }: Sale,
  { paymentMethodId, ...typed }: Payment,
  reservation?: Reservation,
) {
  if (booking.paymentType === 'PAYMENT_TYPE_FREE') return undefined;
  const { priceCredits, priceMoney }: Payment = isAdmin(data, user, booking.organizationRef) ? typed : {};
  if (booking.paymentType?.startsWith('PAYMENT_TYPE_CREDITS')) {
    chargeCredits(data, booking, priceCredits ?? toCents(price.credits ?? 0), describe);
    return undefined;
  }
  const amount = priceMoney ?? toCents(price.money ?? 0);
  return chargeMoney(data, booking, { amount, describe, paymentMethodId, reservation });
}

interface Cancellation extends Pick<Sale, 'describe' | 'user'> {
  isRefunded: boolean;
}

/** Ends the payment of a booking that is deleted, and gives back what was paid if that is in time. */
export function cancel(data: Data, booking: Charged, { describe, isRefunded, user }: Cancellation) {
  const { id, organizationRef, paymentType, transaction, userRefOwner: userRef } = booking;
  allowOwn(data, user, { organizationRef, userRef });
  // What was paid outside the app is settled by the administrators.
  allow(paymentType !== 'PAYMENT_TYPE_EXTERNAL' || isAdmin(data, user, organizationRef));
  endPayment(data, transaction?.money?.payment?.requestId);
  if (!isRefunded) return {};
  takeOffBill(data, id);
  const credits = getPaidCredits(booking);
  if (credits > 0) takeCredits(data, booking, -credits, describe);
  const money = returnMoney(data, transaction?.money?.id, paymentType);
  return { refund: { credits, money: money ?? booking.billItem?.grossAmount } };
}
