import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const serviceScreens = {
  PageOrganizationCommunityUserServiceApplications: {
    load: () => import('./PageOrganizationCommunityUserServiceApplications'),
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/orders',
    title: defineMessage({ defaultMessage: 'Orders' }),
  },
  PageOrganizationMembershipUserServiceApplications: {
    load: () => import('./PageOrganizationMembershipUserServiceApplications'),
    path: '/suite/organizations/:organizationId/membership/member/orders',
    title: defineMessage({ defaultMessage: 'Orders' }),
  },
  PageOrganizationServiceApplications: {
    load: () => import('./PageOrganizationServiceApplications'),
    path: '/suite/organizations/:organizationId/shop/orders',
    title: defineMessage({ defaultMessage: 'Orders' }),
  },
  PageOrganizationServiceCategoryMain: {
    load: () => import('./PageOrganizationServiceCategoryMain'),
    path: '/suite/organizations/:organizationId/shop/:serviceCategoryId',
  },
  PageOrganizationServiceDetails: {
    load: () => import('./PageOrganizationServiceDetails'),
    path: '/suite/organizations/:organizationId/shop/product/:serviceId',
    title: defineMessage({ defaultMessage: 'Product' }),
  },
  PageOrganizationServicesMain: {
    load: () => import('./PageOrganizationServicesMain'),
    path: '/suite/organizations/:organizationId/shop',
    title: defineMessage({ defaultMessage: 'Shop' }),
    hasLargeTitle: true,
  },
  ModalOrganizationServiceApplication: {
    isViewOnly: true,
    load: () => import('./ModalOrganizationServiceApplication'),
    title: defineMessage({ defaultMessage: 'Order Details' }),
  },
  ModalOrganizationServiceApply: {
    load: () => import('./checkout/ModalOrganizationServiceApply'),
    title: defineMessage({ defaultMessage: 'New Order' }),
  },
  ModalOrganizationServiceCategoryCreate: {
    load: () => import('./ModalOrganizationServiceCategoryCreate'),
    title: defineMessage({ defaultMessage: 'New Product Category' }),
  },
  ModalOrganizationServiceCategoryEdit: {
    load: () => import('./ModalOrganizationServiceCategoryEdit'),
    title: defineMessage({ defaultMessage: 'Edit Product Category' }),
  },
  ModalOrganizationServiceCreate: {
    load: () => import('./ModalOrganizationServiceCreate'),
    title: defineMessage({ defaultMessage: 'New Product' }),
  },
  ModalOrganizationServiceEdit: {
    load: () => import('./ModalOrganizationServiceEdit'),
    title: defineMessage({ defaultMessage: 'Edit Product' }),
  },
  ModalOrganizationServiceOptionCreate: {
    load: () => import('./options/ModalOrganizationServiceOptionCreate'),
    title: defineMessage({ defaultMessage: 'New Product Option' }),
  },
  ModalOrganizationServiceOptionUpdate: {
    load: () => import('./options/ModalOrganizationServiceOptionUpdate'),
    title: defineMessage({ defaultMessage: 'Edit Product Option' }),
  },
  ModalOrganizationServicesMainSearchAndroid: {
    guard: 'none',
    load: () => import('./ModalOrganizationServicesMainSearchAndroid'),
  },
} as const satisfies Screens;
