/*
 * Stacks optional parts in a centred column: image, headline, titles, text, button and notice,
 * each left out when empty. When the block counts as news, it also takes the alert role and passes
 * its wording to a spoken element. The headline changes the look of the text below it, which then
 * gets the larger body style.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Spoken } from '@/platform/Spoken';
import { useTheme } from '@/utils/theme';
import { StyledText } from '../texts/StyledText';

export interface SectionNoDataProps extends Omit<ViewProps, 'children'> {
  button?: ReactNode;
  /** In the largest letters: something has come to a happy end. */
  headline?: string;
  image?: ReactNode;
  /** It says how something ended, and is said aloud. An empty list stays silent. */
  isNews?: boolean;
  /**
   * Stands above the title but is drawn in the same style.
   */
  largeTitle?: string;
  /**
   * Cut to a single line, and not part of what is spoken.
   */
  notice?: string;
  /** Blank lines part paragraphs. */
  text?: ReactNode;
  /**
   * Colours the notice as well as the text.
   */
  textColor?: string;
  title?: string;
  /**
   * Applies to both titles, not to the headline.
   */
  titleColor?: string;
}

/** A centred block in place of content: an empty list, a finished step, a failure. */
export function SectionNoData({
  button,
  headline,
  image,
  isNews = false,
  largeTitle,
  notice,
  style,
  text,
  textColor,
  title,
  titleColor,
  ...rest
}: SectionNoDataProps) {
  const { colors } = useTheme();
  // Missing titles drop out here, so the drawn lines and the spoken text share one list in the
  // same order.
  const titles = [largeTitle, title].filter(Boolean);
  // Only strings are spoken: a headline "Done" with the text "See you" gives two lines, while a
  // text made of elements is skipped. The caller's role is spread after the default and replaces
  // it, but style is merged on top of the block's own.
  return (
    <View role={isNews ? 'alert' : undefined} {...rest} style={[styles.block, style]}>
      {isNews && (
        <Spoken>{[headline, ...titles, text].filter((part) => part && typeof part === 'string').join('\n')}</Spoken>
      )}
      {image && <View style={styles.image}>{image}</View>}
      {headline && (
        <StyledText material="textAppearanceHeadlineLarge" role="heading" style={styles.text} styleTextAlign="center">
          {headline}
        </StyledText>
      )}
      {titles.map((line) => (
        <StyledText
          key={line}
          material="textAppearanceTitleMedium"
          role="heading"
          style={styles.text}
          styleColor={titleColor ?? colors.onBackground}
          styleTextAlign="center"
        >
          {line}
        </StyledText>
      ))}
      {text && (
        <StyledText
          material={headline ? 'textAppearanceBodyLarge' : 'textAppearanceBodyMedium'}
          style={styles.text}
          styleColor={textColor ?? colors.onSurfaceVariant}
          styleTextAlign="center"
        >
          {text}
        </StyledText>
      )}
      {button && <View style={styles.button}>{button}</View>}
      {notice && (
        <StyledText
          material="textAppearanceBodySmall"
          numberOfLines={1}
          style={styles.text}
          styleColor={textColor ?? colors.onSurfaceVariant}
          styleTextAlign="center"
        >
          {notice}
        </StyledText>
      )}
    </View>
  );
}

/**
 * Texts take 80% of the width up to 280: a block of 300 gives 240, one of 400 would give 320 and
 * is held at 280.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', overflow: 'hidden', paddingVertical: 8, width: '100%' },
  button: {
    alignItems: 'center',
    flexShrink: 0,
    marginBottom: 16,
    marginTop: 20,
    width: '100%',
  },
  image: { alignItems: 'center', marginBottom: 20, width: '100%' },
  text: { marginVertical: 4, maxWidth: 280, width: '80%' },
});
