import type { ComponentProps } from 'react';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { ListItemSwitch } from '@/components/list-items/ListItemSwitch';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { hasCurrencyThousandths } from './currencies';

interface Props {
  /** Unless the price is in credits. */
  currencyCode?: string;
  header?: string;
  iconLeftNameAndroid: ComponentProps<typeof ListItemSwitch>['iconLeftNameAndroid'];
  /** What a form's `input` gives for the price. */
  input: Omit<ComponentProps<typeof ListItemInputText>, 'label'>;
  label: string;
  /** Names the currency and the unit. */
  labelPrice: string;
  textError: string;
  /** What a form's `toggle` gives. */
  toggle: Pick<ComponentProps<typeof ListItemSwitch>, 'isChecked' | 'isDisabled' | 'onChange'>;
}

/** Whether something can be paid in one way, and at which price. */
export function SectionPriceSwitch(props: Props) {
  const { currencyCode = '', header, iconLeftNameAndroid, input, label, labelPrice, textError, toggle } = props;
  return (
    <SectionGroup header={header}>
      <ListItemSwitch
        {...toggle}
        iconLeftNameAndroid={iconLeftNameAndroid}
        isBorderBottom={toggle.isChecked}
        label={label}
      />
      {toggle.isChecked && (
        <ListItemInputText
          {...input}
          hasThousandths={hasCurrencyThousandths(currencyCode)}
          isPaddingLeftAndroid
          label={labelPrice}
          textErrorAndroid={textError}
          type="number"
        />
      )}
    </SectionGroup>
  );
}
