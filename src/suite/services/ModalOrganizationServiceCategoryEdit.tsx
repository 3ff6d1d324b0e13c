/*
 * Edits a category in the shared form, saves the changes and closes once the request has resolved.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { CategoryForm } from '@/suite/catalogue/CategoryForm';
import type { Category } from '@/suite/catalogue/types';
import type { Edit } from '@/utils/changes';
import { fetchServiceCategoryUpdate } from './requests';
import type { ServiceCategory } from './types';

export default function ModalOrganizationServiceCategoryEdit({
  serviceCategory,
}: {
  serviceCategory: ServiceCategory;
}) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // The form's full values are ignored, since the update takes the `edit` alone. The id and the
  // network come from the category that was passed in, not from the form.
  const save = async (_: unknown, edit: Edit<Category>) => {
    const { id: serviceCategoryId, networkRef } = serviceCategory;
    await dispatch(fetchServiceCategoryUpdate({ edit, networkRef, serviceCategoryId }));
    await close();
  };
  return <CategoryForm buttonId="NAVBAR_BUTTON_SERVICE_CATEGORY_SAVE" category={serviceCategory} onSubmit={save} />;
}
