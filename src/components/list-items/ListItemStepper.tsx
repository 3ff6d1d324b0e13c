/*
 * Shows a value in a row with a minus and a plus button. It keeps no state: the buttons only call
 * back, and the caller works out the next value and passes it in again. The lower bound is kept
 * here by disabling minus, while an upper bound is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme, withOpacity } from '@/utils/theme';
import { Row } from '../base/Row';
import { Touchable } from '../base/Touchable';
import { MaterialIcon } from '../icons/MaterialIcon';
import { StyledText } from '../texts/StyledText';
import type { RowProps } from './row-props';

interface Props extends Omit<RowProps, 'label' | 'onTap' | 'value'> {
  /** Also names the buttons, as a page may hold several steppers. */
  label: string;
  onMinusTap?: () => void;
  onPlusTap?: () => void;
  /**
   * The lower bound is checked against this, not against `valueText`, so a formatted text can't
   * upset it.
   */
  value: number | string;
  valueMin?: number;
  /** Where the value isn't written as the number alone. */
  valueText?: string;
}

const HEIGHT = 72;

export function ListItemStepper({
  isDisabled = false,
  label,
  onMinusTap,
  onPlusTap,
  value,
  valueMin = 0,
  valueText,
  ...rest
}: Props) {
  // `Number` lets a string such as "3" be compared too. With the default minimum of 0, minus works
  // at 1 and is disabled at 0. A text that is no number becomes NaN, which compares as false, so
  // minus stays enabled.
  return (
    <Row
      {...rest}
      isDisabled={isDisabled}
      label={label}
      renderIconCustom={() => (
        <View style={styles.buttons}>
          <StepButton
            icon="remove"
            isDisabled={isDisabled || Number(value) <= valueMin}
            label={`${label} -`}
            onTap={() => onMinusTap?.()}
          />
          <StepButton icon="add" isDisabled={isDisabled} label={`${label} +`} onTap={() => onPlusTap?.()} />
        </View>
      )}
      renderValue={() => (
        <StyledText isLiveValue material="textAppearanceHeadlineSmall">
          {valueText ?? value}
        </StyledText>
      )}
      styleHeight={HEIGHT}
      value={value}
    />
  );
}

interface StepProps {
  icon: 'add' | 'remove';
  isDisabled: boolean;
  label: string;
  onTap: () => void;
}

/**
 * The disabled look is made here from `onSurface`, at 12% for the background and 38% for the icon.
 */
function StepButton({ icon, isDisabled, label, onTap }: StepProps) {
  const { colors } = useTheme();
  return (
    <Touchable
      accessibilityLabel={label}
      isDisabled={isDisabled}
      onTap={onTap}
      style={[
        styles.button,
        { backgroundColor: isDisabled ? withOpacity(colors.onSurface, 0.12) : colors.secondaryContainer },
      ]}
      touchSlop={4}
    >
      <MaterialIcon
        color={isDisabled ? withOpacity(colors.onSurface, 0.38) : colors.onSecondaryContainer}
        name={icon}
        size={20}
      />
    </Touchable>
  );
}

/**
 * The gap of 8 leaves room for a touch slop of 4 from each button, so their areas meet without
 * overlapping; the same slop above and below brings the height of 40 to 48.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', borderRadius: 20, height: 40, justifyContent: 'center', width: 48 },
  buttons: { flexDirection: 'row', gap: 8 },
});
