import type { UnknownAction } from '@reduxjs/toolkit';
import type { Action } from '../actions';
import type { AppConfig } from '../app-config';
import { PURGE, RESTORE } from '../session';

export interface AppConfigState {
  appConfig?: AppConfig;
  fetchIsFailure?: boolean;
}

const initialState: AppConfigState = {};

/** Outlives every sign-out: only a purge empties it. */
export function appConfigReducers(state = initialState, untypedAction: UnknownAction): AppConfigState {
  const action = untypedAction as Action;
  switch (action.type) {
    case RESTORE: {
      const appConfig = action.payload?.appConfigReducers?.appConfig;
      return appConfig ? { appConfig } : initialState;
    }
    case PURGE:
      return initialState;
    case 'FETCH_APP_CONFIG_GET_START':
      return state.appConfig ? { appConfig: state.appConfig } : initialState;
    case 'FETCH_APP_CONFIG_GET_SUCCESS':
      return { appConfig: action.payload, fetchIsFailure: false };
    case 'FETCH_APP_CONFIG_GET_FAILURE':
      return { ...state, fetchIsFailure: true };
    case 'FETCH_APP_CONFIG_GET_NOT_FOUND':
      return { fetchIsFailure: true };
    default:
      return state;
  }
}
