/*
 * Changes an existing benefit category through the same `CategoryForm` that creates one, here
 * filled by passing `category`. It closes once the update has gone through.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { CategoryForm } from '@/suite/catalogue/CategoryForm';
import type { Category } from '@/suite/catalogue/types';
import type { Edit } from '@/utils/changes';
import { fetchBenefitCategoryUpdate } from './requests';
import type { BenefitCategory } from './types';

export default function ModalOrganizationBenefitCategoryEdit({
  benefitCategory,
}: {
  benefitCategory: BenefitCategory;
}) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // The form passes the full values first and the edit second; only the edit is sent.
  const save = async (_: unknown, edit: Edit<Category>) => {
    // Id and network come from the category that was opened, not from the form, so an edit can't
    // move it to another network.
    const { id: benefitCategoryId, networkRef } = benefitCategory;
    await dispatch(fetchBenefitCategoryUpdate({ benefitCategoryId, edit, networkRef }));
    await close();
  };
  return <CategoryForm buttonId="NAVBAR_BUTTON_BENEFIT_CATEGORY_SAVE" category={benefitCategory} onSubmit={save} />;
}
