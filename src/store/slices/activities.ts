/*
 * Keeps the posts of the feed, along with search indexes whose resultIds name the posts found.
 * Rows that touch one post work on the `activities` list alone, while writing a post and loading a
 * feed page need the whole state because they change several fields together. A new post goes to
 * the front and its id is remembered until a search index lists it.
 */
import type { Activity, ActivityReaction, ActivityReactionType } from '../../suite/stream/types';
import { mergeFeedPage, type SearchIndex } from '../feed';
import { addOrReplace, keepEqual, patchInPlace, removeById } from '../merge';
import { SIGN_IN } from '../session';
import { stateSlice } from './entity-slice';

interface ActivitiesState {
  activities: Activity[];
  /** The post that the person has just written, until the feed itself shows it. */
  activityCreatedId?: string;
  searchIndexes: SearchIndex[];
}

/**
 * Both lists have to be named here: restoreLists takes only saved lists whose name the initial
 * state has. `activityCreatedId` is a string and so does not come back after a restore.
 */
const initialState: ActivitiesState = { activities: [], searchIndexes: [] };

/**
 * Counts on addOrReplace leaving the record last in a changed list: with c written to [a, b], the
 * result [a, b, c] becomes [c, a, b]. When the same array comes back, or there is no activity, the
 * order stays as it was.
 */
function putFirst(activities: Activity[], activity: Activity | undefined): Activity[] {
  const next = addOrReplace(activities, activity);
  return activity && next !== activities ? [activity, ...next.slice(0, -1)] : activities;
}

const setActivity = (activities: Activity[], { payload }: { payload: { activity: Activity } }) =>
  putFirst(activities, payload.activity);

/**
 * Own reactions and their count change in one patch, so that they stay in step. A type nobody has
 * used yet starts from an empty list and 0, so a first "like" gives one own reaction and a count
 * of 1. Other types are copied over unchanged.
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
    activities: {
      FETCH_ACTIVITY_GET_SUCCESS: setActivity,
      FETCH_ACTIVITY_UPDATE_SUCCESS: setActivity,
      FETCH_ACTIVITY_DELETE_SUCCESS: (activities, { meta }) => removeById(activities, meta.activityId),
      // Here the id lies on the action itself, not in `meta` as with the server's answer above.
      ACTIVITY_DELETE: (activities, { activityId }) => removeById(activities, activityId),
      FETCH_ACTIVITY_PIN_SUCCESS: (activities, { meta }) =>
        patchInPlace(activities, meta.activityId, { isPinned: true }),
      FETCH_ACTIVITY_UNPIN_SUCCESS: (activities, { meta }) =>
        patchInPlace(activities, meta.activityId, { isPinned: false }),
      FETCH_ACTIVITY_REACTION_ADD_SUCCESS: (activities, { meta, payload: { reaction } }) =>
        reaction
          ? changeReactions(activities, meta.activityId, reaction.type, {
              countChange: 1,
              own: (reactions) => [reaction, ...reactions],
            })
          : activities,
      // The kind and the id both come from `meta`, since the payload is not read here.
      FETCH_ACTIVITY_REACTION_REMOVE_SUCCESS: (activities, { meta }) =>
        changeReactions(activities, meta.activityId, meta.reactionKind, {
          countChange: -1,
          own: (reactions) => removeById(reactions, meta.reactionId),
        }),
    },
  },
  rows: {
    FETCH_ACTIVITY_CREATE_SUCCESS: (state, { payload: { activity } }) =>
      activity ? { ...state, activities: putFirst(state.activities, activity), activityCreatedId: activity.id } : state,
    // The three fields from `meta` tell mergeFeedPage which search the page belongs to. Without a
    // list of activities the answer changes nothing, not even the deletions it may carry.
    FETCH_ORGANIZATION_ACTIVITIES_GET_SUCCESS: (state, { meta, payload }) => {
      if (!payload.activities) return state;
      const { items, searchIndexes } = mergeFeedPage(
        { items: state.activities, searchIndexes: state.searchIndexes },
        { ...payload, deletedIds: payload.activitiesDeleted, items: payload.activities },
        { hashtag: meta.hashtag, organizationRef: meta.organizationRef, userRef: meta.userRef },
      );
      // Looks through all merged indexes, not just the one this page belongs to: the new post's id
      // is dropped as soon as one of them lists it.
      const isShown = searchIndexes.some(({ resultIds }) => resultIds.includes(state.activityCreatedId ?? ''));
      return keepEqual(state, {
        activities: items,
        activityCreatedId: isShown ? undefined : state.activityCreatedId,
        searchIndexes,
      });
    },
  },
});
