/*
 * Draws the two tabs of a booking history and leaves the list below them to the caller. The chosen
 * tab isn't kept here: a tap writes its key into the query, and the caller passes the choice in as
 * `tab`.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { TabsBarTop } from '@/components/bodies/TabsBarTop';
import { useScreen } from '@/navigation/useScreen';

type Key = 'active' | 'past';

interface Props {
  getTabHref: (tab: Key) => string | undefined;
  renderScene: (tab: Key) => ReactNode;
  /**
   * Any text fits here, while the two callbacks only get a `Key`.
   */
  tab: string;
}

/** Somebody's bookings of rooms or desks: those that lie ahead apart from those that are over. */
export function HistoryTabs({ getTabHref, renderScene, tab }: Props) {
  const intl = useIntl();
  const { setQuery } = useScreen();
  // The one key serves the link, the query and `renderScene`, so they can't name different tabs.
  const getTab = (key: Key, title: string) => ({ href: getTabHref(key), key, title });
  return (
    <TabsBarTop
      onTabChange={({ tab: { key } }) => setQuery({ tab: key })}
      renderScene={({ route }) => renderScene(route.key)}
      tabKey={tab}
      tabs={[
        getTab(
          'active',
          intl.formatMessage({
            id: 'suite-page-organization-membership-user-booking-history-tab-active',
            defaultMessage: 'Active',
          }),
        ),
        getTab(
          'past',
          intl.formatMessage({
            id: 'suite-page-organization-membership-user-booking-history-tab-past',
            defaultMessage: 'Past',
          }),
        ),
      ]}
    />
  );
}
