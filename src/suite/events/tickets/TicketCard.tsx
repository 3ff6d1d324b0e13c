/*
 * Draws a ticket as a card with a QR code above a perforated line and the event's title, place and
 * time below. The code is read from the store while a request for it runs, so one loaded earlier
 * shows at once. Loading is displayed by the QR view, and a failure with its retry only as long as
 * there is no code.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { COLUMN, EDGE, INDENT, RADIUS } from '@/components/layout/sizes';
import { ListFooter } from '@/components/lists/ListFooter';
import { QRCodeView } from '@/components/media/QRCodeView';
import { StyledText } from '@/components/texts/StyledText';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { isFilled } from '@/utils/checks';
import { useTheme } from '@/utils/theme';
import { useNow } from '@/utils/useNow';
import { getEventInterval } from '../interval-labels';
import { fetchEventUserLink } from '../requests';
import { getTicketCode } from '../selectors';
import type { Event } from '../types';

interface Props {
  event: Event;
  eventUserId: string;
}

/** The ticket itself: the code that lets its holder in, torn off from what it is for. */
export function TicketCard({ event, eventUserId }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const now = useNow();
  // Undefined until the code of this ticket has been loaded; a code already in the store stays
  // visible even if the new request fails.
  const code = useAppSelector((state) => getTicketCode(state, eventUserId));
  // Both a first load and a retry count as loading for the QR view. During a retry the old error
  // is held back, so that failure and progress don't show together.
  const { error, isLoading, isRefreshing, refresh } = useRequest(fetchEventUserLink, { eventUserId });
  const text = { styleColor: colors.onPrimaryContainer } as const;
  // Painted in the colour of the page behind the card, which makes the circles look like holes
  // punched into its edges.
  const notch = [styles.notch, { backgroundColor: colors.background }];
  // The footer gets isLoading as false because the QR view above already shows the progress; a
  // second indicator would appear otherwise.
  return (
    <View style={styles.column}>
      <View style={[styles.card, { backgroundColor: colors.primaryContainer }]}>
        <QRCodeView isLoading={isLoading || isRefreshing} value={code} />
        {!code && (
          <ListFooter
            isLoading={false}
            onRetry={refresh}
            textFailed={error && !isRefreshing ? getErrorTypeForSuite(error, intl) : undefined}
          />
        )}
        <View style={styles.tear}>
          <View style={[notch, styles.start]} />
          <View style={[styles.dashes, { borderColor: colors.onPrimaryContainer }]} />
          <View style={[notch, styles.end]} />
        </View>
        <View style={styles.texts}>
          <StyledText {...text} material="textAppearanceTitleLarge" role="heading">
            {event.title}
          </StyledText>
          {isFilled(event.location) && (
            <View style={styles.line}>
              <View style={styles.icon}>
                <MaterialIcon color={colors.onPrimaryContainer} name="place" />
              </View>
              <StyledText {...text} material="textAppearanceBodyMedium" style={styles.shrinking}>
                {event.location}
              </StyledText>
            </View>
          )}
          <StyledText {...text} material="textAppearanceBodyMedium" style={[styles.line, styles.time]}>
            {getEventInterval(intl, event, now)}
          </StyledText>
        </View>
      </View>
    </View>
  );
}

/**
 * The diameter of a notch. Half of it, 12, is both the radius that makes it round and the negative
 * margin that pushes it over the edge.
 */
const NOTCH = 24;

/**
 * The card's hidden overflow cuts off the outer half of each notch, leaving two half circles.
 * Lines are indented by INDENT - EDGE because the surrounding block already adds EDGE, so their
 * text starts at INDENT; the icon is positioned absolutely and takes no room from it. Start and
 * end instead of left and right let the card mirror in right-to-left languages.
 */
const styles = StyleSheet.create({
  card: { borderRadius: RADIUS, overflow: 'hidden', paddingTop: 4 },
  column: { ...COLUMN, paddingHorizontal: EDGE, paddingVertical: 8 },
  dashes: { borderStyle: 'dashed', borderTopWidth: 2, flex: 1, height: 0, opacity: 0.24 },
  end: { marginEnd: -NOTCH / 2 },
  icon: { position: 'absolute', start: 0 },
  line: { justifyContent: 'center', minHeight: 24, paddingStart: INDENT - EDGE },
  notch: { borderRadius: NOTCH / 2, height: NOTCH, width: NOTCH },
  shrinking: { flexShrink: 1 },
  start: { marginStart: -NOTCH / 2 },
  tear: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  texts: { gap: 4, padding: EDGE, paddingTop: 8 },
  time: { fontWeight: '500' },
});
