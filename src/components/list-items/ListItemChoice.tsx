/*
 * Puts a radio `ChoiceRow` with a title, a description and a value into a rounded card.
 * `isChecked` sets both the card's background and the colour of the texts on it, so the two have
 * to change together. The state stays with the caller, who learns of a tap through `onTap`.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { ChoiceRow } from '../base/ChoiceRow';
import { COLUMN, EDGE, RADIUS } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';

interface Props {
  description?: string | null;
  isChecked: boolean;
  isDisabled?: boolean;
  onTap: () => void;
  title: string;
  /** Such as a price. */
  value?: string;
}

const HEIGHT = 72;

/** One of several choices that are what the page is about: each has a container of its own. */
export function ListItemChoice({ description, title, ...rest }: Props) {
  const { colors } = useTheme();
  const { isChecked } = rest;
  // Unchecked, the texts get no colour from here and keep their default.
  const styleColor = isChecked ? colors.onPrimaryContainer : undefined;
  return (
    <View style={styles.column}>
      <View style={[styles.card, { backgroundColor: isChecked ? colors.primaryContainer : colors.surfaceContainer }]}>
        <ChoiceRow
          {...rest}
          kind="radio"
          lines={[
            { styleColor, text: title },
            { styleColor, text: description },
          ]}
          renderValue={() => (
            <StyledText material="textAppearanceLabelLarge" styleColor={styleColor}>
              {rest.value}
            </StyledText>
          )}
          styleHeight={HEIGHT}
        />
      </View>
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the row to the card's round corners, which it would otherwise cover
 * with its own square ones.
 */
const styles = StyleSheet.create({
  card: { borderRadius: RADIUS, overflow: 'hidden' },
  column: { ...COLUMN, marginBottom: 8, paddingHorizontal: EDGE },
});
