import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const paymentScreens = {
  PageOrganizationCommunityCompanyPayments: {
    path: '/suite/organizations/:organizationId/community/companies/:companyId/payments',
    title: defineMessage({ defaultMessage: 'Payments' }),
  },
  PageOrganizationCommunityUserPayments: {
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/payments',
    title: defineMessage({ defaultMessage: 'Payments' }),
  },
  PageOrganizationMembershipCompanyPayments: {
    path: '/suite/organizations/:organizationId/membership/company/payments',
    title: defineMessage({ defaultMessage: 'Payments' }),
  },
  PageOrganizationMembershipUserPayments: {
    path: '/suite/organizations/:organizationId/membership/member/payments',
    title: defineMessage({ defaultMessage: 'Payments' }),
  },
  ModalPaymentMethodEdit: {},
  ModalOrganizationAlternativeCurrencyAdd: {},
  ModalOrganizationAlternativeCurrencyEdit: {},
} as const satisfies Screens;
