/*
 * Fills the shared payments body with a member's Stripe customer and, where the location has
 * payment methods available, the list of their methods. The membership is requested on this page
 * but read from the store, and until it is there a placeholder takes the place of the body.
 */
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { MemberAbsent } from '@/suite/community/MemberAbsent';
import { fetchMembershipGet } from '@/suite/community/requests';
import { getMembershipById } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { isPaymentMethodsAvailable } from '@/suite/payments/gateway';
import { PaymentsBody } from './PaymentsBody';
import { fetchMembershipPaymentMethodsGet } from './requests';
import { SectionMethods } from './SectionMethods';
import { SectionStripeCustomer } from './SectionStripeCustomer';

type Props = ScreenProps<'PageOrganizationCommunityUserPayments'>;

/** How a member pays, for administrators. */
export default function PageOrganizationCommunityUserPayments({ membershipSelectedId, organizationId }: Props) {
  const { openPage } = useScreen();
  const organization = useOrganization(organizationId);
  // Read from the store and not from the request's answer, so a membership that is already known
  // shows without waiting.
  const membership = useAppSelector((state) => getMembershipById(state, membershipSelectedId));
  // Stands before the early return because hooks must run in the same order on each render.
  // `MemberAbsent` gets the request as well, to go by its state.
  const request = useRequest(fetchMembershipGet, { membershipId: membershipSelectedId });
  if (!membership) return <MemberAbsent request={request} />;
  // The member's page is known by the membership, their history by the person.
  const link = { organizationId, userSelectedId: membership.userRef };
  // The methods are fetched by the membership's id; the person's id serves the history alone.
  return (
    <PaymentsBody
      historyHref={getHref('PageOrganizationCommunityUserTransactionsMoney', link)}
      onHistoryTap={() => openPage('PageOrganizationCommunityUserTransactionsMoney', link)}
    >
      <SectionStripeCustomer customer={membership.stripeCustomer} />
      {isPaymentMethodsAvailable(organization) && (
        <SectionMethods fetchLists={fetchMembershipPaymentMethodsGet} scope={{ membershipId: membershipSelectedId }} />
      )}
    </PaymentsBody>
  );
}
