/*
 * Draws the card of an event, with picture, badge, title, time and a line of description. Two
 * separate decisions feed it: one picks the badge, the other the colour of the time, and they
 * weigh the same facts in a different order. Both work from a single reading of the clock, as does
 * the interval text, so the parts of one render agree with each other.
 */
import { defineMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { CardWrapper } from '@/components/layout/CardWrapper';
import { RecordPicture } from '@/components/media/RecordPicture';
import { StyledText } from '@/components/texts/StyledText';
import { isDatePast } from '@/utils/dates';
import { getPlainText } from '@/utils/plain-text';
import { type Theme, useTheme } from '@/utils/theme';
import { useNow } from '@/utils/useNow';
import { getEventShortInterval, isEventNow } from './interval-labels';
import { areFewTicketsLeft, isEventSoldOut } from './rules';
import type { Event } from './types';

/**
 * Limits colour names to keys of the theme, so that a returned name can index colors directly.
 */
type ColorName = keyof Theme['colors'];

/**
 * The const assertion keeps 'red' and 'yellow' as literal types, which colors[badge.color] needs
 * to type-check.
 */
const badges = {
  canceled: { color: 'red', label: defineMessage({ defaultMessage: 'Canceled' }) },
  lastChance: { color: 'yellow', label: defineMessage({ defaultMessage: 'Last Chance' }) },
  soldOut: { color: 'red', label: defineMessage({ defaultMessage: 'Sold Out' }) },
} as const;

/** Whoever has a ticket needn't hear how many are left, unless they run the place. */
function getEventBadge(event: Event, { isAdmin, isPast }: { isAdmin: boolean; isPast: boolean }) {
  // Comes first, so a canceled event says so even to those who have joined, and even when it is
  // sold out as well.
  if (event.cancelDate) return badges.canceled;
  if (event.isJoined && !isAdmin) return undefined;
  if (isEventSoldOut(event)) return badges.soldOut;
  // Sold out still shows on a past event, but the last chance doesn't, since nobody can take it
  // any more.
  return !isPast && areFewTicketsLeft(event) ? badges.lastChance : undefined;
}

/**
 * Unlike the badge, the past wins over everything here: an event that was canceled and whose end
 * date has gone by has a muted time beside a red badge. Having joined makes no difference to this
 * colour.
 */
function getTimeColor(event: Event, now: number): ColorName {
  if (isDatePast(event.endDate, now)) return 'onSurfaceVariant';
  if (event.cancelDate || isEventSoldOut(event)) return 'red';
  if (areFewTicketsLeft(event)) return 'yellow';
  // Reached only when enough tickets are left: an event under way with few tickets is yellow, not
  // green.
  return isEventNow(event, now) ? 'green' : 'onSurface';
}

interface Props {
  event: Event;
  href?: string;
  isAdmin: boolean;
  onTap: () => void;
}

/** An event's card: how it looks, when it is, and whether there is still room. */
export function ButtonEvent({ event, href, isAdmin, onTap }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const now = useNow();
  const isPast = isDatePast(event.endDate, now);
  const badge = getEventBadge(event, { isAdmin, isPast });
  const color = isPast ? colors.onSurfaceVariant : colors.onSurface;
  // An empty result drops the description line altogether, so no blank row or extra gap is left in
  // the card.
  const description = getPlainText(event.description);
  return (
    <CardWrapper href={href} onTap={onTap}>
      <View style={styles.picture}>
        <RecordPicture id={event.title} kind="event" url={event.imageUrl} />
        {isPast && <View style={styles.grey} />}
      </View>
      {badge && (
        <View style={[styles.badge, { backgroundColor: colors[badge.color] }]}>
          <StyledText material="textAppearanceLabelSmall" maxFontSizeMultiplier={1.3} styleColor={colors.background}>
            {intl.formatMessage(badge.label)}
          </StyledText>
        </View>
      )}
      <View style={styles.texts}>
        <StyledText material="textAppearanceTitleMedium" numberOfLines={2} styleColor={color}>
          {event.title}
        </StyledText>
        <StyledText
          material="textAppearanceBodySmall"
          style={styles.time}
          styleColor={colors[getTimeColor(event, now)]}
        >
          {getEventShortInterval(intl, event, now)}
        </StyledText>
        {description !== '' && (
          <StyledText material="textAppearanceBodySmall" numberOfLines={1} styleColor={color}>
            {description}
          </StyledText>
        )}
      </View>
    </CardWrapper>
  );
}

/**
 * The grey layer has no saturation of its own, and blending by saturation passes that on while
 * keeping the brightness of the picture. The isolation on picture confines the blending to that
 * view, so what lies behind the card isn't affected.
 */
const styles = StyleSheet.create({
  badge: {
    borderRadius: 12,
    end: 8,
    justifyContent: 'center',
    minHeight: 24,
    paddingHorizontal: 10,
    position: 'absolute',
    top: 8,
  },
  // Takes the colours out of what lies under it.
  grey: { ...StyleSheet.absoluteFill, backgroundColor: '#808080', mixBlendMode: 'saturation' },
  picture: { isolation: 'isolate' },
  texts: { gap: 4, paddingHorizontal: 16, paddingVertical: 14 },
  time: { fontWeight: '500' },
});
