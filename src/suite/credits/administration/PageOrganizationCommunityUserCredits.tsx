import { useIntl } from 'react-intl';
import { getHref } from '../../../navigation/links';
import type { ScreenProps } from '../../../navigation/table';
import { useScreen } from '../../../navigation/useScreen';
import { EXCEPTION_USER_NOT_FOUND } from '../../../store/error-types';
import { useAppSelector } from '../../../store/store';
import { useRequest } from '../../../store/useRequest';
import { NoAccess } from '../../account/NoAccess';
import { fetchMembershipGet } from '../../community/requests';
import { RecordAbsent } from '../../organizations/RecordAbsent';
import { getIsAdmin, getMembershipById } from '../../organizations/selectors';
import { useOrganization } from '../../organizations/useOrganization';
import { CreditsOff } from '../CreditsOff';
import { BalanceManagement } from './BalanceManagement';

type Props = ScreenProps<'PageOrganizationCommunityUserCredits'>;

/** A member's credits, for administrators. */
export default function PageOrganizationCommunityUserCredits({ membershipSelectedId, organizationId }: Props) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const organization = useOrganization(organizationId);
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const membership = useAppSelector((state) => getMembershipById(state, membershipSelectedId));
  const request = useRequest(fetchMembershipGet, isAdmin ? { membershipId: membershipSelectedId } : undefined);
  if (!isAdmin) return <NoAccess />;
  if (!membership) {
    return (
      <RecordAbsent
        request={request}
        textMissing={intl.formatMessage({
          defaultMessage: 'This member may not exist or may have been removed.',
        })}
        typeMissing={EXCEPTION_USER_NOT_FOUND}
      />
    );
  }
  if (!organization.creditsEnabled) return <CreditsOff />;
  // The page is known by the membership, the history by the person.
  const link = { organizationId, userSelectedId: membership.userRef };
  return (
    <BalanceManagement
      balances={membership}
      historyHref={getHref('PageOrganizationCommunityUserTransactionsCredits', link)}
      onHistoryTap={() => openPage('PageOrganizationCommunityUserTransactionsCredits', link)}
      organization={organization}
      owner={{ membershipRefOwner: membershipSelectedId }}
      permanentText={intl.formatMessage({
        id: 'suite-page-organization-community-user-credits-permanent-desc',
        defaultMessage: "Available until they're spent.",
      })}
    />
  );
}
