/*
 * Registers the screens for payment methods by name, with their paths, titles and who may open
 * them. Each screen's code is imported when its load function is called, not when this table is
 * read. The parameters in a path, such as organizationId, are what the page receives as props.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * The const assertion keeps names and paths as literal types, while satisfies still checks every
 * entry against Screens.
 */
export const paymentMethodScreens = {
  PageAccountPaymentMethods: {
    guard: 'login',
    load: () => import('./PageAccountPaymentMethods'),
    path: '/suite/account/cards',
    title: defineMessage({ defaultMessage: 'Payment Methods' }),
  },
  PageOrganizationCommunityCompanyPayments: {
    access: ['admins'],
    load: () => import('./PageOrganizationCommunityCompanyPayments'),
    path: '/suite/organizations/:organizationId/community/companies/:companyId/payments',
    title: defineMessage({ defaultMessage: 'Payments' }),
  },
  PageOrganizationCommunityUserPayments: {
    access: ['admins'],
    // The path names the membership being looked at, not that of the administrator who looks.
    load: () => import('./PageOrganizationCommunityUserPayments'),
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/payments',
    title: defineMessage({ defaultMessage: 'Payments' }),
  },
  PageOrganizationMembershipCompanyPayments: {
    access: ['membership'],
    load: () => import('./PageOrganizationMembershipCompanyPayments'),
    path: '/suite/organizations/:organizationId/membership/company/payments',
    title: defineMessage({ defaultMessage: 'Payments' }),
  },
  PageOrganizationMembershipUserPayments: {
    access: ['membership'],
    load: () => import('./PageOrganizationMembershipUserPayments'),
    path: '/suite/organizations/:organizationId/membership/member/payments',
    title: defineMessage({ defaultMessage: 'Payments' }),
  },
  ModalPaymentMethodEdit: {
    // Has no path, unlike the pages: it is opened by name with openModal and needs props such as
    // onSaved, which a URL couldn't carry.
    load: () => import('./ModalPaymentMethodEdit'),
    title: defineMessage({ defaultMessage: 'Edit Payment Method' }),
  },
} as const satisfies Screens;
