/*
 * Replaces the booking form with a result once creation has ended, in a success and a failure
 * version. Both take the BookingCreation object and pick from it the few values that they need, so
 * they hold no state of their own. Success leaves through closeWithSurvey, while failure simply
 * closes the screen.
 */
import { useIntl } from 'react-intl';
import {
  ButtonBigPrimary,
  ButtonBigSecondary,
  ButtonsBigWrapper,
  IllustrationStatusFailureSvg,
  IllustrationStatusSuccessSvg,
  PageBodyNoData,
} from '../../../components';
import { useScreen } from '../../../navigation/useScreen';
import { paymentPendingText } from '../payment-status';
import type { BookingCreation } from './useBookingCreation';

/** Says in place of the form that the room is booked, and what to think of. */
export function CreationSuccess({ closeWithSurvey, isCheckInDue }: BookingCreation) {
  // The button shows progress while closeWithSurvey runs, as closing may take a moment. The text
  // reminds of the check-in only when one is due, and otherwise promises a notification.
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

/**
 * Covers two failures. With isPaymentDue the title blames the payment and the text is the pending
 * one shared through payment-status. Otherwise the title says that the booking failed, and the
 * text is the payment's own errorText.
 */
export function CreationFailure({ isPaymentDue, payment }: BookingCreation) {
  const intl = useIntl();
  const { close } = useScreen();
  return (
    <PageBodyNoData
      button={
        <ButtonsBigWrapper>
          <ButtonBigSecondary label={intl.formatMessage({ defaultMessage: 'Go Back' })} onTap={() => close()} />
        </ButtonsBigWrapper>
      }
      image={<IllustrationStatusFailureSvg />}
      text={isPaymentDue ? intl.formatMessage(paymentPendingText) : payment.errorText}
      title={
        isPaymentDue
          ? intl.formatMessage({ defaultMessage: 'Payment Failed' })
          : intl.formatMessage({
              id: 'suite-modal-organization-bookings-booking-create-payment-failure-title',
              defaultMessage: 'Booking Failed',
            })
      }
    />
  );
}
