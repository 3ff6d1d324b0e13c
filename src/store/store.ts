import {
  configureStore,
  createSelector,
  type Middleware,
  type ThunkAction,
  type ThunkDispatch,
} from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Action } from './actions';
import { keepLostSession } from './lost-session';
import { createSessionCounter, type Session } from './session';
import { type RootState, rootReducer } from './slices';
import type { IntlState } from './slices/intl';

export type { RootState };
export type Thunk<Result> = ThunkAction<Result, RootState, Session, Action>;
export type AppDispatch = ThunkDispatch<RootState, Session, Action>;

const passOn: Middleware = () => (next) => next;

/** `reporter` sees every dispatched value before anything else does. */
export function createStore({ intl, reporter = passOn }: { intl?: IntlState; reporter?: Middleware } = {}) {
  const session: Session = { count: 0 };
  return configureStore({
    reducer: rootReducer,
    preloadedState: intl && { intlReducers: intl },
    // The development checks walk through every record at every action: far too slow for thousands of them.
    middleware: (getDefault) =>
      getDefault({ immutableCheck: false, serializableCheck: false, thunk: { extraArgument: session } }).prepend(
        reporter,
        createSessionCounter(session),
        keepLostSession,
      ),
  });
}

export type Store = ReturnType<typeof createStore>;

export const createAppSelector = createSelector.withTypes<RootState>();

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppStore = useStore.withTypes<Store>();
