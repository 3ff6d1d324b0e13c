/*
 * Gathers what the payment part of a new booking needs and hands it to SectionBookingPayment, with
 * the creation itself passed on as the checkout. The price text and the refund rule are worked out
 * afresh on each render, so they follow the chosen start and the current time.
 */
import { useIntl } from 'react-intl';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useNow } from '@/utils/useNow';
import { isRefundThresholdPassed } from '../../refunds';
import type { Room } from '../../types';
import { getRoomBookingPriceSentence } from '../price-labels';
import { SectionBookingPayment } from './SectionBookingPayment';
import type { BookingCreation } from './useBookingCreation';

interface Props {
  creation: BookingCreation;
  isAdmin: boolean;
  organization: Organization;
  room: Room;
}

/** How a new booking is paid, what that costs, and what is given back. */
export function SectionPayment({ creation, isAdmin, organization, room }: Props) {
  const intl = useIntl();
  const now = useNow();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  const { bookingRefundThreshold: threshold, minimumTime } = room;
  // Until the payment options have an answer the price is an empty object, so the sentence is then
  // built without amounts.
  const price = creation.paymentOptions.answer?.price ?? {};
  return (
    <SectionBookingPayment
      checkout={creation}
      isAdmin={isAdmin}
      organizationId={organization.id}
      priceText={getRoomBookingPriceSentence({ creditsEmoji, intl, organization }, price, minimumTime)}
      refundRule={{ isPassed: isRefundThresholdPassed(creation.values.dateStart, threshold, now), threshold }}
    />
  );
}
