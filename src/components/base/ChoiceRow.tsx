import { Platform } from 'react-native';
import { useTheme } from '@/utils/theme';
import { MaterialIcon } from '../icons/MaterialIcon';
import type { RowBaseProps } from '../list-items/row-props';
import { Row } from './Row';

const marks = {
  checkbox: { off: 'check-box-outline-blank', on: 'check-box' },
  radio: { off: 'radio-button-unchecked', on: 'radio-button-checked' },
} as const;

interface ChoiceRowProps extends RowBaseProps {
  kind: keyof typeof marks;
  markIsRightIOS?: boolean;
}

/** A row that is chosen or not. Its mark comes first, unless a photo stands there. */
export function ChoiceRow({ isChecked = false, kind, markIsRightIOS = false, ...rest }: ChoiceRowProps) {
  const { colors } = useTheme();
  const isRight = rest.photoUrl !== undefined || (markIsRightIOS && Platform.OS === 'ios');
  // At the end of a row iPhones tick the one that is chosen, and leave the others alone.
  const isTick = isRight && kind === 'radio' && Platform.OS === 'ios';
  const mark = (
    <MaterialIcon
      color={isChecked ? colors.primary : colors.onSurfaceVariant}
      name={isTick ? 'check' : marks[kind][isChecked ? 'on' : 'off']}
    />
  );
  const renderIconCustom = () => (isChecked || !isTick) && mark;
  return (
    <Row
      {...rest}
      {...(isRight ? { renderIconCustom } : { renderIconLeft: () => mark })}
      isChecked={isChecked}
      role={kind}
    />
  );
}
