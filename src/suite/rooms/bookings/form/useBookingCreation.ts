/*
 * Holds the state of a room booking while it is being made, from its first values to the payment.
 * The form keeps times, attendees, owner, price and payment method together, and `change` works
 * out the price anew from the hourly price and the times. The payment options depend on the owner
 * in the form, and their answer is written back into it with the hourly price that it brings. The
 * checkout then sends the form's values through `create`, and what was booked decides whether the
 * page closes with a survey or a check-in is due first.
 */
import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { v1 as createId } from 'uuid';
import { useForm } from '@/components/helpers/useForm';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getCommunityUsersByOrganizationId } from '@/suite/community/selectors';
import type { Organization } from '@/suite/organizations/types';
import { getCharged, getSumToPay, getTypedPrice } from '@/suite/payments/charged';
import { getPaymentMethodDefault } from '@/suite/payments/payment-options';
import { paymentTypeIsBill, paymentTypeIsCredits, paymentTypeIsGateway } from '@/suite/payments/payment-types';
import { typedPriceRules } from '@/suite/payments/typed-price-rules';
import type { PaymentOption } from '@/suite/payments/types';
import { useCheckout } from '@/suite/payments/useCheckout';
import { usePaymentOptions } from '@/suite/payments/usePaymentOptions';
import { getUserRef } from '@/suite/people/selectors';
import { useCloseWithSurvey } from '@/suite/surveys/useSurvey';
import { parseNumberFromString } from '@/utils/checks';
import type { Room } from '../../types';
import { isBookingPaid, isBookingPaidByCardAndStatusPending } from '../payment-status';
import { fetchBookingCreate, fetchBookingGet } from '../requests';
import { getRoomBookingById } from '../selectors';
import type { RoomBookingDraft } from '../types';
import { type CreationValues, getRoomBookingPriceMoneyAndCredits } from './creation';
import type { BookingTimes } from './times';

interface Options {
  organization: Organization;
  room: Room;
  times: BookingTimes;
}

/**
 * Inside the `attendees` callback, `id` is an attendee's and hides the booking's own.
 * `paymentType` stays undefined if no method is chosen.
 */
function getRoomBookingToCreate(id: string, values: CreationValues, roomRef: string): RoomBookingDraft {
  const { attendees, dateEnd, dateStart, memo, paymentMethod, title, userRefOwner } = values;
  return {
    attendees: attendees.map((id) => ({ user: { id } })),
    dateEnd,
    dateStart,
    id,
    memo,
    paymentType: paymentMethod?.type,
    roomRef,
    title,
    userRefOwner,
  };
}

