/*
 * Loads the exchange rates for the location, leaves out the currencies that it already uses and
 * lets the person add one of the rest. The form starts with the first currency left, and choosing
 * another replaces its rate and its switch together. Saving sends the new currency with the
 * location's id and then closes the modal.
 */
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { createButton } from '@/components/nav-bars/bar-buttons';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import type { Organization } from '@/suite/organizations/types';
import { getCurrencyLabel } from '../currencies';
import { getRateValues, RateForm } from './RateForm';
import { fetchAltCurrencyCreate, fetchCurrenciesExchangeRatesGet } from './requests';

/** A second currency for a location's bills. */
export default function ModalOrganizationAlternativeCurrencyAdd({ organization }: { organization: Organization }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const { answer, isLoading, isRefreshing, refresh } = useRequest(fetchCurrenciesExchangeRatesGet, {
    organizationRef: organization.id,
  });
  // The form mounts after the rates have come, so its initial values can be taken from them. A
  // retry shows the loader again.
  if (isLoading || isRefreshing) return <PageBodyLoader />;
  if (!answer) {
    return (
      <PageBodyError
        onRetry={refresh}
        text={intl.formatMessage({ defaultMessage: "Couldn't get currencies. Check internet connection." })}
      />
    );
  }
  // The location's main currency counts as taken too. With EUR as the main one and no
  // `altCurrencies`, this is `['EUR']`, and EUR isn't offered.
  const taken = [organization, ...(organization.altCurrencies ?? [])].map(({ currencyCode }) => currencyCode);
  const rates = answer.filter(({ currencyCode }) => !taken.includes(currencyCode));
  const [first] = rates;
  if (!first) return <PageBodyNoData text={intl.formatMessage({ defaultMessage: 'No currencies available' })} />;
  return (
    <RateForm
      getSaveButton={(save, canSave) => createButton('NAVBAR_BUTTON_ALTERNATIVE_CURRENCY_ADD_SAVE', save, canSave)}
      initial={getRateValues(first)}
      onSubmit={async (values) => {
        // Closing waits for the service: if the dispatch rejects, the next line isn't reached and
        // the modal stays open.
        await dispatch(fetchAltCurrencyCreate({ altCurrency: { ...values, organizationRef: organization.id } }));
        await close();
      }}
      organization={organization}
      rates={rates}
    >
      {(form) => (
        <ListItemSelect
          {...form.select('currencyCode')}
          iconLeftNameAndroid="account-balance"
          isBorderBottom
          isSearchBar
          items={rates.map(({ currencyCode }) => ({
            key: currencyCode,
            label: getCurrencyLabel(currencyCode, intl),
            value: currencyCode,
          }))}
          label={intl.formatMessage({ defaultMessage: 'Currency' })}
          onChange={(code) => {
            // The list gives only the code, so the rate is looked up again. Changing the code
            // alone would leave the former currency's rate in the field.
            const rate = rates.find(({ currencyCode }) => currencyCode === code);
            if (rate) form.change(getRateValues(rate));
          }}
        />
      )}
    </RateForm>
  );
}
