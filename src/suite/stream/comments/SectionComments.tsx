/*
 * Draws the comments of a post as a plain section without scrolling of its own, for a place where
 * something else scrolls. It reads the same `Comments` object as `CommentsList`, maps each entry
 * to a `Comment`, and shows loading or a failure with a retry while there is no list.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { ListFooter } from '@/components/lists/ListFooter';
import { SectionSeparator } from '@/components/sections/SectionSeparator';
import type { Activity, ActivityReaction } from '../types';
import { Comment } from './Comment';
import type { Comments } from './useComments';

interface Props {
  activity: Activity;
  comments: Comments;
  onReply: (comment: ActivityReaction) => void;
  onSelect: (commentId: string) => void;
  selectedId?: string;
}

/** What people say about a post, the oldest first. */
export function SectionComments({ activity, comments, onReply, onSelect, selectedId }: Props) {
  const intl = useIntl();
  const { error, isLoading, list, refresh } = comments;
  const isExpected = (activity.reactionCounts?.comment ?? 0) > 0;
  // A loaded list overrules the count on the post: an empty one hides the section even if the
  // count still says 2. Before loading, a count of 0 hides it as well, so neither the loader nor a
  // failure shows under a post without comments.
  if (list ? list.length === 0 : !isExpected) return null;
  return (
    <View style={styles.section}>
      <SectionSeparator styleInsetHorizontal={0} />
      {list ? (
        <View role="list">
          {list.map((comment) => (
            <View key={comment.id} role="listitem">
              <Comment
                comment={comment}
                comments={comments}
                isSelected={comment.id === selectedId}
                onReply={onReply}
                onSelect={onSelect}
                organizationId={activity.organizationRef}
              />
            </View>
          ))}
        </View>
      ) : (
        <ListFooter
          isLoading={isLoading}
          onRetry={refresh}
          textFailed={error && intl.formatMessage({ defaultMessage: "The comments couldn't be loaded." })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 8, paddingTop: 20 } });
