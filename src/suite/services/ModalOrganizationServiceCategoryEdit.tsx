import { useScreen } from '../../navigation/useScreen';
import { useAppDispatch } from '../../store/store';
import { CategoryForm } from '../catalogue/CategoryForm';
import { fetchServiceCategoryUpdate } from './requests';
import type { ServiceCategory } from './types';

export default function ModalOrganizationServiceCategoryEdit({
  serviceCategory,
}: {
  serviceCategory: ServiceCategory;
}) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const save = async (title: string) => {
    const { id: serviceCategoryId } = serviceCategory;
    await dispatch(fetchServiceCategoryUpdate({ serviceCategory: { ...serviceCategory, title }, serviceCategoryId }));
    await close();
  };
  return <CategoryForm buttonId="NAVBAR_BUTTON_SERVICE_CATEGORY_SAVE" category={serviceCategory} onSubmit={save} />;
}
