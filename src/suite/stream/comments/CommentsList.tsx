/*
 * Draws a post and its comments as one scrolling list: the post goes in as the header, the
 * comments are the rows, and the footer shows loading or a failure with a retry. The comments and
 * the calls that change them come from the `Comments` object of `useComments`; nothing is kept
 * here. Replying and selecting are handed up to the caller, which passes the selected id back
 * down.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { getCommentHeight } from '@/components/comments/comment-height';
import { EDGE } from '@/components/layout/sizes';
import { ListFooter } from '@/components/lists/ListFooter';
import { ListPaged, type ListProps } from '@/components/lists/ListPaged';
import { SectionSeparator } from '@/components/sections/SectionSeparator';
import { useAppSelector } from '@/store/store';
import { getHasFeatureAccess } from '@/suite/organizations/selectors';
import { STREAM_COLUMN_MAX_WIDTH } from '../StreamBody';
import type { Activity, ActivityReaction } from '../types';
import { Comment } from './Comment';
import type { Comments } from './useComments';

/**
 * These three go to `ListPaged` untouched through `rest`, so pulling to refresh and scrolling by
 * ref are up to the caller.
 */
interface Props extends Pick<ListProps<ActivityReaction>, 'onRefresh' | 'ref' | 'refreshing'> {
  activity: Activity;
  /** The post, which scrolls with them. */
  children: ReactNode;
  comments: Comments;
  onReply: (comment: ActivityReaction) => void;
  onSelect: (commentId: string) => void;
  selectedId?: string;
}

/** What people say about a post, the oldest first. */
export function CommentsList({ activity, children, comments, onReply, onSelect, selectedId, ...rest }: Props) {
  const intl = useIntl();
  const canRead = useAppSelector((state) => getHasFeatureAccess(state, activity.organizationRef, 'streamComments'));
  const { error, isLoading, list, refresh } = comments;
  // A loaded list decides by its own length, and until then the count on the post stands in. With
  // a count of 3 and no list yet, the separator and the footer appear; if the list then arrives
  // empty, 0 wins over the 3 and both go. Without access to comments just the post and the empty
  // end space are left.
  const isShown = canRead && (list?.length ?? activity.reactionCounts?.comment ?? 0) > 0;
  return (
    <ListPaged
      {...rest}
      // The composer moves with the keyboard, and the list with it.
      automaticallyAdjustKeyboardInsets={false}
      getRowHeight={({ data, user }) => getCommentHeight(user, data?.text)}
      isRowMeasured
      items={(isShown && list) || []}
      keyboardDismissMode="interactive"
      ListFooterComponent={
        <View style={styles.end}>
          {isShown && !list && (
            <ListFooter
              isLoading={isLoading}
              onRetry={refresh}
              textFailed={error && intl.formatMessage({ defaultMessage: "The comments couldn't be loaded." })}
            />
          )}
        </View>
      }
      ListHeaderComponent={
        <>
          {children}
          {isShown && (
            <View style={styles.separator}>
              <SectionSeparator styleInsetHorizontal={0} />
            </View>
          )}
        </>
      }
      renderRow={({ item }) => (
        <Comment
          comment={item}
          comments={comments}
          isSelected={item.id === selectedId}
          onReply={onReply}
          onSelect={onSelect}
          organizationId={activity.organizationRef}
        />
      )}
      styleMaxWidth={STREAM_COLUMN_MAX_WIDTH}
    />
  );
}

const styles = StyleSheet.create({ end: { minHeight: EDGE }, separator: { paddingBottom: 8, paddingTop: 20 } });
