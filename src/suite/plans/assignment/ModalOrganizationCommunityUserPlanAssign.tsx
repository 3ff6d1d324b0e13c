/*
 * Binds the assignment form to a membership. The membership's id is written after the spread plan,
 * so it wins over a field of the same name there.
 */
import { useAppDispatch } from '../../../store/store';
import { fetchMembershipPlanAssign } from '../../community/requests';
import type { Membership, Organization } from '../../organizations/types';
import { AssignForm } from './AssignForm';

interface Props {
  membership: Membership;
  organization: Organization;
}

export default function ModalOrganizationCommunityUserPlanAssign({ membership, organization }: Props) {
  const dispatch = useAppDispatch();
  return (
    <AssignForm
      onAssign={(plan) => dispatch(fetchMembershipPlanAssign({ ...plan, membershipId: membership.id }))}
      organization={organization}
      owner={membership}
    />
  );
}
