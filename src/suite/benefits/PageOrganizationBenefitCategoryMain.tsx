/*
 * Feeds the shared CategoryPage with one benefit category. What is shown comes out of the store
 * through benefitSelectors, while the request asks the service for the benefits of that category
 * and tells the page how the asking goes. Deleting is dispatched from here, and editing opens a
 * modal that gets the category as the page hands it back.
 */
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { CategoryPage } from '@/suite/catalogue/CategoryPage';
import { fetchBenefitCategoryDelete, fetchBenefitsByCategoryRefGet } from './requests';
import { benefitSelectors } from './selectors';
import { useBenefitCatalogue } from './useBenefitCatalogue';

/**
 * The same identifiers stand in getBenefitCategoryButtons in bar-buttons.ts, so a change has to be
 * made in both places.
 */
const buttonIds = {
  add: 'NAVBAR_BUTTON_BENEFIT_CATEGORY_BENEFIT_CREATE',
  delete: 'NAVBAR_BUTTON_BENEFIT_CATEGORY_DELETE',
  edit: 'NAVBAR_BUTTON_BENEFIT_CATEGORY_EDIT',
};

type Props = ScreenProps<'PageOrganizationBenefitCategoryMain'>;

export default function PageOrganizationBenefitCategoryMain({ benefitCategoryId, organizationId }: Props) {
  const dispatch = useAppDispatch();
  const { openModal } = useScreen();
  const { getCategoryById, getOffersByCategoryId } = benefitSelectors;
  // Hooks are called inside the props below, so an early return must not be put before this one:
  // React needs the same hooks in the same order on each render.
  return (
    <CategoryPage
      buttonIds={buttonIds}
      catalogue={useBenefitCatalogue(organizationId)}
      category={useAppSelector((state) => getCategoryById(state, benefitCategoryId))}
      categoryId={benefitCategoryId}
      offers={useAppSelector((state) => getOffersByCategoryId(state, organizationId, benefitCategoryId))}
      onDelete={() => dispatch(fetchBenefitCategoryDelete({ benefitCategoryId }))}
      onEdit={(benefitCategory) => openModal('ModalOrganizationBenefitCategoryEdit', { benefitCategory })}
      request={useRequest(fetchBenefitsByCategoryRefGet, { benefitCategoryRef: benefitCategoryId })}
    />
  );
}
