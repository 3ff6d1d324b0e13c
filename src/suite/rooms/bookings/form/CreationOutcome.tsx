/*
 * Shows how making a booking ended, as a success or as a failure. Both parts only choose texts and
 * leave the layout to the payment components. A failed payment doesn't have to mean a lost
 * booking, so the failure has two wordings.
 */
import { useIntl } from 'react-intl';
import { PaymentFailure } from '@/suite/payments/PaymentFailure';
import { PaymentSuccess } from '@/suite/payments/PaymentSuccess';
import { paymentPendingText } from '../payment-status';

interface SuccessProps {
  /**
   * `run` closes the page, and `isRunning` shows that this is under way.
   */
  closeWithSurvey: { isRunning: boolean; run: () => void };
  text?: string;
}

/** Says in place of the form that a room or a desk is booked, and what to think of. */
export function CreationSuccess({ closeWithSurvey, text }: SuccessProps) {
  const intl = useIntl();
  return (
    <PaymentSuccess
      isClosing={closeWithSurvey.isRunning}
      onDone={() => closeWithSurvey.run()}
      text={text}
      title={intl.formatMessage({
        id: 'suite-modal-organization-bookings-booking-create-payment-success-title',
        defaultMessage: 'Booking Success',
      })}
    />
  );
}

interface FailureProps {
  /** What was booked is still held. */
  isPaymentDue: boolean;
  /**
   * `errorTitle` may be missing, and each of the two wordings deals with that in its own way.
   */
  payment: { errorText: string; errorTitle: string | undefined };
}

export function CreationFailure({ isPaymentDue, payment }: FailureProps) {
  const intl = useIntl();
  // The booking still stands, so the text says that payment is pending instead of giving
  // `errorText`. The title is passed on even if undefined: falling back to "Booking Failed" would
  // be untrue here.
  if (isPaymentDue) return <PaymentFailure text={intl.formatMessage(paymentPendingText)} title={payment.errorTitle} />;
  return (
    <PaymentFailure
      text={payment.errorText}
      title={
        payment.errorTitle ??
        intl.formatMessage({
          id: 'suite-modal-organization-bookings-booking-create-payment-failure-title',
          defaultMessage: 'Booking Failed',
        })
      }
    />
  );
}
