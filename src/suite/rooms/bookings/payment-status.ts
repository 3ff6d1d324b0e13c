import { defineMessage } from 'react-intl';
import { paymentTypeIsCard, paymentTypeIsGateway } from '@/suite/payments/payment-types';
import type { PaymentType } from '@/suite/payments/types';
import type { BookingTransaction } from './types';

interface Booking {
  paymentType?: PaymentType;
  transaction?: BookingTransaction | null;
}

/** Whether the service has the money for a room or a desk. */
export const isBookingPaid = ({ transaction }: Booking) => transaction?.money?.status === 'APPROVED';

export const isBookingPaidByCardAndStatusPending = ({ paymentType, transaction }: Booking) =>
  paymentTypeIsCard(paymentType) && transaction?.money?.status === 'PENDING';

/** Whether it waits for the payment window, while the person now pays in a way that doesn't open one. */
export const isPaymentGivenUp = (booking: Booking, type: PaymentType | undefined) =>
  paymentTypeIsGateway(booking.paymentType) &&
  isBookingPaidByCardAndStatusPending(booking) &&
  !paymentTypeIsGateway(type);

/** The payment that was asked for when it was booked, and can still be made. */
export function getPaymentRequest({ transaction }: Booking) {
  const id = transaction?.money?.payment?.requestId;
  return id ? { id } : undefined;
}

export const paymentPendingText = defineMessage({
  id: 'suite-page-organization-bookings-booking-details-payment-status-pending',
  defaultMessage: 'The booking is pending and will be deleted in 15 minutes if the payment is not completed.',
});
