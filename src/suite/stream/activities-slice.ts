/*
 * Keeps the posts of the stream, together with the feeds that list them by id. A loaded page
 * changes both in one step through mergeFeedPage, while an answer about a single post touches that
 * post. The merge can drop posts that no feed lists, so the ids of written and opened posts are
 * remembered and handed to it as kept.
 */
import { mergeFeedPage, type SearchIndex } from '@/store/feed';
import { addOrReplace, keepEqual, patchInPlace, removeById } from '@/store/merge';
import { SIGN_IN } from '@/store/session';
import { stateSlice } from '@/store/slices/entity-slice';
import type { Activity, ActivityReaction, ActivityReactionType } from './types';

interface ActivitiesState {
  activities: Activity[];
  /** Posts that the person has just written, until a feed itself shows them. */
  createdIds?: readonly string[];
  /** Posts that were opened: a page may stand on one that no feed shows. */
  openedIds?: readonly string[];
  /**
   * A feed is told apart by its hashtag, organization and reader.
   */
  searchIndexes: SearchIndex[];
}

const initialState: ActivitiesState = { activities: [], searchIndexes: [] };

/**
 * An id that is missing or already there adds nothing, and a list that exists comes back as the
 * same array.
 */
const addId = (ids: readonly string[] | undefined = [], id: string | undefined) =>
  id && !ids.includes(id) ? [...ids, id] : ids;

/**
 * Counts on addOrReplace leaving the post at the end: [a, b] with n becomes [a, b, n], and the
 * last one is cut off and put in front as [n, a, b]. If nothing changed or there is no post, the
 * given array comes back.
 */
function putFirst(activities: Activity[], activity: Activity | undefined): Activity[] {
  const next = addOrReplace(activities, activity);
  return activity && next !== activities ? [activity, ...next.slice(0, -1)] : activities;
}

const setActivity = (activities: Activity[], { payload }: { payload: { activity: Activity } }) =>
  putFirst(activities, payload.activity);

/** An answer that was looked for may have come with its post already. */
const hasReaction = (activities: Activity[], activityId: string, { id, type }: ActivityReaction) =>
  activities.some(
    (activity) => activity.id === activityId && activity.ownReactions?.[type]?.some((reaction) => reaction.id === id),
  );

/**
 * The list of own reactions and the count change in one patch, so no reader sees one without the
 * other. A post without reactions starts from an empty list and 0, so its first like gives 1.
 */
const changeReactions = (
  activities: Activity[],
  activityId: string,
  type: ActivityReactionType,
  { countChange, own }: { countChange: number; own: (reactions: ActivityReaction[]) => ActivityReaction[] },
) =>
  patchInPlace(activities, activityId, ({ ownReactions, reactionCounts }) => ({
    ownReactions: { ...ownReactions, [type]: own(ownReactions?.[type] ?? []) },
    reactionCounts: { ...reactionCounts, [type]: (reactionCounts?.[type] ?? 0) + countChange },
  }));

export const activitiesReducers = stateSlice<ActivitiesState>('activitiesReducers', {
  initialState,
  // What the feed shows depends on who reads it.
  resetTypes: [SIGN_IN],
  fieldRows: {
    createdIds: { FETCH_ACTIVITY_CREATE_SUCCESS: (ids, { payload }) => addId(ids, payload.activity?.id) },
    openedIds: { FETCH_ACTIVITY_GET_SUCCESS: (ids, { payload }) => addId(ids, payload.activity?.id) },
    activities: {
      FETCH_ACTIVITY_CREATE_SUCCESS: setActivity,
      FETCH_ACTIVITY_GET_SUCCESS: setActivity,
      FETCH_ACTIVITY_UPDATE_SUCCESS: setActivity,
      FETCH_ACTIVITY_DELETE_SUCCESS: (activities, { meta }) => removeById(activities, meta.activityId),
      // This action carries the id itself, where the answers of the service have it in meta.
      ACTIVITY_DELETE: (activities, { activityId }) => removeById(activities, activityId),
      FETCH_ACTIVITY_PIN_SUCCESS: (activities, { meta }) =>
        patchInPlace(activities, meta.activityId, { isPinned: true }),
      FETCH_ACTIVITY_UNPIN_SUCCESS: (activities, { meta }) =>
        patchInPlace(activities, meta.activityId, { isPinned: false }),
      // A reaction that the post already has is passed over, or it would be counted twice.
      FETCH_ACTIVITY_REACTION_ADD_SUCCESS: (activities, { meta, payload: { reaction } }) =>
        reaction && !hasReaction(activities, meta.activityId, reaction)
          ? changeReactions(activities, meta.activityId, reaction.type, {
              countChange: 1,
              // The newest goes in front, so the first of the list is the last one given.
              own: (reactions) => [reaction, ...reactions],
            })
          : activities,
      FETCH_ACTIVITY_REACTION_REMOVE_SUCCESS: (activities, { meta }) =>
        changeReactions(activities, meta.activityId, meta.reactionKind, {
          countChange: -1,
          own: (reactions) => removeById(reactions, meta.reactionId),
        }),
    },
  },
  rows: {
    // Works on the whole state, since posts, feeds and created ids have to change together. An
    // answer without activities leaves everything as it is.
    FETCH_ORGANIZATION_ACTIVITIES_GET_SUCCESS: (state, { meta, payload }) => {
      if (!payload.activities) return state;
      const { createdIds = [], openedIds = [] } = state;
      // The three names tell which feed is meant; what is left in request, such as offset and
      // token, tells which page of it.
      const { hashtag, organizationRef, userRef, ...request } = meta;
      const { items, searchIndexes } = mergeFeedPage(
        { items: state.activities, keptIds: [...createdIds, ...openedIds], searchIndexes: state.searchIndexes },
        { ...payload, deletedIds: payload.activitiesDeleted, items: payload.activities },
        { hashtag, organizationRef, userRef },
        request,
      );
      // Looks through all feeds and not just the loaded one: a new post shown under a hashtag is
      // no longer kept as created either.
      const isShown = (id: string) => searchIndexes.some(({ resultIds }) => resultIds.includes(id));
      // The state itself comes back when the page brought nothing new. The opened ids aren't
      // thinned out like the created ones, so an opened post can outlast a feed that stops listing
      // it.
      return keepEqual(state, {
        ...state,
        activities: items,
        createdIds: createdIds.filter((id) => !isShown(id)),
        searchIndexes,
      });
    },
  },
});
