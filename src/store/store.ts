/*
 * Builds the Redux store and the typed hooks through which components reach it. A dispatched value
 * runs through the middlewares in order; a thunk is called by the last of them and gets
 * `dispatch`, `getState` and the store's own session.
 */
import { useDispatch, useSelector, useStore } from 'react-redux';
import { applyMiddleware, legacy_createStore, type Middleware, type Store as ReduxStore } from 'redux';
import { type ThunkAction, type ThunkDispatch, withExtraArgument } from 'redux-thunk';
import { createSelector } from 'reselect';
import type { Action } from './actions';
import { shareAttempts } from './creations/shared-attempts';
import { keepLostSession } from './lost-session';
import { createSessionCounter, type Session } from './session';
import { type RootState, rootReducer } from './slices';
import type { IntlState } from './slices/intl';

export type { RootState };
export type Thunk<Result> = ThunkAction<Result, RootState, Session, Action>;
export type AppDispatch = ThunkDispatch<RootState, Session, Action>;

export interface Store extends ReduxStore<RootState, Action> {
  dispatch: AppDispatch;
}

const passOn: Middleware = () => (next) => next;

/** `reporter` sees every dispatched value before anything else does. */
export function createStore({ intl, reporter = passOn }: { intl?: IntlState; reporter?: Middleware } = {}): Store {
  // Each store has its own, and the counter and the thunks share this one object.
  const session: Session = { count: 0 };
  // The order counts: the thunk middleware calls a function instead of passing it on, so whatever
  // has to see thunks must come before it.
  const middlewares = [
    reporter,
    createSessionCounter(session),
    keepLostSession,
    shareAttempts,
    withExtraArgument(session),
  ];
  const store = legacy_createStore(rootReducer, intl && { intlReducers: intl }, applyMiddleware(...middlewares));
  return store as Store;
}

export const createAppSelector = createSelector.withTypes<RootState>();

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppStore = useStore.withTypes<Store>();
