/*
 * Puts together what the shared catalogue pages need in order to work with benefits: the wording,
 * the icon, whether the user is an administrator, and the ways to open, link to and create things.
 * The two open functions serve both taps and the creation modals, so a new category or benefit
 * opens on the same page as one that is tapped. Links and taps name the same screens with the same
 * parameters, and have to be changed together.
 */
import { defineMessages } from 'react-intl';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import type { Catalogue, CatalogueTexts } from '@/suite/catalogue/catalogue';
import { getIsAdmin } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import type { Benefit } from './types';

/**
 * The type lists the texts that the shared pages ask for, so one left out here is a compile error.
 * Where an `id` is given, translations are found by it: the default wording can change, the id
 * can't without losing them.
 */
const texts: CatalogueTexts = defineMessages({
  addCategory: {
    id: 'suite-page-organization-benefits-main-create-category',
    defaultMessage: 'Create Category',
  },
  addFirstCategory: { defaultMessage: 'Create Benefit Category' },
  addOffer: { defaultMessage: 'Create Benefit' },
  categoriesFailed: {
    id: 'suite-page-organization-benefits-main-get-failure',
    defaultMessage: "Couldn't show benefit categories. Check the internet and try again.",
  },
  categoryDeleteText: {
    id: 'alert-confirmation-organization-benefit-category-delete-text',
    defaultMessage:
      'Are you sure you want to delete the category with all of its benefits? This action is irreversible.',
  },
  categoryDeleteTitle: {
    id: 'alert-confirmation-organization-benefit-category-delete-title',
    defaultMessage: 'Delete Benefit Category',
  },
  categoryMissing: {
    id: 'suite-page-organization-benefit-category-main-no-benefits',
    defaultMessage: 'The location has no benefits to display.',
  },
  emptyForAdmins: { defaultMessage: 'Create a benefit for members to easily find and apply for it.' },
  emptyForMembers: { defaultMessage: 'Easily find and apply for benefits.' },
  noCategories: {
    id: 'suite-page-organization-benefits-main-no-benefit-categories-title',
    defaultMessage: 'No Benefit Categories',
  },
  noOffers: {
    id: 'suite-page-organization-benefit-category-main-no-benefits-in-category',
    defaultMessage: 'No Benefits',
  },
  offersFailed: {
    id: 'suite-page-organization-benefit-category-main-get-failure',
    defaultMessage: "Couldn't show benefits. Check the internet and try again.",
  },
});

/** What the shared pages need to know of a location's benefits. */
export function useBenefitCatalogue(organizationId: string): Catalogue<Benefit> {
  const { openModal, openPage } = useScreen();
  // The network is needed for creating categories, which belong to a network; the pages themselves
  // go by the organization.
  const { networkRef } = useOrganization(organizationId);
  // Takes a bare id, since the modal that creates a benefit hands its result over in that form.
  const openBenefit = (benefitId: string) => openPage('PageOrganizationBenefitDetails', { benefitId, organizationId });
  // Takes an object with an `id`, so it can be given a whole category, and can stand as
  // `onCreated` of the category modal without a wrapper.
  const openCategory = ({ id }: { id: string }) =>
    openPage('PageOrganizationBenefitCategoryMain', { benefitCategoryId: id, organizationId });
  // `isAdmin` calls a hook inside this literal. That works because it runs on every render; moved
  // into one of the callbacks or behind a condition, it would break the rules of hooks.
  return {
    addCategory: () => openModal('ModalOrganizationBenefitCategoryCreate', { networkRef, onCreated: openCategory }),
    addOffer: (categoryId) =>
      openModal('ModalOrganizationBenefitCreate', { categoryId, onCreated: openBenefit, organizationId }),
    getCategoryHref: (benefitCategoryId) =>
      getHref('PageOrganizationBenefitCategoryMain', { benefitCategoryId, organizationId }),
    // A benefit 'b3' at organization 'o1' links to the page at
    // `/suite/organizations/o1/benefits/benefit/b3`, and a tap opens that same page.
    getTile: ({ coverUrl, id, subtitle, title }) => ({
      href: getHref('PageOrganizationBenefitDetails', { benefitId: id, organizationId }),
      id,
      imageUrl: coverUrl,
      onTap: () => openBenefit(id),
      subtitle,
      title,
    }),
    icon: 'loyalty',
    isAdmin: useAppSelector((state) => getIsAdmin(state, organizationId)),
    openCategory,
    texts,
  };
}
