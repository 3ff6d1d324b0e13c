/*
 * Creates a benefit category in a network from the title entered in the shared `CategoryForm`,
 * then closes and hands the new category to the opener.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { CategoryForm } from '@/suite/catalogue/CategoryForm';
import { fetchBenefitCategoryCreate } from './requests';
import type { BenefitCategory } from './types';

interface Props {
  networkRef: string;
  onCreated: (benefitCategory: BenefitCategory) => void;
}

export default function ModalOrganizationBenefitCategoryCreate({ networkRef, onCreated }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const create = async ({ title }: { title: string }) => {
    // A rejected request skips `close`, so the modal stays open with what was typed.
    const { benefitCategory } = await dispatch(fetchBenefitCategoryCreate({ benefitCategory: { networkRef, title } }));
    // `onCreated` goes to `close` as a callback, which leaves its timing to the closing; it gets
    // the category from the answer, with the service's id.
    await close(() => onCreated(benefitCategory));
  };
  return <CategoryForm buttonId="NAVBAR_BUTTON_BENEFIT_CATEGORY_CREATE_SAVE" onSubmit={create} />;
}
