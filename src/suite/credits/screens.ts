import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const creditScreens = {
  PageOrganizationCommunityCompanyCredits: {
    path: '/suite/organizations/:organizationId/community/companies/:companyId/credits',
    title: defineMessage({ defaultMessage: 'Credits' }),
  },
  PageOrganizationCommunityCompanyTransactionsCredits: {
    path: '/suite/organizations/:organizationId/community/companies/:companyId/transactions/credits',
    title: defineMessage({ defaultMessage: 'Transactions' }),
  },
  PageOrganizationCommunityCompanyTransactionsMoney: {
    path: '/suite/organizations/:organizationId/community/companies/:companyId/transactions/money',
    title: defineMessage({
      id: 'suite-page-organization-community-company-transactions-title',
      defaultMessage: 'Transactions',
    }),
  },
  PageOrganizationCommunityCreditOptionDetails: {
    path: '/suite/organizations/:organizationId/community/credit_options/:creditOptionId',
    title: defineMessage({ defaultMessage: 'Credit Option' }),
  },
  PageOrganizationCommunityCreditOptionsMain: {
    path: '/suite/organizations/:organizationId/community/credit_options',
    title: defineMessage({ defaultMessage: 'Credit Options' }),
  },
  PageOrganizationCommunityUserCredits: {
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/credits',
    title: defineMessage({ defaultMessage: 'Credits' }),
  },
  PageOrganizationCommunityUserTransactionsCredits: {
    path: '/suite/organizations/:organizationId/community/users/:userSelectedId/transactions/credits',
    title: defineMessage({ defaultMessage: 'Transactions' }),
  },
  PageOrganizationCommunityUserTransactionsMoney: {
    path: '/suite/organizations/:organizationId/community/users/:userSelectedId/transactions/money',
    title: defineMessage({
      id: 'suite-page-organization-community-user-transactions-title',
      defaultMessage: 'Transactions',
    }),
  },
  PageOrganizationMembershipCompanyCredits: {
    path: '/suite/organizations/:organizationId/membership/company/credits',
    query: ['transactionId'],
    title: defineMessage({ defaultMessage: 'Credits' }),
  },
  PageOrganizationMembershipCompanyTransactionsCredits: {
    path: '/suite/organizations/:organizationId/membership/company/transactions/credits',
    title: defineMessage({ defaultMessage: 'Transactions' }),
  },
  PageOrganizationMembershipCompanyTransactionsMoney: {
    path: '/suite/organizations/:organizationId/membership/company/transactions/money',
    title: defineMessage({
      id: 'suite-page-organization-membership-company-transactions-title',
      defaultMessage: 'Transactions',
    }),
  },
  PageOrganizationMembershipUserCredits: {
    path: '/suite/organizations/:organizationId/membership/member/credits',
    query: ['transactionId'],
    title: defineMessage({ defaultMessage: 'Credits' }),
  },
  PageOrganizationMembershipUserTransactionsCredits: {
    path: '/suite/organizations/:organizationId/membership/member/transactions/credits',
    title: defineMessage({ defaultMessage: 'Transactions' }),
  },
  PageOrganizationMembershipUserTransactionsMoney: {
    path: '/suite/organizations/:organizationId/membership/member/transactions/money',
    title: defineMessage({
      id: 'suite-page-organization-membership-user-transactions-title',
      defaultMessage: 'Transactions',
    }),
  },
  ModalOrganizationTransaction: {},
  ModalOrganizationCommunityTransactionCreditsCreate: {},
  ModalOrganizationCreditOptionCreate: {},
  ModalOrganizationCreditOptionEdit: {},
  ModalOrganizationCreditOptionPurchase: {},
} as const satisfies Screens;
