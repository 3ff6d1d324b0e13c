/*
 * Builds the navigation bar of a post from the rights of whoever looks at it. The store tells
 * whether they administer the post's organization and whether they wrote the post, and these two
 * answers decide which buttons appear. Pinning and sharing run as actions whose running state
 * disables their buttons, while deleting is handed to the caller and editing to a modal.
 */
import { defineMessage, useIntl } from 'react-intl';
import { useShareLink } from '@/components/feedback/useShareLink';
import { useAction } from '@/components/helpers/useAction';
import { deleteInMenu, editInMenu, menuButton, shareButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useTrackEvent } from '@/store/useUsageEvents';
import { getIsAdmin } from '@/suite/organizations/selectors';
import { getUserRef } from '@/suite/people/selectors';
import { fetchActivityPin, fetchActivityUnpin } from './requests';
import type { Activity } from './types';

const pin = defineMessage({ defaultMessage: 'Pin to Stream' });
const unpin = defineMessage({ defaultMessage: 'Unpin from Stream' });

interface Props {
  activity: Activity;
  /**
   * Called when Delete is chosen in the menu; this component neither asks for confirmation nor
   * sends the request itself.
   */
  onDelete: () => void;
}

/** Shares a post; its author changes it, and administrators pin it. */
export function ActivityBar({ activity, onDelete }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const track = useTrackEvent();
  const { openModal } = useScreen();
  const share = useShareLink();
  const { id: activityId, isPinned, organizationRef, userRef } = activity;
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationRef));
  const isOwner = useAppSelector((state) => getUserRef(state) === userRef);
  // One action serves both directions: `isPinned` picks the request at the time of rendering, so a
  // pinned post is unpinned and the other way round. Both menu entries share its running state.
  const pinning = useAction(() => dispatch((isPinned ? fetchActivityUnpin : fetchActivityPin)({ activityId })));

  const onShare = () => {
    track('AMPLITUDE_EVENT_STREAM_ACTIVITY_SHARE_TAP', { activityId, organizationId: organizationRef });
    const text = intl.formatMessage({ defaultMessage: 'Hey, check out this post.' });
    // Returns the promise of the share action; `share.isRunning` disables the button below.
    return share.run(text, { activityRef: activityId, organizationRef, type: 'streamActivity' });
  };
  // A button without the right to it is `false` in the list. An author who is no administrator
  // gets Delete, Edit and Share; an administrator looking at somebody else's post gets Delete, Pin
  // or Unpin, and Share.
  return (
    <NavBarForPages
      rightButtons={[
        (isOwner || isAdmin) && deleteInMenu('NAVBAR_BUTTON_STREAM_ACTIVITY_DELETE', onDelete),
        isOwner &&
          editInMenu('NAVBAR_BUTTON_STREAM_ACTIVITY_EDIT', () =>
            openModal('ModalOrganizationStreamActivityEdit', { activity }),
          ),
        isAdmin &&
          (isPinned
            ? menuButton('NAVBAR_BUTTON_STREAM_ACTIVITY_UNPIN', unpin, pinning.run, !pinning.isRunning)
            : menuButton('NAVBAR_BUTTON_STREAM_ACTIVITY_PIN', pin, pinning.run, !pinning.isRunning)),
        shareButton('NAVBAR_BUTTON_STREAM_ACTIVITY_SHARE', onShare, !share.isRunning),
      ]}
    />
  );
}
