/*
 * Draws a room as a card for a grid and supplies the measurements that the grid needs. Today's
 * bookings come from the store and, with the current time, go to getRoomAvailability, which
 * returns a label and a status. The status picks the colour, unless the bookings aren't known, in
 * which case a neutral text takes the place of both. A tap calls onTap, while the href points to
 * the room's calendar.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { CardWrapper } from '@/components/layout/CardWrapper';
import { EDGE } from '@/components/layout/sizes';
import { RecordPicture } from '@/components/media/RecordPicture';
import { StyledText } from '@/components/texts/StyledText';
import { getHref } from '@/navigation/links';
import { useAppSelector } from '@/store/store';
import { getBookingWindow } from '@/suite/organizations/booking-window';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { getUserRef } from '@/suite/people/selectors';
import { type Theme, useTheme } from '@/utils/theme';
import { useNow } from '@/utils/useNow';
import { displayRoomPriceLabel } from './bookings/price-labels';
import { getBookingsOfRooms } from './bookings/selectors';
import { type AvailabilityStatus, getRoomAvailability } from './calendars/availability';
import { displaySeatsLabel } from './seats-label';
import type { Room } from './types';

/**
 * The Record type makes the compiler ask for a colour whenever a status is added. The values are
 * names of theme colours, looked up at drawing time so that they follow the current theme.
 */
const statusColors: Record<AvailabilityStatus, keyof Theme['colors']> = {
  AVAILABILITY_STATUS_BUSY: 'red',
  AVAILABILITY_STATUS_FREE: 'green',
  AVAILABILITY_STATUS_SOON: 'yellow',
  AVAILABILITY_STATUS_UNAVAILABLE: 'onSurface',
};

/** Below the picture. */
const TEXTS_HEIGHT = 92;

/** How rooms stand in a grid. */
export const roomGrid = {
  gap: EDGE,
  // Half the width goes to the picture and a fixed part to the texts: a cell 200 wide is 100 + 92
  // = 192 high. Changing the paddings or the lines of text below calls for a new TEXTS_HEIGHT.
  getCellHeight: (width: number) => width / 2 + TEXTS_HEIGHT,
  isRowMeasured: true,
};

interface Props {
  /** What is booked today: known, still to be heard, or not to be had. */
  bookingsState: 'failed' | 'known' | 'loading';
  onTap: () => void;
  organization: Organization;
  room: Room;
}

/** A room's card: how it looks, whether it is free, how many it seats and what it costs. */
export function ButtonRoom({ bookingsState, onTap, organization, room }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const now = useNow();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // The window of time depends on now, so the selection moves on as the clock does. The map gives
  // undefined for a room that it has no entry for, and this reaches getRoomAvailability as it is.
  const roomBookings = useAppSelector((state) =>
    getBookingsOfRooms(state, organization.id, getBookingWindow(organization, now)).get(room.id),
  );
  const userRef = useAppSelector(getUserRef);
  const inUseLabel = intl.formatMessage({ defaultMessage: 'In use' });
  // Worked out even while the bookings are unknown, but then neither the label nor the status is
  // shown: "loading" gives "Checking availability..." in the neutral colour. Only "known" leaves
  // unknown undefined and lets the label through.
  const { label, status } = getRoomAvailability({ inUseLabel, intl, now, organization, room, roomBookings, userRef });
  // A room that is taken would seem free.
  const unknown = {
    failed: intl.formatMessage({ defaultMessage: 'Availability unknown' }),
    known: undefined,
    loading: intl.formatMessage({ defaultMessage: 'Checking availability...' }),
  }[bookingsState];
  // Spread into the small texts below. Without "as const" the material would widen to a plain
  // string and lose its literal type.
  const small = { material: 'textAppearanceBodySmall' } as const;
  return (
    <CardWrapper
      href={getHref('PageOrganizationRoomCalendar', { organizationId: organization.id, roomId: room.id })}
      onTap={onTap}
      style={styles.card}
    >
      <RecordPicture id={room.id} url={room.imageUrl} />
      <View style={styles.texts}>
        <StyledText material="textAppearanceTitleMedium" numberOfLines={2}>
          {room.title}
        </StyledText>
        <StyledText
          {...small}
          style={styles.status}
          styleColor={unknown ? colors.onSurfaceVariant : colors[statusColors[status]]}
        >
          {unknown ?? label}
        </StyledText>
        <View style={styles.details}>
          <StyledText {...small}>{displaySeatsLabel(intl, room.numberOfSeats)}</StyledText>
          <StyledText {...small}>{displayRoomPriceLabel({ creditsEmoji, intl, organization }, room)}</StyledText>
        </View>
      </View>
    </CardWrapper>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  details: { columnGap: 16, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  status: { fontWeight: '500' },
  texts: { gap: 4, paddingHorizontal: 16, paddingVertical: 14 },
});
