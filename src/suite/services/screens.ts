import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const serviceScreens = {
  PageOrganizationCommunityUserServiceApplications: {
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/orders',
    title: defineMessage({ defaultMessage: 'Orders' }),
  },
  PageOrganizationMembershipUserServiceApplications: {
    path: '/suite/organizations/:organizationId/membership/member/orders',
    title: defineMessage({ defaultMessage: 'Orders' }),
  },
  PageOrganizationServiceApplications: {
    path: '/suite/organizations/:organizationId/shop/orders',
    title: defineMessage({ defaultMessage: 'Orders' }),
  },
  PageOrganizationServiceCategoryMain: {
    path: '/suite/organizations/:organizationId/shop/:serviceCategoryId',
  },
  PageOrganizationServiceDetails: {
    path: '/suite/organizations/:organizationId/shop/product/:serviceId',
    title: defineMessage({ defaultMessage: 'Product' }),
  },
  PageOrganizationServicesMain: {
    path: '/suite/organizations/:organizationId/shop',
    title: defineMessage({ defaultMessage: 'Shop' }),
    hasLargeTitle: true,
  },
  ModalOrganizationServiceApplication: {},
  ModalOrganizationServiceApply: {},
  ModalOrganizationServiceCategoryCreate: {},
  ModalOrganizationServiceCategoryEdit: {},
  ModalOrganizationServiceCreate: {},
  ModalOrganizationServiceEdit: {},
  ModalOrganizationServiceOptionCreate: {},
  ModalOrganizationServiceOptionUpdate: {},
  ModalOrganizationServicesMainSearchAndroid: { guard: 'none' },
} as const satisfies Screens;
