import type { Middleware } from 'redux';
import type { Action } from './actions';
import { FETCH_FAILURE_UNAUTHORIZED } from './errors';
import { PURGE, RESTORE } from './session';
import type { RootState } from './slices';

/**
 * Whoever signs in again after the service ended their session finds the records that their open screens were drawn
 * from, and with them their half-filled forms. Until then only memory holds these, and nobody else gets them.
 */
export const keepLostSession: Middleware<object, RootState> = ({ dispatch, getState }) => {
  let lost: RootState | undefined;

  return (next) => (untypedAction) => {
    const action = untypedAction as Action & { isOutdated?: boolean };
    const { userRef } = getState().settingsReducers;
    const signedIn =
      action.type === 'FETCH_SETTINGS_GET_SUCCESS' && !action.isOutdated ? action.payload?.userRef : undefined;
    // Somebody else has signed in from another window: nothing of the former person may mix with what is theirs.
    if (signedIn && userRef && signedIn !== userRef) dispatch({ type: FETCH_FAILURE_UNAUTHORIZED });
    const state = getState();
    if (action.type === FETCH_FAILURE_UNAUTHORIZED && state.settingsReducers.userRef) lost = state;
    if (action.type === PURGE) lost = undefined;
    if (signedIn && lost) {
      // What everybody sees has outlived the session, and what was sent last; both may be newer by now.
      const { appConfigReducers, attemptsReducers, networksReducers, organizationsReducers } = state;
      const payload = { ...lost, appConfigReducers, attemptsReducers, networksReducers, organizationsReducers };
      if (signedIn === lost.settingsReducers.userRef) next({ payload, type: RESTORE });
      lost = undefined;
    }
    return next(action);
  };
};
