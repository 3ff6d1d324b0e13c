import type { ReactNode } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import { ModalBodyScrollView } from '../../../components/bodies/ModalBodyScrollView';
import { useForm } from '../../../components/helpers/useForm';
import { ListItemInputText } from '../../../components/list-items/ListItemInputText';
import { ListItemSwitch } from '../../../components/list-items/ListItemSwitch';
import { doneButton } from '../../../components/nav-bars/bar-buttons';
import { NavBarForModals } from '../../../components/nav-bars/NavBarForPages';
import { SectionGroup } from '../../../components/sections/SectionGroup';
import { SectionGroupInputTextarea } from '../../../components/sections/SectionGroupInputText';
import { useScreen } from '../../../navigation/useScreen';
import { getCurrencySymbolByCurrencyCode } from '../../payments/currencies';
import type { ServiceOption } from '../types';
import { getOption, getOptionValues, optionRules } from './values';

const done = defineMessage({ defaultMessage: 'Done' });

export interface OptionModalProps {
  creditsEmoji: string | null | undefined;
  currencyCode: string;
  onSubmit: (option: ServiceOption) => void;
}

interface Props extends OptionModalProps {
  buttonId: string;
  /** Stands at the foot. */
  children?: ReactNode;
  isNew?: boolean;
  option: ServiceOption;
}

/** What an option is called and what it costs. It is handed back, and saved with its product. */
export function ServiceOptionForm(props: Props) {
  const { buttonId, children, creditsEmoji, currencyCode, isNew = false, onSubmit, option } = props;
  const intl = useIntl();
  const { close } = useScreen();
  const form = useForm({
    initial: getOptionValues(option),
    isFocusKept: true,
    rules: optionRules,
  });
  const save = () =>
    form.submit(async (values) => {
      onSubmit(getOption(values, option));
      await close();
    });
  const name = intl.formatMessage({ id: 'name-title', defaultMessage: 'Name' });
  const description = intl.formatMessage({ defaultMessage: 'Description' });
  const priceCredits = intl.formatMessage({ defaultMessage: 'Price, {pointEmoji}' }, { pointEmoji: creditsEmoji });
  const priceMoney = intl.formatMessage(
    { defaultMessage: 'Price, {currencySymbol}' },
    { currencySymbol: getCurrencySymbolByCurrencyCode({ currencyCode, intl }) },
  );
  const { isCreditsEnabled, isMoneyEnabled } = form.values;
  return (
    <>
      <NavBarForModals rightButtons={[doneButton(buttonId, done, save, form.canSubmit)]} />
      <ModalBodyScrollView>
        <SectionGroup>
          <ListItemInputText
            {...form.input('title')}
            autoFocus={isNew}
            isRequired
            label={name}
            placeholder={name}
            textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label: name })}
          />
        </SectionGroup>
        <SectionGroupInputTextarea {...form.input('description')} label={description} placeholder={description} />
        <SectionGroup header={intl.formatMessage({ defaultMessage: 'Payment' })}>
          <ListItemSwitch
            {...form.toggle('isCreditsEnabled')}
            iconLeftNameAndroid="grade"
            isBorderBottom={isCreditsEnabled}
            label={intl.formatMessage({ defaultMessage: 'Credits' })}
          />
          {isCreditsEnabled && (
            <ListItemInputText
              {...form.input('priceCredits')}
              isPaddingLeftAndroid
              label={priceCredits}
              textErrorAndroid={intl.formatMessage({
                id: 'suite-modal-organization-service-option-create-error-price-credits',
                defaultMessage: 'Type a valid amount in credits.',
              })}
              type="number"
            />
          )}
        </SectionGroup>
        <SectionGroup>
          <ListItemSwitch
            {...form.toggle('isMoneyEnabled')}
            iconLeftNameAndroid="payment"
            isBorderBottom={isMoneyEnabled}
            label={intl.formatMessage({ defaultMessage: 'Money' })}
          />
          {isMoneyEnabled && (
            <ListItemInputText
              {...form.input('priceMoney')}
              isPaddingLeftAndroid
              label={priceMoney}
              textErrorAndroid={intl.formatMessage({
                id: 'suite-modal-organization-service-option-create-error-price-money',
                defaultMessage: 'Type a valid amount.',
              })}
              type="number"
            />
          )}
        </SectionGroup>
        {children}
      </ModalBodyScrollView>
    </>
  );
}
