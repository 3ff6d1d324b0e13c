/*
 * Shows the form for the name, description and prices of one option, used by both the create and
 * the update modal. The option is turned into texts and switches by `getOptionValues`, checked by
 * `optionRules` while it is edited, and turned back by `getOption` when the button is tapped. The
 * result goes to `onSubmit` and the modal closes; no request is sent from here.
 */
import type { ReactNode } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { doneButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { useScreen } from '@/navigation/useScreen';
import { getCurrencySymbolByCurrencyCode } from '@/suite/payments/currencies';
import { SectionPriceSwitch } from '@/suite/payments/SectionPriceSwitch';
import type { ServiceOption } from '../types';
import { getOption, getOptionValues, optionRules } from './values';

const done = defineMessage({ defaultMessage: 'Done' });

/**
 * What the opener of either modal has to pass. Emoji and currency only serve the labels of the
 * price fields and aren't written into the option.
 */
export interface OptionModalProps {
  creditsEmoji: string | null | undefined;
  currencyCode: string;
  onSubmit: (option: ServiceOption) => void;
}

interface Props extends OptionModalProps {
  buttonId: string;
  /** Stands at the foot. */
  children?: ReactNode;
  /**
   * Puts the focus on the name at once, as a new option has none yet. When an existing option is
   * opened, nothing asks for the keyboard.
   */
  isNew?: boolean;
  option: ServiceOption;
}

/** What an option is called and what it costs. It is handed back, and saved with its product. */
export function ServiceOptionForm(props: Props) {
  const { buttonId, children, creditsEmoji, currencyCode, isNew = false, onSubmit, option } = props;
  const intl = useIntl();
  const { close } = useScreen();
  // The rules get the other values too, so a price is checked only while its switch is on.
  // Switching credits off therefore makes an unusable credits price acceptable.
  const form = useForm({
    initial: getOptionValues(option),
    isFocusKept: true,
    rules: optionRules,
  });
  const save = () =>
    form.submit(async (values) => {
      // The original `option` goes along because the form holds only part of it: the id and any
      // other field that isn't edited here are carried over from it.
      onSubmit(getOption(values, option));
      // Comes after the result is handed over, and is awaited so that the submission lasts until
      // the closing is done.
      await close();
    });
  // Used as label, as placeholder and inside the error, which in English reads "Type a Name."
  const name = intl.formatMessage({ id: 'name-title', defaultMessage: 'Name' });
  const description = intl.formatMessage({ defaultMessage: 'Description' });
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
        <SectionPriceSwitch
          header={intl.formatMessage({ defaultMessage: 'Payment' })}
          iconLeftNameAndroid="grade"
          input={form.input('priceCredits')}
          label={intl.formatMessage({ defaultMessage: 'Credits' })}
          labelPrice={intl.formatMessage({ defaultMessage: 'Price, {pointEmoji}' }, { pointEmoji: creditsEmoji })}
          textError={intl.formatMessage({
            id: 'suite-modal-organization-service-option-create-error-price-credits',
            defaultMessage: 'Type a valid amount in credits.',
          })}
          toggle={form.toggle('isCreditsEnabled')}
        />
        <SectionPriceSwitch
          currencyCode={currencyCode}
          iconLeftNameAndroid="payment"
          input={form.input('priceMoney')}
          label={intl.formatMessage({ defaultMessage: 'Money' })}
          labelPrice={intl.formatMessage(
            { defaultMessage: 'Price, {currencySymbol}' },
            { currencySymbol: getCurrencySymbolByCurrencyCode({ currencyCode, intl }) },
          )}
          textError={intl.formatMessage({
            id: 'suite-modal-organization-service-option-create-error-price-money',
            defaultMessage: 'Type a valid amount.',
          })}
          toggle={form.toggle('isMoneyEnabled')}
        />
        {children}
      </ModalBodyScrollView>
    </>
  );
}
