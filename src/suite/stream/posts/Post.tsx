/*
 * Puts a post together from its parts and wraps it as a tappable card for a feed. All parts read
 * the same activity object, and no state is kept here. Whether onOpen is given decides how the
 * parts behave: with it they lead to the post's own page, without it they show the post as already
 * open. The card supplies onOpen and the two comment handlers, all ending in one openPage call.
 */
import { memo } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Boundary } from '@/components/helpers/Boundary';
import { CardFilledAndroid } from '@/components/layout/CardWrapper';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { getHasFeatureAccess } from '@/suite/organizations/selectors';
import type { Activity } from '../types';
import { LinkPreviewCard } from './LinkPreviewCard';
import { PostBar } from './PostBar';
import { PostHead } from './PostHead';
import { PostMedia } from './PostMedia';
import { PostText } from './PostText';

interface Props {
  activity: Activity;
  /** How many the caller knows. */
  commentsCount?: number;
  onComment: () => void;
  onCommentsOpen?: () => void;
  /** Opens the post's own page, from a feed. */
  onOpen?: () => void;
}

/** Everything about a post but its comments. */
export function Post({ activity, commentsCount, onOpen, ...bar }: Props) {
  // The bar gets the post's own count when the caller gives none, and also when it gives 0: a 0
  // beside a stored 3 shows 3.
  const { attachments, reactionCounts } = activity;
  // Files win over a link preview, which is drawn only while this list is empty. A post without
  // attachments counts as one with no files.
  const media = attachments?.media ?? [];
  return (
    <View style={styles.post}>
      <PostHead activity={activity} onOpen={onOpen} />
      <PostText activity={activity} />
      {media.length > 0 && <PostMedia isInset={!onOpen} media={media} />}
      {media.length === 0 && attachments?.og && (
        <Boundary>
          <LinkPreviewCard preview={attachments.og} />
        </Boundary>
      )}
      <PostBar {...bar} activity={activity} commentsCount={commentsCount || (reactionCounts?.comment ?? 0)} />
    </View>
  );
}

/** A post in a feed. */
export const PostCard = memo(function PostCard({ activity }: { activity: Activity }) {
  const { openPage } = useScreen();
  const { id: activityId, organizationRef: organizationId, reactionCounts } = activity;
  // Without this right the form never asks for the focus. With it, a post with 2 comments opens
  // focused on Android but not on iOS, and one with none opens focused on both.
  const canComment = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'streamCommenting'));
  // The focus is off unless asked for. The card wraps this in an arrow for onOpen, so that nothing
  // a tap passes along can land in the parameter.
  const open = (isCommentNewFormFocused = false) =>
    openPage('PageOrganizationStreamActivityMain', { activityId, isCommentNewFormFocused, organizationId });
  // Elsewhere the comments that are there come first.
  const openComments = () => open(canComment && (Platform.OS === 'android' || !reactionCounts?.comment));
  return (
    <CardFilledAndroid style={styles.card}>
      <Post activity={activity} onComment={openComments} onCommentsOpen={openComments} onOpen={() => open()} />
    </CardFilledAndroid>
  );
});

const styles = StyleSheet.create({
  card: { marginHorizontal: 8, marginVertical: 4, paddingVertical: 16 },
  post: { gap: 12 },
});
