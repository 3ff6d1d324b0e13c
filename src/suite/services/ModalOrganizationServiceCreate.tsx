/*
 * Creates a service from the form's draft, then closes and gives its id to the opener.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { ServiceForm } from './form/ServiceForm';
import { fetchServiceCreate } from './requests';
import type { ServiceDraft } from './types';

interface Props {
  categoryId?: string;
  onCreated: (serviceId: string) => void;
  organizationId: string;
}

/**
 * What is left in `form` is `categoryId` and `organizationId`, which go to the form as they are.
 */
export default function ModalOrganizationServiceCreate({ onCreated, ...form }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const create = async (draft: ServiceDraft) => {
    const { service } = await dispatch(fetchServiceCreate({ service: draft }));
    await close(() => onCreated(service.id));
  };
  return <ServiceForm {...form} onSubmit={create} />;
}
