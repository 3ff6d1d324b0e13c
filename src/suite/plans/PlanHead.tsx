/*
 * Draws a card with a placeholder picture above the plan's title and some lines of text. The title
 * is also the picture's id, so it is what tells one plan's picture from another's, and without a
 * title the picture stays while the heading is left out.
 */
import { StyleSheet, View } from 'react-native';
import { PicturePlaceholder } from '@/components/illustrations/PicturePlaceholder';
import { CardFilledAndroid } from '@/components/layout/CardWrapper';
import { COLUMN, EDGE } from '@/components/layout/sizes';
import { StyledText } from '@/components/texts/StyledText';
import { isFilled } from '@/utils/checks';
import { useTheme } from '@/utils/theme';

/**
 * Each line is its own React key as well, so the lines of one plan have to differ from each other.
 */
interface Props {
  /** What there is to say of its time. */
  lines: readonly string[];
  title: string | null | undefined;
}

/** Opens the page of a plan. */
export function PlanHead({ lines, title }: Props) {
  const { colors } = useTheme();
  return (
    <View style={styles.column}>
      <CardFilledAndroid>
        <View style={styles.picture}>
          <PicturePlaceholder id={title ?? ''} kind="plan" />
        </View>
        <View style={styles.texts}>
          {isFilled(title) && (
            <StyledText material="textAppearanceHeadlineSmall" role="heading">
              {title}
            </StyledText>
          )}
          {lines.map((line) => (
            <StyledText key={line} material="textAppearanceBodyMedium" styleColor={colors.onSurfaceVariant}>
              {line}
            </StyledText>
          ))}
        </View>
      </CardFilledAndroid>
    </View>
  );
}

/**
 * The picture gets its height from its width: at 320 wide it is 160 high.
 */
const styles = StyleSheet.create({
  column: { ...COLUMN, paddingHorizontal: EDGE, paddingVertical: 8 },
  picture: { aspectRatio: 2, width: '100%' },
  texts: { gap: 2, paddingBottom: 16, paddingHorizontal: 16, paddingTop: 12 },
});
