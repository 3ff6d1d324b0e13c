/*
 * Shows the credits of the company that the signed-in person belongs to at a location. The outer
 * component looks at the membership and the organization and settles on a notice or on the inner
 * component. The inner one requests the company but draws it from the store, then hands it to the
 * body shared with the member's page.
 */
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import type { ScreenProps } from '@/navigation/table';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { CompanyAbsent } from '@/suite/community/companies/CompanyAbsent';
import { fetchCompanyGet } from '@/suite/community/companies/requests';
import { getCompanyById } from '@/suite/community/companies/selectors';
import { getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { CreditsBody } from './CreditsBody';

type Props = ScreenProps<'PageOrganizationMembershipCompanyCredits'>;

/** The credits of the signed-in person's company, for all its members. */
export default function PageOrganizationMembershipCompanyCredits({ organizationId, transactionId }: Props) {
  const intl = useIntl();
  const organization = useOrganization(organizationId);
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  // No membership and a membership without a company end alike. This comes before the check of the
  // credit system, so somebody without a company gets this notice even where credits are off.
  if (!membership?.companyRef) return <CompanyAbsent />;
  if (!organization.creditsEnabled) {
    return (
      <PageBodyError
        text={intl.formatMessage({
          id: 'suite-page-organization-membership-company-credits-error-credit-system-off',
          defaultMessage: 'The location does not use a credit system.',
        })}
      />
    );
  }
  // The key mounts everything afresh when the company changes, so neither the request nor the note
  // of a transaction already shown is carried over to another company.
  return (
    <CompanyCredits
      companyId={membership.companyRef}
      key={membership.companyRef}
      organization={organization}
      transactionId={transactionId}
    />
  );
}

interface CompanyProps extends Pick<Props, 'transactionId'> {
  companyId: string;
  organization: Organization;
}

/**
 * A component of its own, because its request needs a company id and a hook can't follow the early
 * returns above.
 */
function CompanyCredits({ companyId, organization, transactionId }: CompanyProps) {
  const intl = useIntl();
  const company = useAppSelector((state) => getCompanyById(state, companyId));
  const request = useRequest(fetchCompanyGet, { companyId });
  // A company that is already in the store is shown at once, while the request is still running.
  if (!company) return <CompanyAbsent request={request} />;
  return (
    <CreditsBody
      balances={company}
      getLapseText={(values) =>
        intl.formatMessage(
          {
            id: 'suite-page-organization-membership-company-credits-expire',
            defaultMessage: '{pointsExpiring} expire on {date}.',
          },
          values,
        )
      }
      historyPage="PageOrganizationMembershipCompanyTransactionsCredits"
      organization={organization}
      owner={{ companyRef: companyId }}
      request={request}
      transactionId={transactionId}
    />
  );
}
