/*
 * Draws the top of a post: the pinned mark if there is one, the author's photo and name, and the
 * date. Two destinations share the space. Photo and name lead to the author's profile when the
 * store holds that user, while the date and the room around it lead to the post when onOpen is
 * given. The tap areas around photo and row stay out of the tab order and the accessibility tree,
 * because the links among the texts already lead to the same places.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { BUTTON_FULL_PHOTO_BIG, EDGE } from '@/components/layout/sizes';
import { UserPhoto } from '@/components/media/UserPhoto';
import { StyledText } from '@/components/texts/StyledText';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { TapArea } from '@/platform/TapArea';
import { useAppSelector } from '@/store/store';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { parseDateToTimestamp } from '@/utils/dates';
import { useTheme } from '@/utils/theme';
import { formatDateTimeRelative, getDateTimeLongConfig } from '@/utils/time-formats';
import { useNow } from '@/utils/useNow';
import { getAuthor } from '../selectors';
import type { Activity } from '../types';

interface Props {
  activity: Activity;
  /** Opens the post's own page, from a feed. */
  onOpen?: () => void;
}

/** Who wrote a post, and when. */
export function PostHead({ activity, onOpen }: Props) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const { colors } = useTheme();
  const { isPinned, userRef: userId } = activity;
  // Undefined when the store holds no user with this id. The head is still drawn then, with
  // whatever name the shared function gives for nobody and no photo address.
  const user = useAppSelector((state) => getAuthor(state, userId));
  const name = getUserFullNameForMembershipActivated(intl, user);
  // Undefined along with the user. This one value switches off the tap on the photo and makes the
  // name plain text, so the two always agree.
  const openUser = user && (() => openPage('PageProfileUserMain', { userId }));
  return (
    <View>
      {isPinned && (
        <View style={styles.pinned}>
          <MaterialIcon color={colors.onSurfaceVariant} name="push-pin" size={PIN_SIZE} />
          <StyledText material="textAppearanceBodySmall" numberOfLines={1} styleColor={colors.onSurfaceVariant}>
            {intl.formatMessage({ defaultMessage: 'Pinned Post' })}
          </StyledText>
        </View>
      )}
      <HeadFrame onOpen={onOpen}>
        <TapArea accessible={false} disabled={!openUser} onPress={openUser} tabIndex={-1}>
          <UserPhoto aria-hidden diameter={BUTTON_FULL_PHOTO_BIG} label={name} url={user?.photoUrl} />
        </TapArea>
        <View style={styles.texts}>
          <StyledText material="textAppearanceTitleMedium" numberOfLines={1}>
            {openUser ? (
              <ActionLinkBlue
                href={getHref('PageProfileUserMain', { userId })}
                onTap={openUser}
                style={[styles.link, { color: colors.onSurface }]}
              >
                {name}
              </ActionLinkBlue>
            ) : (
              name
            )}
          </StyledText>
          <PostDate activity={activity} onOpen={onOpen} />
        </View>
      </HeadFrame>
    </View>
  );
}

/** A tap beside the texts opens the post as well. */
function HeadFrame({ children, onOpen }: Pick<Props, 'onOpen'> & { children: ReactNode }) {
  // Both branches use the same style, so the head keeps its layout whether or not it can be
  // tapped.
  if (!onOpen) return <View style={styles.head}>{children}</View>;
  return (
    <TapArea accessible={false} onPress={onOpen} style={styles.head} tabIndex={-1}>
      {children}
    </TapArea>
  );
}

/** Short in a feed, where it leads to the post; there in full. */
function PostDate({ activity, onOpen }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  // The moment the relative date is reckoned from. The long date doesn't use it.
  const now = useNow();
  // The relative form needs createDate parsed to a timestamp first, while intl.formatDate takes it
  // as it is.
  const { createDate, id: activityId, organizationRef: organizationId } = activity;
  // Set on the link as well as on the text around it, so that the date has the same colour in a
  // feed and on its own page.
  const color = { color: colors.onSurfaceVariant };
  return (
    <StyledText material="textAppearanceBodySmall" numberOfLines={onOpen && 1} style={color}>
      {onOpen ? (
        <ActionLinkBlue
          href={getHref('PageOrganizationStreamActivityMain', { activityId, organizationId })}
          onTap={onOpen}
          style={[styles.link, color]}
        >
          {formatDateTimeRelative(parseDateToTimestamp(createDate), intl.formatRelativeTime, now)}
        </ActionLinkBlue>
      ) : (
        intl.formatDate(createDate, getDateTimeLongConfig())
      )}
    </StyledText>
  );
}

/**
 * The pinned line's margin is reckoned from these three numbers. It comes to EDGE + photo + 12 -
 * 12 - 8; the icon of 12 and the gap of 8 then bring its text to EDGE + photo + 12, where the name
 * begins.
 */
const PIN_SIZE = 12;
const PIN_GAP = 8;
/**
 * Used both in the head's row and in the pinned margin, so a change here moves the two together.
 */
const PHOTO_GAP = 12;

const styles = StyleSheet.create({
  head: { alignItems: 'center', flexDirection: 'row', gap: PHOTO_GAP, paddingHorizontal: EDGE },
  link: { textDecorationLine: 'none' },
  pinned: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: PIN_GAP,
    // Its text starts where the name does.
    marginStart: EDGE + BUTTON_FULL_PHOTO_BIG + PHOTO_GAP - PIN_SIZE - PIN_GAP,
    paddingBottom: 4,
  },
  texts: { flex: 1 },
});
