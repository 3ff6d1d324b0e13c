import { useScreen } from '../../navigation/useScreen';
import { useAppDispatch } from '../../store/store';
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
  const save = async (_: ServiceDraft, changes: Partial<ServiceDraft>) => {
    await dispatch(fetchServiceUpdate({ serviceId: service.id, changes }));
    await close();
  };
  return <ServiceForm service={service} onSubmit={save} organizationId={organizationId} />;
}
