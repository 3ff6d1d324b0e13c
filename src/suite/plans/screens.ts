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
  ModalOrganizationCommunityCompanyPlanAssign: {},
  ModalOrganizationCommunityCompanyPlanEdit: {},
  ModalOrganizationCommunityUserPlanAssign: {},
  ModalOrganizationCommunityUserPlanEdit: {},
  ModalOrganizationPlanAddonCreate: {},
  ModalOrganizationPlanAddonUpdate: {},
  ModalOrganizationPlanCreate: {},
  ModalOrganizationPlanEdit: {},
} as const satisfies Screens;
