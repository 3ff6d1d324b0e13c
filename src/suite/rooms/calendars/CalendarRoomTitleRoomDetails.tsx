/*
 * Draws the heading of a room's column: the title, then a line each for seats and price as far as
 * there is a label for them. The organization supplies what the price label needs, including its
 * credits emoji from the store. On a disabled day all texts take the same muted colour.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/components/texts/StyledText';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useTheme } from '@/utils/theme';
import { displayRoomPriceLabel } from '../bookings/price-labels';
import { displaySeatsLabel } from '../seats-label';
import type { Room } from '../types';

interface Props {
  isDayDisabled: boolean;
  organization: Organization;
  room: Room;
}

/** Above a room's column: its title, how many it seats and what it costs. */
export function CalendarRoomTitleRoomDetails({ isDayDisabled, organization, room }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // Undefined on an open day, which leaves the title to the default colour of `StyledText` while
  // the details fall back to their own.
  const closed = isDayDisabled ? colors.onSurfaceVariant : undefined;
  // Empty labels are dropped so that they leave no blank line. The texts serve as keys below and
  // therefore have to differ.
  const details = [
    displaySeatsLabel(intl, room.numberOfSeats),
    displayRoomPriceLabel({ creditsEmoji, intl, organization }, room),
  ].filter(Boolean);
  return (
    <View style={styles.title}>
      <StyledText material="textAppearanceLabelLarge" numberOfLines={2} styleColor={closed}>
        {room.title}
      </StyledText>
      {details.map((detail) => (
        <StyledText key={detail} material="textAppearanceBodySmall" styleColor={closed ?? colors.onSurfaceVariant}>
          {detail}
        </StyledText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ title: { paddingBottom: 8, paddingEnd: 8, paddingTop: 4 } });
