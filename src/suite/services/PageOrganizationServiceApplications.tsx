import type { ScreenProps } from '../../navigation/table';
import { useAppSelector } from '../../store/store';
import { useOpenedEvent } from '../../store/useUsageEvents';
import { NoAccess } from '../account/NoAccess';
import { getHasFeatureAccess, getIsAdmin } from '../organizations/selectors';
import { ServiceApplications } from './ServiceApplications';

type Props = ScreenProps<'PageOrganizationServiceApplications'>;

export default function PageOrganizationServiceApplications({ organizationId }: Props) {
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const hasAccess = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'services'));
  useOpenedEvent('AMPLITUDE_EVENT_SERVICE_APPLICATIONS_OPENED', { organizationId });
  return isAdmin && hasAccess ? <ServiceApplications organizationId={organizationId} /> : <NoAccess />;
}
