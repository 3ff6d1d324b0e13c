import { useIntl } from 'react-intl';
import { alertError, alertSuccess } from '@/components/feedback/alerts';
import { getAlertErrorForSuite } from '@/store/error-texts';
import { getPaymentUrlByPaymentMethodType } from './gateway';
import type { PaymentType } from './types';
import { usePaymentWindow } from './usePaymentWindow';

interface OpenPaymentOptions {
  /** Asks anew for what is to be paid. */
  fetchIsPaid: () => Promise<boolean>;
  paymentRequestId?: string | null;
  paymentType?: PaymentType | null;
  paymentUrl?: string | null;
  /** Says that it is done. */
  textPaid: string;
}

/** A payment that was begun, and can still be made on the gateway's page. */
export function useOpenPayment(options: OpenPaymentOptions) {
  const { fetchIsPaid, paymentRequestId, paymentType, paymentUrl, textPaid } = options;
  const intl = useIntl();
  const tellPaid = () => alertSuccess({ text: textPaid });
  const { errorText, errorTitle, pay, state } = usePaymentWindow({ onPaidLater: tellPaid });
  const url = getPaymentUrlByPaymentMethodType({
    locale: intl.locale,
    paymentsRequestId: paymentRequestId,
    paymentType,
    paymentUrl,
  });

  const complete = async () => {
    const outcome = await pay(() => ({ fetchIsPaid, url }));
    if (!outcome) return;
    if (outcome.isPaid) tellPaid();
    else alertError({ text: outcome.errorText, title: outcome.errorTitle ?? getAlertErrorForSuite({}, intl).title });
  };
  return {
    /** Absent when there is nothing to pay. */
    complete: url ? complete : undefined,
    failure: state === 'failed' ? { text: errorText, title: errorTitle } : undefined,
    isRunning: state === 'requesting' || state === 'paying',
  };
}
