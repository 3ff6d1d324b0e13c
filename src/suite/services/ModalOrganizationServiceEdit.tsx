/*
 * Edits a service in the same form that creates one, saves the changes and then closes.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Edit } from '@/utils/changes';
import { ServiceForm } from './form/ServiceForm';
import { fetchServiceUpdate } from './requests';
import type { Service, ServiceDraft } from './types';

interface Props {
  service: Service;
  organizationId: string;
}

export default function ModalOrganizationServiceEdit({ service, organizationId }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // The whole draft comes first and is unused; the update is built from `edit` and the id of the
  // service passed in.
  const save = async (_: ServiceDraft, edit: Edit<ServiceDraft>) => {
    await dispatch(fetchServiceUpdate({ edit, serviceId: service.id }));
    await close();
  };
  return <ServiceForm service={service} onSubmit={save} organizationId={organizationId} />;
}
