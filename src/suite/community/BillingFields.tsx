/*
 * Holds the billing part of a form for whoever is billed: the starting values, the fields to send
 * and the inputs between them. A form starts with getBillingValues, BillingFields edits those
 * values, and getBillingFields turns them into what is stored. The form keeps the choice of
 * another currency as a switch plus an id, whereas the record has only the id and a copy of the
 * currency, both null when there is none. Inputs and fields to send depend on the same check of
 * the location, so nothing is sent that couldn't be edited.
 */
import { useIntl } from 'react-intl';
import type { useForm } from '@/components/helpers/useForm';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';
import { hasOrganizationBillingEnabled } from '@/suite/organizations/rules';
import type { Membership, Organization } from '@/suite/organizations/types';
import { getAltCurrencyExchangeRateLabel, getCurrencyLabel } from '@/suite/payments/currencies';
import type { AltCurrency } from '@/suite/payments/types';
import type { Company } from './companies/types';

/** A member or a company, as far as they are billed. */
type Payer = Pick<Company | Membership, 'altCurrency' | 'altCurrencyRef' | 'billAutoPay' | 'billingAddress'>;

/**
 * The id may be set while the switch is off; only the switch says whether another currency
 * applies.
 */
interface BillingValues {
  altCurrencyRef?: string;
  billAutoPay: boolean;
  billingAddress: string;
  hasAltCurrency: boolean;
}

/**
 * Preselects the location's first currency for a payer who has none, but leaves the switch off.
 * With currencies 'a' and 'b' and no reference on the payer, the id is 'a' and hasAltCurrency
 * false; turning the switch on then shows a valid choice at once.
 */
export const getBillingValues = (payer: Payer, organization: Organization): BillingValues => ({
  altCurrencyRef: payer.altCurrencyRef ?? organization.altCurrencies?.[0]?.id,
  billAutoPay: payer.billAutoPay ?? false,
  billingAddress: payer.billingAddress ?? '',
  hasAltCurrency: Boolean(payer.altCurrencyRef),
});

/** As the service keeps them; nothing where the location doesn't bill its members. */
export function getBillingFields<Holder extends Payer>(
  payer: Holder,
  organization: Organization,
  { altCurrencyRef, billAutoPay, billingAddress, hasAltCurrency }: BillingValues,
) {
  // An empty object can be spread into a larger update without touching the payer's stored
  // billing.
  if (!hasOrganizationBillingEnabled(organization)) return {};
  // Plans and bills read the currency's code and rate from the payer, so these go with their id.
  const known = organization.altCurrencies?.find(({ id }) => id === altCurrencyRef);
  // If the location no longer offers the chosen currency, the copy that the payer already holds is
  // kept, so that saving other fields doesn't wipe the code and rate.
  const altCurrency: AltCurrency | Holder['altCurrency'] = known ?? payer.altCurrency;
  // With the switch off both currency fields become null explicitly, which clears an earlier
  // choice; leaving them out would say nothing about it.
  return {
    altCurrency: hasAltCurrency ? altCurrency : null,
    altCurrencyRef: hasAltCurrency ? altCurrencyRef : null,
    billAutoPay,
    billingAddress,
  };
}

interface Props {
  /**
   * Only these parts of the form are needed, and the values are those of BillingValues, so a
   * larger form has to hold them under the same names.
   */
  form: Pick<ReturnType<typeof useForm<BillingValues>>, 'input' | 'select' | 'toggle' | 'values'>;
  organization: Organization;
  /** Says what belongs into the details. */
  textHelper: string;
}

/** How a member or a company is billed, where the location bills its members. */
export function BillingFields({ form, organization, textHelper }: Props) {
  const intl = useIntl();
  const { altCurrencies = [], currencyCode } = organization;
  const details = intl.formatMessage({ defaultMessage: 'Billing Details' });
  // Undefined when the stored id isn't among the location's currencies any more; the select then
  // shows no exchange rate.
  const selected = altCurrencies.find(({ id }) => id === form.values.altCurrencyRef);
  // Has to stay below the hook above, since React needs the same hooks in each render.
  if (!hasOrganizationBillingEnabled(organization)) return null;
  return (
    <>
      <SectionGroupInputTextarea
        {...form.input('billingAddress')}
        header={intl.formatMessage({ defaultMessage: 'Billing' })}
        label={details}
        placeholder={details}
        textHelper={textHelper}
      />
      <SectionGroupSwitch
        {...form.toggle('billAutoPay')}
        label={intl.formatMessage({ defaultMessage: 'Auto-Pay' })}
        textHelper={intl.formatMessage({ defaultMessage: 'Bill payments are collected automatically.' })}
      />
      {altCurrencies.length > 0 && (
        <SectionGroupSwitch
          {...form.toggle('hasAltCurrency')}
          label={intl.formatMessage({ defaultMessage: 'Alternative Currency' })}
          textHelper={intl.formatMessage({
            defaultMessage: 'Amounts are converted into the selected currency when the bill becomes ready for payment.',
          })}
        />
      )}
      {altCurrencies.length > 0 && form.values.hasAltCurrency && (
        <SectionGroupSelect
          {...form.select('altCurrencyRef')}
          iconLeftNameAndroid="account-balance"
          items={altCurrencies.map(({ currencyCode: code, id }) => ({
            key: id,
            label: getCurrencyLabel(code, intl),
            value: id,
          }))}
          label={intl.formatMessage({ defaultMessage: 'Currency' })}
          textHelper={selected && getAltCurrencyExchangeRateLabel(intl, selected, currencyCode)}
        />
      )}
    </>
  );
}
