/*
 * Fits the shared plan section to a company: the company is the plan's holder, and assigning and
 * editing open the company's own modals.
 */
import { useIntl } from 'react-intl';
import { useScreen } from '@/navigation/useScreen';
import type { Organization } from '@/suite/organizations/types';
import { SectionPlan } from '../SectionPlan';
import type { Company } from './types';

interface Props {
  company: Company;
  organization: Organization;
}

export function SectionCompanyPlan({ company, organization }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  // Both modals take the same company and organization, so neither can be opened for a different
  // pair.
  const props = { company, organization };
  return (
    <SectionPlan
      holder={company}
      onAssign={() => openModal('ModalOrganizationCommunityCompanyPlanAssign', props)}
      onEdit={() => openModal('ModalOrganizationCommunityCompanyPlanEdit', props)}
      organization={organization}
      textNone={intl.formatMessage({ defaultMessage: "This company doesn't have a plan." })}
    />
  );
}
