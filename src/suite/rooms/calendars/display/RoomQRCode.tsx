/*
 * Fetches the room's link and shows it as a QR code with a short invitation, in the colour that
 * the sign has for its status.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { QRCodePlain } from '@/components/media/QRCodeView';
import { StyledText } from '@/components/texts/StyledText';
import { useRequest } from '@/store/useRequest';
import { fetchRoomLink } from './requests';

/** Opens the room's calendar on the phone of whoever stands at the door. */
export function RoomQRCode({ color, roomId }: { color: string; roomId: string }) {
  const intl = useIntl();
  const { answer: link } = useRequest(fetchRoomLink, { roomId });
  // While there is no link the sign simply goes without the code; neither a loader nor an error is
  // shown.
  if (!link) return null;
  return (
    <View style={styles.code}>
      <QRCodePlain color={color} size={90} value={link} />
      <StyledText material="textAppearanceTitleSmall" styleColor={color}>
        {intl.formatMessage({ defaultMessage: 'Scan to Book' })}
      </StyledText>
    </View>
  );
}

/**
 * The automatic margin pushes the code to the bottom of its column.
 */
const styles = StyleSheet.create({
  code: { alignItems: 'center', alignSelf: 'flex-start', gap: 8, marginTop: 'auto' },
});
