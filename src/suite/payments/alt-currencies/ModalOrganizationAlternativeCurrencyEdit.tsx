/*
 * Edits the rate of a currency that a location already has; the currency itself is shown as plain
 * text and can't be changed here. The rates are loaded first, since they decide whether automatic
 * updates can be on when the form opens. Saving passes the values before and after to the update
 * request, and then the modal closes.
 */
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import type { Organization } from '@/suite/organizations/types';
import { getCurrencyLabel } from '../currencies';
import type { AltCurrency } from '../types';
import { RateForm } from './RateForm';
import { fetchAltCurrencyUpdate, fetchCurrenciesExchangeRatesGet } from './requests';

interface Props {
  altCurrency: AltCurrency;
  organization: Organization;
}

export default function ModalOrganizationAlternativeCurrencyEdit({ altCurrency, organization }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const {
    answer: rates,
    isLoading,
    isRefreshing,
    refresh,
  } = useRequest(fetchCurrenciesExchangeRatesGet, {
    organizationRef: organization.id,
  });
  if (isLoading || isRefreshing) return <PageBodyLoader />;
  // An empty list is treated as a failure too, so the person can try again.
  if (!rates?.length) {
    return (
      <PageBodyError
        onRetry={refresh}
        text={intl.formatMessage({ defaultMessage: 'Something went wrong. Check internet connection.' })}
      />
    );
  }
  const { currencyCode, exchangeRate, id: altCurrencyId, isAutoUpdate = false } = altCurrency;
  // The service may have lost the rate that it kept up to date: then the last one stays until another is typed.
  const hasRate = rates.some((rate) => rate.currencyCode === currencyCode && rate.exchangeRate);
  return (
    <RateForm
      getSaveButton={(save, canSave) => saveButton('NAVBAR_BUTTON_ALTERNATIVE_CURRENCY_EDIT_SAVE', save, canSave)}
      initial={{ currencyCode, exchangeRate: String(exchangeRate), isAutoUpdate: isAutoUpdate && hasRate }}
      onSubmit={async (_, { after, before }) => {
        // The form may have started with the switch off although the stored currency has it on.
        // With a stored `true` and no known rate, the form holds `false` both before and after,
        // which would look like no change. Putting the stored value into `before` makes it a
        // change from `true` to `false`.
        const edit = { after, before: { ...before, isAutoUpdate } };
        await dispatch(fetchAltCurrencyUpdate({ altCurrencyId, edit, organizationId: organization.id }));
        await close();
      }}
      organization={organization}
      rates={rates}
    >
      {() => (
        <ListItemLabelValue
          iconLeftNameAndroid="account-balance"
          isBorderBottom
          label={intl.formatMessage({ defaultMessage: 'Currency' })}
          value={getCurrencyLabel(currencyCode, intl)}
        />
      )}
    </RateForm>
  );
}
