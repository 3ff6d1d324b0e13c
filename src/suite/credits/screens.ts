import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const creditScreens = {
  PageOrganizationCommunityCompanyCredits: {
    path: '/suite/organizations/:organizationId/community/companies/:companyId/credits',
    title: defineMessage({ defaultMessage: 'Credits' }),
    look: 'settings',
  },
  PageOrganizationCommunityCompanyTransactionsCredits: {
    path: '/suite/organizations/:organizationId/community/companies/:companyId/transactions/credits',
    title: defineMessage({ defaultMessage: 'Transactions' }),
    look: 'settings',
  },
  PageOrganizationCommunityCompanyTransactionsMoney: {
    path: '/suite/organizations/:organizationId/community/companies/:companyId/transactions/money',
    title: defineMessage({
      id: 'suite-page-organization-community-company-transactions-title',
      defaultMessage: 'Transactions',
    }),
    look: 'settings',
  },
  PageOrganizationCommunityCreditOptionDetails: {
    path: '/suite/organizations/:organizationId/community/credit_options/:creditOptionId',
    title: defineMessage({ defaultMessage: 'Credit Option' }),
    look: 'settings',
  },
  PageOrganizationCommunityCreditOptionsMain: {
    path: '/suite/organizations/:organizationId/community/credit_options',
    title: defineMessage({ defaultMessage: 'Credit Options' }),
    look: 'settings',
  },
  PageOrganizationCommunityUserCredits: {
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/credits',
    title: defineMessage({ defaultMessage: 'Credits' }),
    look: 'settings',
  },
  PageOrganizationCommunityUserTransactionsCredits: {
    path: '/suite/organizations/:organizationId/community/users/:userSelectedId/transactions/credits',
    title: defineMessage({ defaultMessage: 'Transactions' }),
    look: 'settings',
  },
  PageOrganizationCommunityUserTransactionsMoney: {
    path: '/suite/organizations/:organizationId/community/users/:userSelectedId/transactions/money',
    title: defineMessage({
      id: 'suite-page-organization-community-user-transactions-title',
      defaultMessage: 'Transactions',
    }),
    look: 'settings',
  },
  PageOrganizationMembershipCompanyCredits: {
    path: '/suite/organizations/:organizationId/membership/company/credits',
    query: ['transactionId'],
    title: defineMessage({ defaultMessage: 'Credits' }),
    look: 'settings',
  },
  PageOrganizationMembershipCompanyTransactionsCredits: {
    path: '/suite/organizations/:organizationId/membership/company/transactions/credits',
    title: defineMessage({ defaultMessage: 'Transactions' }),
    look: 'settings',
  },
  PageOrganizationMembershipCompanyTransactionsMoney: {
    path: '/suite/organizations/:organizationId/membership/company/transactions/money',
    title: defineMessage({
      id: 'suite-page-organization-membership-company-transactions-title',
      defaultMessage: 'Transactions',
    }),
    look: 'settings',
  },
  PageOrganizationMembershipUserCredits: {
    path: '/suite/organizations/:organizationId/membership/member/credits',
    query: ['transactionId'],
    title: defineMessage({ defaultMessage: 'Credits' }),
    look: 'settings',
  },
  PageOrganizationMembershipUserTransactionsCredits: {
    path: '/suite/organizations/:organizationId/membership/member/transactions/credits',
    title: defineMessage({ defaultMessage: 'Transactions' }),
    look: 'settings',
  },
  PageOrganizationMembershipUserTransactionsMoney: {
    path: '/suite/organizations/:organizationId/membership/member/transactions/money',
    title: defineMessage({
      id: 'suite-page-organization-membership-user-transactions-title',
      defaultMessage: 'Transactions',
    }),
    look: 'settings',
  },
  ModalOrganizationTransaction: {},
  ModalOrganizationCommunityTransactionCreditsCreate: {},
  ModalOrganizationCreditOptionCreate: {},
  ModalOrganizationCreditOptionEdit: {},
  ModalOrganizationCreditOptionPurchase: {},
} as const satisfies Screens;
