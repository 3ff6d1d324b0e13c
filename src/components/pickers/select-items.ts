import type { SelectItem } from '../base/useItemPicker';

/** Items for values that are named by a function. */
export const getSelectItems = <Value extends number | string>(
  values: readonly Value[],
  getLabel: (value: Value) => string | undefined,
): SelectItem<Value>[] => values.map((value) => ({ key: String(value), label: getLabel(value) ?? '', value }));
