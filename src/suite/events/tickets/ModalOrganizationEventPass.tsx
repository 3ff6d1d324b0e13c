/*
 * Shows one ticket with its code, attendee and payment, and lets it be cancelled. The hook
 * useTicketCancellation asks and sends; this component supplies the texts and the reactions to its
 * outcome. The body is chosen from two flags: a loader while cancelling, an error page after a
 * failure, otherwise the ticket. Success tells the opener and closes the modal.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { useErrorAlert } from '@/components/helpers/useErrorAlert';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionDelete } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { getUserById } from '@/suite/people/selectors';
import type { Event, EventUser } from '../types';
import { SectionTicketPayment } from './SectionTicketPayment';
import { TicketCard } from './TicketCard';
import { getEventUserRefundSuccessText } from './ticket-payment';
import { useTicketCancellation } from './useTicketCancellation';

interface Props {
  event: Event;
  eventUser: EventUser;
  /**
   * Optional: called after a successful cancellation, before the modal closes.
   */
  onCanceled?: () => void;
}

export default function ModalOrganizationEventPass({ event, eventUser, onCanceled }: Props) {
  const intl = useIntl();
  const alertError = useErrorAlert();
  const { close } = useScreen();
  // Credits are displayed with the emoji of the event's own network; it is undefined when that
  // network isn't in the store.
  const creditsEmoji = useAppSelector(
    ({ networksReducers }) => networksReducers.networks.find(({ id }) => id === event.networkRef)?.creditsEmoji,
  );
  // Stays true once set. A retry is covered by the loader and then either closes the modal or ends
  // on the error page again.
  const [isFailure, setIsFailure] = useState(false);

  const cancel = useTicketCancellation({
    creditsEmoji,
    event,
    // Worded from the refund in the answer, which may differ from what the question announced.
    getRefundedText: (refund) => getEventUserRefundSuccessText(intl, eventUser, refund, creditsEmoji),
    // The opener is told first, while the modal is still open, and the result of close goes back
    // to the hook.
    onCanceled: () => {
      onCanceled?.();
      return close();
    },
    // The error page stays behind the alert, so the retry button is there once the alert is
    // dismissed.
    onError: (error) => {
      setIsFailure(true);
      alertError(error);
    },
    ticket: eventUser,
  });

  // Has to precede the check for a failure, or a retry would leave the error page and its button
  // in view while the request runs.
  if (cancel.isRunning) return <PageBodyLoader />;
  if (isFailure) {
    // The button calls run and not ask, since the person has already agreed to the cancellation.
    return (
      <PageBodyError
        button={
          <ButtonsBigWrapper>
            <ButtonBigPrimary label={intl.formatMessage({ defaultMessage: 'Try again' })} onTap={cancel.run} />
          </ButtonsBigWrapper>
        }
        text={intl.formatMessage({ defaultMessage: 'Failed to cancel ticket.' })}
      />
    );
  }
  // Here the button calls ask, so nothing is sent before the refund has been explained and
  // confirmed.
  return (
    <ModalBodyScrollView>
      <TicketCard event={event} eventUserId={eventUser.id} />
      <SectionAttendee userRef={eventUser.userRef} />
      <SectionTicketPayment creditsEmoji={creditsEmoji} ticket={eventUser} />
      <SectionDelete label={intl.formatMessage({ defaultMessage: 'Cancel Ticket' })} onTap={cancel.ask} />
    </ModalBodyScrollView>
  );
}

function SectionAttendee({ userRef }: { userRef: string }) {
  const intl = useIntl();
  // The ticket carries just a reference, so name and email come from the store and fill in when
  // the person becomes known there.
  const user = useAppSelector((state) => getUserById(state, userRef));
  return (
    <SectionGroup header={intl.formatMessage({ defaultMessage: 'Attendee' })}>
      <ListItemLabelValue
        isBorderBottom
        label={intl.formatMessage({ id: 'user-name', defaultMessage: 'Name' })}
        value={getUserFullNameForMembershipActivated(intl, user)}
      />
      <ListItemLabelValue label={intl.formatMessage({ defaultMessage: 'Email' })} value={user?.email} />
    </SectionGroup>
  );
}
