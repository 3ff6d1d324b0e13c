/*
 * Draws the sign of a room whose state is known or has been lost. One `now` feeds the
 * availability, the choice of the current and next booking, the progress bar, the clock and the
 * schedule, so they agree with each other. The left side holds the room, its status and the
 * bookings that matter at the door, the right side the time and the rest of the day. A check-in
 * goes to the service first and is then reported to the parent, which owns the bookings.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { alertSuccess } from '@/components/feedback/alerts';
import { useAction } from '@/components/helpers/useAction';
import { ImageByUrl } from '@/components/media/ImageByUrl';
import { StyledText } from '@/components/texts/StyledText';
import type { Organization } from '@/suite/organizations/types';
import { isDateFuture, isTimeInBetween, parseDateToTimestamp } from '@/utils/dates';
import { withOpacity } from '@/utils/theme';
import { getTimeConfig } from '@/utils/time-formats';
import { useNow } from '@/utils/useNow';
import type { RoomBooking } from '../../bookings/types';
import type { Room } from '../../types';
import { getRoomAvailability, isRoomBookingInCheckInInterval } from '../availability';
import { BookingBlock } from './BookingBlock';
import { COLOR_TEXT, statusColors } from './colors';
import { ProgressBar } from './ProgressBar';
import { RoomQRCode } from './RoomQRCode';
import { RoomScheduleBody } from './RoomScheduleBody';
import { fetchRoomBookingCheckIn } from './requests';

/**
 * Shared by the room's title and the clock, so that the two columns start with lines of the same
 * size. `as const` keeps the literal types that the text's props need.
 */
const headline = {
  human: 'largeTitle',
  material: 'textAppearanceHeadlineSmall',
  numberOfLines: 1,
} as const;

/**
 * Relies on the order from the earliest. With 13:00–14:00 and 15:00–16:00 booked, 13:20 gives the
 * first as current and the second as next, 14:30 gives no current and the second as next, and
 * 16:30 gives neither.
 */
function getCurrentAndNext(bookings: readonly RoomBooking[], now: number) {
  const index = bookings.findIndex(({ dateEnd, dateStart }) =>
    isTimeInBetween(parseDateToTimestamp(dateStart), now, parseDateToTimestamp(dateEnd)),
  );
  // When nothing is running the index is -1, which reads as undefined here.
  const current = bookings[index];
  // During a booking the next one is simply its neighbour in the list; otherwise it has to be
  // searched for by its start.
  const next = current ? bookings[index + 1] : bookings.find(({ dateStart }) => isDateFuture(dateStart, now));
  return { current, next };
}

function useCheckIn(onCheckedIn: (bookingId: string) => void) {
  const intl = useIntl();
  const { run } = useAction(
    async (roomBookingId: string) => {
      // If this rejects, nothing below runs: no success is announced, and the booking stays
      // unconfirmed so that the button can be tapped again.
      await fetchRoomBookingCheckIn({ roomBookingId });
      alertSuccess({
        text: intl.formatMessage({
          id: 'suite-alerts-success-booking-check-in',
          defaultMessage: 'Booking confirmed.',
        }),
      });
      // The parent marks the booking, and the button turns disabled with the next render.
      onCheckedIn(roomBookingId);
    },
    { key: (roomBookingId) => roomBookingId },
  );
  return run;
}

interface Props {
  /** Today's, from the earliest; nothing when nobody has answered for minutes. */
  bookings: readonly RoomBooking[] | undefined;
  /**
   * Called only after the service has accepted the check-in.
   */
  onCheckedIn: (bookingId: string) => void;
  organization: Organization;
  room: Room;
}

