import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { useScreenReader } from '@/platform/accessibility';
import { TapArea } from '@/platform/TapArea';
import { parseDateToTimestamp } from '@/utils/dates';
import { useTheme } from '@/utils/theme';
import { formatDateTimeRelative, getDateTimeLongConfig } from '@/utils/time-formats';
import { useNow } from '@/utils/useNow';
import { ActionLinkBlue } from '../buttons/ActionLinkBlue';
import { ActionText } from '../buttons/ActionText';
import { EDGE } from '../layout/sizes';
import { UserPhoto } from '../media/UserPhoto';
import { StyledText } from '../texts/StyledText';
import { TextRich, type TextTokenRenderers } from '../texts/TextRich';
import { TextUniversalFootnote } from '../texts/TextUniversalFootnote';
import { SwipeToDelete } from './SwipeToDelete';

export const COMMENT_PHOTO_DIAMETER = 40;

interface Props extends Pick<TextTokenRenderers, 'renderHashtag' | 'renderMention'> {
  /** Stand after the date, each a `CommentAction`. */
  actions?: ReactNode;
  date: string;
  /** The text says what the person did, and not what they said. */
  isEvent?: boolean;
  isSelected?: boolean;
  /** A picture or a video under the text. */
  media?: ReactNode;
  name: string;
  /** On iOS the row can be swiped to delete it. */
  onDelete?: () => void;
  /** A long press on phones. */
  onSelect?: () => void;
  onUserTap?: () => void;
  photoUrl?: string | null;
  text?: string | null;
  /** The web path of the person's page. */
  userHref?: string;
}

/** What somebody has said about a post or a ticket. */
export function CommentRow({ isSelected = false, onDelete, onSelect, ...rest }: Props) {
  const { colors } = useTheme();
  const isRead = useScreenReader();
  const style = [styles.row, isSelected && { backgroundColor: colors.secondaryContainer }];
  // Browsers have a button for what a long press leads to, and there people mark the text to copy it.
  const hasLongPress = onSelect && Platform.OS !== 'web';
  // What stands in something that is disabled counts as disabled too.
  const content = hasLongPress ? (
    <Pressable accessible={false} onLongPress={onSelect} style={style} tabIndex={-1}>
      <Comment {...rest} isSelectable={false} />
    </Pressable>
  ) : (
    <View style={style}>
      <Comment {...rest} isSelectable />
    </View>
  );
  // To whom the screen is read, the button under a swipe would be one more "Delete".
  const hasSwipe = onDelete && Platform.OS === 'ios' && !isRead;
  return hasSwipe ? <SwipeToDelete onDelete={onDelete}>{content}</SwipeToDelete> : content;
}

/** An invisible sign: what the app says of somebody reads its way, also when the name that it begins with doesn't. */
const LEFT_TO_RIGHT = '\u200E';

function Comment({
  actions,
  date,
  isEvent = false,
  isSelectable,
  media,
  name,
  onUserTap,
  photoUrl,
  renderHashtag,
  renderMention,
  text,
  userHref,
}: Omit<Props, 'isSelected' | 'onDelete' | 'onSelect'> & {
  /** Else a long press on the text would select some of its words. */
  isSelectable: boolean;
}) {
  const { colors } = useTheme();
  const textAfterName = text ? ` ${text}` : '';
  return (
    <>
      <TapArea accessible={false} disabled={!onUserTap} onPress={onUserTap} tabIndex={-1}>
        <UserPhoto aria-hidden diameter={COMMENT_PHOTO_DIAMETER} label={name} url={photoUrl} />
      </TapArea>
      <View style={styles.content}>
        <TextUniversalFootnote selectable={isSelectable} style={styles.text}>
          {isEvent && LEFT_TO_RIGHT}
          {onUserTap ? (
            <ActionLinkBlue href={userHref} onTap={onUserTap} style={[styles.name, { color: colors.onSurface }]}>
              {name}
            </ActionLinkBlue>
          ) : (
            <TextUniversalFootnote style={styles.name}>{name}</TextUniversalFootnote>
          )}
          <TextRich
            hasLinks
            renderHashtag={renderHashtag}
            renderMention={renderMention}
            style={isEvent && { color: colors.onSurfaceVariant }}
          >
            {textAfterName}
          </TextRich>
        </TextUniversalFootnote>
        {media}
        <View style={styles.footer}>
          <CommentDate date={date} />
          {actions}
        </View>
      </View>
    </>
  );
}

/** The shortest is "3h ago". Other languages cut a unit to a bare letter or sign there: "vor 37 m", "hace 2 a", "-3 h". */
function getAgeStyle(locale: string, unit?: Intl.RelativeTimeFormatUnit) {
  if (/^(en|ko|pt|uk)/.test(locale)) return 'narrow';
  return unit === 'minute' || unit === 'hour' ? 'short' : 'long';
}

function CommentDate({ date }: { date: string }) {
  const intl = useIntl();
  const { colors } = useTheme();
  const now = useNow();
  const formatAge: typeof intl.formatRelativeTime = (value, unit, options) =>
    intl.formatRelativeTime(value, unit, { ...options, style: getAgeStyle(intl.locale, unit) });
  return (
    <StyledText
      accessibilityLabel={intl.formatDate(date, getDateTimeLongConfig())}
      material="textAppearanceBodySmall"
      styleColor={colors.onSurfaceVariant}
    >
      {formatDateTimeRelative(parseDateToTimestamp(date), formatAge, now)}
    </StyledText>
  );
}

interface ActionProps {
  /** Something is switched on by the person. */
  isActive?: boolean;
  label: string;
  onTap: () => void;
}

export function CommentAction(props: ActionProps) {
  return <ActionText {...props} isStrong material="textAppearanceBodySmall" />;
}

const styles = StyleSheet.create({
  content: { flex: 1, gap: 4, minHeight: COMMENT_PHOTO_DIAMETER },
  footer: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: EDGE },
  name: { fontWeight: '500', textDecorationLine: 'none' },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: EDGE, paddingVertical: 8, width: '100%' },
  // The buttons below can be tapped a little above themselves, where the text's last line may have a link.
  text: { zIndex: 1 },
});
