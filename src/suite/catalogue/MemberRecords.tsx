import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyError } from '../../components/bodies/PageBodyError';
import { PageBodyLoader } from '../../components/bodies/PageBodyLoader';
import { useAppSelector } from '../../store/store';
import { useRequest } from '../../store/useRequest';
import { NoAccess } from '../account/NoAccess';
import { fetchMembershipGet } from '../community/requests';
import { getHasFeatureAccess, getIsAdmin, getMembershipById } from '../organizations/selectors';

interface Props {
  children: (userRef: string) => ReactNode;
  feature: 'benefits' | 'services';
  membershipId: string;
  organizationId: string;
}

/** What one member has applied for or ordered, for administrators. */
export function MemberRecords({ feature, organizationId, ...member }: Props) {
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const hasAccess = useAppSelector((state) => getHasFeatureAccess(state, organizationId, feature));
  return isAdmin && hasAccess ? <RecordsOf {...member} /> : <NoAccess />;
}

function RecordsOf({ children, membershipId }: Pick<Props, 'children' | 'membershipId'>) {
  const intl = useIntl();
  const membership = useAppSelector((state) => getMembershipById(state, membershipId));
  const { isLoading, isRefreshing, refresh } = useRequest(fetchMembershipGet, { membershipId });
  if (membership) return children(membership.userRef);
  if (isLoading || isRefreshing) return <PageBodyLoader />;
  return (
    <PageBodyError
      onRetry={refresh}
      text={intl.formatMessage({ defaultMessage: 'This member may not exist or may have been removed.' })}
    />
  );
}
