import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const planScreens = {
  PageOrganizationCommunityPlanDetails: {
    path: '/suite/organizations/:organizationId/community/plans/:planId',
    title: defineMessage({ defaultMessage: 'Plan' }),
  },
  PageOrganizationCommunityPlansMain: {
    path: '/suite/organizations/:organizationId/community/plans',
    title: defineMessage({ defaultMessage: 'Plans' }),
  },
  PageOrganizationMembershipCompanyPlan: {
    path: '/suite/organizations/:organizationId/membership/company/plan',
    title: defineMessage({ defaultMessage: 'Plan' }),
  },
  PageOrganizationMembershipMain: {
    path: '/suite/organizations/:organizationId/membership',
    title: defineMessage({ defaultMessage: 'Membership' }),
    hasLargeTitle: true,
  },
  PageOrganizationMembershipUserPlan: {
    path: '/suite/organizations/:organizationId/membership/member/plan',
    title: defineMessage({ defaultMessage: 'Plan' }),
  },
  ModalOrganizationCommunityCompanyPlanAssign: {},
  ModalOrganizationCommunityCompanyPlanEdit: {},
  ModalOrganizationCommunityUserPlanAssign: {},
  ModalOrganizationCommunityUserPlanEdit: {},
  ModalOrganizationPlanAddonCreate: {},
  ModalOrganizationPlanAddonUpdate: {},
  ModalOrganizationPlanCreate: {},
  ModalOrganizationPlanEdit: {},
} as const satisfies Screens;
