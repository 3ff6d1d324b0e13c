/*
 * Holds the form shared by adding and editing an alternative currency: a switch for automatic
 * updates and a field for the rate. The parent gives the initial values, the save button and the
 * row for the currency, which gets the form and so can change its values. The known rate is looked
 * up by the form's current currency, so it follows each choice. On saving, the typed text becomes
 * a number, and `onSubmit` gets it along with the edit.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { ListItemSwitch } from '@/components/list-items/ListItemSwitch';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import type { BarButton } from '@/components/nav-bars/ScreenFrame';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { Edit } from '@/utils/changes';
import { isNumberAboveZero, parseNumberFromString } from '@/utils/checks';
import { getCurrencySymbolByCurrencyCode } from '../currencies';
import type { AltCurrency } from '../types';
import type { CurrencyRate } from './requests';

export interface RateValues {
  currencyCode: string;
  /** As it is typed. */
  exchangeRate: string;
  isAutoUpdate: boolean;
}

/** A currency without a known rate starts with none: the former one's would convert its bills wrongly. */
export const getRateValues = ({ currencyCode, exchangeRate }: CurrencyRate): RateValues => ({
  currencyCode,
  exchangeRate: exchangeRate ? String(exchangeRate) : '',
  isAutoUpdate: Boolean(exchangeRate),
});

/**
 * This is what leaves the form: the rate is a number here, while `RateValues` holds it as text.
 */
type Rate = Pick<AltCurrency, 'currencyCode' | 'exchangeRate' | 'isAutoUpdate'>;

interface Props {
  /** Below the top of the form; it may choose among the currencies. */
  children: (form: ReturnType<typeof useForm<RateValues>>) => ReactNode;
  getSaveButton: (save: () => void, canSave: boolean) => BarButton;
  initial: RateValues;
  onSubmit: (rate: Rate, edit: Edit<Rate>) => Promise<void>;
  organization: { currencyCode: string };
  rates: readonly CurrencyRate[];
}

/** By which rate a location's bills are converted: the service's own, which it keeps up to date, or a typed one. */
export function RateForm({ children, getSaveButton, initial, onSubmit, organization, rates }: Props) {
  const intl = useIntl();
  // The text is checked only while automatic updates are off. With them on, even an empty field
  // passes, because the known rate is sent in its place.
  const form = useForm<RateValues>({
    initial,
    rules: { exchangeRate: (text, { isAutoUpdate }) => isAutoUpdate || isNumberAboveZero(text) },
  });
  const { currencyCode, isAutoUpdate } = form.values;
  // A rate of `null` becomes undefined here, like that of a currency missing from the list. In
  // both cases the switch is disabled and the footer says so.
  const rate = rates.find((known) => known.currencyCode === currencyCode)?.exchangeRate ?? undefined;
  const save = () =>
    form.submitAs((values): Rate => {
      const typed = parseNumberFromString(values.exchangeRate) ?? 0;
      // The known rate wins while automatic updates are on. With a known rate of 1.17 and 1.02 in
      // the field, the result is 1.17 with the switch on and 1.02 with it off. If no rate is
      // known, the typed one is used in either case.
      return { ...values, exchangeRate: (values.isAutoUpdate ? rate : undefined) ?? typed };
    }, onSubmit);
  const getSymbol = (code: string) => getCurrencySymbolByCurrencyCode({ currencyCode: code, intl });
  // The location's own currency is the one converted from. The label puts the chosen currency
  // first, as in `{currencyTo}/{currencyFrom}`.
  const symbols = { currencyFrom: getSymbol(organization.currencyCode), currencyTo: getSymbol(currencyCode) };
  const field = form.input('exchangeRate');
  // Turning the switch either way writes the known rate into the field, so whoever turns it off
  // starts typing from that rate.
  const autoUpdate = form.toggle('isAutoUpdate');
  return (
    <>
      <NavBarForModals rightButtons={[getSaveButton(save, form.canSubmit)]} />
      <ModalBodyScrollView>
        <SectionGroup
          footer={
            rate
              ? intl.formatMessage({
                  defaultMessage: 'Exchange rates are updated automatically based on trusted data sources.',
                })
              : intl.formatMessage({ defaultMessage: 'This currency does not support autoupdate.' })
          }
        >
          {children(form)}
          <ListItemSwitch
            {...autoUpdate}
            isDisabled={autoUpdate.isDisabled || !rate}
            isPaddingLeftAndroid
            label={intl.formatMessage({ defaultMessage: 'Autoupdate Rate' })}
            onChange={(isChecked) => form.change({ exchangeRate: String(rate ?? ''), isAutoUpdate: isChecked })}
          />
        </SectionGroup>
        <SectionGroup>
          <ListItemInputText
            {...field}
            hasThousandths
            iconLeftNameAndroid="payment"
            isDisabled={field.isDisabled || isAutoUpdate}
            isRequired={!isAutoUpdate}
            label={intl.formatMessage({ defaultMessage: 'Exchange Rate, {currencyTo}/{currencyFrom}' }, symbols)}
            placeholder={symbols.currencyTo}
            textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a valid exchange rate.' })}
            type="number"
          />
        </SectionGroup>
      </ModalBodyScrollView>
    </>
  );
}
