import { FETCH_FAILURE_UNAUTHORIZED } from './errors';
import type { Store, Thunk } from './store';

/** The session in which a request is sent. */
export interface SentIn {
  /** Takes away what its person sees. */
  end: () => void;
  /** Visitors have none, and a late refusal must not sign out whoever has signed in since. */
  isRunning: () => boolean;
}

export const getSession = (): Thunk<SentIn> => (dispatch, getState, session) => {
  const sessionAtStart = session.count;
  const isRunning = () => Boolean(getState().settingsReducers.userRef) && session.count === sessionAtStart;
  const end = () => {
    if (isRunning()) dispatch({ type: FETCH_FAILURE_UNAUTHORIZED });
  };
  return { end, isRunning };
};

let app: Store | undefined;

/** For requests that have no store at hand. */
export const getStoreOfApp = (): Store | undefined => app;

/** The store that these requests belong to, until the returned function is called. */
export function setStoreOfApp(store: Store) {
  app = store;
  return () => {
    if (app === store) app = undefined;
  };
}
