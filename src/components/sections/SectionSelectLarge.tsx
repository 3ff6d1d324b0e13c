/*
 * Shows a form's main choice as a card that opens a picker when tapped. The caller owns the
 * selection: the card looks up the label of `selected` among `items` and hands the same picker
 * options to `useItemPicker`, which returns the function that opens it. A request, if given, makes
 * the card busy while it loads and adds a `ListItemRetry` below the row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RecordRequest } from '@/store/useRequest';
import { useTheme } from '@/utils/theme';
import { Touchable } from '../base/Touchable';
import { type ItemPickerOptions, useItemPicker } from '../base/useItemPicker';
import { MaterialIcon } from '../icons/MaterialIcon';
import { CardFilledAndroid } from '../layout/CardWrapper';
import { COLUMN, EDGE } from '../layout/sizes';
import { ListItemRetry } from '../list-items/ListItemRetry';
import { StyledText } from '../texts/StyledText';

/**
 * What isn't named here is passed to the picker as a whole, so a new picker option needs no change
 * in this component.
 */
interface Props<Value> extends ItemPickerOptions<Value> {
  isDisabled?: boolean;
  label: string;
  /** Fills the end of the card. */
  picture?: ReactNode;
  /** What loads the items. The picker keeps those that it was opened with. */
  request?: RecordRequest;
}

/** The choice that leads a form. */
export function SectionSelectLarge<Value>({ isDisabled = false, label, picture, request, ...picker }: Props<Value>) {
  const { colors } = useTheme();
  const open = useItemPicker(picker, label);
  // Compared by identity, so object values must be the same instances as in `items`. While the
  // items are missing or none matches, this is undefined and the card shows its label alone.
  const chosen = picker.items.find(({ value }) => value === picker.selected)?.label;
  // The spoken label joins both texts: "Size" with "Large" chosen is read as "Size, Large", and
  // without a choice as "Size", with no stray comma. The retry row stands outside the `Touchable`,
  // so that `isDisabled` doesn't reach it. Only the texts are dimmed, not the picture.
  return (
    <View style={styles.column}>
      <CardFilledAndroid>
        <Touchable
          accessibilityLabel={[label, chosen].filter(Boolean).join(', ')}
          isBusy={request?.isLoading}
          isDisabled={isDisabled}
          onTap={open}
          style={styles.row}
        >
          <View style={[styles.texts, isDisabled && styles.disabled]}>
            <StyledText material="textAppearanceBodySmall" styleColor={colors.onSurfaceVariant}>
              {label}
            </StyledText>
            <View style={styles.choice}>
              <StyledText material="textAppearanceHeadlineSmall" style={styles.text}>
                {chosen}
              </StyledText>
              <MaterialIcon color={colors.onSurfaceVariant} name="arrow-drop-down" size={24} />
            </View>
          </View>
          {picture && <View style={styles.picture}>{picture}</View>}
        </Touchable>
        {request && <ListItemRetry request={request} />}
      </CardFilledAndroid>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { alignItems: 'center', flexDirection: 'row', gap: 4 },
  column: { ...COLUMN, paddingHorizontal: EDGE, paddingVertical: 8 },
  disabled: { opacity: 0.38 },
  picture: { alignSelf: 'stretch', width: 112 },
  row: { alignItems: 'center', flexDirection: 'row', minHeight: 88 },
  text: { flexShrink: 1 },
  texts: { flex: 1, paddingHorizontal: EDGE, paddingVertical: 12 },
});
