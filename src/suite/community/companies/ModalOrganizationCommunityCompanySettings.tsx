import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '../../../components/bodies/ModalBodyScrollView';
import { useForm } from '../../../components/helpers/useForm';
import { saveButton } from '../../../components/nav-bars/bar-buttons';
import { NavBarForModals } from '../../../components/nav-bars/NavBarForPages';
import { SectionGroupInputTextarea } from '../../../components/sections/SectionGroupInputText';
import { SectionGroupSelect } from '../../../components/sections/SectionGroupSelect';
import { SectionGroupSwitch } from '../../../components/sections/SectionGroupSwitch';
import { useScreen } from '../../../navigation/useScreen';
import { useAppDispatch } from '../../../store/store';
import { isFilled } from '../../../utils/checks';
import { hasOrganizationBillingEnabled } from '../../organizations/rules';
import type { Organization } from '../../organizations/types';
import { getAltCurrencyExchangeRateLabel, getCurrencyLabel } from '../../payments/currencies';
import { CompanyNameField } from './CompanyNameField';
import { fetchCompanyUpdate } from './requests';
import type { Company } from './types';

interface Props {
  company: Company;
  organization: Organization;
}

function useSettingsForm({ company, organization }: Props) {
  return useForm({
    initial: {
      altCurrencyRef: company.altCurrencyRef ?? organization.altCurrencies?.[0]?.id,
      billAutoPay: company.billAutoPay ?? false,
      billingAddress: company.billingAddress ?? '',
      hasAltCurrency: Boolean(company.altCurrencyRef),
      title: company.title,
    },
    rules: { title: isFilled },
  });
}

/** What administrators set: the company's name, and how it is billed where the location bills its members. */
export default function ModalOrganizationCommunityCompanySettings({ company, organization }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const form = useSettingsForm({ company, organization });
  const save = () =>
    form.submit(async ({ altCurrencyRef, hasAltCurrency, ...values }) => {
      // Plans and bills read the currency's code and rate from the company, so these go with their id.
      const altCurrency = hasAltCurrency
        ? (organization.altCurrencies?.find(({ id }) => id === altCurrencyRef) ?? company.altCurrency)
        : null;
      const currency = { altCurrency, altCurrencyRef: hasAltCurrency ? altCurrencyRef : null };
      await dispatch(fetchCompanyUpdate({ company: { ...company, ...values, ...currency } }));
      await close();
    });
  return (
    <>
      <NavBarForModals
        rightButtons={[saveButton('NAVBAR_BUTTON_COMMUNITY_COMPANY_SETTINGS_SAVE', save, form.canSubmit)]}
      />
      <ModalBodyScrollView>
        <CompanyNameField {...form.input('title')} />
        {hasOrganizationBillingEnabled(organization) && <Billing form={form} organization={organization} />}
      </ModalBodyScrollView>
    </>
  );
}

interface BillingProps {
  form: ReturnType<typeof useSettingsForm>;
  organization: Organization;
}

function Billing({ form, organization: { altCurrencies = [], currencyCode } }: BillingProps) {
  const intl = useIntl();
  const details = intl.formatMessage({ defaultMessage: 'Billing Details' });
  const selected = altCurrencies.find(({ id }) => id === form.values.altCurrencyRef);
  return (
    <>
      <SectionGroupInputTextarea
        {...form.input('billingAddress')}
        header={intl.formatMessage({ defaultMessage: 'Billing' })}
        label={details}
        placeholder={details}
        textHelper={intl.formatMessage({
          id: 'suite-page-organization-community-company-settings-billing-address-desc',
          defaultMessage: 'Indicate company name, address, and any other legal information to appear on bills.',
        })}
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
