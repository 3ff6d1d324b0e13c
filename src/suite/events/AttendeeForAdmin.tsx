/*
 * Lets an administrator handle one ticket: see its payment, check the holder in, move a host to
 * the attendees or cancel the ticket. The caller supplies the ticket and says whether it is gone,
 * while the event and the credits emoji are read from the store. Moving and cancelling replace the
 * whole page with a loader and close the screen when done. Checking in leaves the page standing
 * and shows progress on its own button.
 */
import type { ReactNode } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { useAction } from '@/components/helpers/useAction';
import { menuButton, onAndroid } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { SectionDelete } from '@/components/sections/SectionButton';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import { Attendee } from './Attendee';
import { checkInTexts } from './check-in-texts';
import { fetchEventGet, fetchEventUserCheckIn, fetchEventUserUpdate } from './requests';
import { isHost } from './rules';
import { getEventById } from './selectors';
import { SectionTicketPayment } from './tickets/SectionTicketPayment';
import { useTicketCancellation } from './tickets/useTicketCancellation';
import type { EventUser } from './types';

const cancelTicket = defineMessage({ defaultMessage: 'Cancel Ticket' });
const moveToAttendees = defineMessage({ defaultMessage: 'Move to attendees' });

interface Props {
  /** Shows when the service no longer knows the ticket. */
  fallback: ReactNode;
  isGone: boolean;
  organizationId: string;
  ticket: EventUser;
}

/** With the payment, and what is to be done at the door. */
export function AttendeeForAdmin({ fallback, isGone, organizationId, ticket }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organizationId));
  // Undefined as long as the store lacks the event; only then does the request below get an event
  // id instead of undefined.
  const event = useAppSelector((state) => getEventById(state, ticket.eventRef));
  const { id: eventUserId } = ticket;
  // Whoever scans a ticket's code comes without the event, which says what is refunded.
  useRequest(fetchEventGet, event ? undefined : { eventId: ticket.eventRef });

  // Doesn't close the screen: the button's label and disabled state follow checkInDate on the
  // ticket passed in.
  const checkIn = useAction(() => dispatch(fetchEventUserCheckIn({ eventUserId })));
  // The screen closes only after the update has resolved; if the dispatch rejects, close is never
  // reached.
  const move = useAction(async () => {
    await dispatch(fetchEventUserUpdate({ eventUser: { role: 'EVENT_ROLE_TYPE_ATTENDEE' }, eventUserId }));
    await close();
  });
  const cancellation = useTicketCancellation({
    creditsEmoji,
    event,
    // Credits are looked at first: with credits 5 and money 0 the text speaks of credits, with 0
    // and 20 of money, and with 0 and 0 there is no text at all.
    getRefundedText: ({ credits, money }) => {
      if (credits) return intl.formatMessage({ defaultMessage: 'Attendee got 100% refund of credits.' });
      return money ? intl.formatMessage({ defaultMessage: 'Attendee got 100% refund of money.' }) : undefined;
    },
    onCanceled: close,
    ticket,
  });
  // Must stand before the isGone check, so that a ticket reported gone while its cancellation
  // still runs shows the loader rather than the fallback.
  if (move.isRunning || cancellation.isRunning) return <PageBodyLoader />;
  if (isGone) return fallback;
  // Cancelling is offered both in the bar, through onAndroid, and as a section below the payment;
  // both call the same cancellation.ask. The entry for moving appears for hosts only.
  return (
    <>
      <NavBarForPages
        rightButtons={[
          onAndroid(menuButton('NAVBAR_BUTTON_EVENT_USER_DELETE', cancelTicket, cancellation.ask)),
          isHost(ticket) && menuButton('NAVBAR_BUTTON_EVENT_USER_MAKE_ATTENDEE', moveToAttendees, move.run),
        ]}
      />
      <PageBodySafeAreaViewColumn>
        <Attendee ticket={ticket}>
          <SectionTicketPayment creditsEmoji={creditsEmoji} ticket={ticket} />
          <SectionDelete isInMenuAndroid label={intl.formatMessage(cancelTicket)} onTap={cancellation.ask} />
        </Attendee>
        <ButtonsFooterWrapper>
          <ButtonBigPrimary
            isDisabled={Boolean(ticket.checkInDate)}
            isLoading={checkIn.isRunning}
            label={intl.formatMessage(ticket.checkInDate ? checkInTexts.checkedIn : checkInTexts.checkIn)}
            onTap={checkIn.run}
          />
        </ButtonsFooterWrapper>
      </PageBodySafeAreaViewColumn>
    </>
  );
}
