/*
 * Connects a member to the shared balance screen. The membership is read from the store and
 * requested by the same id, and its record serves directly as the balances. Credits are given to
 * or taken from the membership, which is named as the owner.
 */
import { useIntl } from 'react-intl';
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { MemberAbsent } from '@/suite/community/MemberAbsent';
import { fetchMembershipGet } from '@/suite/community/requests';
import { getMembershipById } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { CreditsOff } from '../CreditsOff';
import { BalanceManagement } from './BalanceManagement';

type Props = ScreenProps<'PageOrganizationCommunityUserCredits'>;

/** A member's credits, for administrators. */
export default function PageOrganizationCommunityUserCredits({ membershipSelectedId, organizationId }: Props) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const organization = useOrganization(organizationId);
  const membership = useAppSelector((state) => getMembershipById(state, membershipSelectedId));
  const request = useRequest(fetchMembershipGet, { membershipId: membershipSelectedId });
  // Has to come before the link below, which reads the person's reference from the membership.
  if (!membership) return <MemberAbsent request={request} />;
  // Checked on each render, so the balances give way as soon as the organization in the store has
  // credits turned off.
  if (!organization.creditsEnabled) return <CreditsOff />;
  // The page is known by the membership, the history by the person.
  const link = { organizationId, userSelectedId: membership.userRef };
  // The owner holds a membershipRefOwner and no companyRef, which is what makes the modal choose
  // its wording for members.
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
