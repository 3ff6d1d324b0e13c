import type { ScreenProps } from '@/navigation/table';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { MemberAbsent } from '@/suite/community/MemberAbsent';
import { fetchOrganizationMembershipsGet } from '@/suite/community/requests';
import { getMembershipsByOrganizationId } from '@/suite/organizations/selectors';
import { Tickets } from './Tickets';

type Props = ScreenProps<'PageOrganizationCommunityUserEventPasses'>;

/** A member's tickets at a location, for its administrators. */
export default function PageOrganizationCommunityUserEventPasses({ organizationId, userSelectedId }: Props) {
  const isMember = useAppSelector((state) =>
    getMembershipsByOrganizationId(state, organizationId).some(({ userRef }) => userRef === userSelectedId),
  );
  // A link names the person, whose membership can only be found among all.
  const request = useRequest(fetchOrganizationMembershipsGet, isMember ? undefined : { organizationId });
  if (isMember) return <Tickets organizationRef={organizationId} userRef={userSelectedId} />;
  return <MemberAbsent request={request} />;
}
