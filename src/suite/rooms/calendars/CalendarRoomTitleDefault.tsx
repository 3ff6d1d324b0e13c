/*
 * Draws the heading of a day's column from its date text. Being today and being disabled are
 * combined: today keeps its circle on a disabled day, but in muted colours. The weekday is
 * formatted in UTC and not in the device's zone, as the date stands for a calendar day and not for
 * an instant.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme } from '@/utils/theme';
import type { BookingDay } from './days';

const CIRCLE = 32;

interface Props {
  /**
   * `date` has to end in its two-digit day: "05" at the end is shown as 5.
   */
  day: BookingDay;
  isToday: boolean;
}

/** Above a day's column: its number, which stands in a circle today, and its weekday. */
export function CalendarRoomTitleDefault({ day: { date, isDisabled }, isToday }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  // The number needs a colour that suits what lies behind it, either the circle or the page.
  const onCircle = isDisabled ? colors.onSurfaceVariant : colors.onPrimary;
  const onPage = isDisabled ? colors.onSurfaceVariant : colors.onBackground;
  const circle = { backgroundColor: isDisabled ? colors.surfaceVariant : colors.primary };
  return (
    <View style={styles.title}>
      <View style={[styles.circle, isToday && circle]}>
        <StyledText
          material="textAppearanceTitleMedium"
          maxFontSizeMultiplier={1.3}
          styleColor={isToday ? onCircle : onPage}
        >
          {Number(date.slice(-2))}
        </StyledText>
      </View>
      <StyledText
        material="textAppearanceBodySmall"
        maxFontSizeMultiplier={1.3}
        numberOfLines={1}
        styleColor={isToday && !isDisabled ? colors.primary : onPage}
      >
        {intl.formatDate(date, { timeZone: 'UTC', weekday: 'long' }).toLocaleUpperCase(intl.locale)}
      </StyledText>
    </View>
  );
}

/**
 * The fixed height keeps all days' headings level; the limit on font scaling in the texts goes
 * with it.
 */
const styles = StyleSheet.create({
  circle: { alignItems: 'center', borderRadius: CIRCLE / 2, height: CIRCLE, justifyContent: 'center', width: CIRCLE },
  title: { alignItems: 'center', gap: 4, height: 60 },
});
