/*
 * Fills a three-line list row from a ticket and the event and person attached to it. The value at
 * the end is the price, except while a card payment is pending, when the status takes its place.
 */
import { useIntl } from 'react-intl';
import { ListItemButton3Lines } from '@/components/list-items/ListItemButton3Lines';
import type { RowProps } from '@/components/list-items/row-props';
import { getTransactionMoneyStatusTranslated } from '@/suite/credits/transactions/payment-texts';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { useNow } from '@/utils/useNow';
import { getEventStart } from '../interval-labels';
import type { EventUser } from '../types';
import { getEventPassPrice, isEventPaidByCardAndStatusPending } from './ticket-payment';

interface Props extends RowProps {
  creditsEmoji: string | null | undefined;
  /** With its event and its holder. */
  eventUser: EventUser;
}

/** A ticket in a list: what for, whose, when and for how much. */
export function ListButtonEventPass({ creditsEmoji, eventUser, ...rest }: Props) {
  const intl = useIntl();
  // Handed on to getEventStart, which words the start in relation to this moment.
  const now = useNow();
  // The caller's props are spread first, so the texts set here win. Without an event the first and
  // third lines stay empty instead of failing.
  return (
    <ListItemButton3Lines
      {...rest}
      line1Text={eventUser.event?.title}
      line2Text={getUserFullNameForMembershipActivated(intl, eventUser.user)}
      line3Text={eventUser.event && getEventStart(intl, eventUser.event, now)}
      value={
        isEventPaidByCardAndStatusPending(eventUser)
          ? getTransactionMoneyStatusTranslated(intl, { status: 'PENDING' })
          : getEventPassPrice(intl, eventUser, creditsEmoji)
      }
    />
  );
}
