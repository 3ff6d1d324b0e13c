/*
 * Wraps a `ChoiceRow` so that a tap reports the row's `id` with the opposite of `isChecked`; the
 * state stays with the caller.
 */
import { ChoiceRow } from '../base/ChoiceRow';
import type { RowProps } from './row-props';

export interface ListItemCheckboxProps extends RowProps {
  isChecked?: boolean;
  onChange?: (id: string, isChecked: boolean) => void;
}

/** One of several choices that may be made together. */
export function ListItemCheckbox({ onChange, onTap, ...rest }: ListItemCheckboxProps) {
  return (
    <ChoiceRow
      {...rest}
      kind="checkbox"
      onTap={(event) => {
        onTap?.(event);
        // An undefined `isChecked` counts as unchecked, so its tap reports true.
        onChange?.(rest.id ?? '', !rest.isChecked);
      }}
    />
  );
}
