import type { ScreenProps } from '@/navigation/table';
import { useOpenedEvent } from '@/store/useUsageEvents';
import { ServiceApplications } from './ServiceApplications';

type Props = ScreenProps<'PageOrganizationServiceApplications'>;

export default function PageOrganizationServiceApplications({ organizationId }: Props) {
  useOpenedEvent('AMPLITUDE_EVENT_SERVICE_APPLICATIONS_OPENED', { organizationId });
  return <ServiceApplications organizationId={organizationId} />;
}
