/*
 * Lists all orders of an organization, as no `userRef` is passed to narrow them.
 */
import type { ScreenProps } from '@/navigation/table';
import { ServiceApplications } from './ServiceApplications';

type Props = ScreenProps<'PageOrganizationServiceApplications'>;

export default function PageOrganizationServiceApplications({ organizationId }: Props) {
  return <ServiceApplications organizationId={organizationId} />;
}
