/*
 * Registers the company pages and modals with the navigation. Pages have a path and an `access`
 * list, and modals have only a loader and a title. The names are those that the rest of the app
 * passes to `openPage` and `openModal`, and the parameters in a path have to match the props that
 * its page reads, such as `organizationId`.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * Shared by the two modals that edit a company, one opened from the community and one from the
 * membership.
 */
const editCompany = defineMessage({ defaultMessage: 'Edit Company' });

export const companyScreens = {
  PageOrganizationCommunityCompanyMain: {
    access: ['community'],
    path: '/suite/organizations/:organizationId/community/companies/:companyId',
    // The import sits inside a function, so the page's code is loaded only when the function is
    // called. This page has no title here, unlike the others.
    load: () => import('./PageOrganizationCommunityCompanyMain'),
  },
  PageOrganizationMembershipCompanyProfile: {
    access: ['membership'],
    path: '/suite/organizations/:organizationId/membership/company/profile',
    load: () => import('./PageOrganizationMembershipCompanyProfile'),
    title: defineMessage({ id: 'members-company', defaultMessage: 'Members' }),
  },
  PageOrganizationMembershipCompanySettings: {
    access: ['membership'],
    path: '/suite/organizations/:organizationId/membership/company/settings',
    load: () => import('./PageOrganizationMembershipCompanySettings'),
    title: defineMessage({ defaultMessage: 'Settings' }),
  },
  ModalOrganizationCommunityCompanyCreate: {
    load: () => import('./ModalOrganizationCommunityCompanyCreate'),
    title: defineMessage({ defaultMessage: 'New Company' }),
  },
  ModalOrganizationCommunityCompanySettings: {
    load: () => import('./ModalOrganizationCommunityCompanySettings'),
    title: editCompany,
  },
  ModalOrganizationCommunityCompanyUsersMembersUpdate: {
    load: () => import('./ModalOrganizationCommunityCompanyUsersMembersUpdate'),
    title: defineMessage({ defaultMessage: 'Add Company Members' }),
  },
  ModalOrganizationMembershipCompanyEdit: {
    load: () => import('./ModalOrganizationMembershipCompanyEdit'),
    title: editCompany,
  },
} as const satisfies Screens;
