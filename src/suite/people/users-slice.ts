/*
 * Keeps one list of people, filled from the answers of many requests. Answers with several people
 * are merged into it by id, those with one person add or replace a single record. People leave it
 * only through the last two entries.
 */
import { addOrReplace, mergeById, removeById, removeWhere } from '@/store/merge';
import { KEEP_OWN } from '@/store/session';
import { entitySlice } from '@/store/slices/entity-slice';
import type { User } from './types';

const addUsers = (users: User[], { payload }: { payload: { users?: User[] } }) => mergeById(users, payload.users);

const setUser = (users: User[], { payload }: { payload: { user?: User } }) => addOrReplace(users, payload.user);

/** Everybody whom some answer named. No list speaks for all, so none takes anybody away. */
export const usersReducers = entitySlice<{ users: User[] }>('users', {
  FETCH_ACTIVITY_GET_SUCCESS: addUsers,
  FETCH_COMPANY_GET_SUCCESS: addUsers,
  FETCH_EVENT_GET_SUCCESS: addUsers,
  FETCH_EVENT_USERS_HOSTS_ADD_SUCCESS: addUsers,
  FETCH_ORGANIZATION_ACTIVITIES_GET_SUCCESS: addUsers,
  FETCH_ORGANIZATION_MEMBERSHIPS_GET_SUCCESS: addUsers,
  FETCH_EVENT_USER_GET_SUCCESS: setUser,
  FETCH_MEMBERSHIP_GET_SUCCESS: setUser,
  FETCH_MEMBERSHIP_INVITE_SUCCESS: setUser,
  FETCH_MEMBERSHIP_REQUEST_APPROVE_SUCCESS: setUser,
  FETCH_MEMBERSHIP_REQUEST_CREATE_SUCCESS: setUser,
  FETCH_MEMBERSHIP_REQUEST_UPDATE_SUCCESS: setUser,
  FETCH_SETTINGS_GET_SUCCESS: setUser,
  FETCH_USER_GET_SUCCESS: setUser,
  FETCH_USER_UPDATE_SUCCESS: setUser,
  FETCH_VISIT_GET_SUCCESS: setUser,
  FETCH_VISIT_REQUEST_GET_SUCCESS: setUser,
  // Only the record of the given `userRef` stays. Without one no id matches, so everybody is
  // removed.
  [KEEP_OWN]: (users, { userRef }) => removeWhere(users, ({ id }) => id !== userRef),
  // Here the id comes from the action's `meta`, not from the action itself as above.
  USER_REMOVE: (users, { meta }) => removeById(users, meta.userRef),
});
