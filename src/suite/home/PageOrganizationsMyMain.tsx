/*
 * Puts the home page together and decides which body it shows. The session upkeep runs outside the
 * version gate, so it goes on even when the gate hides everything else. Inside the gate, the body
 * takes locations from the store and the state of loading from the refresh hook, and also keeps
 * the app icon's badge in step with the notifications.
 */
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { fetchSharedScript } from '@/platform/late-scripts';
import { setBadge } from '@/platform/push';
import { useAppSelector } from '@/store/store';
import { PageBodyLoginRequired } from '@/suite/account/sign-in/PageBodyLoginRequired';
import { useSessionUpkeep } from '@/suite/account/useSessionUpkeep';
import { ChatIdentities } from '@/suite/messaging/ChatIdentities';
import { getApplicationIconBadgeNumber, getNotifications } from '@/suite/notifications/selectors';
import { getIsSignedIn } from '@/suite/people/selectors';
import { HomeBackground } from './HomeBackground';
import { HomeSignedOut, HomeWithoutLocation } from './HomeEmpty';
import { HomeLocations } from './HomeLocations';
import { NavBarForPagesBrand } from './NavBarForPagesBrand';
import { getOrganizationsMy } from './organizations-my';
import { usePushMessages } from './push/usePushMessages';
import { useHomeRefresh } from './useHomeRefresh';
import { VersionGate } from './VersionGate';

/** The app's first page, which stays open below all others. */
export default function PageOrganizationsMyMain() {
  useSessionUpkeep();
  return (
    <HomeBackground>
      <NavBarForPagesBrand />
      <VersionGate>
        <ChatIdentities />
        <Home />
      </VersionGate>
    </HomeBackground>
  );
}

function Home() {
  const intl = useIntl();
  const organizations = useAppSelector(getOrganizationsMy);
  const isSignedIn = useAppSelector(getIsSignedIn);
  const isUnanswered = useAppSelector(({ settingsReducers }) => settingsReducers.isUnanswered);
  const badge = useAppSelector((state) => getApplicationIconBadgeNumber(getNotifications(state)));
  const { error, isLoading, isRefreshing, refresh } = useHomeRefresh();

  usePushMessages();
  useEffect(() => setBadge(badge), [badge]);
  // Waits until the first load is over, so that the shared script doesn't compete with the data
  // for the page.
  useEffect(() => {
    if (!isLoading) fetchSharedScript();
  }, [isLoading]);

  // Comes before loading and errors: locations already in the store stay in view during a refresh,
  // and a failure is handed to the list instead of replacing it.
  if (organizations.length > 0) {
    return <HomeLocations error={error} onRefresh={refresh} organizations={organizations} refreshing={isRefreshing} />;
  }
  // Stands before the error, so a retry shows the loader and not the old message.
  if (isLoading || isRefreshing) return <PageBodyLoader />;
  if (error) {
    return (
      <PageBodyError
        onRetry={refresh}
        text={intl.formatMessage({
          id: 'suite-page-organizations-my-main-get-failure',
          defaultMessage: "Couldn't show locations. Check the internet and try again.",
        })}
      />
    );
  }
  // From here on nothing is loading and nothing failed, so an empty list is a real answer.
  if (isSignedIn) return <HomeWithoutLocation />;
  return isUnanswered ? <PageBodyLoginRequired /> : <HomeSignedOut />;
}
