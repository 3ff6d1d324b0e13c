import { useScreen } from '../../navigation/useScreen';
import { useAppDispatch } from '../../store/store';
import { CategoryForm } from '../catalogue/CategoryForm';
import { fetchBenefitCategoryUpdate } from './requests';
import type { BenefitCategory } from './types';

export default function ModalOrganizationBenefitCategoryEdit({
  benefitCategory,
}: {
  benefitCategory: BenefitCategory;
}) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const save = async (title: string) => {
    const { id: benefitCategoryId } = benefitCategory;
    await dispatch(fetchBenefitCategoryUpdate({ benefitCategory: { ...benefitCategory, title }, benefitCategoryId }));
    await close();
  };
  return <CategoryForm buttonId="NAVBAR_BUTTON_BENEFIT_CATEGORY_SAVE" category={benefitCategory} onSubmit={save} />;
}
