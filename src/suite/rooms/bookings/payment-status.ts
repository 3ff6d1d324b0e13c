import { defineMessage } from 'react-intl';
import type { Thunk } from '@/store/store';
import { paymentTypeIsCard } from '@/suite/payments/payment-types';
import { getReservation } from '@/suite/payments/reservation';
import type { PaymentType } from '@/suite/payments/types';
import type { BookingTransaction } from './types';

interface Booking {
  paymentType?: PaymentType;
  transaction?: BookingTransaction | null;
}

/** Whether the service has the money for a room or a desk. */
export const isBookingPaid = ({ paymentType, transaction }: Booking) =>
  !paymentTypeIsCard(paymentType) || transaction?.money?.status === 'APPROVED';

export const isBookingPaidByCardAndStatusPending = ({ paymentType, transaction }: Booking) =>
  paymentTypeIsCard(paymentType) && transaction?.money?.status === 'PENDING';

/** The payment that was asked for when it was booked, and can still be made. */
export function getPaymentRequest({ transaction }: Booking) {
  const { requestId: id, url } = transaction?.money?.payment ?? {};
  return id && url ? { id } : undefined;
}

/** Set while it is held only until somebody pays for it in the payment window. */
export function getBookingReservation({ paymentType, transaction }: Booking, giveUp: Thunk<Promise<unknown>>) {
  const { payment, status } = transaction?.money ?? {};
  const { requestId: paymentRequestId, url: paymentUrl } = payment ?? {};
  return getReservation({ paymentRequestId, paymentType, paymentUrl }, status, giveUp);
}

export const paymentPendingText = defineMessage({
  id: 'suite-page-organization-bookings-booking-details-payment-status-pending',
  defaultMessage: 'The booking is pending and will be deleted in 15 minutes if the payment is not completed.',
});
