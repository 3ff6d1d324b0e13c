/*
 * Shows the signed-in person's own credits at a location, provided that the membership passes a
 * permission check and the location uses credits. The membership is read from the store, and a
 * request fetches it anew. The body shared with the company's page draws the rest.
 */
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import type { ScreenProps } from '@/navigation/table';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { NoAccess } from '@/suite/account/NoAccess';
import { fetchMembershipGet } from '@/suite/community/requests';
import { isMembershipUserCreditsPermission } from '@/suite/organizations/membership-rules';
import { getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { CreditsBody } from './CreditsBody';

type Props = ScreenProps<'PageOrganizationMembershipUserCredits'>;

/** The signed-in person's own credits at a location. */
export default function PageOrganizationMembershipUserCredits({ organizationId, transactionId }: Props) {
  const intl = useIntl();
  const organization = useOrganization(organizationId);
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  // Permission and id in one: the id is set only if the check allows it, so the request, the
  // access and the owner below all depend on the same decision.
  const membershipId = isMembershipUserCreditsPermission({ membership }) ? membership?.id : undefined;
  // Has to stand above the early returns, as hooks must run in the same order on each render.
  // Without permission it gets undefined in place of an id to ask for.
  const request = useRequest(fetchMembershipGet, membershipId ? { membershipId } : undefined);
  // An id implies a membership, but the compiler can't conclude that, so both are checked.
  if (!membership || !membershipId) return <NoAccess />;
  // Comes after the check of access, so somebody without access isn't told whether the location
  // uses credits.
  if (!organization.creditsEnabled) {
    return (
      <PageBodyError
        text={intl.formatMessage({
          id: 'suite-page-organization-membership-user-credits-error-credit-system-off',
          defaultMessage: 'The location`s credit system is disabled.',
        })}
      />
    );
  }
  return (
    <CreditsBody
      balances={membership}
      getLapseText={(values) =>
        intl.formatMessage(
          {
            id: 'suite-page-organization-membership-user-credits-expire',
            defaultMessage: '{pointsExpiring} expire on {date}.',
          },
          values,
        )
      }
      historyPage="PageOrganizationMembershipUserTransactionsCredits"
      organization={organization}
      owner={{ membershipRefOwner: membershipId }}
      request={request}
      transactionId={transactionId}
    />
  );
}
