import type { ScreenProps } from '../../navigation/table';
import { useAppSelector } from '../../store/store';
import { useOpenedEvent } from '../../store/useUsageEvents';
import { NoAccess } from '../account/NoAccess';
import { getHasFeatureAccess, getIsAdmin } from '../organizations/selectors';
import { BenefitApplications } from './BenefitApplications';

type Props = ScreenProps<'PageOrganizationBenefitApplications'>;

export default function PageOrganizationBenefitApplications({ organizationId }: Props) {
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const hasAccess = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'benefits'));
  useOpenedEvent('AMPLITUDE_EVENT_BENEFIT_APPLICATIONS_OPENED', { organizationId });
  return isAdmin && hasAccess ? <BenefitApplications organizationId={organizationId} /> : <NoAccess />;
}
