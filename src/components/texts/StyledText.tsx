import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { Spoken } from '@/platform/Spoken';
import { type FontHuman, type FontMaterial, getFontStyle } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';

export interface StyledTextProps extends TextProps {
  children?: ReactNode;
  human?: FontHuman;
  /** Something that people change and want to hear: said when it changes. */
  isLiveValue?: boolean;
  material: FontMaterial;
  ref?: Ref<Text>;
  styleColor?: TextStyle['color'];
  styleTextAlign?: TextStyle['textAlign'];
}

/** A text in a role of the type scale. */
export function StyledText({
  human,
  isLiveValue = false,
  material,
  style,
  styleColor,
  styleTextAlign,
  ...rest
}: StyledTextProps) {
  const { colors } = useTheme();
  const isLive = isLiveValue || rest['aria-live'] !== undefined;
  return (
    <>
      <Text
        // Under the page's title, which says so itself.
        aria-level={rest.role === 'heading' ? 2 : undefined}
        aria-live={isLiveValue ? 'polite' : undefined}
        {...rest}
        style={[
          getFontStyle(material, { human, maxFontSizeMultiplier: rest.maxFontSizeMultiplier }),
          { color: styleColor ?? colors.onSurface },
          styles.text,
          (rest.role === 'heading' || rest.numberOfLines !== undefined) && styles.name,
          styleTextAlign && { textAlign: styleTextAlign },
          style,
        ]}
      />
      {isLive && <Spoken isValue={isLiveValue}>{rest.children}</Spoken>}
    </>
  );
}

// In a browser a long word would else push its neighbours out of the row.
const styles = StyleSheet.create({
  // A name in another script starts where those around it do; "left" is the interface's start. Paragraphs go their way.
  name: { textAlign: 'left' },
  text: { minWidth: 0 },
});
