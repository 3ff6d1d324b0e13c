/*
 * Edits the name and price of an add-on in a modal, for new ones and existing ones alike; the
 * callers differ in the starting values, the button's id and what they put below the fields. The
 * amount is a number outside and text inside, converted on the way in and on the way out. Done
 * passes both values to `onDone` and closes the modal, and giving the add-on its id is left to the
 * caller.
 */
import type { ReactNode } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { doneButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputText } from '@/components/sections/SectionGroupInputText';
import { useScreen } from '@/navigation/useScreen';
import { getCurrencySymbolByCurrencyCode, hasCurrencyThousandths } from '@/suite/payments/currencies';
import { isFilled, isNumberZeroOrMore, parseNumberFromString } from '@/utils/checks';
import type { PlanAddon } from '../types';

interface Props {
  /** Below the fields. */
  children?: ReactNode;
  /**
   * Decides the symbol in the price's label and whether the input takes thousandths.
   */
  currencyCode: string;
  doneButtonId: string;
  /**
   * A whole add-on fits as well, but only these two values are read, and its id isn't handed back.
   */
  initial: Pick<PlanAddon, 'amount' | 'title'>;
  /**
   * Only puts the focus on the name from the start.
   */
  isNew?: boolean;
  onDone: (addon: Pick<PlanAddon, 'amount' | 'title'>) => void;
}

const done = defineMessage({ defaultMessage: 'Done' });

/** Hands the add-on back to the plan's form, which saves it. */
export function AddonForm({ children, currencyCode, doneButtonId, initial, isNew, onDone }: Props) {
  const intl = useIntl();
  const { close } = useScreen();
  // The input works with text, so an amount of 10 starts as "10". Done stays disabled while the
  // name is empty or the amount isn't a number of zero or more.
  const form = useForm({
    initial: { amount: String(initial.amount), title: initial.title },
    isFocusKept: true,
    rules: { title: isFilled, amount: isNumberZeroOrMore },
  });
  const submit = () =>
    form.submit(async ({ amount, title }) => {
      // Runs before the closing, so the plan's form has the add-on by the time the modal is gone.
      // The fallback is for text that gives no number; a typed 0 is kept as it is.
      onDone({ amount: parseNumberFromString(amount) ?? 0, title });
      await close();
    });
  const name = intl.formatMessage({ id: 'name-title', defaultMessage: 'Name' });
  const currencySymbol = getCurrencySymbolByCurrencyCode({ currencyCode, intl });
  const price = intl.formatMessage({ defaultMessage: 'Price, {currencySymbol}' }, { currencySymbol });
  return (
    <>
      <NavBarForModals rightButtons={[doneButton(doneButtonId, done, submit, form.canSubmit)]} />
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
        <SectionGroupInputText
          {...form.input('amount')}
          hasThousandths={hasCurrencyThousandths(currencyCode)}
          header={intl.formatMessage({ defaultMessage: 'Payment' })}
          isRequired
          label={price}
          placeholder={price}
          textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a valid amount.' })}
          type="number"
        />
        {children}
      </ModalBodyScrollView>
    </>
  );
}
