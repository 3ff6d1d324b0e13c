/*
 * Shows the payment method of a ticket in a section of its own. The footer explains a card payment
 * that is still pending; for other tickets the condition yields false and there is no footer text.
 */
import { useIntl } from 'react-intl';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { EventUser } from '../types';
import { getEventPassPaymentLabel, isEventPaidByCardAndStatusPending, ticketPendingText } from './ticket-payment';

/**
 * The emoji is passed in by the parent, so this section reads nothing from the store.
 */
interface Props {
  creditsEmoji: string | null | undefined;
  ticket: EventUser;
}

/** How a ticket was paid, or is being paid. */
export function SectionTicketPayment({ creditsEmoji, ticket }: Props) {
  const intl = useIntl();
  return (
    <SectionGroup
      footer={isEventPaidByCardAndStatusPending(ticket) && intl.formatMessage(ticketPendingText)}
      header={intl.formatMessage({ defaultMessage: 'Payment' })}
    >
      <ListItemLabelValue
        iconLeftNameAndroid="payment"
        label={intl.formatMessage({ defaultMessage: 'Method' })}
        value={getEventPassPaymentLabel(intl, ticket, creditsEmoji)}
      />
    </SectionGroup>
  );
}
