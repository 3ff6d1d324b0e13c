/*
 * Connects the shared assign form to a member. `fetchOwner` reads the membership anew before a
 * plan is given, and `onAssign` adds the membership id to the plan's fields, from which the
 * request takes it out again.
 */
import { useAppDispatch } from '@/store/store';
import type { Membership, Organization } from '@/suite/organizations/types';
import { fetchMembershipGet, fetchMembershipPlanAssign } from '../requests';
import { AssignForm } from './AssignForm';

interface Props {
  membership: Membership;
  organization: Organization;
}

export default function ModalOrganizationCommunityUserPlanAssign({ membership, organization }: Props) {
  const dispatch = useAppDispatch();
  return (
    <AssignForm
      fetchOwner={async () => (await dispatch(fetchMembershipGet({ membershipId: membership.id }))).membership}
      onAssign={(plan) => dispatch(fetchMembershipPlanAssign({ ...plan, membershipId: membership.id }))}
      organization={organization}
      owner={membership}
    />
  );
}
