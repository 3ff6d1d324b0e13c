/*
 * Shows how far a running booking has got: a bar filled in proportion to the time passed, with the
 * start and end times below it. It computes everything from `now`, so it moves only when the
 * parent renders it with a later one.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/components/texts/StyledText';
import { parseDateToTimestamp } from '@/utils/dates';
import { withOpacity } from '@/utils/theme';
import type { RoomBooking } from '../../bookings/types';
import { getTimes } from '../labels';
import { COLOR_TEXT } from './colors';

interface Props {
  booking: RoomBooking;
  now: number;
  timezoneId: string;
}

/** How much of the booking is over. */
export function ProgressBar({ booking, now, timezoneId }: Props) {
  const intl = useIntl();
  // At 13:20 a booking from 13:00 until 14:00 is 20 of 60 minutes old, so a third of the bar is
  // filled. The share isn't limited to 0–100: `now` has to lie within the booking, which holds for
  // the current one.
  const from = parseDateToTimestamp(booking.dateStart);
  const until = parseDateToTimestamp(booking.dateEnd);
  const [start, end] = getTimes(intl, { from, until }, timezoneId);
  return (
    <View>
      <View style={styles.track}>
        <View style={[styles.done, { width: `${(100 * (now - from)) / (until - from)}%` }]} />
      </View>
      <View style={styles.times}>
        <StyledText material="textAppearanceBodyMedium" styleColor={COLOR_TEXT}>
          {start}
        </StyledText>
        <StyledText material="textAppearanceBodyMedium" styleColor={COLOR_TEXT}>
          {end}
        </StyledText>
      </View>
    </View>
  );
}

/**
 * The track has no height of its own and takes it from the filled part inside.
 */
const styles = StyleSheet.create({
  done: { backgroundColor: COLOR_TEXT, borderRadius: 4, height: 8 },
  times: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
  track: { backgroundColor: withOpacity(COLOR_TEXT, 0.5), borderRadius: 4, overflow: 'hidden' },
});
