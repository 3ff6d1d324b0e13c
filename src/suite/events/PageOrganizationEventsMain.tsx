/*
 * Shows the events of one organization, with navigation bar buttons for administrators to create
 * an event or open the list of all events. Access decides whether the feed gets parameters to ask
 * with, and the list is then found in the store under the organization's key. The feed's refresh
 * goes both to the creation of events and to the body, so the two reload the same list.
 */
import { defineMessage } from 'react-intl';
import { iconButton, menuButton, notOnAndroid } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { findFeed } from '@/store/feed';
import { useAppSelector } from '@/store/store';
import { useFeed } from '@/store/useFeed';
import { fetchNotificationEventsDismiss, useDismissal } from '@/suite/notifications/dismissals';
import { getHasFeatureAccess, getIsAdmin } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { EventsBody } from './EventsBody';
import { fetchOrganizationEventsGet } from './requests';
import { createEvent, useEventCreation } from './useEventCreation';

const allEvents = defineMessage({
  id: 'suite-page-organization-events-button-events-all',
  defaultMessage: 'All Events',
});

export default function PageOrganizationEventsMain({ organizationId }: ScreenProps<'PageOrganizationEventsMain'>) {
  const { openPage } = useScreen();
  const organization = useOrganization(organizationId);
  const { networkRef: networkId } = organization;
  const hasAccess = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'events'));
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  // Without access the parameters are undefined instead of an object. The key { organizationRef }
  // has to be the one under which events-slice merges the pages of this request, or findFeed would
  // look in the wrong place.
  const feed = useFeed(fetchOrganizationEventsGet, hasAccess ? { organizationId } : undefined, ({ eventsReducers }) =>
    findFeed(eventsReducers.searchIndexes, { organizationRef: organizationId }),
  );
  const create = useEventCreation(organization, feed.refresh);
  // The dismissal goes by the network of the organization, not by the organization itself.
  useDismissal(fetchNotificationEventsDismiss({ networkId }));
  return (
    <>
      <NavBarForPages
        rightButtons={
          isAdmin && [
            notOnAndroid(iconButton('NAVBAR_BUTTON_EVENT_CREATE_OPEN', 'add', createEvent, create)),
            menuButton('NAVBAR_BUTTON_EVENTS_ALL_OPEN', allEvents, () =>
              openPage('PageOrganizationEventsAll', { organizationId }),
            ),
          ]
        }
      />
      <EventsBody
        feed={feed}
        hasAccess={hasAccess}
        onCreate={create}
        onRefresh={feed.refresh}
        organizationId={organizationId}
      />
    </>
  );
}
