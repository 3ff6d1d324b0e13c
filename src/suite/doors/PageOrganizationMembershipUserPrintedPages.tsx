/*
 * Shows the signed-in person their own printed pages. The membership comes from the store and,
 * together with the location, decides on access; only then is its id given to the same request
 * that the administrators' page uses. What follows is a chain of early returns whose order
 * matters: no access, loading, failure, no printing account, and at last the rows.
 */
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import type { ScreenProps } from '@/navigation/table';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { NoAccess } from '@/suite/account/NoAccess';
import { isMembershipUserPrintedPagesPermission } from '@/suite/organizations/membership-rules';
import { getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { PrintedPagesRows } from './PrintedPagesRows';
import { fetchMembershipPrintedPages } from './requests';

type Props = ScreenProps<'PageOrganizationMembershipUserPrintedPages'>;

/** What the signed-in person has printed. */
export default function PageOrganizationMembershipUserPrintedPages({ organizationId }: Props) {
  const intl = useIntl();
  const organization = useOrganization(organizationId);
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  const hasAccess = isMembershipUserPrintedPagesPermission({ membership, organization });
  // Without access, or without a membership id, this is undefined and the request gets no
  // arguments. A membership with the id 42 gives the text "42".
  const membershipId = hasAccess && membership?.id ? String(membership.id) : undefined;
  const { answer, isLoading, isRefreshing, refresh } = useRequest(
    fetchMembershipPrintedPages,
    membershipId ? { membershipId } : undefined,
  );

  if (!hasAccess) return <NoAccess />;
  // A refresh counts as loading, so a tap on retry swaps the error for the loader until the new
  // answer is there.
  if (isLoading || isRefreshing) return <PageBodyLoader />;
  // This has to come after the loading check. Before it, a first load that has no answer yet would
  // read as a failure.
  if (!answer) {
    const text = intl.formatMessage({
      defaultMessage: "Couldn't show printed pages. Check the internet and try again.",
    });
    return <PageBodyError onRetry={refresh} text={text} />;
  }
  // Here the request went well and the member just has no login for the printers, so the page
  // explains this and offers no retry.
  if (!answer.printersUserId) {
    return (
      <PageBodyNoData
        text={intl.formatMessage({
          defaultMessage: "You don't have a printing account yet. Ask an administrator to create one.",
        })}
        title={intl.formatMessage({ defaultMessage: 'No Printing Account' })}
      />
    );
  }
  return (
    <PrintedPagesRows
      label={intl.formatMessage({
        id: 'suite-page-organization-membership-user-printed-pages-user-id',
        defaultMessage: 'Sindoh Login',
      })}
      login={answer.printersUserId}
      pages={answer}
      timezoneId={organization.timezoneId}
    />
  );
}
