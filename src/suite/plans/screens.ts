import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const planScreens = {
  PageOrganizationCommunityPlanDetails: {
    path: '/suite/organizations/:organizationId/community/plans/:planId',
    title: defineMessage({ defaultMessage: 'Plan' }),
    look: 'settings',
  },
  PageOrganizationCommunityPlansMain: {
    path: '/suite/organizations/:organizationId/community/plans',
    title: defineMessage({ defaultMessage: 'Plans' }),
    look: 'settings',
  },
  PageOrganizationMembershipCompanyPlan: {
    path: '/suite/organizations/:organizationId/membership/company/plan',
    title: defineMessage({ defaultMessage: 'Plan' }),
    look: 'settings',
  },
  PageOrganizationMembershipMain: {
    path: '/suite/organizations/:organizationId/membership',
    title: defineMessage({ defaultMessage: 'Membership' }),
    look: 'largeTitleSettings',
  },
  PageOrganizationMembershipUserPlan: {
    path: '/suite/organizations/:organizationId/membership/member/plan',
    title: defineMessage({ defaultMessage: 'Plan' }),
    look: 'settings',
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
