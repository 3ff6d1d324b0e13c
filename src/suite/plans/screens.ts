/*
 * Declares the screens of plans for the navigation. The two pages have a path and are restricted
 * to admins; the four modals, for plans and their add-ons, have just a loader and a title here.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * `satisfies` checks the entries against `Screens`, while `as const` keeps their names and paths
 * as literal types.
 */
export const planScreens = {
  PageOrganizationCommunityPlanDetails: {
    access: ['admins'],
    // The import sits in a function, so the screen's module isn't requested before `load` is
    // called.
    load: () => import('./PageOrganizationCommunityPlanDetails'),
    path: '/suite/organizations/:organizationId/community/plans/:planId',
    title: defineMessage({ defaultMessage: 'Plan' }),
  },
  PageOrganizationCommunityPlansMain: {
    access: ['admins'],
    // Of the two ids in `opened`, `organizationId` is also a parameter of the path, `networkId` is
    // not.
    load: () => import('./PageOrganizationCommunityPlansMain'),
    opened: ['AMPLITUDE_COMMUNITY_PLANS_MAIN_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/community/plans',
    title: defineMessage({ defaultMessage: 'Plans' }),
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
