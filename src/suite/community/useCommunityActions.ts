/*
 * Gives the community's screens their shared button labels and the functions behind the buttons.
 * Creating and inviting open a modal first and pass it a callback, which leads on to the page of
 * the new company or member.
 */
import { defineMessage } from 'react-intl';
import { useScreen } from '@/navigation/useScreen';
import type { Organization } from '@/suite/organizations/types';

export const createCompany = defineMessage({
  id: 'suite-page-organization-community-main-button-company-create',
  defaultMessage: 'Create Company',
});
export const inviteMember = defineMessage({
  id: 'suite-page-organization-community-main-button-invite-member',
  defaultMessage: 'Invite Member',
});

/** What administrators add to the community, and where they go on from it. */
export function useCommunityActions(organization: Organization) {
  const { openModal, openPage } = useScreen();
  const organizationId = organization.id;
  return {
    create: () =>
      openModal('ModalOrganizationCommunityCompanyCreate', {
        // The new company's id is known once the modal calls back, so the page is opened from here
        // and not right after openModal.
        onCreated: (companyId) => openPage('PageOrganizationCommunityCompanyMain', { companyId, organizationId }),
        organizationId,
      }),
    invite: () =>
      openModal('ModalOrganizationCommunityUserInvite', {
        // The modal hands back membershipId, while the page's path expects the same value as
        // membershipSelectedId.
        onInvited: ({ membershipId }) =>
          openPage('PageOrganizationCommunityUserMain', { membershipSelectedId: membershipId, organizationId }),
        organization,
      }),
    openCreditOptions: () => openPage('PageOrganizationCommunityCreditOptionsMain', { organizationId }),
    openPlans: () => openPage('PageOrganizationCommunityPlansMain', { organizationId }),
    search: (tab: string) => openModal('ModalOrganizationCommunitySearchAndroid', { organization, tab }),
  };
}
