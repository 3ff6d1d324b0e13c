/*
 * Draws a thin line at every full and half hour within the opening hours, placed by the same
 * minute height as the bookings. The lines ignore touches, so whatever lies below stays tappable.
 */
import { StyleSheet, View } from 'react-native';
import { withOpacity } from '@/utils/theme';
import type { TimeSpan } from './free-time';

const HALF_HOUR_MINUTES = 30;

interface Props {
  color: string;
  /** Lines at half hours are fainter. */
  halfHourOpacity?: number;
  hours: TimeSpan;
  minuteHeight: number;
}

export function HourLines({ color, halfHourOpacity = 1, hours, minuteHeight }: Props) {
  // Both ends count: from 495 to 1080 the first is 17 and the count 36 - 17 + 1 = 20, which gives
  // lines from 510 to 1080.
  const first = Math.ceil(hours.from / HALF_HOUR_MINUTES);
  const count = Math.floor(hours.until / HALF_HOUR_MINUTES) - first + 1;
  const minutes = Array.from({ length: count }, (_, index) => (first + index) * HALF_HOUR_MINUTES);
  return minutes.map((minute) => (
    <View
      key={minute}
      style={[
        styles.line,
        {
          backgroundColor: minute % 60 ? withOpacity(color, halfHourOpacity) : color,
          top: (minute - hours.from) * minuteHeight,
        },
      ]}
    />
  ));
}

const styles = StyleSheet.create({
  line: { end: 0, height: 1, pointerEvents: 'none', position: 'absolute', start: 0 },
});
