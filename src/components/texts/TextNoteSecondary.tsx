/*
 * Draws a small note in a muted colour through `TextBlock`. Children win over `text`, which is
 * used only when they are null or undefined.
 */
import type { ReactNode } from 'react';
import { useTheme } from '@/utils/theme';
import { TextBlock, type TextBlockProps } from '../base/TextBlock';

interface Props extends Omit<TextBlockProps, 'styleColor'> {
  text?: ReactNode;
}

/** Explains what stands above it. */
export function TextNoteSecondary({ children, text, ...rest }: Props) {
  const { colors } = useTheme();
  // Size and colour follow the spread, so passed props can't change them.
  return (
    <TextBlock {...rest} material="textAppearanceBodySmall" styleColor={colors.onSurfaceVariant}>
      {children ?? text}
    </TextBlock>
  );
}
