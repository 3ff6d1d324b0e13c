/*
 * Draws the coming part of the day as a strip with hours on the left and bookings on the right.
 * Both columns place their items with the same `getTop`, which turns the time from the current
 * minute into a height, so an hour and a booking at the same instant line up. With each later
 * `now` everything moves up. The strip doesn't scroll; its container hides what lies below the
 * edge.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/components/texts/StyledText';
import type { Organization } from '@/suite/organizations/types';
import { getDateQuerystringFromDate, parseDateToTimestamp } from '@/utils/dates';
import { useFontScale } from '@/utils/fonts';
import { withOpacity } from '@/utils/theme';
import { getTimeConfig } from '@/utils/time-formats';
import { convertFromMinToMsec, convertFromMsecToHours, convertFromMsecToMin } from '@/utils/units';
import type { RoomBooking } from '../../bookings/types';
import { getBookingRowHeight, getInstantOfMinute, getMinuteOfDay, getOpeningHours, ROW_HEIGHT } from '../columns';
import { getTimesText } from '../labels';
import { COLOR_TEXT } from './colors';

/**
 * Multiplied by the font scale when used, as are the heights, so that larger text still fits.
 */
const AXIS_WIDTH = 76;
/**
 * Taken off each booking's height, so that two in direct succession don't run into one block.
 */
const GAP = 2;

interface Props {
  bookings: readonly RoomBooking[];
  now: number;
  organization: Organization;
}

/** The rest of the day from this minute on; what is nearest stands at the top, and what doesn't fit is cut off. */
export function RoomScheduleBody({ bookings, now, organization }: Props) {
  const intl = useIntl();
  const scale = useFontScale();
  const { timezoneId } = organization;
  const today = getDateQuerystringFromDate(now, timezoneId);
  // At scale 1 a quarter of an hour is 28 high and a full hour 112.
  const getHeight = (minutes: number) => getBookingRowHeight(minutes) * scale;
  // By the time that passes and not by the clocks, which may show an hour twice.
  const minute = convertFromMinToMsec(1);
  // Cut down to the full minute, so that the strip moves in whole minutes and not with the
  // seconds.
  const start = now - (now % minute);
  const getTop = (instant: number) => getHeight(convertFromMsecToMin(instant - start));
  const minuteOfHour = Math.floor(getMinuteOfDay(now, today, timezoneId)) % 60;
  // The next full hour by the location's clocks. At 13:20:40 `start` is 13:20 and 40 minutes are
  // added, which gives 14:00; at 13:00:40 the outer remainder makes it 0, and 13:00 itself is the
  // first label.
  const firstHour = start + ((60 - minuteOfHour) % 60) * minute;
  const closing = getInstantOfMinute(getOpeningHours(organization).until, today, timezoneId);
  // Counts both ends: from 14:00 until closing at 20:00 there are seven labels. After closing this
  // can be negative, hence the `Math.max` below.
  const hourCount = Math.floor(convertFromMsecToHours(closing - firstHour)) + 1;
  return (
    <View style={styles.schedule}>
      <View style={{ width: AXIS_WIDTH * scale }}>
        {Array.from({ length: Math.max(0, hourCount) }, (_, index) => firstHour + index * 60 * minute).map((hour) => (
          <StyledText
            key={hour}
            material="textAppearanceBodyMedium"
            numberOfLines={1}
            style={[styles.hour, { top: getTop(hour) }]}
            styleColor={COLOR_TEXT}
          >
            {intl.formatTime(hour, getTimeConfig(timezoneId))}
          </StyledText>
        ))}
      </View>
      <View style={styles.bookings}>
        {bookings.map((booking) => {
          const from = parseDateToTimestamp(booking.dateStart);
          const until = parseDateToTimestamp(booking.dateEnd);
          // What has already begun is left out, as it would start above the upper edge. A booking
          // that starts exactly now is still drawn.
          if (from < now) return null;
          const height = getHeight(convertFromMsecToMin(until - from)) - GAP;
          const times = getTimesText(intl, { from, until }, timezoneId);
          // The first of title, user name and times that exists becomes the headline, and the rest
          // are details. Without a title the name moves up, and without both only the times are
          // left.
          const [first, ...details] = [booking.title?.trim(), booking.userName, times].filter(Boolean);
          // A booking of 15 minutes is 28 - 2 = 26 high at scale 1, not above the 28 of a row, so
          // it shows its headline alone; one of 30 minutes gets 54 and has room for the details.
          return (
            <View key={booking.id} style={[styles.booking, { height, top: getTop(from) }]}>
              <StyledText
                adjustsFontSizeToFit
                material="textAppearanceLabelLarge"
                numberOfLines={1}
                styleColor={COLOR_TEXT}
              >
                {first}
              </StyledText>
              {height > ROW_HEIGHT * scale &&
                details.map((detail) => (
                  <StyledText key={detail} material="textAppearanceBodySmall" numberOfLines={2} styleColor={COLOR_TEXT}>
                    {detail}
                  </StyledText>
                ))}
            </View>
          );
        })}
      </View>
    </View>
  );
}

// The upper edge of a booking stands beside the middle of its hour.
const styles = StyleSheet.create({
  booking: {
    backgroundColor: withOpacity(COLOR_TEXT, 0.16),
    borderRadius: 4,
    end: 0,
    marginTop: 10,
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 2,
    position: 'absolute',
    start: 0,
  },
  bookings: { flex: 1 },
  hour: { position: 'absolute' },
  schedule: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
});
