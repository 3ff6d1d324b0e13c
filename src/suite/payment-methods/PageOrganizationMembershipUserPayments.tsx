/*
 * Shows the signed-in member's payment page for one location: a way to past transactions and,
 * where the location's gateway offers payment methods, the editable list of them. It only puts
 * together an owner object of requests and ids. SectionSavedMethods takes that object and does the
 * loading, adding and deleting through its hooks. The membership from the store decides whether a
 * default can be chosen and whether a plan protects the current one.
 */
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { isPaymentMethodsAvailable } from '@/suite/payments/gateway';
import { useUserRef } from '@/suite/people/useUserRef';
import { isPlanAssigned } from '@/suite/plans/rules';
import { PaymentsBody } from './PaymentsBody';
import {
  fetchMembershipPaymentMethodSetDefault,
  fetchPaymentMethodDelete,
  fetchUserPaymentMethodsGet,
} from './requests';
import { SectionSavedMethods } from './SectionSavedMethods';

type Props = ScreenProps<'PageOrganizationMembershipUserPayments'>;

/** How the signed-in person pays at a location. */
export default function PageOrganizationMembershipUserPayments({ organizationId }: Props) {
  const { openPage } = useScreen();
  const organization = useOrganization(organizationId);
  const userRef = useUserRef();
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  // Members of the network's other locations have none here, and so no bills either.
  const membershipId = membership?.id;
  // The user id serves as the key, so a change of user mounts a fresh section and drops the lists
  // kept in its state. Without a membership id setDefault stays undefined, which removes both the
  // menu entry for it and the offer made after a first method is added.
  return (
    <PaymentsBody
      historyHref={getHref('PageOrganizationMembershipUserTransactionsMoney', { organizationId })}
      onHistoryTap={() => openPage('PageOrganizationMembershipUserTransactionsMoney', { organizationId })}
    >
      {isPaymentMethodsAvailable(organization) && (
        <SectionSavedMethods
          hasPlan={isPlanAssigned(membership)}
          key={userRef}
          owner={{
            fetchLists: fetchUserPaymentMethodsGet,
            organizationRef: organizationId,
            // The section passes a bare id, while the request takes an object.
            remove: (paymentMethodId) => fetchPaymentMethodDelete({ paymentMethodId }),
            scope: { organizationRef: organizationId, userId: userRef },
            setDefault: membershipId
              ? (paymentMethodId) =>
                  fetchMembershipPaymentMethodSetDefault({ membershipId: String(membershipId), paymentMethodId })
              : undefined,
          }}
        />
      )}
    </PaymentsBody>
  );
}
