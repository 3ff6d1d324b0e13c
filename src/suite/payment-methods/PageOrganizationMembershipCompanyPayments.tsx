/*
 * Shows the payments of the company that the person's membership names, with the saved methods and
 * the ways to delete one or make it the default. Two rules decide what appears: one lets the
 * person onto the page, the other, which also looks at the location, shows the section of methods.
 * The company's id is taken from the membership, so the page doesn't wait for the company itself.
 */
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { NoAccess } from '@/suite/account/NoAccess';
import { CompanyAbsent } from '@/suite/community/companies/CompanyAbsent';
import { fetchCompanyGet } from '@/suite/community/companies/requests';
import { getMembershipCompany } from '@/suite/community/companies/selectors';
import {
  isMembershipCompanyPaymentMethodsPermission,
  isMembershipCompanyPaymentsPermission,
} from '@/suite/organizations/membership-rules';
import { getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { isPlanAssigned } from '@/suite/plans/rules';
import { PaymentsBody } from './PaymentsBody';
import {
  fetchCompanyPaymentMethodDelete,
  fetchCompanyPaymentMethodSetDefault,
  fetchCompanyPaymentMethodsGet,
} from './requests';
import { SectionSavedMethods } from './SectionSavedMethods';

type Props = ScreenProps<'PageOrganizationMembershipCompanyPayments'>;

/** How the signed-in person's company pays, for its managers. */
export default function PageOrganizationMembershipCompanyPayments({ organizationId }: Props) {
  const { openPage } = useScreen();
  const organization = useOrganization(organizationId);
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  // May still be missing when the membership already names a company; only `hasPlan` depends on
  // it.
  const company = useAppSelector((state) => getMembershipCompany(state, organizationId));
  const isManager = isMembershipCompanyPaymentsPermission({ membership });
  // Undefined for whoever isn't a manager, so the request below isn't given a company that they
  // may not manage.
  const companyRef = isManager ? membership?.companyRef : undefined;
  // A hook can't be called under a condition, so undefined parameters stand for having no company
  // to ask for.
  useRequest(fetchCompanyGet, companyRef ? { companyId: companyRef } : undefined);
  // Comes before the check for managers: a person without a company is told about that, and
  // `NoAccess` is left for those who have a company but don't manage its payments.
  if (!membership?.companyRef) return <CompanyAbsent />;
  if (!isManager) return <NoAccess />;
  // A constant keeps the type narrowed by the check above inside the callbacks below, where
  // `membership.companyRef` could be null again for the compiler.
  const companyId = membership.companyRef;
  // The section's `key` is the company's id, so a change of company mounts it anew and no state
  // passes from one company to the other.
  return (
    <PaymentsBody
      historyHref={getHref('PageOrganizationMembershipCompanyTransactionsMoney', { organizationId })}
      onHistoryTap={() => openPage('PageOrganizationMembershipCompanyTransactionsMoney', { organizationId })}
    >
      {isMembershipCompanyPaymentMethodsPermission({ membership, organization }) && (
        <SectionSavedMethods
          // Until the company is known, it may have one.
          hasPlan={!company || isPlanAssigned(company)}
          key={companyId}
          owner={{
            companyRef: companyId,
            fetchLists: fetchCompanyPaymentMethodsGet,
            organizationRef: organizationId,
            // The section hands over just the method's id; the company is bound here, as it is for
            // the default below.
            remove: (paymentMethodId) => fetchCompanyPaymentMethodDelete({ companyId, paymentMethodId }),
            scope: { companyId },
            setDefault: (paymentMethodId) => fetchCompanyPaymentMethodSetDefault({ companyId, paymentMethodId }),
          }}
        />
      )}
    </PaymentsBody>
  );
}
