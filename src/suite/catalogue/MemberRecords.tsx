import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { useAppSelector } from '../../store/store';
import { useRequest } from '../../store/useRequest';
import { RecordAbsent } from '../account/RecordAbsent';
import { fetchMembershipGet } from '../community/requests';
import { getMembershipById } from '../organizations/selectors';

interface Props {
  children: (userRef: string) => ReactNode;
  membershipId: string;
}

/** What one member has applied for or ordered, for administrators. */
export function MemberRecords({ children, membershipId }: Props) {
  const intl = useIntl();
  const membership = useAppSelector((state) => getMembershipById(state, membershipId));
  const request = useRequest(fetchMembershipGet, { membershipId });
  if (membership) return children(membership.userRef);
  return (
    <RecordAbsent
      request={request}
      textMissing={intl.formatMessage({ defaultMessage: 'This member may not exist or may have been removed.' })}
    />
  );
}
