/*
 * Draws a month as a grid of days, with a browser time input below it when a time is wanted. The
 * chosen date stays with the caller: a tap on a day or an edit of the time builds a new Date and
 * hands it to `onChange`, and the grid follows the `value` that comes back. Only the month on show
 * is kept here. Every date is read and written in UTC, so that wall-clock times never pass through
 * the browser's own time zone.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, Text, View } from 'react-native';
import { getWeekStart } from '@/utils/dates';
import { getFontStyle } from '@/utils/fonts';
import { useTheme, withOpacity } from '@/utils/theme';
import { convertFromDaysToMsec } from '@/utils/units';
import { movedByKeys } from './arrow-keys';
import type { DateFieldsProps } from './DateFields';
import { DialogTouchable } from './DialogTouchable';
import { getMonthDays, isSameDay, shiftMonth } from './month';
import { getUtcBounds } from './wall-clock';

/**
 * Sets both the width of the box and the rounding of a day, so the two stay in step.
 */
const CELL = 44;
/** As large as texts fit into it. */
const cellScale = { maxFontSizeMultiplier: 1.6 };

/** A month to choose a day of, and the browser's own field for the time. */
export function DateFields({ bounds, hasTime, onChange, value }: DateFieldsProps) {
  const intl = useIntl();
  const { colors, isDark } = useTheme();
  // Only the first `value` sets it; from then on the two arrows alone turn the month.
  const [month, setMonth] = useState(value);
  const { maximumDate, minimumDate } = getUtcBounds(bounds);
  // Starts on the locale's first weekday, because the first seven days also give the columns their
  // names.
  const days = getMonthDays(month, getWeekStart(intl.locale));
  // UTC comes after the options so that none can replace it. In New York, midnight UTC of 1 May
  // would otherwise read as 30 April.
  const format = (date: Date, options: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(intl.locale, { ...options, timeZone: 'UTC' }).format(date);

  // Both bounds are themselves allowed, and a missing bound leaves its side open.
  const isOff = (day: Date) => Boolean((minimumDate && day < minimumDate) || (maximumDate && day > maximumDate));
  // The Tab key stops once in a month, and the arrow keys go through it.
  const tabStop = days.find((day) => isSameDay(day, value)) ?? days.find((day) => !isOff(day));

  // Keeps the time while the day changes: with 3 May 14:30 chosen, a tap on 10 May adds 52,200,000
  // ms to that day and gives 10 May 14:30. This counts on the grid's days starting at midnight
  // UTC.
  const pick = (day: Date) => {
    const timeMsec = value.getTime() % convertFromDaysToMsec(1);
    onChange(new Date(day.getTime() + timeMsec));
  };
  // "09:05" becomes 9 and 5. A cleared input gives an empty text, which would parse as midnight,
  // so it is not passed on.
  const setTime = (text: string) => {
    const [hour = 0, minute = 0] = text.split(':').map(Number);
    // A copy, because `setUTCHours` changes its date in place and `value` belongs to the caller.
    const next = new Date(value);
    next.setUTCHours(hour, minute);
    if (text) onChange(next);
  };

  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <Text aria-live="polite" style={[styles.month, { color: colors.onSurface }]}>
          {format(month, { month: 'long', year: 'numeric' })}
        </Text>
        {([-1, 1] as const).map((step) => (
          <DialogTouchable
            aria-label={format(shiftMonth(month, step), { month: 'long', year: 'numeric' })}
            key={step}
            onPress={() => setMonth(shiftMonth(month, step))}
            style={styles.cell}
          >
            <Text style={[styles.arrow, { color: colors.onSurfaceVariant }]}>{step < 0 ? '‹' : '›'}</Text>
          </DialogTouchable>
        ))}
      </View>
      <View style={styles.grid} {...movedByDays}>
        {days.slice(0, 7).map((day) => (
          <View aria-hidden key={day.getUTCDay()} style={styles.cell}>
            <Text style={[styles.weekday, { color: colors.onSurfaceVariant }]}>
              {format(day, { weekday: 'narrow' })}
            </Text>
          </View>
        ))}
        {days.map((day) => {
          // Days of the neighbouring months are dimmed like those out of bounds, but can still be
          // chosen.
          const isChosen = isSameDay(day, value);
          const color = isChosen ? colors.onPrimary : colors.onSurface;
          return (
            <DialogTouchable
              aria-label={format(day, { dateStyle: 'full' })}
              {...{ 'aria-pressed': isChosen }}
              isDisabled={isOff(day)}
              key={day.getTime()}
              onPress={() => pick(day)}
              tabIndex={day === tabStop ? 0 : -1}
              style={[styles.cell, isChosen && { backgroundColor: colors.primary, outlineColor: colors.onPrimary }]}
            >
              <Text
                style={[
                  styles.day,
                  { color: isOff(day) || day.getUTCMonth() !== month.getUTCMonth() ? withOpacity(color, 0.38) : color },
                ]}
              >
                {day.getUTCDate()}
              </Text>
            </DialogTouchable>
          );
        })}
      </View>
      {hasTime && (
        <input
          aria-label={intl.formatMessage({ defaultMessage: 'Time' })}
          onChange={(event) => setTime(event.target.value)}
          style={{
            ...timeStyle,
            backgroundColor: colors.surfaceContainer,
            color: colors.onSurface,
            colorScheme: isDark ? 'dark' : 'light',
          }}
          type="time"
          value={value.toISOString().slice(11, 16)}
        />
      )}
    </View>
  );
}

/**
 * Steps through the grid in days: a row is a week, so up and down move by 7.
 */
const movedByDays = movedByKeys({ ArrowDown: 7, ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7 });

const timeStyle = {
  alignSelf: 'center',
  border: 0,
  borderRadius: 16,
  font: '500 min(1.5rem, 32px) / 1.35 system-ui',
  margin: '8px 0 16px',
  padding: '12px 20px',
} as const;

/**
 * The box is 7 * 44 + 16 = 324 wide, which leaves 308 inside its padding. Seven cells of 14.28%
 * take just under that, so a week never wraps early.
 */
const styles = StyleSheet.create({
  arrow: { fontSize: 28, lineHeight: 32 },
  box: { maxWidth: '100%', paddingHorizontal: 8, paddingTop: 16, width: 7 * CELL + 16 },
  // A seventh: on narrow phones the week is wider than the dialog.
  cell: { alignItems: 'center', aspectRatio: 1, borderRadius: CELL / 2, justifyContent: 'center', width: '14.28%' },
  day: getFontStyle('textAppearanceBodyMedium', cellScale),
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  head: { alignItems: 'center', flexDirection: 'row' },
  month: { flex: 1, ...getFontStyle('textAppearanceTitleMedium'), paddingStart: 16 },
  weekday: getFontStyle('textAppearanceBodySmall', cellScale),
});
