import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const benefitScreens = {
  PageOrganizationBenefitApplications: {
    path: '/suite/organizations/:organizationId/benefits/applications',
    title: defineMessage({ defaultMessage: 'Benefit Applications' }),
  },
  PageOrganizationBenefitCategoryMain: {
    path: '/suite/organizations/:organizationId/benefits/:benefitCategoryId',
  },
  PageOrganizationBenefitDetails: {
    path: '/suite/organizations/:organizationId/benefits/benefit/:benefitId',
    title: defineMessage({ id: 'suite-page-organization-benefit-details-title', defaultMessage: 'Benefit' }),
  },
  PageOrganizationBenefitsMain: {
    path: '/suite/organizations/:organizationId/benefits',
    title: defineMessage({ defaultMessage: 'Benefits' }),
    hasLargeTitle: true,
  },
  PageOrganizationCommunityUserBenefitApplications: {
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/benefit_applications',
    title: defineMessage({ defaultMessage: 'Benefit Applications' }),
  },
  PageOrganizationMembershipUserBenefitApplications: {
    path: '/suite/organizations/:organizationId/membership/member/benefit_applications',
    title: defineMessage({ defaultMessage: 'Benefit Applications' }),
  },
  ModalOrganizationBenefitApplication: {},
  ModalOrganizationBenefitApply: {},
  ModalOrganizationBenefitCategoryCreate: {},
  ModalOrganizationBenefitCategoryEdit: {},
  ModalOrganizationBenefitCreate: {},
  ModalOrganizationBenefitEdit: {},
  ModalOrganizationBenefitsMainSearchAndroid: { guard: 'none' },
} as const satisfies Screens;
