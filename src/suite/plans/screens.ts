import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const planScreens = {
  PageOrganizationCommunityPlanDetails: {
    load: () => import('./PageOrganizationCommunityPlanDetails'),
    path: '/suite/organizations/:organizationId/community/plans/:planId',
    title: defineMessage({ defaultMessage: 'Plan' }),
  },
  PageOrganizationCommunityPlansMain: {
    load: () => import('./PageOrganizationCommunityPlansMain'),
    path: '/suite/organizations/:organizationId/community/plans',
    title: defineMessage({ defaultMessage: 'Plans' }),
  },
  ModalOrganizationCommunityCompanyPlanAssign: {
    load: () => import('./assignment/ModalOrganizationCommunityCompanyPlanAssign'),
    title: defineMessage({ defaultMessage: 'Assign Plan' }),
  },
  ModalOrganizationCommunityCompanyPlanEdit: {
    load: () => import('./assignment/ModalOrganizationCommunityCompanyPlanEdit'),
    title: defineMessage({
      id: 'suite-modal-organization-community-company-plan-edit-title',
      defaultMessage: 'Edit Plan',
    }),
  },
  ModalOrganizationCommunityUserPlanAssign: {
    load: () => import('./assignment/ModalOrganizationCommunityUserPlanAssign'),
    title: defineMessage({ defaultMessage: 'Assign Plan' }),
  },
  ModalOrganizationCommunityUserPlanEdit: {
    load: () => import('./assignment/ModalOrganizationCommunityUserPlanEdit'),
    title: defineMessage({
      id: 'suite-modal-organization-community-user-plan-edit-title',
      defaultMessage: 'Edit Plan',
    }),
  },
  ModalOrganizationPlanAddonCreate: {
    load: () => import('./addons/ModalOrganizationPlanAddonCreate'),
    title: defineMessage({ defaultMessage: 'New Plan Add-on' }),
  },
  ModalOrganizationPlanAddonUpdate: {
    load: () => import('./addons/ModalOrganizationPlanAddonUpdate'),
    title: defineMessage({ defaultMessage: 'Edit Plan Add-on' }),
  },
  ModalOrganizationPlanCreate: {
    load: () => import('./ModalOrganizationPlanCreate'),
    title: defineMessage({ defaultMessage: 'New Plan' }),
  },
  ModalOrganizationPlanEdit: {
    load: () => import('./ModalOrganizationPlanEdit'),
    title: defineMessage({ defaultMessage: 'Edit Plan' }),
  },
} as const satisfies Screens;