/** A new booking: its form, the ways to pay for it, and the roads from the tap to the end. */
export function useBookingCreation({ organization, room, times }: Options) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const userRef = useAppSelector(getUserRef) ?? '';
  const people = useAppSelector((state) => getCommunityUsersByOrganizationId(state, organization.id));
  const closeWithSurvey = useCloseWithSurvey('SURVEY_ANSWER_TRIGGER_TYPE_BOOKING_SUCCESS');
  const [isCheckInDue, setIsCheckInDue] = useState(false);

  const hourlyPrice = { credits: room.priceCredits, money: room.moneyPriceDiscounted };
  // The room's own prices give the form a price before the payment options have arrived. Until
  // then `paymentMethod` is undefined, which also tells the callback below that it runs for the
  // first time.
  const form = useForm<CreationValues>({
    initial: {
      ...times,
      ...getRoomBookingPriceMoneyAndCredits({ ...times, hourlyPrice }, organization.currencyCode),
      attendees: [],
      hourlyPrice,
      memo: '',
      paymentMethod: undefined,
      title: '',
      userRefOwner: userRef,
    },
    rules: typedPriceRules,
  });
  const { userRefOwner } = form.values;

  /** Adds the price that follows. One that was typed gives way to it. */
  const withPrices = (part: Partial<CreationValues>) => (values: CreationValues) => ({
    ...part,
    ...getRoomBookingPriceMoneyAndCredits({ ...values, ...part }, organization.currencyCode),
  });
  // Meant for fields that the price depends on: the price is computed again whatever `part` holds,
  // and replaces a typed one.
  const change = (part: Partial<CreationValues>) => form.change(withPrices(part));

  const paymentOptions = usePaymentOptions({ roomRef: room.id, userRef: userRefOwner }, ({ paymentMethods, price }) =>
    form.startWith((values) => {
      // The method held so far is handed over together with the new list. The prices below are
      // compared by content, since equal credits and money can come in two different objects.
      const paymentMethod = getPaymentMethodDefault(paymentMethods, values.paymentMethod);
      // The same as before a new sign-in: a typed price stays.
      if (values.paymentMethod && isEqual(price, values.hourlyPrice)) return { paymentMethod };
      // The new hourly price is merged into the values before the total is computed, so the total
      // never rests on the old one.
      return withPrices({ hourlyPrice: price, paymentMethod })(values);
    }),
  );

  // Credits and bills belong to the membership that the option names. With other types the booking
  // goes to the owner's membership, or to none if the owner isn't among the organization's people.
  const getRoomBookingMembershipRefOwner = ({ membershipRefOwner, type }: PaymentOption) =>
    paymentTypeIsCredits(type) || paymentTypeIsBill(type)
      ? membershipRefOwner
      : people.find(({ id }) => id === userRefOwner)?.membership.id;

  const create = (values: CreationValues, paymentMethod: PaymentOption) => {
    // A gateway payment sends neither method nor prices; spreading undefined below adds nothing.
    // For the others, the form's price texts become numbers here.
    const payment = paymentTypeIsGateway(paymentMethod.type)
      ? undefined
      : {
          paymentMethodId: paymentMethod.paymentMethodId,
          priceCredits: parseNumberFromString(values.priceCredits),
          priceMoney: parseNumberFromString(values.priceMoney),
        };
    const membershipId = getRoomBookingMembershipRefOwner(paymentMethod);
    // Each call makes a new id, so a second attempt is sent as another booking and not as a repeat
    // of the first.
    const booking = getRoomBookingToCreate(createId(), values, room.id);
    return dispatch(fetchBookingCreate({ booking, membershipId, ...payment }));
  };

  const checkout = useCheckout(form, {
    create,
    fetchCharged: async ({ roomBooking }) => getCharged(roomBooking),
    // Asks for the booking again, because the one that `create` returned still has the payment
    // status of that moment.
    fetchIsPaid: async ({ roomBooking: { id: bookingId } }) =>
      isBookingPaid((await dispatch(fetchBookingGet({ bookingId }))).roomBooking),
    // Hands back the closing function without calling it, or undefined when the check-in comes
    // first. That takes all three: a room with auto-release, a booking that requires a check-in,
    // and nobody checked in yet.
    onBought: ({ roomBooking }) => {
      const isDue = room.bookingAutoReleaseEnabled && roomBooking.isCheckInRequired && !roomBooking.isCheckedIn;
      if (!isDue) return closeWithSurvey.run;
      setIsCheckInDue(true);
      return undefined;
    },
    sumToPay: getSumToPay(form.values.paymentMethod, getTypedPrice(form.values), organization),
    textBought: intl.formatMessage({
      id: 'suite-alerts-success-booking-create',
      defaultMessage: 'Booking is made successfully.',
    }),
  });
  const unpaidId = checkout.unpaid?.roomBooking.id ?? '';
  // Read from the store by id, so `isPaymentDue` follows the store's copy and not the answer to
  // the creation. Without a copy there, nothing is due.
  const unpaid = useAppSelector((state) => getRoomBookingById(state, unpaidId));

  return {
    ...checkout,
    change,
    closeWithSurvey,
    form,
    isCheckInDue,
    /** The payment's window was closed, but the room is still held for it. */
    isPaymentDue: checkout.payment.isAbandoned && unpaid !== undefined && isBookingPaidByCardAndStatusPending(unpaid),
    paymentOptions,
    people,
    prices: { credits: form.input('priceCredits'), money: form.input('priceMoney') },
    userRef,
    values: form.values,
  };
}

export type BookingCreation = ReturnType<typeof useBookingCreation>;
