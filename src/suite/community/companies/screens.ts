import { defineMessage } from 'react-intl';
import type { Screens } from '../../../navigation/types';

export const companyScreens = {
  PageOrganizationCommunityCompanyMain: {
    path: '/suite/organizations/:organizationId/community/companies/:companyId',
  },
  PageOrganizationMembershipCompanyProfile: {
    path: '/suite/organizations/:organizationId/membership/company/profile',
    title: defineMessage({ id: 'members-company', defaultMessage: 'Members' }),
  },
  PageOrganizationMembershipCompanySettings: {
    path: '/suite/organizations/:organizationId/membership/company/settings',
    title: defineMessage({ defaultMessage: 'Settings' }),
  },
  ModalOrganizationCommunityCompanyCreate: {},
  ModalOrganizationCommunityCompanySettings: {},
  ModalOrganizationCommunityCompanyUsersMembersUpdate: {},
  ModalOrganizationMembershipCompanyEdit: {},
} as const satisfies Screens;
