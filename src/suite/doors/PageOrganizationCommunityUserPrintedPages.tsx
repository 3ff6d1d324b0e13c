import { useIntl } from 'react-intl';
import { PageBodyError } from '../../components/bodies/PageBodyError';
import { PageBodyLoader } from '../../components/bodies/PageBodyLoader';
import type { ScreenProps } from '../../navigation/table';
import { useAppSelector } from '../../store/store';
import { useRequest } from '../../store/useRequest';
import { NoAccess } from '../account/NoAccess';
import { isOrganizationPrintersIntegrationSindoh } from '../organizations/rules';
import { getIsAdmin } from '../organizations/selectors';
import { useOrganization } from '../organizations/useOrganization';
import { PrintedPagesRows } from './PrintedPagesRows';
import { fetchMembershipPrintedPages } from './requests';

type Props = ScreenProps<'PageOrganizationCommunityUserPrintedPages'>;

/** What a member has printed, for those who run the location. */
export default function PageOrganizationCommunityUserPrintedPages({ membershipSelectedId, organizationId }: Props) {
  const intl = useIntl();
  const organization = useOrganization(organizationId);
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const hasAccess = isAdmin && isOrganizationPrintersIntegrationSindoh(organization);
  const { answer, isLoading } = useRequest(
    fetchMembershipPrintedPages,
    hasAccess ? { membershipId: membershipSelectedId } : undefined,
  );

  if (!hasAccess) return <NoAccess />;
  if (isLoading) return <PageBodyLoader />;
  if (!answer) {
    const text = intl.formatMessage({ defaultMessage: 'This member may not exist or may have been removed.' });
    return <PageBodyError text={text} />;
  }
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
