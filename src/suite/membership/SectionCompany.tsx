/*
 * Lists the company's pages that the person may open, with the current figure beside some of them.
 * Permissions are worked out from the membership and the organization together, and each one
 * either yields an entry or false, which `SectionEntries` leaves out. Debts need more than the
 * company's record: a hook is given the balance to pay, and the currencies it may need are read
 * from the store when the bills entry is written.
 */
import { useIntl } from 'react-intl';
import {
  ButtonFullWithIconBill,
  ButtonFullWithIconCard,
  ButtonFullWithIconCompanyProfile,
  ButtonFullWithIconCredits,
  ButtonFullWithIconPlan,
  ButtonFullWithIconSettings,
} from '@/components/buttons/ButtonFullWithIcon';
import { useAppSelector } from '@/store/store';
import type { Company } from '@/suite/community/companies/types';
import {
  isMembershipCompanyBillsMainPermission,
  isMembershipCompanyPaymentsPermission,
  isMembershipCompanyPlanPermission,
  isMembershipCompanySettingsPermission,
} from '@/suite/organizations/membership-rules';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { MembershipOrNetworkMembership, Organization } from '@/suite/organizations/types';
import { displayDebt, getDebtCurrencies, useDebtBills } from '@/suite/payments/debts';
import { displayCredits } from '@/suite/payments/money';
import { displayMask } from '@/suite/payments/payment-methods';
import { SectionEntries } from './SectionEntries';

interface Props {
  company: Company;
  /**
   * May be undefined; the permission rules take it as it is and decide.
   */
  membership: MembershipOrNetworkMembership | undefined;
  organization: Organization;
}

/** What the person's company has at the location, as far as their part in it lets them see. */
export function SectionCompany({ company, membership, organization }: Props) {
  const intl = useIntl();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  const place = { membership, organization };
  // Used twice, for the debt hook and for the entry, so that both follow the same decision.
  const mayPay = isMembershipCompanyBillsMainPermission(place);
  const debtCurrencies = useAppSelector(getDebtCurrencies);
  // The hook has to be called on every render, so the permission goes into its argument: whoever
  // may not see the bills passes undefined in place of the balance.
  useDebtBills({ companyId: company.id }, mayPay ? company.billBalanceToPay : undefined);
  // The order here is the order on the page. 'Members' has no condition, so the section is never
  // empty. `Boolean` turns an unset `creditsEnabled` into false, as the entries' type allows false
  // but not undefined. With all conditions met there are six entries, as for nora in the tests;
  // leo is left with 'Members' and 'Credits'.
  return (
    <SectionEntries
      entries={[
        {
          Entry: ButtonFullWithIconCompanyProfile,
          label: intl.formatMessage({ id: 'members-company', defaultMessage: 'Members' }),
          page: 'PageOrganizationMembershipCompanyProfile',
        },
        isMembershipCompanyPlanPermission(place) && {
          Entry: ButtonFullWithIconPlan,
          label: intl.formatMessage({ defaultMessage: 'Plan' }),
          page: 'PageOrganizationMembershipCompanyPlan',
        },
        Boolean(organization.creditsEnabled) && {
          Entry: ButtonFullWithIconCredits,
          label: intl.formatMessage({ defaultMessage: 'Credits' }),
          page: 'PageOrganizationMembershipCompanyCredits',
          value: displayCredits(company.creditsBalance ?? 0, creditsEmoji, intl.locale),
        },
        mayPay && {
          Entry: ButtonFullWithIconBill,
          hasWarning: company.billAutoChargeFailed,
          label: intl.formatMessage({ defaultMessage: 'Bills' }),
          page: 'PageOrganizationMembershipCompanyBillsMain',
          value: displayDebt(
            { debtCurrencies, intl, organization },
            { balance: company.billBalanceToPay, id: company.id },
          ),
        },
        isMembershipCompanyPaymentsPermission(place) && {
          Entry: ButtonFullWithIconCard,
          label: intl.formatMessage({ defaultMessage: 'Payments' }),
          page: 'PageOrganizationMembershipCompanyPayments',
          value: displayMask(company),
        },
        isMembershipCompanySettingsPermission(place) && {
          Entry: ButtonFullWithIconSettings,
          label: intl.formatMessage({ defaultMessage: 'Settings' }),
          page: 'PageOrganizationMembershipCompanySettings',
        },
      ]}
      header={company.title}
      organizationId={organization.id}
    />
  );
}
