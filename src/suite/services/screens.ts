import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const serviceScreens = {
  PageOrganizationCommunityUserServiceApplications: {
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/orders',
    title: defineMessage({ defaultMessage: 'Orders' }),
    look: 'settings',
  },
  PageOrganizationMembershipUserServiceApplications: {
    path: '/suite/organizations/:organizationId/membership/member/orders',
    title: defineMessage({ defaultMessage: 'Orders' }),
    look: 'settings',
  },
  PageOrganizationServiceApplications: {
    path: '/suite/organizations/:organizationId/shop/orders',
    title: defineMessage({ defaultMessage: 'Orders' }),
    look: 'settings',
  },
  PageOrganizationServiceCategoryMain: {
    path: '/suite/organizations/:organizationId/shop/:serviceCategoryId',
    look: 'view',
  },
  PageOrganizationServiceDetails: {
    path: '/suite/organizations/:organizationId/shop/product/:serviceId',
    title: defineMessage({ defaultMessage: 'Product' }),
    look: 'view',
  },
  PageOrganizationServicesMain: {
    path: '/suite/organizations/:organizationId/shop',
    title: defineMessage({ defaultMessage: 'Shop' }),
    look: 'largeTitleView',
  },
  ModalOrganizationServiceApplication: {},
  ModalOrganizationServiceApply: {},
  ModalOrganizationServiceCategoryCreate: {},
  ModalOrganizationServiceCategoryEdit: {},
  ModalOrganizationServiceCreate: {},
  ModalOrganizationServiceEdit: {},
  ModalOrganizationServiceOptionCreate: {},
  ModalOrganizationServiceOptionUpdate: {},
  ModalOrganizationServicesMainSearchAndroid: { look: 'plain', guard: 'none' },
} as const satisfies Screens;
