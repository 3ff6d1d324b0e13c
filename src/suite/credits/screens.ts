/*
 * Lists the screens about credits for the navigation, each under its name with the function that
 * loads it. The pages have a path and say who has access; the modals have neither and so can't be
 * reached by an address of their own. Transaction histories are taken out of one shared module by
 * loadHistory, while each other screen has a module to itself. Loading is put off until a screen's
 * load function is called.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * Only the type of the module is used, so this line loads nothing at runtime. It limits
 * loadHistory to names that the module really exports.
 */
type History = typeof import('./transactions/pages');

/**
 * Gives a load function for one of the histories. They are named exports of a shared module,
 * whereas the other screens are default exports, so the chosen one is wrapped as { default: page }
 * to look the same to the caller. The import stays inside the inner function; outside it, the
 * histories would be loaded together with this table.
 */
const loadHistory =
  <Name extends keyof History>(name: Name) =>
  async (): Promise<{ default: History[Name] }> => ({ default: (await import('./transactions/pages'))[name] });

/**
 * The names are kept as literal types by as const, while satisfies still checks each entry against
 * Screens. The money histories have message ids of their own, which keep their titles apart from
 * the credit histories with the same default text.
 */
export const creditScreens = {
  PageOrganizationCommunityCompanyCredits: {
    access: ['admins'],
    // The module path is written out in full so that a bundler can find it; a path put together
    // from variables could not be split off as reliably.
    load: () => import('./administration/PageOrganizationCommunityCompanyCredits'),
    path: '/suite/organizations/:organizationId/community/companies/:companyId/credits',
    title: defineMessage({ defaultMessage: 'Credits' }),
  },
  PageOrganizationCommunityCompanyTransactionsCredits: {
    access: ['admins'],
    load: loadHistory('PageOrganizationCommunityCompanyTransactionsCredits'),
    path: '/suite/organizations/:organizationId/community/companies/:companyId/transactions/credits',
    title: defineMessage({ defaultMessage: 'Transactions' }),
  },
  PageOrganizationCommunityCompanyTransactionsMoney: {
    access: ['admins'],
    load: loadHistory('PageOrganizationCommunityCompanyTransactionsMoney'),
    path: '/suite/organizations/:organizationId/community/companies/:companyId/transactions/money',
    title: defineMessage({
      id: 'suite-page-organization-community-company-transactions-title',
      defaultMessage: 'Transactions',
    }),
  },
  PageOrganizationCommunityCreditOptionDetails: {
    access: ['admins'],
    load: () => import('./options/PageOrganizationCommunityCreditOptionDetails'),
    path: '/suite/organizations/:organizationId/community/credit_options/:creditOptionId',
    title: defineMessage({ defaultMessage: 'Credit Option' }),
  },
  PageOrganizationCommunityCreditOptionsMain: {
    access: ['admins'],
    // Of the two keys after the event name, organizationId is also in the path, but networkId
    // isn't.
    load: () => import('./options/PageOrganizationCommunityCreditOptionsMain'),
    opened: ['AMPLITUDE_COMMUNITY_CREDIT_OPTIONS_MAIN_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/community/credit_options',
    title: defineMessage({ defaultMessage: 'Credit Options' }),
  },
  PageOrganizationCommunityUserCredits: {
    access: ['admins'],
    // This path takes a membershipSelectedId, while the member's two histories below take a
    // userSelectedId. A link from here to a history has to be given the other id.
    load: () => import('./administration/PageOrganizationCommunityUserCredits'),
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/credits',
    title: defineMessage({ defaultMessage: 'Credits' }),
  },
  PageOrganizationCommunityUserTransactionsCredits: {
    access: ['admins'],
    load: loadHistory('PageOrganizationCommunityUserTransactionsCredits'),
    path: '/suite/organizations/:organizationId/community/users/:userSelectedId/transactions/credits',
    title: defineMessage({ defaultMessage: 'Transactions' }),
  },
  PageOrganizationCommunityUserTransactionsMoney: {
    access: ['admins'],
    load: loadHistory('PageOrganizationCommunityUserTransactionsMoney'),
    path: '/suite/organizations/:organizationId/community/users/:userSelectedId/transactions/money',
    title: defineMessage({
      id: 'suite-page-organization-community-user-transactions-title',
      defaultMessage: 'Transactions',
    }),
  },
  PageOrganizationMembershipCompanyCredits: {
    access: ['membership'],
    // Unlike the admins' page for a company, this path has no companyId, only the organization. A
    // transaction can be named in the query.
    load: () => import('./PageOrganizationMembershipCompanyCredits'),
    path: '/suite/organizations/:organizationId/membership/company/credits',
    query: ['transactionId'],
    title: defineMessage({ defaultMessage: 'Credits' }),
  },
  PageOrganizationMembershipCompanyTransactionsCredits: {
    access: ['membership'],
    load: loadHistory('PageOrganizationMembershipCompanyTransactionsCredits'),
    path: '/suite/organizations/:organizationId/membership/company/transactions/credits',
    title: defineMessage({ defaultMessage: 'Transactions' }),
  },
  PageOrganizationMembershipCompanyTransactionsMoney: {
    access: ['membership'],
    load: loadHistory('PageOrganizationMembershipCompanyTransactionsMoney'),
    path: '/suite/organizations/:organizationId/membership/company/transactions/money',
    title: defineMessage({
      id: 'suite-page-organization-membership-company-transactions-title',
      defaultMessage: 'Transactions',
    }),
  },
  PageOrganizationMembershipUserCredits: {
    access: ['membership'],
    // The path says nothing of which member is meant, whereas the admins' page names the
    // membership.
    load: () => import('./PageOrganizationMembershipUserCredits'),
    path: '/suite/organizations/:organizationId/membership/member/credits',
    query: ['transactionId'],
    title: defineMessage({ defaultMessage: 'Credits' }),
  },
  PageOrganizationMembershipUserTransactionsCredits: {
    access: ['membership'],
    load: loadHistory('PageOrganizationMembershipUserTransactionsCredits'),
    path: '/suite/organizations/:organizationId/membership/member/transactions/credits',
    title: defineMessage({ defaultMessage: 'Transactions' }),
  },
  PageOrganizationMembershipUserTransactionsMoney: {
    access: ['membership'],
    load: loadHistory('PageOrganizationMembershipUserTransactionsMoney'),
    path: '/suite/organizations/:organizationId/membership/member/transactions/money',
    title: defineMessage({
      id: 'suite-page-organization-membership-user-transactions-title',
      defaultMessage: 'Transactions',
    }),
  },
  ModalOrganizationTransaction: {
    isViewOnly: true,
    // The only screen here marked isViewOnly.
    load: () => import('./transactions/ModalOrganizationTransaction'),
    title: defineMessage({ id: 'suite-modal-organization-transaction-title', defaultMessage: 'Transaction Details' }),
  },
  ModalOrganizationCommunityTransactionCreditsCreate: {
    // The one entry without a title, so whoever reads titles from this table has to reckon with
    // undefined.
    load: () => import('./administration/ModalOrganizationCommunityTransactionCreditsCreate'),
  },
  ModalOrganizationCreditOptionCreate: {
    load: () => import('./options/ModalOrganizationCreditOptionCreate'),
    title: defineMessage({ defaultMessage: 'New Credit Option' }),
  },
  ModalOrganizationCreditOptionEdit: {
    load: () => import('./options/ModalOrganizationCreditOptionEdit'),
    title: defineMessage({ defaultMessage: 'Edit Credit Option' }),
  },
  ModalOrganizationCreditOptionPurchase: {
    // This modal takes whole objects as props, namely the package, the organization and the owner
    // of the credits, so whoever opens it must already have them at hand.
    load: () => import('./purchase/ModalOrganizationCreditOptionPurchase'),
    title: defineMessage({ defaultMessage: 'New Purchase' }),
  },
} as const satisfies Screens;
