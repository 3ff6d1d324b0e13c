/*
 * Shows two tabs of tickets, those to come and those that are over, with the same list component
 * under different filters. The chosen tab lives in the query: a change writes it there, and it
 * comes back as the tab prop that selects the scene.
 */
import { useIntl } from 'react-intl';
import { TabsBarTop } from '@/components/bodies/TabsBarTop';
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useUserRef } from '@/suite/people/useUserRef';
import { Tickets } from './Tickets';

type Props = ScreenProps<'PageOrganizationMembershipUserEventPasses'>;

/**
 * The keys double as tab names in the query. Active tickets begin with the next event, past ones
 * with the latest.
 */
const filters = {
  active: { isOver: false, order: 'eventStartDate:asc' },
  past: { isOver: true, order: 'eventStartDate:desc' },
} as const;

/** The signed-in person's own tickets at a location. */
export default function PageOrganizationMembershipUserEventPasses({ organizationId, tab = 'active' }: Props) {
  const intl = useIntl();
  const { setQuery } = useScreen();
  const userRef = useUserRef();
  // The type parameter keeps each key literal, so that route.key can index filters.
  const getTab = <Key extends keyof typeof filters>(key: Key, title: string) => ({
    href: getHref('PageOrganizationMembershipUserEventPasses', { organizationId, tab: key }),
    key,
    title,
  });
  return (
    <TabsBarTop
      onTabChange={({ tab: { key } }) => setQuery({ tab: key })}
      renderScene={({ route }) => (
        <Tickets {...filters[route.key]} organizationRef={organizationId} userRef={userRef} />
      )}
      tabKey={tab}
      tabs={[
        getTab('active', intl.formatMessage({ id: 'tickets-active', defaultMessage: 'Active' })),
        getTab('past', intl.formatMessage({ defaultMessage: 'Past' })),
      ]}
    />
  );
}
