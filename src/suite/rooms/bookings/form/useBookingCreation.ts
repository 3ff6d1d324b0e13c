import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { v1 as createId } from 'uuid';
import { alertSuccess } from '../../../../components/feedback/alerts';
import { useForm } from '../../../../components/helpers/useForm';
import { triggerHapticFeedback } from '../../../../platform/haptics';
import { useAppDispatch, useAppSelector } from '../../../../store/store';
import { useRequest } from '../../../../store/useRequest';
import { parseNumberFromString } from '../../../../utils/checks';
import { getCommunityUsersByOrganizationId } from '../../../community/selectors';
import type { Organization } from '../../../organizations/types';
import { getPaymentUrlByPaymentMethodType } from '../../../payments/gateway';
import { getPaymentMethodDefault } from '../../../payments/payment-options';
import { paymentTypeIsBill, paymentTypeIsCredits, paymentTypeIsGateway } from '../../../payments/payment-types';
import { fetchPaymentOptionsGet } from '../../../payments/requests';
import type { PaymentOption, PaymentOptions } from '../../../payments/types';
import { usePaymentWindow } from '../../../payments/usePaymentWindow';
import { getUserRef } from '../../../people/selectors';
import { useCloseWithSurvey } from '../../../surveys/useSurvey';
import type { Room } from '../../types';
import { isBookingPaid, isBookingPaidByCardAndStatusPending } from '../payment-status';
import { fetchBookingCreate, fetchBookingGet } from '../requests';
import { getRoomBookingById } from '../selectors';
import type { RoomBookingDraft } from '../types';
import { type CreationValues, creationRules, getRoomBookingPriceMoneyAndCredits } from './creation';
import type { BookingTimes } from './times';

interface Options {
  organization: Organization;
  room: Room;
  times: BookingTimes;
}

function getRoomBookingToCreate(values: CreationValues, roomRef: string): RoomBookingDraft {
  const { attendees, dateEnd, dateStart, memo, paymentMethod, title, userRefOwner } = values;
  return {
    attendees: attendees.map((id) => ({ user: { id } })),
    dateEnd,
    dateStart,
    id: createId(),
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
  const payment = usePaymentWindow();
  const [isCheckInDue, setIsCheckInDue] = useState(false);
  const [unpaidId, setUnpaidId] = useState('');
  const unpaid = useAppSelector((state) => getRoomBookingById(state, unpaidId));

  const hourlyPrice = { credits: room.priceCredits, money: room.moneyPriceDiscounted };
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
    numbers: ['priceCredits', 'priceMoney'],
    rules: creationRules,
  });
  const { userRefOwner } = form.values;

  /** Changes what the price depends on. One that was typed gives way to the new one. */
  const change = (part: Partial<CreationValues>) =>
    form.change((values) => ({
      ...part,
      ...getRoomBookingPriceMoneyAndCredits({ ...values, ...part }, organization.currencyCode),
    }));

  const paymentOptions = useRequest(fetchPaymentOptionsGet, { roomRef: room.id, userRef: userRefOwner });
  const adopt = useEffectEvent(({ paymentMethods, price }: PaymentOptions) =>
    change({ hourlyPrice: price, paymentMethod: getPaymentMethodDefault(paymentMethods) }),
  );
  const { answer } = paymentOptions;
  // Before the options are seen: none of them would be chosen.
  useLayoutEffect(() => {
    if (answer) adopt(answer);
  }, [answer]);

  const getRoomBookingMembershipRefOwner = ({ membershipRefOwner, type }: PaymentOption) =>
    paymentTypeIsCredits(type) || paymentTypeIsBill(type)
      ? membershipRefOwner
      : people.find(({ id }) => id === userRefOwner)?.membership.id;

  const create = async (values: CreationValues, paymentMethod: PaymentOption) => {
    const { roomBooking } = await dispatch(
      fetchBookingCreate({
        booking: getRoomBookingToCreate(values, room.id),
        membershipId: getRoomBookingMembershipRefOwner(paymentMethod),
        paymentMethodId: paymentMethod.paymentMethodId,
        priceCredits: parseNumberFromString(values.priceCredits),
        priceMoney: parseNumberFromString(values.priceMoney),
      }),
    );
    triggerHapticFeedback('notificationSuccess');
    if (room.bookingAutoReleaseEnabled && roomBooking.isCheckInRequired && !roomBooking.isCheckedIn) {
      setIsCheckInDue(true);
      return;
    }
    alertSuccess({
      text: intl.formatMessage({
        id: 'suite-alerts-success-booking-create',
        defaultMessage: 'Booking is made successfully.',
      }),
    });
    await closeWithSurvey.run();
  };

  const createAndPay = (values: CreationValues, paymentMethod: PaymentOption) =>
    payment.pay(async () => {
      const booking = getRoomBookingToCreate(values, room.id);
      const membershipId = getRoomBookingMembershipRefOwner(paymentMethod);
      const { paymentRequest } = await dispatch(fetchBookingCreate({ booking, membershipId }));
      setUnpaidId(booking.id);
      return {
        fetchIsPaid: async () =>
          isBookingPaid((await dispatch(fetchBookingGet({ bookingId: booking.id }))).roomBooking),
        url: getPaymentUrlByPaymentMethodType({
          locale: intl.locale,
          paymentsRequestId: paymentRequest?.id,
          paymentType: paymentMethod.type,
          paymentUrl: paymentMethod.paymentUrl,
        }),
      };
    });

  const book = () => {
    const { paymentMethod } = form.values;
    if (!paymentMethod) return;
    // A browser opens the payment window only within the tap.
    if (paymentTypeIsGateway(paymentMethod.type)) void createAndPay(form.values, paymentMethod);
    else void form.submit((values) => create(values, paymentMethod));
  };

  return {
    book,
    change,
    closeWithSurvey,
    form,
    isBusy: form.isBusy || payment.state === 'requesting',
    isCheckInDue,
    /** The payment's window was closed, but the room is still held for it. */
    isPaymentDue: payment.isAbandoned && unpaid !== undefined && isBookingPaidByCardAndStatusPending(unpaid),
    payment,
    paymentOptions,
    people,
    userRef,
  };
}

export type BookingCreation = ReturnType<typeof useBookingCreation>;
