/*
 * Shows a product's title as a heading, with the chosen option in brackets behind it. It takes
 * plain strings, so it needs no product object.
 */
import { StyleSheet } from 'react-native';
import { COLUMN, EDGE } from '../../../components/layout/sizes';
import { StyledText } from '../../../components/texts/StyledText';
import { useTheme } from '../../../utils/theme';

interface Props {
  /** Which of the product's options it is. */
  option: string | undefined;
  title: string;
}

export function OrderTitle({ option, title }: Props) {
  const { colors } = useTheme();
  // The space belongs to the nested text, so "Cup" with "Large" reads "Cup (Large)" and a title
  // without an option has no trailing space.
  return (
    <StyledText material="textAppearanceHeadlineLarge" role="heading" style={styles.title}>
      {title}
      {option && (
        <StyledText material="textAppearanceTitleLarge" style={styles.option} styleColor={colors.onSurfaceVariant}>
          {` (${option})`}
        </StyledText>
      )}
    </StyledText>
  );
}

const styles = StyleSheet.create({
  option: { fontWeight: '400' },
  title: { ...COLUMN, paddingHorizontal: EDGE, paddingTop: 4 },
});
