import { findFeed, type SearchIndex } from '@/store/feed';
import { createAppSelector, type RootState } from '@/store/store';
import { getUserRef } from '@/suite/people/selectors';
import { parseDateToTimestamp } from '@/utils/dates';
import type { Activity } from './types';

/** What of a location's stream is held: all of it, or what has a hashtag. */
export const getStreamIndex = (state: RootState, organizationRef: string, hashtag?: string): SearchIndex | undefined =>
  findFeed(state.activitiesReducers.searchIndexes, { hashtag, organizationRef, userRef: getUserRef(state) });

/** Pinned posts come first, then the newest. */
function getSortedActivities(activities: readonly Activity[]): Activity[] {
  const timeById = new Map(activities.map(({ createDate, id }) => [id, parseDateToTimestamp(createDate)]));
  const getTime = ({ id }: Activity) => timeById.get(id) ?? 0;
  return [...activities].sort(
    (first, second) =>
      Number(second.isPinned ?? false) - Number(first.isPinned ?? false) || getTime(second) - getTime(first),
  );
}

/** The posts of a feed, with those that the person has just written. */
export const getStreamActivities = createAppSelector(
  [
    ({ activitiesReducers }) => activitiesReducers.activities,
    ({ activitiesReducers }) => activitiesReducers.createdIds,
    getStreamIndex,
    (_state, organizationId: string) => organizationId,
  ],
  (activities, createdIds = [], index, organizationId) => {
    const ids = new Set<number | string>([...createdIds, ...(index?.resultIds ?? [])]);
    return getSortedActivities(
      activities.filter(({ id, organizationRef }) => organizationRef === organizationId && ids.has(id)),
    );
  },
);

export const getActivityById = (state: RootState, activityId: string): Activity | undefined =>
  state.activitiesReducers.activities.find(({ id }) => id === activityId);

/** Whoever wrote something, also when their account has been deleted. */
export const getAuthor = ({ usersReducers }: RootState, userRef: string | null | undefined) =>
  usersReducers.users.find(({ id }) => id === userRef);
