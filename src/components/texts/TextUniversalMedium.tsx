/*
 * Sets `TextBlock` to the medium body size, and for the helper to a muted colour too, after the
 * caller's props so that these can't override them.
 */
import { useTheme } from '@/utils/theme';
import { TextBlock, type TextBlockProps } from '../base/TextBlock';

export function TextUniversalMedium(props: TextBlockProps) {
  return <TextBlock {...props} material="textAppearanceBodyMedium" />;
}

/** The second line under a title. */
export function TextUniversalMediumHelper(props: Omit<TextBlockProps, 'styleColor'>) {
  const { colors } = useTheme();
  return <TextUniversalMedium {...props} styleColor={colors.onSurfaceVariant} />;
}
