/*
 * Adapts a location's shop to the shared catalogue pages, which it gives texts, links, tiles and
 * ways to open or add something. Everything is bound to one `organizationId`, so the pages pass
 * nothing but the id of a category or a product. Creating something ends on its own page, because
 * the functions that open pages also serve as `onCreated` callbacks.
 */
import { defineMessages, useIntl } from 'react-intl';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import type { Catalogue, CatalogueTexts } from '@/suite/catalogue/catalogue';
import { getCreditsEmoji, getIsAdmin } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { getServicePricesValue } from './prices';
import type { Service } from './types';

/**
 * Typed as `CatalogueTexts`, so a text that the shared pages require can't be left out unnoticed.
 */
const texts: CatalogueTexts = defineMessages({
  addCategory: {
    id: 'suite-page-organization-services-main-create-category',
    defaultMessage: 'Create Category',
  },
  addFirstCategory: { defaultMessage: 'Create Product Category' },
  addOffer: { defaultMessage: 'Add Product' },
  categoriesFailed: { defaultMessage: "Couldn't show product categories. Check the internet and try again." },
  categoryDeleteText: {
    defaultMessage:
      'Are you sure you want to delete the category with all of its products? This action is irreversible.',
  },
  categoryDeleteTitle: { defaultMessage: 'Delete Product Category' },
  categoryMissing: { defaultMessage: 'The location has no products to display.' },
  emptyForAdmins: { defaultMessage: 'Add a product for members to easily find and buy it.' },
  emptyForMembers: { defaultMessage: 'Easily find and buy products.' },
  noCategories: { defaultMessage: 'No Product Categories' },
  noOffers: { defaultMessage: 'No Products' },
  offersFailed: { defaultMessage: "Couldn't show products. Check the internet and try again." },
});

/** What the shared pages need to know of a location's shop. */
export function useServiceCatalogue(organizationId: string): Catalogue<Service> {
  const intl = useIntl();
  const { openModal, openPage } = useScreen();
  const organization = useOrganization(organizationId);
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organizationId));
  const { networkRef } = organization;
  const openService = (serviceId: string) => openPage('PageOrganizationServiceDetails', { organizationId, serviceId });
  // Takes an object with an id, unlike `openService`, which takes the bare id. Each has the form
  // that its callers hand over, so the two can't be swapped.
  const openCategory = ({ id }: { id: string }) =>
    openPage('PageOrganizationServiceCategoryMain', { organizationId, serviceCategoryId: id });
  // A hook is still called inside this object, for `isAdmin`. An early return above it would
  // change the order of hooks between renders, which React forbids.
  return {
    addCategory: () => openModal('ModalOrganizationServiceCategoryCreate', { networkRef, onCreated: openCategory }),
    // The category in which the button was tapped goes along to the dialog.
    addOffer: (categoryId) =>
      openModal('ModalOrganizationServiceCreate', { categoryId, onCreated: openService, organizationId }),
    getCategoryHref: (serviceCategoryId) =>
      getHref('PageOrganizationServiceCategoryMain', { organizationId, serviceCategoryId }),
    // `href` and `onTap` must lead to the same product; both are built from `service.id`.
    getTile: (service) => ({
      href: getHref('PageOrganizationServiceDetails', { organizationId, serviceId: service.id }),
      id: service.id,
      imageUrl: service.coverUrl,
      onTap: () => openService(service.id),
      subtitle: getServicePricesValue({ creditsEmoji, intl, organization }, service),
      title: service.title,
    }),
    icon: 'work-outline',
    isAdmin: useAppSelector((state) => getIsAdmin(state, organizationId)),
    openCategory,
    texts,
  };
}
