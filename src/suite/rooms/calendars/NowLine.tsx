/*
 * Marks the present with a line and a dot across today's columns, and vanishes outside the day's
 * opening span. `useNow` supplies the time, and the table's `getTop` turns its minute of the day
 * into a position, so the mark shares the scale of the bookings.
 */
import { StyleSheet, View } from 'react-native';
import { isTimeInBetween } from '@/utils/dates';
import { useTheme } from '@/utils/theme';
import { useNow } from '@/utils/useNow';
import { getMinuteOfDay } from './columns';
import type { BookingDay } from './days';

interface Props {
  day: BookingDay;
  getTop: (minuteOfDay: number) => number;
  left: number;
  timezoneId: string;
  width: number;
}

const DOT = 8;
const RIM = 1;

/** The present, while the rooms are open. */
export function NowLine({ day, getTop, left, timezoneId, width }: Props) {
  const { colors } = useTheme();
  const now = useNow();
  // Compares instants, not minutes of the day.
  if (!isTimeInBetween(day.from, now, day.until)) return null;
  const surface = { backgroundColor: colors.error, borderColor: colors.background };
  return (
    <View style={[styles.place, { left, top: getTop(getMinuteOfDay(now, day.date, timezoneId)), width }]}>
      <View style={[styles.line, surface]} />
      <View style={[styles.dot, left === 0 && styles.dotAtEdge, surface]} />
    </View>
  );
}

/**
 * `place` has no height and sits exactly at the present, so its children centre themselves with
 * negative offsets: the dot is 8 + 2 = 10 high and starts at -5, the line is 4 high and starts at
 * -2.
 */
const styles = StyleSheet.create({
  dot: {
    borderRadius: DOT / 2 + RIM,
    borderWidth: RIM,
    height: DOT + 2 * RIM,
    left: -DOT / 2 - RIM,
    position: 'absolute',
    top: -DOT / 2 - RIM,
    width: DOT + 2 * RIM,
  },
  // The time axis would hide its half.
  dotAtEdge: { left: 0 },
  line: { borderBottomWidth: RIM, borderTopWidth: RIM, height: 2 + 2 * RIM, top: -1 - RIM },
  place: { height: 0, pointerEvents: 'none', position: 'absolute' },
});
