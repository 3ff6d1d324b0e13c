/*
 * Registers the screens for bills: pages for administrators, pages for members, and modals for
 * single items. Each entry has a title and a loader, and a screen's module is imported when its
 * loader is called. Pages also state a path and who may open them; the modals here have neither.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * Shared by the modals for viewing and editing, so that both carry the same title.
 */
const itemDetails = defineMessage({ id: 'suite-modal-organization-bill-item-title', defaultMessage: 'Item Details' });

/**
 * `satisfies` checks the entries against `Screens`, while `as const` keeps names and paths as
 * literal types. A type annotation in its place would widen them.
 */
export const billScreens = {
  PageOrganizationCommunityBillMain: {
    access: ['admins'],
    path: '/suite/organizations/:organizationId/community/bills/:billId',
    // The module name is written out because bundlers need a literal here to split the screen into
    // its own chunk.
    load: () => import('./PageOrganizationCommunityBillMain'),
    title: defineMessage({ defaultMessage: 'Bill' }),
  },
  PageOrganizationCommunityCompanyBills: {
    access: ['admins'],
    path: '/suite/organizations/:organizationId/community/companies/:companyId/bills',
    load: () => import('./PageOrganizationCommunityCompanyBills'),
    title: defineMessage({ defaultMessage: 'Bills' }),
  },
  PageOrganizationCommunityUserBills: {
    access: ['admins'],
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/bills',
    // A link to this page has to supply the member's id as `membershipSelectedId`, the name used
    // in the path.
    load: () => import('./PageOrganizationCommunityUserBills'),
    title: defineMessage({ defaultMessage: 'Bills' }),
  },
  PageOrganizationMembershipBillMain: {
    access: ['membership'],
    path: '/suite/organizations/:organizationId/membership/bills/:billId',
    load: () => import('./PageOrganizationMembershipBillMain'),
    title: defineMessage({ defaultMessage: 'Bill' }),
  },
  PageOrganizationMembershipCompanyBillsMain: {
    access: ['membership'],
    path: '/suite/organizations/:organizationId/membership/company/bills',
    // The path names just the organization and, unlike the administrators' page, no company.
    load: () => import('./PageOrganizationMembershipCompanyBillsMain'),
    title: defineMessage({ defaultMessage: 'Bills' }),
  },
  PageOrganizationMembershipUserBillsMain: {
    access: ['membership'],
    path: '/suite/organizations/:organizationId/membership/member/bills',
    load: () => import('./PageOrganizationMembershipUserBillsMain'),
    title: defineMessage({ defaultMessage: 'Bills' }),
  },
  ModalOrganizationBillItemCreate: {
    load: () => import('./ModalOrganizationBillItemCreate'),
    title: defineMessage({ id: 'suite-modal-organization-bill-item-create-title', defaultMessage: 'Create Item' }),
  },
  ModalOrganizationBillItemDetails: {
    isViewOnly: true,
    load: () => import('./ModalOrganizationBillItemDetails'),
    title: itemDetails,
  },
  ModalOrganizationBillItemEdit: {
    load: () => import('./ModalOrganizationBillItemEdit'),
    title: itemDetails,
  },
} as const satisfies Screens;
