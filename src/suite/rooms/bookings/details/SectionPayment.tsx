/*
 * Shows the way a booking was paid and, where a payment is still open, a button to complete it.
 * The note in the footer follows from the booking's own status, the button from `payment`, so
 * either can appear without the other.
 */
import { useIntl } from 'react-intl';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionButton } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getPaymentLabel } from '@/suite/payments/payment-label';
import { isBookingPaidByCardAndStatusPending, paymentPendingText } from '../payment-status';
import type { Charged } from './refund-texts';
import type { PendingPayment } from './usePendingPayment';

interface Props {
  /**
   * Only the fields about the charge are needed, so bookings of rooms and of desks both fit.
   */
  booking: Charged;
  creditsEmoji: string | null | undefined;
  /**
   * What `usePendingPayment` returns for the same booking. Its `complete` is both the condition
   * for the button and what a tap runs, and `isRunning` shows the button as loading.
   */
  payment: PendingPayment;
}

/** How a room or a desk was paid, or that it is still to be paid. */
export function SectionPayment({ booking, creditsEmoji, payment: { complete, isRunning } }: Props) {
  // Everything below is derived from the props on each render; the section keeps no state and
  // starts no request of its own.
  const intl = useIntl();
  return (
    <>
      <SectionGroup
        footer={isBookingPaidByCardAndStatusPending(booking) && intl.formatMessage(paymentPendingText)}
        header={intl.formatMessage({ defaultMessage: 'Payment' })}
      >
        <ListItemLabelValue
          iconLeftNameAndroid="payment"
          label={intl.formatMessage({ defaultMessage: 'Method' })}
          value={getPaymentLabel(intl, creditsEmoji, booking)}
        />
      </SectionGroup>
      {complete && (
        <SectionButton
          isLoading={isRunning}
          label={intl.formatMessage({ defaultMessage: 'Complete Payment' })}
          onTap={complete}
        />
      )}
    </>
  );
}
