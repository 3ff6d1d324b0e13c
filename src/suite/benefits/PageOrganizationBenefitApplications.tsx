import type { ScreenProps } from '@/navigation/table';
import { useOpenedEvent } from '@/store/useUsageEvents';
import { BenefitApplications } from './BenefitApplications';

type Props = ScreenProps<'PageOrganizationBenefitApplications'>;

export default function PageOrganizationBenefitApplications({ organizationId }: Props) {
  useOpenedEvent('AMPLITUDE_EVENT_BENEFIT_APPLICATIONS_OPENED', { organizationId });
  return <BenefitApplications organizationId={organizationId} />;
}
