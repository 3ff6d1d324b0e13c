/*
 * Loads the comments of one post into local state and offers the calls that add, remove, like and
 * unlike them. Each change goes to the service first and is then applied to the local list, so the
 * list needs no reload. Adding and removing comments is dispatched through the store, while likes
 * go straight to the request functions and change only this state.
 */
import { useState } from 'react';
import { useAction } from '@/components/helpers/useAction';
import { useAppDispatch } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { useTrackEvent } from '@/store/useUsageEvents';
import { parseDateToTimestamp } from '@/utils/dates';
import {
  fetchActivityReactionAdd,
  fetchActivityReactionRemove,
  fetchStreamReactionAdd,
  fetchStreamReactionDelete,
  fetchStreamReactionsGet,
} from '../requests';
import type { Activity, ActivityReaction } from '../types';

/**
 * A comment whose date gives no timestamp counts as 0, and so stands before those with later
 * dates.
 */
const getTime = ({ createDate }: ActivityReaction) => parseDateToTimestamp(createDate) ?? 0;

/** The oldest first. */
const getSortedComments = (comments: readonly ActivityReaction[]) =>
  [...comments].sort((first, second) => getTime(first) - getTime(second));

/** A comment with one like more, or without the one with this id. */
function changeLikes(comment: ActivityReaction, change: { added: ActivityReaction } | { removedId: string }) {
  const own = comment.ownChildren?.like ?? [];
  // The count moves by one whether or not `removedId` is among the own likes: 3 becomes 2 either
  // way. So this must run once for each like that the service has really removed.
  const count = comment.childrenCounts?.like ?? 0;
  const isAdded = 'added' in change;
  return {
    ...comment,
    childrenCounts: { ...comment.childrenCounts, like: count + (isAdded ? 1 : -1) },
    ownChildren: {
      ...comment.ownChildren,
      like: isAdded ? [change.added, ...own] : own.filter(({ id }) => id !== change.removedId),
    },
  };
}

/** What people say about a post. It lives as long as the page; the store only counts it. */
export function useComments(activityId: string, canRead: boolean) {
  const dispatch = useAppDispatch();
  const track = useTrackEvent();
  const [comments, setComments] = useState<readonly ActivityReaction[]>();

  const load = async (args: { activityId: string; reactionType: 'comment' }) =>
    setComments(getSortedComments(await fetchStreamReactionsGet(args)));
  // Without arguments there is nothing to ask for, which is how a reader without access is kept
  // from loading.
  const request = useRequest(load, canRead ? { activityId, reactionType: 'comment' as const } : undefined);

  // While the list is unknown an edit is dropped. Otherwise a list holding just one new comment
  // would pass for the complete one.
  const change = (edit: (list: readonly ActivityReaction[]) => readonly ActivityReaction[]) =>
    setComments((list) => list && edit(list));
  const changeOne = (commentId: string, edit: (comment: ActivityReaction) => ActivityReaction) =>
    change((list) => list.map((comment) => (comment.id === commentId ? edit(comment) : comment)));

  // Keyed by reaction, so that several deletions can run at once and `list` can hide each of them
  // while it runs. If the request throws, the filter below it is skipped and the comment shows
  // again.
  const removal = useAction(
    async (reactionId: string) => {
      await dispatch(fetchActivityReactionRemove({ activityId, reactionId, reactionKind: 'comment' }));
      change((list) => list.filter(({ id }) => id !== reactionId));
    },
    { key: (reactionId) => reactionId },
  );

  return {
    add: async (text: string, parentReactionRef: string | undefined, { organizationRef }: Activity) => {
      const reaction = { activityRef: activityId, data: { text }, parentReactionRef, type: 'comment' as const };
      // A failure leaves at this line: nothing is tracked or appended, and `useCommentDraft` keeps
      // the text, because it clears its draft after this call.
      const answer = await dispatch(fetchActivityReactionAdd({ activityId, reaction }));
      track('AMPLITUDE_EVENT_STREAM_COMMENT_ADD', { activityId, organizationId: organizationRef });
      // Appended without sorting again, as a comment just written is taken to be the newest.
      if (answer.reaction) change((list) => [...list, answer.reaction]);
    },
    error: request.error,
    isLoading: request.isLoading || request.isRefreshing,
    like: async (commentId: string) => {
      const reaction = { activityRef: activityId, data: {}, parentReactionRef: commentId, type: 'like' as const };
      // The service's answer is kept among the comment's own likes, because `unlike` needs the id
      // of that reaction and not the id of the comment.
      const added = await fetchStreamReactionAdd({ reaction });
      changeOne(commentId, (comment) => changeLikes(comment, { added }));
    },
    /** Nothing until they are known; without those that are being deleted. */
    list: comments?.filter(({ id }) => !removal.isRunningFor(id)),
    refresh: request.refresh,
    remove: removal.run,
    unlike: async (commentId: string, { id: reactionId }: ActivityReaction) => {
      await fetchStreamReactionDelete({ reactionId });
      changeOne(commentId, (comment) => changeLikes(comment, { removedId: reactionId }));
    },
  };
}

export type Comments = ReturnType<typeof useComments>;
