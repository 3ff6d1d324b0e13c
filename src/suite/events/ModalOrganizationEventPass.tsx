/*
 * Shows a ticket with its QR code, event, holder and payment, and lets it be cancelled. Cancelling
 * goes from a confirmation to a deletion request, then a message about the refund if there is one,
 * and then the modal closes. While that runs a loader replaces the ticket, and after a failure an
 * error page with another try does. The event and the ticket come in as props, so the modal
 * doesn't depend on the ticket still being in the store.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '../../components/bodies/ModalBodyScrollView';
import { PageBodyError } from '../../components/bodies/PageBodyError';
import { PageBodyLoader } from '../../components/bodies/PageBodyLoader';
import { ButtonBigPrimary } from '../../components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '../../components/buttons/ButtonsBigWrapper';
import { alertSuccess } from '../../components/feedback/alerts';
import { useConfirmation } from '../../components/feedback/useConfirmation';
import { useAction } from '../../components/helpers/useAction';
import { useErrorAlert } from '../../components/helpers/useErrorAlert';
import { ListItemLabelValue } from '../../components/list-items/ListItemLabelValue';
import { QRCodeView } from '../../components/media/QRCodeView';
import { SectionDelete } from '../../components/sections/SectionButton';
import { SectionGroup } from '../../components/sections/SectionGroup';
import { SectionTitle } from '../../components/sections/SectionTitle';
import { TextUniversalMediumHelper } from '../../components/texts/TextUniversalMedium';
import { useScreen } from '../../navigation/useScreen';
import { useAppDispatch, useAppSelector } from '../../store/store';
import { useRequest } from '../../store/useRequest';
import { isFilled } from '../../utils/checks';
import { useNow } from '../../utils/useNow';
import { getUserFullNameForMembershipActivated } from '../people/names';
import { getUserById } from '../people/selectors';
import { getEventInterval } from './interval-labels';
import { fetchEventUserDelete, fetchEventUserLink } from './requests';
import {
  getEventPassPaymentLabel,
  getEventUserRefundSuccessText,
  getEventUserRefundText,
  isEventPaidByCardAndStatusPending,
} from './ticket-payment';
import type { Event, EventUser } from './types';

interface Props {
  event: Event;
  eventUser: EventUser;
}

export default function ModalOrganizationEventPass({ event, eventUser }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  const alertError = useErrorAlert();
  const now = useNow();
  const { close } = useScreen();
  // Stays undefined when the event's network isn't in the store; the payment and refund texts are
  // then made without an emoji.
  const creditsEmoji = useAppSelector(
    ({ networksReducers }) => networksReducers.networks.find(({ id }) => id === event.networkRef)?.creditsEmoji,
  );
  // Goes to true on the first failure and is not set back. That does no harm to another try,
  // because the loader is checked before it and success closes the modal.
  const [isFailure, setIsFailure] = useState(false);

  const cancel = useAction(
    async () => {
      // The deletion must come first, as its answer tells what was refunded. If it throws, neither
      // the message nor close is reached, and onError takes over.
      const { refund } = await dispatch(fetchEventUserDelete({ eventUserId: eventUser.id }));
      // Without a refund the text is falsy and no message appears; the modal just closes.
      const text = refund && getEventUserRefundSuccessText(intl, eventUser, refund, creditsEmoji);
      if (text) alertSuccess({ text });
      await close();
    },
    {
      // The alert gives the cause, and the flag swaps the ticket for the error page, so that the
      // way to try again remains once the alert has been dismissed.
      onError: (error) => {
        setIsFailure(true);
        alertError(error);
      },
    },
  );
  const askToCancel = () => {
    // Worked out on the tap, not when the modal opens, with the latest now that was rendered,
    // since what is refunded may depend on the time left.
    const refundText = getEventUserRefundText(intl, event, eventUser, creditsEmoji, now);
    const text = intl.formatMessage({ defaultMessage: 'Are you sure you want to cancel ticket?' });
    const title = intl.formatMessage({ defaultMessage: 'Cancel Ticket' });
    // The action is handed over, not called: nothing is deleted until the confirmation runs it.
    // The error page calls cancel.run directly, so another try doesn't ask again.
    confirm({ text: `${text} ${refundText}`, title }, cancel.run);
  };

  const hasLocation = isFilled(event.location);
  // Has to stand before the check for a failure. On a second try both are true, and in the other
  // order the error page would stay up with its button while the request runs.
  if (cancel.isRunning) return <PageBodyLoader />;
  if (isFailure) {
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
  // The warning about 15 minutes is bound to card payments that are still pending; for other
  // tickets the footer is false.
  return (
    <ModalBodyScrollView>
      <EventUserQRCode eventUserId={eventUser.id} />
      <SectionTitle label={event.title} noMarginTop />
      {hasLocation && (
        <TextUniversalMediumHelper iconLeftNameAndroid="place">{event.location}</TextUniversalMediumHelper>
      )}
      <TextUniversalMediumHelper isPaddingLeftAndroid={hasLocation}>
        {getEventInterval(intl, event, now)}
      </TextUniversalMediumHelper>
      <SectionAttendee userRef={eventUser.userRef} />
      <SectionGroup
        footer={
          isEventPaidByCardAndStatusPending(eventUser) &&
          intl.formatMessage({
            defaultMessage: 'The ticket is pending and will be deleted in 15 minutes if the payment is not completed.',
          })
        }
        header={intl.formatMessage({ defaultMessage: 'Payment' })}
      >
        <ListItemLabelValue
          iconLeftNameAndroid="payment"
          label={intl.formatMessage({ defaultMessage: 'Method' })}
          value={getEventPassPaymentLabel(intl, eventUser, creditsEmoji)}
        />
      </SectionGroup>
      <SectionDelete label={intl.formatMessage({ defaultMessage: 'Cancel Ticket' })} onTap={askToCancel} />
    </ModalBodyScrollView>
  );
}

/** What lets the holder in. */
function EventUserQRCode({ eventUserId }: { eventUserId: string }) {
  // The code's content is requested when the ticket is shown, so the view gets an undefined value
  // along with isLoading until the answer comes.
  const { answer, isLoading } = useRequest(fetchEventUserLink, { eventUserId });
  return <QRCodeView isLoading={isLoading} value={answer} />;
}

function SectionAttendee({ userRef }: { userRef: string }) {
  const intl = useIntl();
  // The holder may not be in the store. The name function then gets undefined and the email is
  // left empty, but the section still stands.
  const user = useAppSelector((state) => getUserById(state, userRef));
  return (
    <SectionGroup header={intl.formatMessage({ defaultMessage: 'Attendee' })}>
      <ListItemLabelValue
        isBorderBottom
        label={intl.formatMessage({ id: 'name-title', defaultMessage: 'Name' })}
        value={getUserFullNameForMembershipActivated(intl, user)}
      />
      <ListItemLabelValue label={intl.formatMessage({ defaultMessage: 'Email' })} value={user?.email} />
    </SectionGroup>
  );
}
