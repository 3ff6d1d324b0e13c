/*
 * Fills the navigation bar of an event's page. Sharing is there for everybody, while deleting,
 * calling off and editing depend on whether the store counts the user as an administrator of the
 * organization. Calling off is requested here after a confirmation, editing opens a modal, and
 * deleting is left to the caller.
 */
import { defineMessage, useIntl } from 'react-intl';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useShareLink } from '@/components/feedback/useShareLink';
import { useAction } from '@/components/helpers/useAction';
import { deleteInMenu, editInMenu, menuButton, shareButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useTrackEvent } from '@/store/useUsageEvents';
import { getIsAdmin } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { fetchEventCancel } from './requests';
import type { Event } from './types';

/**
 * Used for both the menu entry and the title of the confirmation, so the two read the same.
 */
const cancel = defineMessage({ defaultMessage: 'Cancel Event' });

interface Props {
  event: Event;
  /**
   * Called straight from the menu entry; no confirmation is asked for here, so that is up to
   * whoever passes it.
   */
  onDelete: () => void;
  organization: Organization;
}

/** Shares an event; administrators change it, call it off and delete it. */
export function EventBar({ event, onDelete, organization }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  const track = useTrackEvent();
  const { openModal } = useScreen();
  const share = useShareLink();
  const { id: eventId } = event;
  const { id: organizationId, networkRef: networkId } = organization;
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const cancellation = useAction(() => dispatch(fetchEventCancel({ eventId })));
  // Handed to the three administrators' entries, so they all follow a running cancellation.
  // Sharing goes by its own share.isRunning instead.
  const isIdle = !cancellation.isRunning;

  const onShare = () => {
    // Tracked before the sharing starts, so this counts taps and not completed shares.
    track('AMPLITUDE_EVENT_EVENT_SHARE_TAP', { eventId, networkId, organizationId });
    const text = intl.formatMessage({ defaultMessage: 'Hey, check out this event.' });
    return share.run(text, { eventRef: eventId, organizationRef: organizationId, type: 'event' });
  };
  // The request is passed to confirm as a callback rather than made here, because the dialog warns
  // that it can't be undone.
  const askToCancel = () =>
    confirm(
      {
        isCancellation: true,
        text: intl.formatMessage({
          defaultMessage:
            'Are you sure you want to cancel the event? This action is irreversible. Refunds are given manually.',
        }),
        title: intl.formatMessage(cancel),
      },
      cancellation.run,
    );
  const edit = () => openModal('ModalOrganizationEventEdit', { event, organization });
  // For anybody but administrators those entries come out as false. The one for calling off also
  // drops out once the event has a cancelDate, while deleting and editing stay.
  return (
    <NavBarForPages
      rightButtons={[
        shareButton('NAVBAR_BUTTON_EVENT_DETAILS_EVENT_SHARE', onShare, !share.isRunning),
        isAdmin && deleteInMenu('NAVBAR_BUTTON_EVENT_DETAILS_EVENT_DELETE', onDelete, isIdle),
        isAdmin &&
          !event.cancelDate &&
          menuButton('NAVBAR_BUTTON_EVENT_DETAILS_EVENT_CANCEL', cancel, askToCancel, isIdle),
        isAdmin && editInMenu('NAVBAR_BUTTON_EVENT_DETAILS_EVENT_EDIT', edit, isIdle),
      ]}
    />
  );
}
