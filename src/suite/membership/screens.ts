/*
 * Declares the membership screens as data: who may open them, how their code is loaded, their path
 * and their title. The plan and main screens ask for `membership` access, the settings screen for
 * `admins`.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * `as const` keeps the keys and access names as literal types, while `satisfies` checks the shape
 * without widening it.
 */
export const membershipScreens = {
  PageOrganizationMembershipCompanyPlan: {
    access: ['membership'],
    // The dynamic import defers loading the page's module until `load` is called; the key of the
    // entry matches the module's name.
    load: () => import('./PageOrganizationMembershipCompanyPlan'),
    path: '/suite/organizations/:organizationId/membership/company/plan',
    title: defineMessage({ defaultMessage: 'Plan' }),
  },
  PageOrganizationMembershipMain: {
    access: ['membership'],
    load: () => import('./PageOrganizationMembershipMain'),
    opened: ['AMPLITUDE_EVENT_MEMBERSHIP_OPEN', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/membership',
    title: defineMessage({ defaultMessage: 'Membership' }),
    hasLargeTitle: true,
  },
  PageOrganizationMembershipUserPlan: {
    access: ['membership'],
    load: () => import('./PageOrganizationMembershipUserPlan'),
    path: '/suite/organizations/:organizationId/membership/member/plan',
    title: defineMessage({ defaultMessage: 'Plan' }),
  },
  PageOrganizationSettingsMembership: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsMembership'),
    path: '/suite/organizations/:organizationId/settings/membership',
    title: defineMessage({ defaultMessage: 'Membership' }),
  },
} as const satisfies Screens;
