import type { FontMaterial } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import { Touchable } from '../base/Touchable';
import { StyledText } from '../texts/StyledText';

interface Props {
  /** Something is switched on by the person. */
  isActive?: boolean;
  isStrong?: boolean;
  label: string;
  material?: FontMaterial;
  onTap: () => void;
}

/** Makes at least 44 of a line of 16. */
const TOUCH_SLOP = 14;

/** A few words that can be tapped, between others that only say something. */
export function ActionText({ isActive, isStrong = false, label, material = 'textAppearanceBodyMedium', onTap }: Props) {
  const { colors } = useTheme();
  return (
    <Touchable isSelected={isActive} onTap={onTap} touchSlop={TOUCH_SLOP}>
      <StyledText
        material={material}
        style={isStrong && { fontWeight: '500' }}
        styleColor={isActive ? colors.primary : colors.onSurfaceVariant}
      >
        {label}
      </StyledText>
    </Touchable>
  );
}
