import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const paymentScreens = {
  PageOrganizationCommunityCompanyPayments: {
    load: () => import('./methods/PageOrganizationCommunityCompanyPayments'),
    path: '/suite/organizations/:organizationId/community/companies/:companyId/payments',
    title: defineMessage({ defaultMessage: 'Payments' }),
  },
  PageOrganizationCommunityUserPayments: {
    load: () => import('./methods/PageOrganizationCommunityUserPayments'),
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/payments',
    title: defineMessage({ defaultMessage: 'Payments' }),
  },
  PageOrganizationMembershipCompanyPayments: {
    load: () => import('./methods/PageOrganizationMembershipCompanyPayments'),
    path: '/suite/organizations/:organizationId/membership/company/payments',
    title: defineMessage({ defaultMessage: 'Payments' }),
  },
  PageOrganizationMembershipUserPayments: {
    load: () => import('./methods/PageOrganizationMembershipUserPayments'),
    path: '/suite/organizations/:organizationId/membership/member/payments',
    title: defineMessage({ defaultMessage: 'Payments' }),
  },
  ModalPaymentMethodEdit: {
    load: () => import('./methods/ModalPaymentMethodEdit'),
    title: defineMessage({ defaultMessage: 'Edit Payment Method' }),
  },
  ModalOrganizationAlternativeCurrencyAdd: {
    load: () => import('./alt-currencies/ModalOrganizationAlternativeCurrencyAdd'),
    title: defineMessage({ defaultMessage: 'New Currency' }),
  },
  ModalOrganizationAlternativeCurrencyEdit: {
    load: () => import('./alt-currencies/ModalOrganizationAlternativeCurrencyEdit'),
    title: defineMessage({ defaultMessage: 'Edit Currency' }),
  },
} as const satisfies Screens;
