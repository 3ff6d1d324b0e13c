/*
 * Draws one row of a ticket list from the ticket it is given, and asks the store whether that
 * ticket is unread. The answer picks weight and colour once, in a set of text props that the first
 * line, the description and the date all spread. The date is built as an element beforehand and
 * put in one of two places, depending on the font scale. The link and the tap lead to the same
 * page with the same parameters.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { BUTTON_FULL_PHOTO_BIG, FONT_SCALE_LARGE } from '@/components/layout/sizes';
import { ListItemButton3Lines } from '@/components/list-items/ListItemButton3Lines';
import { UserPhoto } from '@/components/media/UserPhoto';
import { StyledText } from '@/components/texts/StyledText';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { parseDateToTimestamp } from '@/utils/dates';
import { useFontScale } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import { formatDateTimeRelative } from '@/utils/time-formats';
import { useNow } from '@/utils/useNow';
import { getIsTicketUnread } from './selectors';
import { TicketStatusBadge } from './TicketStatusBadge';
import { getTicketTypeTranslated } from './texts';
import type { Ticket } from './types';

interface Props {
  isBorderBottom: boolean;
  ticket: Ticket;
}

/** A ticket in a list. One with something new stands out. */
export function ButtonTicket({ isBorderBottom, ticket }: Props) {
  const intl = useIntl();
  const now = useNow();
  const { colors } = useTheme();
  const { openPage } = useScreen();
  const isUnread = useAppSelector((state) => getIsTicketUnread(state, ticket.id));
  const { createDate, description, number, organizationRef, status, type, userAssignee } = ticket;
  const link = { organizationId: organizationRef, ticketId: ticket.id };
  // In large letters little would be left of a single line, and of the type beside the date.
  const isLarge = useFontScale() >= FONT_SCALE_LARGE;
  // Spread first into each text, so whatever a text sets after it wins. The description replaces
  // numberOfLines that way, and the first line replaces style, which is why it puts text.style
  // back into its own array: without that an unread ticket would lose its weight there.
  const text = {
    numberOfLines: isLarge ? undefined : 1,
    style: isUnread && styles.unread,
    styleColor: isUnread ? colors.onBackground : colors.onSurfaceVariant,
  };
  // One element for both layouts: beside the type at normal sizes, beside the status badge in
  // large letters. The two conditions exclude each other, so the date shows exactly once.
  const date = (
    <StyledText {...text} material="textAppearanceBodySmall">
      {formatDateTimeRelative(parseDateToTimestamp(createDate), intl.formatRelativeTime, now)}
    </StyledText>
  );
  // A type without a translation leaves just the number: ticket 12 then reads "#12 " and not "#12
  // undefined". Without an assignee there is no photo, and the text takes the whole width.
  return (
    <ListItemButton3Lines
      href={getHref('PageOrganizationSupportTicketMain', link)}
      isBorderBottom={isBorderBottom}
      line2Text={
        <View style={styles.pair}>
          <View style={styles.start}>
            <StyledText {...text} material="textAppearanceBodySmall" numberOfLines={isLarge ? 2 : 1}>
              {description}
            </StyledText>
            <View style={[styles.pair, isLarge && styles.wrapping]}>
              <TicketStatusBadge status={status} />
              {isLarge && date}
            </View>
          </View>
          {userAssignee && (
            <UserPhoto
              diameter={BUTTON_FULL_PHOTO_BIG}
              label={getUserFullNameForMembershipActivated(intl, userAssignee)}
              url={userAssignee.photoUrl}
            />
          )}
        </View>
      }
      onTap={() => openPage('PageOrganizationSupportTicketMain', link)}
      renderLine1Text={() => (
        <View style={styles.pair}>
          <StyledText {...text} material="textAppearanceBodyLarge" style={[text.style, styles.start]}>
            {`#${number} ${getTicketTypeTranslated(intl, type) ?? ''}`}
          </StyledText>
          {!isLarge && date}
        </View>
      )}
    />
  );
}

/**
 * In a pair, start takes the room that its neighbour leaves, which keeps the date or the photo at
 * the end edge however long the text is.
 */
const styles = StyleSheet.create({
  pair: { alignItems: 'center', columnGap: 8, flexDirection: 'row' },
  start: { alignItems: 'flex-start', flex: 1, gap: 2 },
  unread: { fontWeight: '500' },
  wrapping: { flexWrap: 'wrap' },
});
