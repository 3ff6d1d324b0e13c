/*
 * Shows the label of the chosen item in a row and opens a picker on a tap. `useItemPicker` makes
 * the function that opens it, and `useOpening` joins that with `request` into the row's tap
 * handler. A note and, after a failed request, a button to retry may follow below, so the bottom
 * border moves to whichever part needs it.
 */
import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';
import type { ItemsRequest } from '@/store/useRequest';
import { Row } from '../base/Row';
import { Divider, RowNote } from '../base/RowFoot';
import { type ItemPickerOptions, useItemPicker } from '../base/useItemPicker';
import { useOpening } from '../base/useOpening';
import { BUTTON_FULL_ANDROID_SMALL_HEIGHT, EDGE, INDENT } from '../layout/sizes';
import { ListItemRetry } from './ListItemRetry';
import type { RowProps } from './row-props';

export interface ListItemSelectProps<Value>
  extends ItemPickerOptions<Value>,
    Omit<RowProps, 'label' | 'onTap' | 'value'> {
  isValidAndroid?: boolean;
  label: string;
  /** What loads the items, where the service has to be asked. The picker keeps those that it was opened with. */
  request?: ItemsRequest;
  textErrorAndroid?: string;
  textHelperAndroid?: ReactNode;
}

/** A label and what is chosen; a tap offers the other choices. */
export function ListItemSelect<Value>({
  isBorderBottom,
  isLoading,
  isSearchBar,
  isValidAndroid = true,
  items,
  modeAndroid,
  onChange,
  renderItem,
  request,
  selected,
  textErrorAndroid,
  textHelperAndroid,
  ...rest
}: ListItemSelectProps<Value>) {
  const openPicker = useItemPicker({ isSearchBar, items, modeAndroid, onChange, renderItem, selected }, rest.label);
  const open = useOpening(openPicker, request);
  const isIOS = Platform.OS === 'ios';
  // On iOS this is false and no note appears. Elsewhere the error replaces the helper while the
  // choice is invalid; without an error text there is no note then.
  const note = !isIOS && (isValidAndroid ? textHelperAndroid : textErrorAndroid);
  // Lines the note and its divider up with the row's text: 56 after an icon or its padding,
  // otherwise 16.
  const start = rest.iconLeftNameAndroid || rest.isPaddingLeftAndroid ? INDENT : EDGE;
  // With a note, the row gives up its border and `Divider` draws it below the note. Without one, a
  // failed request gives the row a border even where the caller wants none, to part it from the
  // retry button. A `selected` that matches no item, as before the list is loaded, leaves the
  // value undefined.
  return (
    <View>
      <Row
        {...rest}
        iconRightNameAndroid={isIOS ? undefined : 'arrow-drop-down'}
        isBorderBottom={(isBorderBottom || request?.error !== undefined) && !note}
        isLoading={isLoading || request?.isLoading}
        onTap={open}
        styleHeight={note ? BUTTON_FULL_ANDROID_SMALL_HEIGHT : undefined}
        value={items.find(({ value }) => value === selected)?.label}
      />
      {note && (
        <>
          <RowNote isError={!isValidAndroid} start={start}>
            {note}
          </RowNote>
          {isBorderBottom && <Divider start={start} />}
        </>
      )}
      {request && <ListItemRetry isBorderBottom={isBorderBottom} request={request} />}
    </View>
  );
}
