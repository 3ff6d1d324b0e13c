/*
 * Draws a card with a label and a date above a row of figures, each a large value followed by its
 * word. The figures arrive ready from `getFigures`; nothing is computed here. While `isLoading` is
 * set a spinner takes their place, but the head stays and the card as a whole still leads on
 * through `href` and `onTap`.
 */
import { StyleSheet, View } from 'react-native';
import { CardWrapper } from '@/components/layout/CardWrapper';
import { ListItemLoader } from '@/components/list-items/ListItemLoader';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme } from '@/utils/theme';
import type { getFigures } from './headline-tiles';

interface Props {
  /** Of what time the figures are. */
  date: string | undefined;
  /**
   * An undefined `value` leaves the word standing alone, whereas 0 is drawn like any other number.
   */
  figures: ReturnType<typeof getFigures>;
  href: string | undefined;
  isLoading: boolean;
  label: string;
  onTap: () => void;
}

/**
 * Also part of the loader's width, which comes to 24 + 32 = 56.
 */
const SPINNER_SIZE = 24;

/** An area's most important figures, and the way to its charts. */
export function HeadlineTile({ date, figures, href, isLoading, label, onTap }: Props) {
  const { colors } = useTheme();
  return (
    <CardWrapper href={href} onTap={onTap} style={styles.card}>
      <View style={styles.head}>
        <StyledText material="textAppearanceTitleMedium" style={styles.label} styleColor={colors.onSurfaceVariant}>
          {label}
        </StyledText>
        <StyledText material="textAppearanceBodySmall" styleColor={colors.onSurfaceVariant}>
          {date}
        </StyledText>
      </View>
      <View style={styles.figures}>
        {isLoading ? (
          <View style={styles.loader}>
            <ListItemLoader styleHeight={SPINNER_SIZE} />
          </View>
        ) : (
          figures.map(({ figure, value, word }) => (
            <View key={figure} style={styles.figure}>
              {value !== undefined && <StyledText material="textAppearanceHeadlineLarge">{value}</StyledText>}
              <StyledText
                material="textAppearanceTitleMedium"
                style={styles.label}
                styleColor={colors.onSurfaceVariant}
              >
                {word}
              </StyledText>
            </View>
          ))
        )}
      </View>
    </CardWrapper>
  );
}

/**
 * `minHeight` keeps the row at 40 or more, even while it holds only the spinner of 24. Figures
 * that don't fit side by side wrap, and `maxWidth` with the label's `flexShrink` keeps a long word
 * inside the card.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 12 },
  figure: { alignItems: 'baseline', flexDirection: 'row', gap: 5, maxWidth: '100%' },
  figures: {
    alignItems: 'baseline',
    columnGap: 14,
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: 2,
    minHeight: 40,
  },
  head: { alignItems: 'center', columnGap: 8, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  label: { flexShrink: 1 },
  loader: { alignSelf: 'center', width: SPINNER_SIZE + 32 },
});
