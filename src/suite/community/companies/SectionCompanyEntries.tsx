/*
 * Draws the membership section of a company, with rows that lead to its credits, bills and payment
 * methods. The organization decides which rows appear: credits need `creditsEnabled`, bills need
 * billing to be enabled, and payments have no condition. The values beside the labels come from
 * the company itself, with the credits emoji and the debt currencies read from the store.
 */
import { useIntl } from 'react-intl';
import {
  ButtonFullWithIconBill,
  ButtonFullWithIconCard,
  ButtonFullWithIconCredits,
} from '@/components/buttons/ButtonFullWithIcon';
import { IconWarning } from '@/components/icons/IconWarning';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { hasOrganizationBillingEnabled } from '@/suite/organizations/rules';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { displayDebt, getDebtCurrencies, useDebtBills } from '@/suite/payments/debts';
import { displayCredits } from '@/suite/payments/money';
import { displayMask } from '@/suite/payments/payment-methods';
import type { Company } from './types';

interface Props {
  company: Company;
  organization: Organization;
}

/** The doors to the company's credits, bills and payment methods. */
export function SectionCompanyEntries({ company, organization }: Props) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // The link and the tap of a row share these ids, so both lead to the same company's page.
  const ids = { companyId: company.id, organizationId: organization.id };
  // Goes into the text of the bills row together with the company's total balance.
  const debtCurrencies = useAppSelector(getDebtCurrencies);
  // Runs on every render, even when the bills row is hidden, because a hook can't stand behind a
  // condition. Below it, the credits and bills rows carry a bottom border without checking their
  // position, since the payments row always follows them. A missing or null credits balance is
  // displayed as 0.
  useDebtBills({ companyId: company.id }, company.billBalanceTotal);
  return (
    <SectionGroup header={intl.formatMessage({ defaultMessage: 'Membership' })}>
      {organization.creditsEnabled && (
        <ButtonFullWithIconCredits
          href={getHref('PageOrganizationCommunityCompanyCredits', ids)}
          isBorderBottom
          label={intl.formatMessage({ defaultMessage: 'Credits' })}
          onTap={() => openPage('PageOrganizationCommunityCompanyCredits', ids)}
          value={displayCredits(company.creditsBalance ?? 0, creditsEmoji, intl.locale)}
        />
      )}
      {hasOrganizationBillingEnabled(organization) && (
        <ButtonFullWithIconBill
          href={getHref('PageOrganizationCommunityCompanyBills', ids)}
          isBorderBottom
          label={intl.formatMessage({ defaultMessage: 'Bills' })}
          onTap={() => openPage('PageOrganizationCommunityCompanyBills', ids)}
          renderIconCustom={company.billAutoChargeFailed ? ({ size }) => <IconWarning size={size} /> : undefined}
          value={displayDebt(
            { debtCurrencies, intl, organization },
            { balance: company.billBalanceTotal, id: company.id },
          )}
        />
      )}
      <ButtonFullWithIconCard
        href={getHref('PageOrganizationCommunityCompanyPayments', ids)}
        label={intl.formatMessage({ defaultMessage: 'Payments' })}
        onTap={() => openPage('PageOrganizationCommunityCompanyPayments', ids)}
        value={displayMask(company)}
      />
    </SectionGroup>
  );
}
