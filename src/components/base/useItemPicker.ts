import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { openListDialog } from '../feedback/openListDialog';
import { useScreenFrame } from '../nav-bars/ScreenFrame';

export interface SelectItem<Value> {
  key: string;
  label: string;
  value: Value;
}

export interface ItemPickerOptions<Value> {
  isSearchBar?: boolean;
  /** In the order in which they are offered. */
  items: readonly SelectItem<Value>[];
  /** A small dialog in place of a screen of its own. */
  modeAndroid?: 'dialog';
  onChange: (value: Value) => void;
  /** Draws one choice in place of its label. */
  renderItem?: (item: SelectItem<Value>) => ReactNode;
  selected?: Value;
}

/** Offers the items and reports the one that is picked. */
export function useItemPicker<Value>(
  { items, modeAndroid, onChange, ...rest }: ItemPickerOptions<Value>,
  title: string,
) {
  const intl = useIntl();
  const { openPicker } = useScreenFrame();
  return async () => {
    if (modeAndroid !== 'dialog' || Platform.OS === 'ios') {
      const screen = Platform.OS === 'ios' ? 'PageSelectItemsIOS' : 'ModalSelectItemsAndroid';
      openPicker(screen, { ...rest, items, onChange, titleText: title });
      return;
    }
    const key = await openListDialog({
      items: items.map((item) => ({ id: item.key, label: item.label })),
      labelNegative: intl.formatMessage({ defaultMessage: 'Cancel' }),
      selected: items.find(({ value }) => value === rest.selected)?.key ?? null,
      title,
    });
    const picked = items.find((item) => item.key === key);
    if (picked) onChange(picked.value);
  };
}
