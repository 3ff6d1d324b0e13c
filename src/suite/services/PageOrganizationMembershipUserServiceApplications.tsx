/*
 * Lists the signed-in person's own orders by passing their `userRef` to the list shared with the
 * administrators' pages.
 */
import type { ScreenProps } from '@/navigation/table';
import { useUserRef } from '@/suite/people/useUserRef';
import { ServiceApplications } from './ServiceApplications';

type Props = ScreenProps<'PageOrganizationMembershipUserServiceApplications'>;

/** What the signed-in person has ordered. */
export default function PageOrganizationMembershipUserServiceApplications({ organizationId }: Props) {
  return <ServiceApplications organizationId={organizationId} userRef={useUserRef()} />;
}
