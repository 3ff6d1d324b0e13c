import { useTheme } from '@/utils/theme';
import { TextBlock, type TextBlockProps } from '../base/TextBlock';
import { TextRich } from './TextRich';

/** A small rich text, such as a memo, after an icon. Its addresses can be tapped. */
export function TextUniversalRichGreyLightMediumWithIcon({
  children,
  iconLeftNameAndroid,
}: Pick<TextBlockProps, 'children' | 'iconLeftNameAndroid'>) {
  const { colors } = useTheme();
  return (
    <TextBlock iconLeftName={iconLeftNameAndroid} material="textAppearanceBodyMedium" selectable>
      <TextRich hasLinks style={{ color: colors.onSurfaceVariant }}>
        {children}
      </TextRich>
    </TextBlock>
  );
}
