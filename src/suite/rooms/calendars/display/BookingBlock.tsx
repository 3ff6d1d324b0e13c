/*
 * Draws one booking on the room's sign as a rounded block: the title and the user's name at the
 * top, whatever the caller nests in the middle, and a check-in button at the bottom when a handler
 * is passed. It keeps no state. Whether the button can still be tapped comes from the booking
 * alone, so the caller has to hand in a changed booking once somebody has checked in.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StyledText } from '@/components/texts/StyledText';
import type { RoomBooking } from '../../bookings/types';
import { ButtonCheckIn } from './ButtonCheckIn';
import { COLOR_TEXT } from './colors';

interface Props {
  booking: RoomBooking;
  children?: ReactNode;
  /** Where people have to say that they have come. */
  onCheckIn?: (bookingId: string) => void;
  /**
   * Comes after the block's own styles and so wins over them; the callers set colour and width
   * here.
   */
  style: StyleProp<ViewStyle>;
  title: string;
  titleNumberOfLines?: number;
}

export function BookingBlock({ booking, children, onCheckIn, style, title, titleNumberOfLines = 1 }: Props) {
  return (
    <View style={[styles.block, style]}>
      <View>
        <StyledText
          human="bodyEmphasized"
          material="textAppearanceLabelLarge"
          numberOfLines={titleNumberOfLines}
          styleColor={COLOR_TEXT}
        >
          {title}
        </StyledText>
        {booking.userName && (
          <StyledText material="textAppearanceBodyMedium" numberOfLines={1} styleColor={COLOR_TEXT}>
            {booking.userName}
          </StyledText>
        )}
      </View>
      {children}
      {onCheckIn && <ButtonCheckIn isDisabled={booking.isCheckedIn === true} onTap={() => onCheckIn(booking.id)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { borderRadius: 16, gap: 16, justifyContent: 'space-between', minHeight: 200, padding: 16 },
});