/** Whether the room is free and for how long, who is in it, and what comes next. */
export function RoomDisplayDefault({ bookings, onCheckedIn, organization, room }: Props) {
  const intl = useIntl();
  const now = useNow();
  const checkIn = useCheckIn(onCheckedIn);
  // An empty list and a missing one differ: without bookings today the availability is still
  // worked out, while undefined means that nobody knows, and the room must not look free.
  const { label, status } = bookings
    ? getRoomAvailability({ intl, now, organization, room, roomBookings: bookings })
    : {
        label: intl.formatMessage({ defaultMessage: "Couldn't load bookings." }),
        status: 'AVAILABILITY_STATUS_UNAVAILABLE' as const,
      };
  // With unknown bookings both are undefined, so no block is drawn.
  const { current, next } = getCurrentAndNext(bookings ?? [], now);
  // Some statuses bring their own text colour; the others use the common one.
  const { dark, light, text = COLOR_TEXT } = statusColors[status];
  const surface = withOpacity(dark, 0.75);
  // Both the room and the booking have to ask for it, and a flag that is undefined counts as no.
  // The current booking offers the button for as long as it runs, the next one appears at all only
  // within its check-in interval.
  const isCheckInAsked = (booking: RoomBooking | undefined) =>
    room.bookingAutoReleaseEnabled === true && booking?.isCheckInRequired === true;
  // The order makes the layers: the room's picture at the bottom, the status colour at 85 percent
  // over it so that text stays readable, and the two columns on top. Without a picture the dark
  // background shows through instead.
  return (
    <View style={[styles.display, { backgroundColor: dark }]}>
      {room.imageUrl && <ImageByUrl style={StyleSheet.absoluteFill} styleHeight="100%" url={room.imageUrl} />}
      <View style={[StyleSheet.absoluteFill, { backgroundColor: withOpacity(light, 0.85) }]} />

      <View style={styles.activity}>
        <StyledText {...headline} role="heading" styleColor={text}>
          {room.title}
        </StyledText>
        <StyledText
          adjustsFontSizeToFit
          aria-live="polite"
          human="display"
          material="textAppearanceDisplayMedium"
          numberOfLines={2}
          styleColor={text}
        >
          {label}
        </StyledText>
        <View style={styles.blocks}>
          {current && (
            <BookingBlock
              booking={current}
              onCheckIn={isCheckInAsked(current) ? checkIn : undefined}
              style={[styles.current, { backgroundColor: surface }]}
              title={current.title?.trim() || intl.formatMessage({ defaultMessage: 'Current Booking' })}
            >
              <ProgressBar booking={current} now={now} timezoneId={organization.timezoneId} />
            </BookingBlock>
          )}
          {next && isCheckInAsked(next) && isRoomBookingInCheckInInterval(next, room, now) && (
            <BookingBlock
              booking={next}
              onCheckIn={checkIn}
              style={[styles.next, { backgroundColor: surface }]}
              title={next.title?.trim() || intl.formatMessage({ defaultMessage: 'Next Booking' })}
              titleNumberOfLines={2}
            />
          )}
        </View>
        <RoomQRCode color={dark} roomId={room.id} />
      </View>

      <View style={[styles.schedule, { backgroundColor: surface }]}>
        <StyledText {...headline} styleColor={COLOR_TEXT}>
          {intl.formatTime(now, getTimeConfig(organization.timezoneId))}
        </StyledText>
        {bookings && (
          <>
            <StyledText
              human="title2EmphasizedBold"
              material="textAppearanceTitleSmall"
              role="heading"
              styleColor={COLOR_TEXT}
            >
              {intl.formatMessage({
                id: 'suite-modal-organization-bookings-property-display-next-bookings-label',
                defaultMessage: 'Next Bookings',
              })}
            </StyledText>
            <RoomScheduleBody bookings={bookings} now={now} organization={organization} />
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The two blocks take 60 and 30 percent of their row, which leaves the rest for the gap;
 * `flexShrink` lets the row give way when height is scarce.
 */
const styles = StyleSheet.create({
  activity: { flex: 1, gap: 16, padding: 32 },
  blocks: { flexDirection: 'row', flexShrink: 1, gap: 16, marginTop: 16 },
  current: { minWidth: 200, width: '60%' },
  display: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
  next: { minWidth: 160, width: '30%' },
  schedule: { gap: 16, maxWidth: 360, paddingHorizontal: 16, paddingTop: 32, width: '30%' },
});
