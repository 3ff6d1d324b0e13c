/*
 * Draws five stars that act as one radio group: a tap reports a rate from 1 to 5, and the caller
 * keeps the value. The stars are filled up to the value, but only the one that equals it is marked
 * as checked.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { Touchable } from '../base/Touchable';
import { MaterialIcon } from '../icons/MaterialIcon';

const rates = [1, 2, 3, 4, 5];

interface Props {
  isDisabled?: boolean;
  onRateTap: (value: number) => void;
  value?: number | null;
}

/** A rating from 1 to 5. */
export function ListItemRate({ isDisabled = false, onRateTap, value }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  return (
    <View role="radiogroup" style={[styles.row, isDisabled && styles.disabled]}>
      {rates.map((rate) => {
        // No rating counts as 0 and fills no star. A value of 3 fills the first three; 3.5 fills
        // the same three and checks none.
        const isReached = rate <= (value ?? 0);
        // `isChecked` compares for equality because a radio group has one choice: with
        // `isReached`, a rating of 3 would be announced as three choices.
        return (
          <Touchable
            accessibilityLabel={intl.formatNumber(rate)}
            isChecked={rate === value}
            isDisabled={isDisabled}
            key={rate}
            onTap={() => onRateTap(rate)}
            role="radio"
            style={styles.rate}
          >
            <MaterialIcon
              color={isReached ? colors.primary : colors.outline}
              name={isReached ? 'star' : 'star-border'}
              size={36}
            />
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.38 },
  rate: { alignItems: 'center', borderRadius: 24, height: 48, justifyContent: 'center', width: 48 },
  row: { alignSelf: 'center', flexDirection: 'row', gap: 8, paddingVertical: 8 },
});
