/*
 * Shows the events of a whole network, with a button for creating one in the bar except on
 * Android. It builds the feed and the creation action and leaves the drawing to EventsBody, whose
 * buttons call the same action.
 */
import { notOnAndroid, textButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import type { ScreenProps } from '@/navigation/table';
import { findFeed } from '@/store/feed';
import { useFeed } from '@/store/useFeed';
import { fetchNotificationEventsDismiss, useDismissal } from '@/suite/notifications/dismissals';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { EventsBody } from './EventsBody';
import { fetchNetworkEventsGet } from './requests';
import { createEvent, useEventCreation } from './useEventCreation';

/** The events of all the network's locations, for administrators. */
export default function PageOrganizationEventsAll({ organizationId }: ScreenProps<'PageOrganizationEventsAll'>) {
  const organization = useOrganization(organizationId);
  const { networkRef } = organization;
  // The request and the lookup in the store must use the same networkRef, or the page would fetch
  // one feed and show another.
  const feed = useFeed(fetchNetworkEventsGet, { networkRef }, ({ eventsReducers }) =>
    findFeed(eventsReducers.searchIndexes, { networkRef }),
  );
  // Gets the feed's refresh so that a new event can find its way into this list.
  const create = useEventCreation(organization, feed.refresh);
  useDismissal(fetchNotificationEventsDismiss({ networkId: networkRef }));
  // Access is given as a constant here, and as no onRefresh is passed, the list can't be pulled
  // down.
  return (
    <>
      <NavBarForPages
        rightButtons={[
          notOnAndroid({ ...textButton('NAVBAR_BUTTON_EVENT_CREATE_OPEN', createEvent, create), iconIOS: 'add' }),
        ]}
      />
      <EventsBody feed={feed} hasAccess onCreate={create} organizationId={organizationId} />
    </>
  );
}
