import { useIntl } from 'react-intl';
import { alertError, alertSuccess } from '../../../../components/feedback/alerts';
import { getAlertErrorForSuite } from '../../../../store/error-texts';
import { getPaymentUrlByPaymentMethodType } from '../../../payments/gateway';
import { usePaymentWindow } from '../../../payments/usePaymentWindow';
import type { Charged } from './refund-texts';

/** The payment that was begun for a room or a desk, and can still be made. `fetchIsPaid` asks for the booking anew. */
export function usePendingPayment(booking: Charged | undefined, fetchIsPaid: () => Promise<boolean>) {
  const intl = useIntl();
  const { pay, state } = usePaymentWindow();
  const payment = booking?.transaction?.money?.payment;
  const url = getPaymentUrlByPaymentMethodType({
    locale: intl.locale,
    paymentsRequestId: payment?.requestId,
    paymentType: booking?.paymentType,
    paymentUrl: payment?.url,
  });

  const complete = async () => {
    const outcome = await pay(() => ({ fetchIsPaid, url }));
    if (!outcome) return;
    if (outcome.isPaid) alertSuccess({ text: intl.formatMessage({ defaultMessage: 'Booking paid successfully.' }) });
    else alertError({ ...getAlertErrorForSuite({}, intl), text: outcome.errorText });
  };
  return {
    /** Absent when there is nothing to pay. */
    complete: url ? complete : undefined,
    isFailed: state === 'failed',
    isRunning: state === 'requesting' || state === 'paying',
  };
}

export type PendingPayment = ReturnType<typeof usePendingPayment>;
