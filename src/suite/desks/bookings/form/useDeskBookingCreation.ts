/*
 * Runs the making of a desk booking from the first seat to the paid end. A form holds the seats,
 * prices, payment method and owner; the checkout takes it from there and calls back to create the
 * booking and to ask whether it is paid. Changes of seats or seat price made here pass through one
 * helper that computes the totals again. If creating fails with an answer, the day is loaded again
 * and seats that have gone leave the choice.
 */
import isEqual from 'fast-deep-equal';
import { useIntl } from 'react-intl';
import { alertError } from '@/components/feedback/alerts';
import { useForm } from '@/components/helpers/useForm';
import { isAnswerLost } from '@/store/errors';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { getCharged, getSumToPay, getTypedPrice } from '@/suite/payments/charged';
import { getPaymentMethodDefault } from '@/suite/payments/payment-options';
import { typedPriceRules } from '@/suite/payments/typed-price-rules';
import type { PaymentOption } from '@/suite/payments/types';
import { useCheckout } from '@/suite/payments/useCheckout';
import { usePaymentOptions } from '@/suite/payments/usePaymentOptions';
import { getUserRef } from '@/suite/people/selectors';
import { isBookingPaid, isBookingPaidByCardAndStatusPending } from '@/suite/rooms/bookings/payment-status';
import { useCloseWithSurvey } from '@/suite/surveys/useSurvey';
import type { Desk, DeskSeat } from '../../types';
import { fetchDeskBookingCreate, fetchDeskBookingGet, fetchDeskBookingsOfDayGet } from '../requests';
import { getDeskBookingById, getSeatsTakenByDate } from '../selectors';
import { type CreationValues, getDeskBookingCreation, getPrices, keepFree } from './creation';

interface Options {
  /** Such as 2025-10-13. */
  date: string;
  desk: Desk;
  organization: Organization;
  /** In use, in their order. */
  seats: readonly DeskSeat[];
}

