/*
 * Chooses the button at the foot of an event's page from the event's applicationType and from
 * whether the store holds a ticket of the user's own. A link opens a web page; a purchase leads to
 * the ticket, to finishing its payment, or to joining. Joining is the delicate path: it may sign
 * the user in, fetch the event again and then decide from the fresh state of the store which modal
 * to open.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { openURLEmbedded, prependHttp } from '@/components/feedback/openURL';
import { useAction } from '@/components/helpers/useAction';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/store';
import { useTrackEvent } from '@/store/useUsageEvents';
import { useWithSignIn } from '@/suite/account/sign-in/useWithSignIn';
import type { Organization } from '@/suite/organizations/types';
import { useOpenPayment } from '@/suite/payments/useOpenPayment';
import { getIsSignedIn } from '@/suite/people/selectors';
import { useNow } from '@/utils/useNow';
import { getClosedLabel } from './closed-label';
import { fetchEventGet, fetchEventUserGet } from './requests';
import { isPaymentOpen } from './rules';
import { getEventById, getOwnTicket } from './selectors';
import type { Event, EventUser } from './types';

interface Props {
  event: Event;
  /** Who comes isn't known yet. */
  isLoading: boolean;
  /** Nor will it be: the service couldn't be asked. */
  isUnknown: boolean;
  organization: Organization;
}

/** What can be done about an event: read more, join it, or show the ticket. */
export function EventFooter(props: Props) {
  const { event, organization } = props;
  // Its presence alone switches between the ticket's button and the one for joining, so the footer
  // changes as soon as the store gets a ticket.
  const ticket = useAppSelector((state) => getOwnTicket(state, event.id));
  const track = useTrackEvent();
  const trackTap = (eventType: string) =>
    track(eventType, { eventId: event.id, networkId: organization.networkRef, organizationId: organization.id });
  // Stands after the hooks, which have to run in the same order on every render.
  if (event.applicationType === 'none') return null;
  return (
    <ButtonsFooterWrapper>
      {event.applicationType === 'link' && (
        <LinkButton {...props} onOpened={() => trackTap('AMPLITUDE_EVENT_EVENT_APPLY_BY_LINK_TAP')} />
      )}
      {event.applicationType === 'purchase' &&
        (ticket ? (
          <TicketButton {...props} onOpened={() => trackTap('AMPLITUDE_EVENT_EVENT_PASS_OPEN_TAP')} ticket={ticket} />
        ) : (
          <JoinButton {...props} />
        ))}
    </ButtonsFooterWrapper>
  );
}

function LinkButton({ event, isLoading, onOpened }: Props & { onOpened: () => void }) {
  const intl = useIntl();
  // Without a link this is an empty string, which fails the test for http below and so leaves the
  // button disabled.
  const address = event.link ? prependHttp(event.link) : '';
  const open = () => {
    onOpened();
    openURLEmbedded(address);
  };
  return (
    <ButtonBigPrimary
      // Whoever writes an event may lead to web pages, and set off nothing else.
      isDisabled={isLoading || !/^https?:/i.test(address)}
      label={intl.formatMessage({ defaultMessage: 'Learn More' })}
      onTap={open}
    />
  );
}

function TicketButton({ event, isLoading, onOpened, ticket }: Props & { onOpened: () => void; ticket: EventUser }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { openModal } = useScreen();
  const payment = useOpenPayment({
    ...ticket,
    // Asks the service for the ticket anew instead of relying on the one in the props, and takes
    // it as paid once the payment of the returned ticket is no longer open.
    fetchIsPaid: async () => !isPaymentOpen((await dispatch(fetchEventUserGet({ eventUserId: ticket.id }))).eventUser),
    textPaid: intl.formatMessage({ defaultMessage: 'Event paid successfully.' }),
  });
  // An outstanding payment takes precedence: as long as complete is set, the ticket can't be
  // opened from here.
  if (payment.complete) {
    return (
      <ButtonBigPrimary
        isDisabled={isLoading}
        isLoading={payment.isRunning}
        label={intl.formatMessage({ defaultMessage: 'Complete Payment' })}
        onTap={payment.complete}
      />
    );
  }
  const show = () => {
    onOpened();
    openModal('ModalOrganizationEventPass', { event, eventUser: ticket });
  };
  return (
    <ButtonBigPrimary
      isDisabled={isLoading}
      label={intl.formatMessage({ defaultMessage: 'View Ticket' })}
      onTap={show}
    />
  );
}

function JoinButton({ event, isLoading, isUnknown, organization }: Props) {
  const intl = useIntl();
  const now = useNow();
  const dispatch = useAppDispatch();
  // The store itself is needed besides the selectors, because join and onTap must read the state
  // at the moment they run, not as it was at the last render.
  const store = useAppStore();
  const withSignIn = useWithSignIn();
  const { openModal } = useScreen();

  // Turns true once a try gets past its fetch, if it made one. A first tap by a signed-in user
  // whose ticket status is known goes ahead without a request; a second tap fetches first.
  const [isTried, setIsTried] = useState(false);

  // The argument tells whether the user was signed in at the time of the tap. If they weren't,
  // what was loaded before can't have shown their ticket.
  const join = useAction(async (wasSignedIn: boolean) => {
    // Somebody may hold a ticket that isn't known here, also from an earlier try: they shouldn't pay twice.
    if (!wasSignedIn || isUnknown || isTried) await dispatch(fetchEventGet({ eventId: event.id }));
    setIsTried(true);
    // Has to be read after the fetch above, or a ticket that has just arrived would be missed.
    const state = store.getState();
    // Falls back on the event from the props if the store has none.
    const latest = getEventById(state, event.id) ?? event;
    const ticket = getOwnTicket(state, event.id);
    // A ticket found now opens the pass instead of the purchase. Without one, the event is checked
    // for being closed once more, since it may have sold out or changed since the button was
    // drawn; if it is closed, no modal opens.
    if (ticket) openModal('ModalOrganizationEventPass', { event: latest, eventUser: ticket });
    else if (!getClosedLabel(intl, latest, now))
      openModal('ModalOrganizationEventJoin', { event: latest, organization });
  });
  const onTap = () => {
    // Read before withSignIn, because by the time its callback runs the user may have signed in
    // and the difference would be lost.
    const wasSignedIn = getIsSignedIn(store.getState());
    withSignIn(() => join.run(wasSignedIn));
  };

  // Does two jobs: any label disables the button and also replaces the word Join, so the reason is
  // shown where the action would be.
  const closedLabel = getClosedLabel(intl, event, now);
  return (
    <ButtonBigPrimary
      isDisabled={isLoading || closedLabel !== undefined}
      isLoading={join.isRunning}
      label={closedLabel ?? intl.formatMessage({ defaultMessage: 'Join' })}
      onTap={onTap}
    />
  );
}
