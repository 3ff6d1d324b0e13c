/*
 * Holds the draft of one bill line while it is being typed and draws the inputs for it. The hook
 * keeps the price as text, just as typed, and turns it into a number on submit. The component owns
 * no draft itself: it reads and changes the one in the `form` passed to it, so a caller has to run
 * the hook and hand its result down. Name and price have rules in the form, while the quantity is
 * bounded by its stepper.
 */
import { useIntl } from 'react-intl';
import { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { ListItemStepper } from '@/components/list-items/ListItemStepper';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputText } from '@/components/sections/SectionGroupInputText';
import { getCurrencySymbolByCurrencyCode, hasCurrencyThousandths } from '@/suite/payments/currencies';
import { getTaxNote } from '@/suite/payments/taxes';
import type { Edit } from '@/utils/changes';
import { isFilled, isNumberZeroOrMore, parseNumberFromString } from '@/utils/checks';
import type { BillItem } from '../types';

type Line = Pick<BillItem, 'amount' | 'description' | 'quantity'>;

/**
 * A price of 12.5 starts as the text "12.5", and a missing description as an empty string, so both
 * inputs begin with text. The quantity stays a number throughout.
 */
export function useBillItemForm({ amount, description, quantity }: Line) {
  const form = useForm({
    initial: { amount: String(amount), description: description ?? '', quantity },
    rules: { amount: isNumberZeroOrMore, description: isFilled },
  });
  // Spread first, so that the `submit` below takes precedence over a member of the same name in
  // the form.
  return {
    ...form,
    // Text that gives no number becomes 0 here, which keeps `amount` the number that `Line`
    // demands.
    submit: (send: (line: Line, edit: Edit<Line>) => unknown) =>
      form.submitAs((values): Line => ({ ...values, amount: parseNumberFromString(values.amount) ?? 0 }), send),
  };
}

interface Props {
  currencyCode: string;
  form: ReturnType<typeof useBillItemForm>;
  /**
   * Puts the focus on the name at once; left out, it counts as false.
   */
  isNew?: boolean;
  /** The tax that comes on top of the price. */
  taxRate?: number | null;
}

/** What an administrator writes on a bill: what for, for how much, and how many. */
export function BillItemFields({ currencyCode, form, isNew = false, taxRate }: Props) {
  const intl = useIntl();
  const name = intl.formatMessage({ id: 'name-title', defaultMessage: 'Name' });
  // Both taps below count from this value: at 3, minus writes 2 and plus writes 4. The handlers
  // don't clamp; the lower bound of 1 is given to the stepper as `valueMin`.
  const { quantity } = form.values;
  return (
    <>
      <SectionGroup>
        <ListItemInputText
          {...form.input('description')}
          autoCapitalize="sentences"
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
        iconLeftNameAndroid="payment"
        isRequired
        label={intl.formatMessage(
          { defaultMessage: 'Unit Price, {currencySymbol}' },
          { currencySymbol: getCurrencySymbolByCurrencyCode({ currencyCode, intl }) },
        )}
        textErrorAndroid={intl.formatMessage({
          id: 'suite-modal-organization-bill-item-amount-error',
          defaultMessage: 'Type a valid amount.',
        })}
        textHelper={typeof taxRate === 'number' && getTaxNote(intl, taxRate)}
        type="number"
      />
      <SectionGroup>
        <ListItemStepper
          isDisabled={form.isBusy}
          label={intl.formatMessage({ defaultMessage: 'Quantity' })}
          onMinusTap={() => form.change({ quantity: quantity - 1 })}
          onPlusTap={() => form.change({ quantity: quantity + 1 })}
          value={quantity}
          valueMin={1}
        />
      </SectionGroup>
    </>
  );
}
