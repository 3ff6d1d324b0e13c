import { FETCH_FAILURE_UNAUTHORIZED } from './errors';
import type { Store, Thunk } from './store';

/**
 * What a request calls when the service refuses it with a 401: the session in which it was sent is over. Visitors have
 * none to lose, and a late refusal must not sign out whoever has signed in since.
 */
export const getSessionEnd = (): Thunk<() => void> => (dispatch, getState, session) => {
  const sessionAtStart = session.count;
  return () => {
    const isSignedIn = getState().settingsReducers.userRef && session.count === sessionAtStart;
    if (isSignedIn) dispatch({ type: FETCH_FAILURE_UNAUTHORIZED });
  };
};

let app: Store | undefined;

export const getStoreOfApp = (): Store | undefined => app;

/** The same for requests that have no store at hand. */
export const getSessionEndOfApp = (): (() => void) => app?.dispatch(getSessionEnd()) ?? (() => undefined);

/** The store that these requests belong to, until the returned function is called. */
export function setStoreOfApp(store: Store) {
  app = store;
  return () => {
    if (app === store) app = undefined;
  };
}
