/*
 * Keeps the list of attempts from their beginning to their end. As a shared slice it is emptied by
 * a purge alone, so logout and deletion of the user need rows of their own.
 */
import type { Attempt } from '../creations/attempts';
import { addOrReplace, patchInPlace, removeById, removeWhere } from '../merge';
import { entitySlice } from './entity-slice';

const removeAll = (attempts: Attempt[]) => removeWhere(attempts, () => true);

/** It outlives a lost session: whoever signs in again may still have something to find out. */
export const attemptsReducers = entitySlice<{ attempts: Attempt[] }>(
  'attempts',
  {
    ATTEMPT_BEGIN: (attempts, { attempt }) => addOrReplace(attempts, attempt),
    ATTEMPT_CHANGE: (attempts, { attemptId, changes }) => patchInPlace(attempts, attemptId, changes),
    ATTEMPT_END: (attempts, { attemptId }) => removeById(attempts, attemptId),
    FETCH_ACCOUNT_LOGOUT_SUCCESS: removeAll,
    // Once the settings tell who is signed in, attempts of anybody else go.
    FETCH_SETTINGS_GET_SUCCESS: (attempts, { payload }) =>
      removeWhere(attempts, ({ userRef }) => userRef !== payload.userRef),
    FETCH_USER_DELETE_SUCCESS: removeAll,
  },
  { isShared: true },
);
