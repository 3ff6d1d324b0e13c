/*
 * Maps the names of the community's pages and modals to what navigation needs to open them: a
 * function that loads the component, usually a title, and for the pages also a path and an access
 * list. The imports sit inside functions, so reading this map loads none of the components listed
 * here. Callers such as useCommunityActions open a screen by its key, so a renamed key has to
 * change there too.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';
import { companyScreens } from './companies/screens';

/**
 * The companies' screens are spread first, so an entry below would replace one of the same name.
 * `as const` keeps keys, paths and access values as literal types, and `satisfies` checks them
 * against Screens without widening them.
 */
export const communityScreens = {
  ...companyScreens,
  PageOrganizationCommunityMain: {
    access: ['signedIn', 'community'],
    load: () => import('./PageOrganizationCommunityMain'),
    opened: ['AMPLITUDE_COMMUNITY_MAIN_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/community',
    query: ['tab'],
    title: defineMessage({ defaultMessage: 'Community' }),
    hasLargeTitle: true,
  },
  PageOrganizationCommunityRequest: {
    access: ['admins'],
    // Both ids come from the path: with `old-brewery` and `7` it reads
    // /suite/organizations/old-brewery/community/requests/7.
    load: () => import('./PageOrganizationCommunityRequest'),
    path: '/suite/organizations/:organizationId/community/requests/:membershipRequestId',
    title: defineMessage({ id: 'suite-page-organization-community-request-title', defaultMessage: 'New Request' }),
  },
  PageOrganizationCommunityUserMain: {
    access: ['community'],
    // The parameter is called membershipSelectedId, and useCommunityActions passes a membership's
    // id under that name. Rename it in both places or the path can't be filled.
    load: () => import('./PageOrganizationCommunityUserMain'),
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId',
  },
  PageOrganizationSettingsCommunity: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsCommunity'),
    path: '/suite/organizations/:organizationId/settings/community',
    title: defineMessage({ defaultMessage: 'Community' }),
  },
  ModalOrganizationUserRequestToJoin: {
    load: () => import('./ModalOrganizationUserRequestToJoin'),
    title: defineMessage({ defaultMessage: 'New Request' }),
  },
  ModalMembershipCompanyRequestCreate: {
    load: () => import('./ModalMembershipCompanyRequestCreate'),
    title: defineMessage({ defaultMessage: 'New Invitation' }),
  },
  ModalMembershipCompanyRequestDetails: {
    isViewOnly: true,
    load: () => import('./ModalMembershipCompanyRequestDetails'),
    title: defineMessage({ defaultMessage: 'Invitation' }),
  },
  ModalOrganizationCommunitySearchAndroid: {
    guard: 'none',
    // useCommunityActions opens this one with the organization and a tab. Like the other modals
    // here it has no path.
    load: () => import('./ModalOrganizationCommunitySearchAndroid'),
  },
  ModalOrganizationCommunityUserCompanySelect: {
    load: () => import('./ModalOrganizationCommunityUserCompanySelect'),
    title: defineMessage({ defaultMessage: 'Select Company' }),
  },
  ModalOrganizationCommunityUserInvite: {
    load: () => import('./ModalOrganizationCommunityUserInvite'),
    title: defineMessage({
      id: 'suite-modal-organization-community-user-invite-title',
      defaultMessage: 'Individual Invite',
    }),
  },
  ModalOrganizationCommunityUserSettings: {
    load: () => import('./ModalOrganizationCommunityUserSettings'),
    title: defineMessage({ defaultMessage: 'Edit Member' }),
  },
  ModalOrganizationMembershipRequestUpdate: {
    load: () => import('./ModalOrganizationMembershipRequestUpdate'),
    title: defineMessage({ defaultMessage: 'Update Request' }),
  },
  ModalOrganizationCommunityCompanyPlanAssign: {
    load: () => import('./plans/ModalOrganizationCommunityCompanyPlanAssign'),
    title: defineMessage({ defaultMessage: 'Assign Plan' }),
  },
  ModalOrganizationCommunityCompanyPlanEdit: {
    // The member's modal below has the same words as its title but another id, so the two can be
    // translated differently.
    load: () => import('./plans/ModalOrganizationCommunityCompanyPlanEdit'),
    title: defineMessage({
      id: 'suite-modal-organization-community-company-plan-edit-title',
      defaultMessage: 'Edit Plan',
    }),
  },
  ModalOrganizationCommunityUserPlanAssign: {
    load: () => import('./plans/ModalOrganizationCommunityUserPlanAssign'),
    title: defineMessage({ defaultMessage: 'Assign Plan' }),
  },
  ModalOrganizationCommunityUserPlanEdit: {
    load: () => import('./plans/ModalOrganizationCommunityUserPlanEdit'),
    title: defineMessage({
      id: 'suite-modal-organization-community-user-plan-edit-title',
      defaultMessage: 'Edit Plan',
    }),
  },
} as const satisfies Screens;
