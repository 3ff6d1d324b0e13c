/*
 * Maps the name of each shop page and dialog to what is needed to open it, so that callers such as
 * `openPage('PageOrganizationServiceDetails', …)` need only the name and the props. Pages have an
 * `access` list and a `path`; the dialogs have neither and are opened by name. `load` wraps a
 * dynamic import, so a screen's module isn't evaluated until that function is called. `as const
 * satisfies Screens` checks the entries against the shared type while their names and paths stay
 * literal types.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * The keys are used as strings elsewhere, for instance in `openModal` and `getHref`, and the
 * `:segments` of a path bear the names of the props that callers pass, such as `organizationId`.
 * Rename either together with its callers.
 */
export const serviceScreens = {
  PageOrganizationCommunityUserServiceApplications: {
    access: ['admins', 'services'],
    // The path says whose orders are shown, through `membershipSelectedId`. The member's own page
    // below has no such segment.
    load: () => import('./PageOrganizationCommunityUserServiceApplications'),
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/orders',
    title: defineMessage({ defaultMessage: 'Orders' }),
  },
  PageOrganizationMembershipUserServiceApplications: {
    access: ['membership', 'services'],
    load: () => import('./PageOrganizationMembershipUserServiceApplications'),
    path: '/suite/organizations/:organizationId/membership/member/orders',
    title: defineMessage({ defaultMessage: 'Orders' }),
  },
  PageOrganizationServiceApplications: {
    access: ['admins', 'services'],
    load: () => import('./PageOrganizationServiceApplications'),
    opened: ['AMPLITUDE_EVENT_SERVICE_APPLICATIONS_OPENED', 'organizationId'],
    path: '/suite/organizations/:organizationId/shop/orders',
    title: defineMessage({ defaultMessage: 'Orders' }),
  },
  PageOrganizationServiceCategoryMain: {
    access: ['services'],
    // This pattern also fits `shop/orders`, so the orders page and a category with the id `orders`
    // would share an address. Product pages don't collide, as `shop/product/coffee-pass` has one
    // segment more.
    load: () => import('./PageOrganizationServiceCategoryMain'),
    path: '/suite/organizations/:organizationId/shop/:serviceCategoryId',
  },
  PageOrganizationServiceDetails: {
    access: ['services'],
    // `opened` starts with the name of the event, followed by the names of values. `networkId` is
    // no segment of the path, so the address alone can't supply it.
    load: () => import('./PageOrganizationServiceDetails'),
    opened: ['AMPLITUDE_EVENT_SERVICE_OPEN', 'networkId', 'organizationId', 'serviceId'],
    path: '/suite/organizations/:organizationId/shop/product/:serviceId',
    title: defineMessage({ defaultMessage: 'Product' }),
    textNoAccess: defineMessage({ defaultMessage: 'There is no product to display.' }),
  },
  PageOrganizationServicesMain: {
    // Administrators find its buttons also while the shop is switched off.
    access: [],
    load: () => import('./PageOrganizationServicesMain'),
    opened: ['AMPLITUDE_EVENT_SERVICES_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/shop',
    title: defineMessage({ defaultMessage: 'Shop' }),
    hasLargeTitle: true,
  },
  PageOrganizationSettingsServices: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsServices'),
    path: '/suite/organizations/:organizationId/settings/shop',
    title: defineMessage({ defaultMessage: 'Shop' }),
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
