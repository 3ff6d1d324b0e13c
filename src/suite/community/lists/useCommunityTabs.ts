/*
 * Builds the tabs of a location's community page from the viewer's role and the count of open
 * notifications, each tab linking to the same page with its own key.
 */
import { useIntl } from 'react-intl';
import type { Tab } from '@/components/bodies/TabsBarTop';
import { getHref } from '@/navigation/links';
import { useAppSelector } from '@/store/store';
import { getIsAdmin } from '@/suite/organizations/selectors';
import { countMembershipRequestNotifications } from '../selectors';

type CommunityTab = Tab<'companies' | 'members' | 'requests'>;

/** Only administrators see who asks to join. */
export function useCommunityTabs(organizationId: string): CommunityTab[] {
  const intl = useIntl();
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  // Counted for every viewer, though shown to administrators alone: a hook can't stand behind the
  // early return.
  const badge = useAppSelector((state) => countMembershipRequestNotifications(state, organizationId));
  const getTab = (key: CommunityTab['key'], title: string): CommunityTab => ({
    href: getHref('PageOrganizationCommunityMain', { organizationId, tab: key }),
    key,
    title,
  });
  const tabs = [
    getTab('companies', intl.formatMessage({ defaultMessage: 'Companies' })),
    getTab('members', intl.formatMessage({ defaultMessage: 'Members' })),
  ];
  // Companies and members come without a badge.
  if (!isAdmin) return tabs;
  return [...tabs, { ...getTab('requests', intl.formatMessage({ defaultMessage: 'Requests' })), badge }];
}
