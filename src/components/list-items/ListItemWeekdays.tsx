/*
 * Draws the weekdays as round checkboxes in one row. Callers get and give the fixed English names
 * as keys, while the names on the screen come from `intl`, which formats a date that falls on the
 * day. The state stays with the caller: `getIsChecked` is asked for each day at every render, and
 * a tap reports the opposite.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { Touchable } from '../base/Touchable';
import { EDGE } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';

/**
 * The order matters, as the index also picks the date: Wednesday, at 2, is named after 3 January
 * 2024. Moving a day here would give it another's name.
 */
const WEEKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'] as const;
type Day = (typeof WEEKDAYS)[number];

interface Props {
  getIsChecked: (day: Day) => boolean;
  isDisabled?: boolean;
  onChange: (day: Day, isChecked: boolean) => void;
}

/** 1 January 2024 was a Monday. */
const getDate = (index: number) => Date.UTC(2024, 0, index + 1);

/** Seven toggles, from Monday on. */
export function ListItemWeekdays({ getIsChecked, isDisabled, onChange }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      {WEEKDAYS.map((day, index) => {
        const isChecked = getIsChecked(day);
        // Narrow names can repeat, as T does in English for Tuesday and Thursday, so the label for
        // accessibility is the long one. Both are formatted in UTC because the dates are midnights
        // there; a zone west of it would name the day before.
        return (
          <Touchable
            accessibilityLabel={intl.formatDate(getDate(index), { timeZone: 'UTC', weekday: 'long' })}
            isChecked={isChecked}
            isDisabled={isDisabled}
            key={day}
            onTap={() => onChange(day, !isChecked)}
            role="checkbox"
            style={[
              styles.day,
              { borderColor: isChecked ? colors.primary : colors.outline },
              isChecked && { backgroundColor: colors.primary },
              isDisabled && styles.disabled,
            ]}
            touchSlop={4}
          >
            <StyledText
              material="textAppearanceLabelLarge"
              maxFontSizeMultiplier={1.3}
              styleColor={isChecked ? colors.onPrimary : colors.onSurfaceVariant}
            >
              {intl.formatDate(getDate(index), { timeZone: 'UTC', weekday: 'narrow' })}
            </StyledText>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The radius is half of the full size, so it is still enough for a circle when a day shrinks.
 */
const SIZE = 40;

const styles = StyleSheet.create({
  day: {
    alignItems: 'center',
    aspectRatio: 1,
    borderRadius: SIZE / 2,
    borderWidth: 1,
    // The narrowest phones have no room for seven of them.
    flexShrink: 1,
    justifyContent: 'center',
    width: SIZE,
  },
  disabled: { opacity: 0.38 },
  row: { flexDirection: 'row', gap: 4, justifyContent: 'space-between', paddingHorizontal: EDGE, paddingVertical: 12 },
});
