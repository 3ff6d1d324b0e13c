/*
 * Shows the printed pages of one member, picked by the membership id in the props. The location is
 * looked up first, and its printer integration decides whether there is access and whether the
 * request gets a membership id. From there the page ends in one of three ways: no access,
 * MemberAbsent while there is no answer, or the rows that the member's own page uses too.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { useRequest } from '@/store/useRequest';
import { NoAccess } from '@/suite/account/NoAccess';
import { MemberAbsent } from '@/suite/community/MemberAbsent';
import { isOrganizationPrintersIntegrationSindoh } from '@/suite/organizations/rules';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { PrintedPagesRows } from './PrintedPagesRows';
import { fetchMembershipPrintedPages } from './requests';

type Props = ScreenProps<'PageOrganizationCommunityUserPrintedPages'>;

/** What a member has printed, for those who run the location. */
export default function PageOrganizationCommunityUserPrintedPages({ membershipSelectedId, organizationId }: Props) {
  const intl = useIntl();
  const organization = useOrganization(organizationId);
  const hasPrinters = isOrganizationPrintersIntegrationSindoh(organization);
  // Hooks have to run on each render, so the check for printers can't return before this call. It
  // empties the arguments instead, and the page turns people away further down.
  const request = useRequest(
    fetchMembershipPrintedPages,
    hasPrinters ? { membershipId: membershipSelectedId } : undefined,
  );
  const { answer } = request;

  if (!hasPrinters) return <NoAccess />;
  if (!answer) return <MemberAbsent request={request} />;
  return (
    <PrintedPagesRows
      label={intl.formatMessage({
        id: 'suite-page-organization-community-user-printed-pages-user-id',
        defaultMessage: 'Sindoh Login',
      })}
      login={answer.userName}
      pages={answer}
      timezoneId={organization.timezoneId}
    />
  );
}
