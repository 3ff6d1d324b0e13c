/*
 * Shows one category of the shop with its offers. The shared `CategoryPage` does the drawing, and
 * this page gives it the service side: selectors, requests, button ids and the modal for editing.
 * Category and offers are read from the store, while the request asks the server for the
 * category's services.
 */
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { CategoryPage } from '@/suite/catalogue/CategoryPage';
import { fetchServiceCategoryDelete, fetchServicesByCategoryRefGet } from './requests';
import { serviceSelectors } from './selectors';
import { useServiceCatalogue } from './useServiceCatalogue';

const buttonIds = {
  add: 'NAVBAR_BUTTON_SERVICE_CATEGORY_SERVICE_CREATE',
  delete: 'NAVBAR_BUTTON_SERVICE_CATEGORY_DELETE',
  edit: 'NAVBAR_BUTTON_SERVICE_CATEGORY_EDIT',
};

type Props = ScreenProps<'PageOrganizationServiceCategoryMain'>;

export default function PageOrganizationServiceCategoryMain({ serviceCategoryId, organizationId }: Props) {
  const dispatch = useAppDispatch();
  const { openModal } = useScreen();
  // The category is found by its id alone, but the offers also need the organization.
  const { getCategoryById, getOffersByCategoryId } = serviceSelectors;
  // Three props call hooks in place. They run on each render, as React demands, and must not move
  // under a condition.
  return (
    <CategoryPage
      buttonIds={buttonIds}
      catalogue={useServiceCatalogue(organizationId)}
      category={useAppSelector((state) => getCategoryById(state, serviceCategoryId))}
      categoryId={serviceCategoryId}
      offers={useAppSelector((state) => getOffersByCategoryId(state, organizationId, serviceCategoryId))}
      onDelete={() => dispatch(fetchServiceCategoryDelete({ serviceCategoryId }))}
      onEdit={(serviceCategory) => openModal('ModalOrganizationServiceCategoryEdit', { serviceCategory })}
      request={useRequest(fetchServicesByCategoryRefGet, { serviceCategoryRef: serviceCategoryId })}
    />
  );
}