/** New seats for a day: the form, the ways to pay for them, and the roads from the tap to the end. */
export function useDeskBookingCreation({ date, desk, organization, seats }: Options) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const userRef = useAppSelector(getUserRef) ?? '';
  const closeWithSurvey = useCloseWithSurvey('SURVEY_ANSWER_TRIGGER_TYPE_DESK_BOOKING_SUCCESS');
  const { currencyCode, id: organizationRef } = organization;
  const day = { date, organizationRef };

  // Reads the store at the time of the call. After a failed creation it runs in a function from an
  // earlier render, where a selected value would still lack the bookings that were just loaded.
  const getFree = () => {
    const taken = getSeatsTakenByDate(store.getState(), organizationRef, date);
    return seats.filter(({ id }) => !taken.has(id));
  };
  // Stands in until the payment options arrive with the price for the day: the desk's own prices
  // and its first free seat, or no seat at all if each one is taken.
  const start = {
    seatPrice: { credits: desk.creditsPrice, money: desk.moneyPriceDiscounted },
    seats: getFree().slice(0, 1),
  };
  const form = useForm<CreationValues>({
    initial: { ...start, ...getPrices(start, currencyCode), paymentMethod: undefined, userRefOwner: userRef },
    rules: typedPriceRules,
  });

  type GetPart = (values: CreationValues) => Partial<CreationValues>;

  /** Adds the price that follows. One that was typed gives way to it. */
  const withPrices =
    (getPart: GetPart): GetPart =>
    (values) => {
      // The changed part is laid over the old values before pricing, so the new number of seats
      // counts. At 5 credits a seat, a second seat turns the total from 5 into 10.
      const part = getPart(values);
      return { ...part, ...getPrices({ ...values, ...part }, currencyCode) };
    };
  const change = (getPart: GetPart) => form.change(withPrices(getPart));

  const paymentOptions = usePaymentOptions(
    { deskRef: desk.id, userRef: form.values.userRefOwner },
    ({ paymentMethods, price }) =>
      form.startWith((values) => {
        const paymentMethod = getPaymentMethodDefault(paymentMethods, values.paymentMethod);
        // The same as before a new sign-in: a typed price stays.
        if (values.paymentMethod && isEqual(price, values.seatPrice)) return { paymentMethod };
        // The first answer or another seat price: the totals are computed afresh, and a typed
        // price is replaced.
        return withPrices(() => ({ paymentMethod, seatPrice: price }))(values);
      }),
  );

  const create = (values: CreationValues, paymentMethod: PaymentOption) => {
    const creation = getDeskBookingCreation(values, paymentMethod, { date, deskRef: desk.id, userRefCreator: userRef });
    return dispatch(fetchDeskBookingCreate(creation)).catch(async (error) => {
      // Without an answer the booking may have been made after all. Its seats would then look
      // taken, by this very booking, so the choice is left alone.
      if (isAnswerLost(error)) throw error;
      // Somebody else may have taken a seat since the day was loaded.
      await dispatch(fetchDeskBookingsOfDayGet(day)).catch(() => undefined);
      updateSeats(values.seats);
      // The first error goes on to the checkout, even if loading the day failed as well.
      throw error;
    });
  };

  const updateSeats = (chosen: readonly DeskSeat[]) => {
    // keepFree returns the very same array when no seat was lost, which makes the comparison by
    // identity below enough. If one of two chosen seats has gone, the other stays; if both have,
    // the first free one takes their place.
    const left = keepFree(chosen, getFree());
    // A typed price stays with the seats that it was typed for.
    if (left !== chosen) change(() => ({ seats: left }));
  };

  const checkout = useCheckout(form, {
    create,
    fetchCharged: async ({ deskBooking }) => getCharged(deskBooking),
    fetchIsPaid: async ({ deskBooking: { id: deskBookingId } }) =>
      isBookingPaid((await dispatch(fetchDeskBookingGet({ deskBookingId }))).deskBooking),
    onBought: () => closeWithSurvey.run,
    sumToPay: getSumToPay(form.values.paymentMethod, getTypedPrice(form.values), organization),
    textBought: intl.formatMessage({
      id: 'suite-alerts-success-booking-create',
      defaultMessage: 'Booking is made successfully.',
    }),
  });
  const unpaidId = checkout.unpaid?.deskBooking.id ?? '';
  // Taken from the store and not from the checkout's copy, so that isPaymentDue ends as soon as
  // the stored booking is paid or gone.
  const unpaid = useAppSelector((state) => getDeskBookingById(state, unpaidId));

  const toggleSeat = (seatId: string) => {
    const { seats: chosen } = form.values;
    const seat = seats.find(({ id }) => id === seatId);
    // As long as before if the seat wasn't chosen, one shorter if it was. With seat 2 chosen, a
    // tap on 3 gives 3 and 2; another tap on 2 leaves 3.
    const others = chosen.filter(({ id }) => id !== seatId);
    // The last chosen seat can't be taken off, so a choice never becomes empty by tapping. If
    // nothing was chosen to begin with, the tap may still add a seat.
    if (others.length === 0 && chosen.length > 0) {
      alertError({
        text: intl.formatMessage({ defaultMessage: 'Select a new seat first.' }),
        title: intl.formatMessage({ id: 'alert-error-title', defaultMessage: 'Error' }),
      });
    } else if (seat) change(() => ({ seats: others.length < chosen.length ? others : [seat, ...chosen] }));
  };

  return {
    ...checkout,
    /** The price stays: it may have been typed. */
    change: form.change,
    closeWithSurvey,
    form,
    /** The payment's window was closed, but the seats are still held for it. */
    isPaymentDue: checkout.payment.isAbandoned && unpaid !== undefined && isBookingPaidByCardAndStatusPending(unpaid),
    paymentOptions,
    prices: { credits: form.input('priceCredits'), money: form.input('priceMoney') },
    toggleSeat,
    userRef,
    values: form.values,
  };
}
