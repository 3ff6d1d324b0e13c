import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { Row } from '../base/Row';
import type { RowProps } from '../base/row-props';
import { type ItemPickerOptions, useItemPicker } from '../base/useItemPicker';
import { SectionFooterError } from '../sections/SectionFooterError';
import { TextNoteSecondary } from '../texts/TextNoteSecondary';

export interface ListItemSelectProps<Value>
  extends ItemPickerOptions<Value>,
    Omit<RowProps, 'label' | 'onTap' | 'value'> {
  isValidAndroid?: boolean;
  label: string;
  textErrorAndroid?: string;
  textHelperAndroid?: ReactNode;
}

/** A label and what is chosen; a tap offers the other choices. */
export function ListItemSelect<Value>({
  isSearchBar,
  isValidAndroid = true,
  items,
  modeAndroid,
  onChange,
  renderItem,
  selected,
  textErrorAndroid,
  textHelperAndroid,
  ...rest
}: ListItemSelectProps<Value>) {
  const open = useItemPicker({ isSearchBar, items, modeAndroid, onChange, renderItem, selected }, rest.label);
  const isIOS = Platform.OS === 'ios';
  return (
    <>
      <Row
        {...rest}
        iconRightNameAndroid={isIOS ? undefined : 'arrow-drop-down'}
        onTap={open}
        value={items.find(({ value }) => value === selected)?.label}
      />
      {!isIOS && isValidAndroid && textHelperAndroid && (
        <TextNoteSecondary isPaddingLeftAndroid={rest.isPaddingLeftAndroid}>{textHelperAndroid}</TextNoteSecondary>
      )}
      {!isIOS && !isValidAndroid && textErrorAndroid && (
        <SectionFooterError isPaddingLeftAndroid={rest.isPaddingLeftAndroid}>{textErrorAndroid}</SectionFooterError>
      )}
    </>
  );
}

export default ListItemSelect;
