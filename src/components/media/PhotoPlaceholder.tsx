/*
 * Draws a disc whose colours and letter both come from the label, unless children take the
 * letter's place.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ViewProps } from 'react-native';
import { getDiscColors, getFirstLetterToUpper } from './photo-colors';

interface Props extends ViewProps {
  /** In place of the letter. */
  children?: ReactNode;
  /**
   * The letter is two thirds as high: 120 gives a font size of 80. A line height of the full 120
   * centres it.
   */
  diameter: number;
  /**
   * Without a label the disc gets the first pair of colours and no letter.
   */
  label?: string;
}

/** A coloured circle with the first letter of a name. */
export function PhotoPlaceholder({ children, diameter, label = '', style, ...rest }: Props) {
  const [backgroundColor, color] = getDiscColors(label);
  return (
    <View
      {...rest}
      style={[styles.circle, { backgroundColor, borderRadius: diameter / 2, height: diameter, width: diameter }, style]}
    >
      {children ?? (
        <Text
          accessible={false}
          allowFontScaling={false}
          aria-hidden
          style={[styles.letter, { color, fontSize: (diameter * 2) / 3, lineHeight: diameter }]}
        >
          {getFirstLetterToUpper(label)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', flexShrink: 0, justifyContent: 'center', overflow: 'hidden' },
  letter: { fontFamily: 'sans-serif' },
});
