/*
 * Connects a company to the shared balance screen. The company is read from the store and
 * requested by the same id, and its record serves directly as the balances. Until there is a
 * company, or where the organization has credits turned off, another body takes the screen's
 * place.
 */
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { CompanyAbsent } from '@/suite/community/companies/CompanyAbsent';
import { fetchCompanyGet } from '@/suite/community/companies/requests';
import { getCompanyById } from '@/suite/community/companies/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { BalanceManagement } from './BalanceManagement';

type Props = ScreenProps<'PageOrganizationCommunityCompanyCredits'>;

/** A company's credits, for administrators. */
export default function PageOrganizationCommunityCompanyCredits({ companyId, organizationId }: Props) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const organization = useOrganization(organizationId);
  const company = useAppSelector((state) => getCompanyById(state, companyId));
  const request = useRequest(fetchCompanyGet, { companyId });
  // Comes before the check of the credit system, so a company that isn't there is reported first.
  // The request goes along so that the replacement can tell how the fetch is doing.
  if (!company) return <CompanyAbsent request={request} />;
  if (!organization.creditsEnabled) {
    return (
      <PageBodyError
        text={intl.formatMessage({
          id: 'suite-page-organization-community-company-credits-error-credit-system-off',
          defaultMessage: 'The credit system is disabled.',
        })}
      />
    );
  }
  // Used for both the href and the tap, so the two lead to the same history. Unlike a member's
  // history, this one is found by the same id as the page.
  const link = { companyId, organizationId };
  return (
    <BalanceManagement
      balances={company}
      historyHref={getHref('PageOrganizationCommunityCompanyTransactionsCredits', link)}
      onHistoryTap={() => openPage('PageOrganizationCommunityCompanyTransactionsCredits', link)}
      organization={organization}
      owner={{ companyRef: companyId }}
      permanentText={intl.formatMessage({
        id: 'suite-page-organization-community-company-credits-permanent-desc',
        defaultMessage: "Available until they're spent.",
      })}
    />
  );
}
