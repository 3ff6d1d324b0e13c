/*
 * Connects the shared change form to a member, with the same division of work as for a company.
 * Saving sends the edit along with the membership id, ending needs the id alone, and `fetchOwner`
 * hands over the bare membership, not the payload around it.
 */
import { useAppDispatch } from '@/store/store';
import type { Membership, Organization } from '@/suite/organizations/types';
import { fetchMembershipGet, fetchMembershipPlanDeactivate, fetchMembershipPlanUpdate } from '../requests';
import { ChangeForm } from './ChangeForm';

interface Props {
  membership: Membership;
  organization: Organization;
}

export default function ModalOrganizationCommunityUserPlanEdit({ membership, organization }: Props) {
  const dispatch = useAppDispatch();
  const { id: membershipId } = membership;
  return (
    <ChangeForm
      fetchOwner={async () => (await dispatch(fetchMembershipGet({ membershipId }))).membership}
      onDeactivate={() => dispatch(fetchMembershipPlanDeactivate({ membershipId }))}
      onSave={(edit) => dispatch(fetchMembershipPlanUpdate({ edit, membershipId }))}
      organization={organization}
      owner={membership}
      saveButtonId="NAVBAR_BUTTON_USER_PLAN_EDIT_SAVE"
    />
  );
}
