import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const benefitScreens = {
  PageOrganizationBenefitApplications: {
    path: '/suite/organizations/:organizationId/benefits/applications',
    title: defineMessage({ defaultMessage: 'Benefit Applications' }),
    look: 'settings',
  },
  PageOrganizationBenefitCategoryMain: {
    path: '/suite/organizations/:organizationId/benefits/:benefitCategoryId',
    look: 'view',
  },
  PageOrganizationBenefitDetails: {
    path: '/suite/organizations/:organizationId/benefits/benefit/:benefitId',
    title: defineMessage({ id: 'suite-page-organization-benefit-details-title', defaultMessage: 'Benefit' }),
    look: 'view',
  },
  PageOrganizationBenefitsMain: {
    path: '/suite/organizations/:organizationId/benefits',
    title: defineMessage({ defaultMessage: 'Benefits' }),
    look: 'largeTitleView',
  },
  PageOrganizationCommunityUserBenefitApplications: {
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/benefit_applications',
    title: defineMessage({ defaultMessage: 'Benefit Applications' }),
    look: 'settings',
  },
  PageOrganizationMembershipUserBenefitApplications: {
    path: '/suite/organizations/:organizationId/membership/member/benefit_applications',
    title: defineMessage({ defaultMessage: 'Benefit Applications' }),
    look: 'settings',
  },
  ModalOrganizationBenefitApplication: {},
  ModalOrganizationBenefitApply: {},
  ModalOrganizationBenefitCategoryCreate: {},
  ModalOrganizationBenefitCategoryEdit: {},
  ModalOrganizationBenefitCreate: {},
  ModalOrganizationBenefitEdit: {},
  ModalOrganizationBenefitsMainSearchAndroid: { look: 'plain', guard: 'none' },
} as const satisfies Screens;
