/*
 * Shows the applications of a whole location; no `userRef` is passed, so the list isn't narrowed
 * to one person.
 */
import type { ScreenProps } from '@/navigation/table';
import { BenefitApplications } from './BenefitApplications';

type Props = ScreenProps<'PageOrganizationBenefitApplications'>;

export default function PageOrganizationBenefitApplications({ organizationId }: Props) {
  return <BenefitApplications organizationId={organizationId} />;
}
