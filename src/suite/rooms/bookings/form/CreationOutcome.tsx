import { useIntl } from 'react-intl';
import { PageBodyNoData } from '../../../../components/bodies/PageBodyNoData';
import { ButtonBigPrimary } from '../../../../components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '../../../../components/buttons/ButtonsBigWrapper';
import { IllustrationStatusSuccessSvg } from '../../../../components/illustrations/IllustrationStatusSuccessSvg';
import { PaymentFailure } from '../../../payments/PaymentFailure';
import { paymentPendingText } from '../payment-status';
import type { BookingCreation } from './useBookingCreation';

/** Says in place of the form that the room is booked, and what to think of. */
export function CreationSuccess({ closeWithSurvey, isCheckInDue }: BookingCreation) {
  const intl = useIntl();
  return (
    <PageBodyNoData
      button={
        <ButtonsBigWrapper>
          <ButtonBigPrimary
            isLoading={closeWithSurvey.isRunning}
            label={intl.formatMessage({ defaultMessage: 'Done' })}
            onTap={() => closeWithSurvey.run()}
          />
        </ButtonsBigWrapper>
      }
      image={<IllustrationStatusSuccessSvg />}
      text={
        isCheckInDue
          ? intl.formatMessage({
              defaultMessage:
                "Before entering the room, don't forget to check in via the room display at the door. If nobody checks in, the booking will auto-cancel after a few minutes to free up space.",
            })
          : intl.formatMessage({
              id: 'suite-modal-organization-bookings-booking-create-payment-success-text',
              defaultMessage: "We'll notify you 5 minutes before it starts.",
            })
      }
      title={intl.formatMessage({
        id: 'suite-modal-organization-bookings-booking-create-payment-success-title',
        defaultMessage: 'Booking Success',
      })}
    />
  );
}

export function CreationFailure({ isPaymentDue, payment }: BookingCreation) {
  const intl = useIntl();
  if (isPaymentDue) return <PaymentFailure text={intl.formatMessage(paymentPendingText)} />;
  return (
    <PaymentFailure
      text={payment.errorText}
      title={intl.formatMessage({
        id: 'suite-modal-organization-bookings-booking-create-payment-failure-title',
        defaultMessage: 'Booking Failed',
      })}
    />
  );
}
