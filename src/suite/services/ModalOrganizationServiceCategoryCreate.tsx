/*
 * Creates a category in a network from the shared category form, then closes and hands the new
 * category to the opener.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { CategoryForm } from '@/suite/catalogue/CategoryForm';
import { fetchServiceCategoryCreate } from './requests';
import type { ServiceCategory } from './types';

interface Props {
  networkRef: string;
  onCreated: (serviceCategory: ServiceCategory) => void;
}

export default function ModalOrganizationServiceCategoryCreate({ networkRef, onCreated }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const create = async ({ title }: { title: string }) => {
    const { serviceCategory } = await dispatch(fetchServiceCategoryCreate({ serviceCategory: { networkRef, title } }));
    // Runs only after the request has resolved: a rejected one skips this line, so the modal isn't
    // closed and `onCreated` isn't called.
    await close(() => onCreated(serviceCategory));
  };
  return <CategoryForm buttonId="NAVBAR_BUTTON_SERVICE_CATEGORY_CREATE_SAVE" onSubmit={create} />;
}
