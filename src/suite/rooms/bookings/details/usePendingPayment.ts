import { useIntl } from 'react-intl';
import { useOpenPayment } from '@/suite/payments/useOpenPayment';
import type { Charged } from './refund-texts';

/** The payment that was begun for a room or a desk, and can still be made. `fetchIsPaid` asks for the booking anew. */
export function usePendingPayment(booking: Charged | undefined, fetchIsPaid: () => Promise<boolean>) {
  const intl = useIntl();
  const payment = booking?.transaction?.money?.payment;
  return useOpenPayment({
    fetchIsPaid,
    paymentRequestId: payment?.requestId,
    paymentType: booking?.paymentType,
    paymentUrl: payment?.url,
    textPaid: intl.formatMessage({ defaultMessage: 'Booking paid successfully.' }),
  });
}

export type PendingPayment = ReturnType<typeof usePendingPayment>;
