/*
 * Draws seats as a wrapping grid of square touch targets and passes each tap to the caller with
 * the seat and its place in the list. A seat's state decides its colours, its role and whether it
 * reacts. An entry whose number is a plus sign is drawn in the same grid but acts as a button for
 * adding, not as a checkbox. Nothing is stored here: a tap changes the look only once the caller
 * passes new seats.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useTheme, withOpacity } from '@/utils/theme';
import { Touchable } from '../base/Touchable';
import { StyledText } from '../texts/StyledText';

export interface Seat {
  id: string;
  isChecked?: boolean;
  /** By somebody else. */
  isTaken?: boolean;
  /**
   * The plus sign marks the entry for adding, which is never announced as checked or unchecked.
   */
  number: number | '+';
}

interface Props {
  isDisabled?: boolean;
  /**
   * The index counts from zero in the seats as passed, the adding entry included.
   */
  onSeatTap: (seat: Seat, index: number) => void;
  seats: readonly Seat[];
}

/** As many seats side by side as fit; within a group. */
export function SeatsGrid({ isDisabled = false, onSeatTap, seats }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  // Taken is tested first, so it wins over checked. That look has no background, which leaves the
  // seat as faint text.
  const getLook = ({ isChecked, isTaken }: Seat) => {
    if (isTaken) return { color: withOpacity(colors.onSurface, 0.38) };
    return isChecked
      ? { backgroundColor: colors.primary, color: colors.onPrimary }
      : { backgroundColor: colors.surfaceVariant, color: colors.onSurface };
  };
  return (
    <View style={[styles.grid, isDisabled && styles.disabled]}>
      {seats.map((seat, index) => {
        const { backgroundColor, color } = getLook(seat);
        const isSeat = seat.number !== '+';
        return (
          <Touchable
            accessibilityLabel={
              isSeat
                ? intl.formatMessage(
                    { id: 'utils-labels-desk-seats-single', defaultMessage: 'Seat {seat}' },
                    { seat: String(seat.number) },
                  )
                : intl.formatMessage({ defaultMessage: 'Add' })
            }
            isChecked={isSeat ? Boolean(seat.isChecked) : undefined}
            isDisabled={isDisabled || seat.isTaken}
            key={seat.id}
            onTap={() => onSeatTap(seat, index)}
            role={isSeat ? 'checkbox' : 'button'}
            style={[styles.seat, { backgroundColor }]}
          >
            <StyledText
              material="textAppearanceTitleMedium"
              maxFontSizeMultiplier={1.3}
              style={seat.isTaken && styles.taken}
              styleColor={color}
            >
              {seat.number}
            </StyledText>
          </Touchable>
        );
      })}
    </View>
  );
}

/** Six of them and their gaps fit into a group on a phone of 390. */
const SIZE = 47.5;

/**
 * With the gap of 8, six seats in a row take 6 × 47.5 + 5 × 8 = 325.
 */
const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  seat: { alignItems: 'center', borderRadius: 16, height: SIZE, justifyContent: 'center', width: SIZE },
  taken: { textDecorationLine: 'line-through' },
});
