/*
 * Draws one booking as a tappable block at the position and size its column worked out. The texts
 * are put in order of importance, and the height decides how many of them appear: a short block
 * shows just the first, higher ones add the rest in smaller type. Colours tell own bookings from
 * others' and paid ones from those whose payment is still running.
 */
import { memo } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, Text } from 'react-native';
import { TextFitting } from '@/components/texts/TextFitting';
import { TapArea } from '@/platform/TapArea';
import { parseDateToTimestamp } from '@/utils/dates';
import { getFontStyle } from '@/utils/fonts';
import { type Theme, withOpacity } from '@/utils/theme';
import { getFocusRing, stateLayer } from '@/utils/touch-states';
import type { RoomBooking } from '../bookings/types';
import { getTimes, getTimesText, shortenInterval } from './labels';

interface Props {
  booking: RoomBooking;
  colors: Theme['colors'];
  height: number;
  isOwn: boolean;
  left: number;
  /**
   * Gets the id, so one function can serve all blocks; `memo` skips a render only if each prop is
   * the same as before.
   */
  onTap: (bookingId: string) => void;
  /** The room and the day, which those who don't see its column are told. */
  place: string;
  /** The height of a quarter of an hour, which holds the title. */
  rowHeight: number;
  /** Whose it is. */
  text?: string;
  timezoneId: string;
  top: number;
  width: number;
}

/**
 * Border and padding also go into the width left for the title: a block 100 wide leaves 100 - 2 *
 * (1 + 5) = 88.
 */
const BORDER = 1;
const PADDING = 5;

const ripple = { color: withOpacity('#ffffff', 0.32), foreground: true };

/**
 * A missing status, like any other value, counts as not being paid.
 */
const isBeingPaid = ({ purchaseStatus }: RoomBooking) => purchaseStatus === 'BOOKING_PURCHASE_IN_PROCESS';

/**
 * A running payment gives an outlined block: the page's background with border and text in the
 * role's colour. Otherwise the block is filled with that colour.
 */
function getSurface(colors: Theme['colors'], booking: RoomBooking, isOwn: boolean) {
  const role = isOwn ? colors.primary : colors.secondary;
  if (isBeingPaid(booking)) return { backgroundColor: colors.background, borderColor: role, color: role };
  return { backgroundColor: role, borderColor: role, color: isOwn ? colors.onPrimary : colors.onSecondary };
}

/** A booking in its column; the calendar may hold hundreds. */
export const CalendarAppointment = memo(function CalendarAppointment({
  booking,
  colors,
  height,
  isOwn,
  left,
  onTap,
  place,
  rowHeight,
  text,
  timezoneId,
  top,
  width,
}: Props) {
  const intl = useIntl();
  // `color` is split off for the texts and the focus ring; the rest styles the block itself.
  const { color, ...surface } = getSurface(colors, booking, isOwn);
  const span = { from: parseDateToTimestamp(booking.dateStart), until: parseDateToTimestamp(booking.dateEnd) };
  const [startsAt, endsAt] = getTimes(intl, span, timezoneId);
  // The full times go into the spoken label together with the place, so a short block, which draws
  // only one text, still tells when it is.
  const times = getTimesText(intl, span, timezoneId);
  // A title of nothing but spaces becomes empty here and is then filtered out like a missing one.
  const title = booking.title?.trim();
  // The first text that exists becomes the headline. With the title "Standup" and the text "Ann",
  // "Ann" and the times are details; without a title "Ann" moves up and only the times remain. If
  // both time labels read the same, the full text replaces the shortened interval.
  const [first, ...details] = [title, text, startsAt === endsAt ? times : shortenInterval(startsAt, endsAt)].filter(
    Boolean,
  );
  // With a `rowHeight` of 20 and the gap of 2 that the column takes off, 15 minutes are 18 high
  // and short, 30 minutes are 38 and neither, 45 minutes are 58 and roomy.
  const isShort = height <= rowHeight;
  const isRoomy = height > 2 * rowHeight;
  return (
    <TapArea
      {...stateLayer}
      android_ripple={ripple}
      aria-label={[title, text, place, times].filter(Boolean).join(', ')}
      onPress={() => onTap(booking.id)}
      role="button"
      style={({ pressed }) => [
        getFocusRing({ primary: color }),
        styles.block,
        isShort && styles.short,
        isRoomy && styles.roomy,
        surface,
        { height, left, top, width },
        pressed && styles.pressed,
      ]}
    >
      <TextFitting
        style={{ ...getFontStyle('textAppearanceLabelLarge'), ...styles.title, color }}
        styleWidth={width - 2 * (BORDER + PADDING)}
      >
        {first ?? ''}
      </TextFitting>
      {!isShort &&
        details.map((detail) => (
          <Text
            key={detail}
            numberOfLines={isRoomy || details.length === 1 ? 2 : 1}
            style={[
              getFontStyle(isRoomy ? 'textAppearanceBodySmall' : 'textAppearanceLabelSmall'),
              styles.detail,
              !isRoomy && styles.tight,
              { color },
            ]}
          >
            {detail}
          </Text>
        ))}
    </TapArea>
  );
});

const styles = StyleSheet.create({
  block: {
    borderRadius: 2,
    borderWidth: BORDER,
    overflow: 'hidden',
    paddingHorizontal: PADDING,
    position: 'absolute',
  },
  // So that "9:30 – 10:00 AM" has room on one line.
  detail: { fontWeight: '400', letterSpacing: 0 },
  pressed: { opacity: 0.8 },
  roomy: { paddingTop: 1 },
  short: { justifyContent: 'center' },
  // Half an hour has just room for three lines.
  tight: { marginVertical: -1 },
  title: { marginVertical: 2 },
});
