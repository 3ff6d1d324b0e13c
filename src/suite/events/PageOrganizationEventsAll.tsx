import { iconButton, notOnAndroid } from '../../components/nav-bars/bar-buttons';
import { NavBarForPages } from '../../components/nav-bars/NavBarForPages';
import type { ScreenProps } from '../../navigation/table';
import { findFeed } from '../../store/feed';
import { useAppSelector } from '../../store/store';
import { useFeed } from '../../store/useFeed';
import { useOpenedEvent } from '../../store/useUsageEvents';
import { fetchNotificationEventsDismiss, useDismissal } from '../notifications/dismissals';
import { getHasFeatureAccess, getIsAdmin } from '../organizations/selectors';
import { useOrganization } from '../organizations/useOrganization';
import { EventsBody } from './EventsBody';
import { fetchNetworkEventsGet } from './requests';
import { createEvent, useEventCreation } from './useEventCreation';

/** The events of all the network's locations, for administrators. */
export default function PageOrganizationEventsAll({ organizationId }: ScreenProps<'PageOrganizationEventsAll'>) {
  const organization = useOrganization(organizationId);
  const { networkRef } = organization;
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const hasAccess = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'events')) && isAdmin;
  const feed = useFeed(fetchNetworkEventsGet, { networkRef }, ({ eventsReducers }) =>
    findFeed(eventsReducers.searchIndexes, { networkRef }),
  );
  const create = useEventCreation(organization, feed.refresh);
  useDismissal(fetchNotificationEventsDismiss({ networkId: networkRef }));
  useOpenedEvent('AMPLITUDE_EVENT_EVENTS_ALL_OPENED', { organizationId });
  return (
    <>
      <NavBarForPages
        rightButtons={
          isAdmin && [
            notOnAndroid(iconButton('NAVBAR_BUTTON_EVENT_CREATE_OPEN', 'add', createEvent, create, hasAccess)),
          ]
        }
      />
      <EventsBody feed={feed} hasAccess={hasAccess} onCreate={create} organizationId={organizationId} />
    </>
  );
}
