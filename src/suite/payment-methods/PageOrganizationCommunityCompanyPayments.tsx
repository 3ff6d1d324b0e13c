/*
 * Fills the shared payments body with a company's Stripe customer and, where the location has
 * payment methods available, the list of its methods. The company comes from the store and isn't
 * requested here, whereas the methods are fetched by the company's id.
 */
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { getCompanyById } from '@/suite/community/companies/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { isPaymentMethodsAvailable } from '@/suite/payments/gateway';
import { PaymentsBody } from './PaymentsBody';
import { fetchCompanyPaymentMethodsGet } from './requests';
import { SectionMethods } from './SectionMethods';
import { SectionStripeCustomer } from './SectionStripeCustomer';

type Props = ScreenProps<'PageOrganizationCommunityCompanyPayments'>;

/** How a company pays, for administrators. */
export default function PageOrganizationCommunityCompanyPayments({ companyId, organizationId }: Props) {
  const { openPage } = useScreen();
  const organization = useOrganization(organizationId);
  // May be undefined, hence the `?.` below: the Stripe section then gets no customer, while the
  // methods still have their id from the props.
  const company = useAppSelector((state) => getCompanyById(state, companyId));
  // Shared by the address and the tap, so both lead to the same history.
  const link = { companyId, organizationId };
  return (
    <PaymentsBody
      historyHref={getHref('PageOrganizationCommunityCompanyTransactionsMoney', link)}
      onHistoryTap={() => openPage('PageOrganizationCommunityCompanyTransactionsMoney', link)}
    >
      <SectionStripeCustomer customer={company?.stripeCustomer} />
      {isPaymentMethodsAvailable(organization) && (
        <SectionMethods fetchLists={fetchCompanyPaymentMethodsGet} scope={{ companyId }} />
      )}
    </PaymentsBody>
  );
}
