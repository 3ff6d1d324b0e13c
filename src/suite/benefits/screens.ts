/*
 * Registers the benefit pages and modals under the names that `openPage`, `openModal` and
 * `getHref` are called with. Pages have a path and an `access` list; modals have neither and are
 * opened by name. `as const satisfies Screens` checks the entries against the shared type and
 * still keeps the literal names and paths, which a plain type annotation would widen. A path
 * parameter such as `:benefitId` has to keep the name callers pass, as `useBenefitCatalogue` does.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

export const benefitScreens = {
  PageOrganizationBenefitApplications: {
    access: ['admins', 'benefits'],
    // The import sits in a function, so the module is requested when `load` is called and not when
    // this table is read. The path stays a literal so that a bundler can resolve it.
    load: () => import('./PageOrganizationBenefitApplications'),
    opened: ['AMPLITUDE_EVENT_BENEFIT_APPLICATIONS_OPENED', 'organizationId'],
    path: '/suite/organizations/:organizationId/benefits/applications',
    title: defineMessage({ defaultMessage: 'Benefit Applications' }),
  },
  PageOrganizationBenefitCategoryMain: {
    access: ['benefits'],
    // `/benefits/applications` fits this pattern as well, with 'applications' as the category, so
    // the applications page depends on its fixed segment being preferred. A new fixed segment
    // directly under `/benefits/` has the same need.
    load: () => import('./PageOrganizationBenefitCategoryMain'),
    path: '/suite/organizations/:organizationId/benefits/:benefitCategoryId',
  },
  PageOrganizationBenefitDetails: {
    access: ['benefits'],
    // The extra `benefit` segment keeps the two kinds of id apart: `/benefits/c7` is category
    // 'c7', `/benefits/benefit/b3` is benefit 'b3'. Of the names in `opened`, `networkId` is the
    // one that the path doesn't supply.
    load: () => import('./PageOrganizationBenefitDetails'),
    opened: ['AMPLITUDE_EVENT_BENEFIT_OPEN', 'benefitId', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/benefits/benefit/:benefitId',
    title: defineMessage({ id: 'suite-page-organization-benefit-details-title', defaultMessage: 'Benefit' }),
  },
  PageOrganizationBenefitsMain: {
    access: ['benefits'],
    load: () => import('./PageOrganizationBenefitsMain'),
    opened: ['AMPLITUDE_EVENT_BENEFITS_OPEN', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/benefits',
    title: defineMessage({ defaultMessage: 'Benefits' }),
    hasLargeTitle: true,
  },
  PageOrganizationCommunityUserBenefitApplications: {
    access: ['admins', 'benefits'],
    // The path says whose applications are shown, through `:membershipSelectedId`.
    load: () => import('./PageOrganizationCommunityUserBenefitApplications'),
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/benefit_applications',
    title: defineMessage({ defaultMessage: 'Benefit Applications' }),
  },
  PageOrganizationMembershipUserBenefitApplications: {
    access: ['membership', 'benefits'],
    // The path has no parameter for a member, unlike the community page above; the organization is
    // all it names.
    load: () => import('./PageOrganizationMembershipUserBenefitApplications'),
    path: '/suite/organizations/:organizationId/membership/member/benefit_applications',
    title: defineMessage({ defaultMessage: 'Benefit Applications' }),
  },
  PageOrganizationSettingsBenefits: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsBenefits'),
    path: '/suite/organizations/:organizationId/settings/benefits',
    title: defineMessage({ defaultMessage: 'Benefits' }),
  },
  ModalOrganizationBenefitApplication: {
    isViewOnly: true,
    load: () => import('./ModalOrganizationBenefitApplication'),
    title: defineMessage({ defaultMessage: 'Benefit Application Details' }),
  },
  ModalOrganizationBenefitApply: {
    // Both `ModalOrganizationBenefitApply` and the edit modals lack `isViewOnly`, which sets the
    // application's details apart from the modals that change something.
    load: () => import('./ModalOrganizationBenefitApply'),
    title: defineMessage({ id: 'suite-modal-organization-benefit-apply-title', defaultMessage: 'New Application' }),
  },
  ModalOrganizationBenefitCategoryCreate: {
    load: () => import('./ModalOrganizationBenefitCategoryCreate'),
    title: defineMessage({
      id: 'suite-modal-organization-benefit-category-create-title',
      defaultMessage: 'New Benefit Category',
    }),
  },
  ModalOrganizationBenefitCategoryEdit: {
    load: () => import('./ModalOrganizationBenefitCategoryEdit'),
    title: defineMessage({
      id: 'suite-modal-organization-benefit-category-edit-title',
      defaultMessage: 'Edit Benefit Category',
    }),
  },
  ModalOrganizationBenefitCreate: {
    // The message id is the key that translations are found by, so it has to stay as it is
    // although it says `page` for a modal; the same goes for the edit modal below.
    load: () => import('./ModalOrganizationBenefitCreate'),
    title: defineMessage({ id: 'suite-page-organization-benefit-create-title', defaultMessage: 'New Benefit' }),
  },
  ModalOrganizationBenefitEdit: {
    load: () => import('./ModalOrganizationBenefitEdit'),
    title: defineMessage({ id: 'suite-page-organization-benefit-edit-title', defaultMessage: 'Edit Benefit' }),
  },
  ModalOrganizationBenefitsMainSearchAndroid: {
    guard: 'none',
    // The one modal here without a title, and the one that sets `guard`.
    load: () => import('./ModalOrganizationBenefitsMainSearchAndroid'),
  },
} as const satisfies Screens;
