/*
 * Draws the labels of the hours beside the calendar. The opening hours come in minutes of the day,
 * and each whole hour within them becomes a label placed by its distance from the opening. How an
 * hour is written depends on the locale.
 */
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { StyledText } from '@/components/texts/StyledText';
import { useFontScale } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import { convertFromHoursToMsec } from '@/utils/units';
import type { TimeSpan } from './free-time';

/**
 * Has to match the line height of the label's text style, or the labels no longer sit centred on
 * their hours.
 */
const LINE_HEIGHT = 16;

/** As long as "11 AM". */
const MAX_LENGTH = 5;

/** "08:00", or "8 AM" where that is how people say it and as short: the axis is narrow. */
function useFormatHour() {
  // An hour counted from the epoch and read in UTC shows as that same hour, whatever the device's
  // time zone.
  const { formatTime } = useIntl();
  const format = (hour: number, clock?: { hourCycle: 'h23'; minute: 'numeric' }) =>
    formatTime(convertFromHoursToMsec(hour), { hour: 'numeric', timeZone: 'UTC', ...clock });
  // 13 tells a 12-hour clock from a 24-hour one, and 11 is among the longest hours to write. "11
  // AM" fits with 5 characters; "11 a.m." has 7 and falls back to "11:00".
  const isSaidShort = !format(13).includes('13') && format(11).length <= MAX_LENGTH;
  return (hour: number) => format(hour, isSaidShort ? undefined : { hourCycle: 'h23', minute: 'numeric' });
}

interface Props {
  hours: TimeSpan;
  minuteHeight: number;
}

/** The whole hours, each in the middle of its line. */
export function TimeAxis({ hours, minuteHeight }: Props) {
  const { colors } = useTheme();
  const formatHour = useFormatHour();
  const scale = useFontScale();
  // Rounds inwards: from 8:30 to 18:00 (510 to 1080) the first label is 9 and the count 18 - 9 + 1
  // = 10. At scale 1 the 9 stands 30 minutes down, less 8 points.
  const first = Math.ceil(hours.from / 60);
  const count = Math.floor(hours.until / 60) - first + 1;
  return Array.from({ length: count }, (_, index) => first + index).map((hour) => (
    <StyledText
      key={hour}
      material="textAppearanceBodySmall"
      numberOfLines={1}
      style={[styles.label, { top: (hour * 60 - hours.from) * minuteHeight - (LINE_HEIGHT * scale) / 2 }]}
      styleColor={colors.onSurfaceVariant}
    >
      {formatHour(hour)}
    </StyledText>
  ));
}

/**
 * Uses end rather than right, so the labels change sides in languages written from right to left.
 */
const styles = StyleSheet.create({ label: { end: 8, position: 'absolute' } });
