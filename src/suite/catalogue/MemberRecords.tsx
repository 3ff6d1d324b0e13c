/*
 * Turns a membership's id into the `userRef` by which its children find the records, and shows a
 * substitute until the membership is in the store.
 */
import type { ReactNode } from 'react';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { MemberAbsent } from '@/suite/community/MemberAbsent';
import { fetchMembershipGet } from '@/suite/community/requests';
import { getMembershipById } from '@/suite/organizations/selectors';

interface Props {
  children: (userRef: string) => ReactNode;
  membershipId: string;
}

/** What one member has applied for or ordered, for administrators. */
export function MemberRecords({ children, membershipId }: Props) {
  const membership = useAppSelector((state) => getMembershipById(state, membershipId));
  // Sent even if the membership is held already; a held one is shown without waiting for the
  // answer.
  const request = useRequest(fetchMembershipGet, { membershipId });
  if (membership) return children(membership.userRef);
  return <MemberAbsent request={request} />;
}
