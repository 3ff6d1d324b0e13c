/*
 * Draws a row with a switch at its end; a tap anywhere on the row asks the caller to flip the
 * state. One set of props, `row`, serves two looks: the plain row, and the main switch of a page,
 * which is taller and has a coloured background while it is on.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { Row } from '../base/Row';
import { SwitchMark } from '../base/SwitchMark';
import { MaterialIcon } from '../icons/MaterialIcon';
import { StyledText } from '../texts/StyledText';
import type { RowProps } from './row-props';

export interface ListItemSwitchProps extends RowProps {
  isChecked?: boolean;
  /** The main switch of a settings page. */
  isModeButtonAndroid?: boolean;
  onChange: (isChecked: boolean) => void;
}

const MODE_HEIGHT = 72;

export function ListItemSwitch({
  isChecked = false,
  isModeButtonAndroid = false,
  onChange,
  ...rest
}: ListItemSwitchProps) {
  const { colors } = useTheme();
  // These entries follow `rest`, so an `onTap` or `renderIconCustom` from the caller has no
  // effect.
  const row = {
    ...rest,
    isChecked,
    // Only reports the wanted state; the switch moves once the caller passes it back.
    onTap: () => onChange(!isChecked),
    renderIconCustom: () => (
      <View style={rest.isDisabled && styles.disabled}>
        <SwitchMark isChecked={isChecked} />
      </View>
    ),
    role: 'switch',
  } as const;
  // iOS keeps the plain row even for a main switch. Below, icon and label are drawn by hand
  // because their colour must suit the container's background.
  if (!isModeButtonAndroid || Platform.OS === 'ios') return <Row {...row} />;
  const color = isChecked ? colors.onPrimaryContainer : colors.onSurface;
  const { iconLeftNameAndroid: icon } = rest;
  return (
    <View style={isChecked && { backgroundColor: colors.primaryContainer }}>
      <Row
        {...row}
        renderIconLeft={icon && (({ size }) => <MaterialIcon color={color} name={icon} size={size} />)}
        renderLabel={() => (
          <StyledText material="textAppearanceTitleMedium" style={styles.label} styleColor={color}>
            {rest.label}
          </StyledText>
        )}
        styleHeight={MODE_HEIGHT}
      />
    </View>
  );
}

const styles = StyleSheet.create({ disabled: { opacity: 0.38 }, label: { flexShrink: 1 } });
