import { StyleSheet, View } from 'react-native';
import { useTheme, withOpacity } from '../../utils/theme';
import { Touchable } from '../base/Touchable';
import { COLUMN_MAX_WIDTH, EDGE } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';

export interface Seat {
  id: string;
  isChecked?: boolean;
  isDisabled?: boolean;
  number: number | '+';
}

interface Props {
  isDisabled?: boolean;
  onSeatTap: (seat: Seat, index: number) => void;
  pageWidth: number;
  seats: readonly Seat[];
}

const CELL_MIN_WIDTH = 48;
const GAP = 8;

/** As many seats side by side as fit. */
export function SeatsGrid({ isDisabled = false, onSeatTap, pageWidth, seats }: Props) {
  const { colors } = useTheme();
  const width = Math.min(pageWidth, COLUMN_MAX_WIDTH) - 2 * EDGE;
  const count = Math.max(1, Math.floor((width + GAP) / (CELL_MIN_WIDTH + GAP)));
  const size = Math.floor((width - (count - 1) * GAP) / count);
  return (
    <View style={[styles.grid, { width }]}>
      {seats.map((seat, index) => {
        const isOff = isDisabled || seat.isDisabled;
        const color = seat.isChecked ? colors.onPrimary : colors.onSurface;
        const fill = seat.isChecked ? colors.primary : colors.surfaceVariant;
        return (
          <Touchable
            accessibilityLabel={String(seat.number)}
            isChecked={seat.number === '+' ? undefined : Boolean(seat.isChecked)}
            isDisabled={isOff}
            key={seat.id}
            onTap={() => onSeatTap(seat, index)}
            role={seat.number === '+' ? 'button' : 'checkbox'}
            style={[
              styles.seat,
              { backgroundColor: isOff ? withOpacity(colors.onSurface, 0.12) : fill, height: size, width: size },
            ]}
          >
            <StyledText
              material="textAppearanceTitleMedium"
              maxFontSizeMultiplier={1.3}
              styleColor={isOff ? withOpacity(colors.onSurface, 0.38) : color}
            >
              {seat.number}
            </StyledText>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginVertical: GAP },
  seat: { alignItems: 'center', borderRadius: 16, justifyContent: 'center' },
});
