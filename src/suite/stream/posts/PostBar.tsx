/*
 * Shows the counts of a post above its Like and Comment buttons. The like goes through a small
 * hook that gives useLike the post's present state and two store requests, and both the count and
 * the button then read what useLike returns. Comments hang on two separate rights, one to read and
 * one to write, so the count may show without the button and the other way round.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ActionText } from '@/components/buttons/ActionText';
import { ButtonFilledTonalAndroid } from '@/components/buttons/MaterialButtons';
import { EDGE } from '@/components/layout/sizes';
import { StyledText } from '@/components/texts/StyledText';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useTrackEvent } from '@/store/useUsageEvents';
import { getHasFeatureAccess } from '@/suite/organizations/selectors';
import { useTheme } from '@/utils/theme';
import { displayStreamCommentsLabel, displayStreamLikesLabel } from '../count-labels';
import { fetchActivityReactionAdd, fetchActivityReactionRemove } from '../requests';
import type { Activity } from '../types';
import { useLike } from '../useLike';

/** The like of a post, which the store keeps. */
function useActivityLike({ id: activityId, organizationRef, ownReactions, reactionCounts }: Activity) {
  const dispatch = useAppDispatch();
  const track = useTrackEvent();
  // Shared by both events, which call the organization organizationId where the post has
  // organizationRef.
  const props = { activityId, organizationId: organizationRef };
  return useLike({
    add: async () => {
      // Awaited before the event is tracked, so a request that rejects leaves no event behind and
      // its error goes on to useLike.
      await dispatch(
        fetchActivityReactionAdd({ activityId, reaction: { activityRef: activityId, data: {}, type: 'like' } }),
      );
      track('AMPLITUDE_EVENT_STREAM_LIKE_ADD_TAP', props);
    },
    count: reactionCounts?.like ?? 0,
    own: ownReactions?.like ?? [],
    // Takes the id of the like itself, not of the post: that is what the path of the request
    // needs. The post's id goes along as an argument.
    remove: async ({ id: reactionId }) => {
      await dispatch(fetchActivityReactionRemove({ activityId, reactionId, reactionKind: 'like' }));
      track('AMPLITUDE_EVENT_STREAM_LIKE_REMOVE_TAP', props);
    },
  });
}

interface Props {
  activity: Activity;
  commentsCount: number;
  /**
   * Called by the Comment button, so it matters only where the person may comment. The count of
   * comments has its own handler.
   */
  onComment: () => void;
  /** Leads to the comments, from a feed. */
  onCommentsOpen?: () => void;
}

/** How many like a post and talk about it, and the buttons to join them. */
export function PostBar({ activity, commentsCount, onComment, onCommentsOpen }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const { colors } = useTheme();
  const { id: activityId, organizationRef } = activity;
  // Governs the Comment button alone. Without it the Like button, which grows, fills the whole
  // row.
  const canComment = useAppSelector((state) => getHasFeatureAccess(state, organizationRef, 'streamCommenting'));
  const canReadComments = useAppSelector((state) => getHasFeatureAccess(state, organizationRef, 'streamComments'));
  // Count, colour and icon all come from this one result rather than from the activity, so they
  // can't disagree with each other.
  const like = useActivityLike(activity);
  // With 5 comments, no likes and no right to read, both conditions of the row fail and it is left
  // out entirely. An empty row would still take up the gap of 12 above the buttons.
  const hasComments = canReadComments && commentsCount > 0;
  return (
    <View style={styles.bar}>
      {(like.count > 0 || hasComments) && (
        <View style={styles.counts}>
          {like.count > 0 && (
            <Count
              label={displayStreamLikesLabel(intl, like.count)}
              onTap={() => openModal('ModalOrganizationStreamActivityLikes', { activityId })}
            />
          )}
          {hasComments && <Count label={displayStreamCommentsLabel(intl, commentsCount)} onTap={onCommentsOpen} />}
        </View>
      )}
      <View style={styles.buttons}>
        <View style={styles.button}>
          <ButtonFilledTonalAndroid
            iconLeftName={like.isLiked ? 'favorite' : 'favorite-border'}
            isSelected={like.isLiked}
            label={intl.formatMessage({ id: 'utils-stream-comments-like', defaultMessage: 'Like' })}
            onTap={like.toggle}
            styleColor={like.isLiked ? colors.primary : undefined}
          />
        </View>
        {canComment && (
          <View style={styles.button}>
            <ButtonFilledTonalAndroid
              iconLeftName="comment"
              label={intl.formatMessage({ id: 'utils-stream-comments-comment', defaultMessage: 'Comment' })}
              onTap={onComment}
            />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The count of comments has no onTap when the caller leaves out onCommentsOpen. It is then plain
 * text rather than a button that does nothing.
 */
function Count({ label, onTap }: { label: string; onTap?: () => void }) {
  const { colors } = useTheme();
  if (onTap) return <ActionText label={label} onTap={onTap} />;
  return (
    <StyledText material="textAppearanceBodyMedium" styleColor={colors.onSurfaceVariant}>
      {label}
    </StyledText>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 12, paddingHorizontal: EDGE },
  // Half the card each, or a line each where a name is too long for that.
  button: { flexGrow: 1, minWidth: '50%', paddingHorizontal: 4 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4, rowGap: 8 },
  counts: { flexDirection: 'row', gap: EDGE },
});
