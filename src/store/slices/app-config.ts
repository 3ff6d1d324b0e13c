/*
 * Holds the app's configuration and whether fetching it failed. The fetch actions replace or drop
 * it, and answers about the network copy selected fields into a configuration that is already
 * there. It is a plain reducer outside stateSlice, so it does not look at `isOutdated`, and a
 * payload may be missing.
 */
import type { UnknownAction } from 'redux';
import type { Network } from '@/suite/organizations/types';
import type { Action } from '../actions';
import type { AppConfig } from '../app-config';
import { keepEqual } from '../merge';
import { PURGE, RESTORE } from '../session';

interface AppConfigState {
  appConfig?: AppConfig;
  /**
   * Absent until an answer comes and again from each start, false after a success, true after a
   * failure.
   */
  fetchIsFailure?: boolean;
}

const initialState: AppConfigState = {};

/** What administrators change in the network's settings shows at once in the app. */
const followedFields = [
  'intercomAppId',
  'intercomEnabled',
  'logoUrl',
  'privacy',
  'terms',
  'themeAccentColor',
  'themeBackgroundColorBottom',
  'themeBackgroundColorTop',
  'title',
  'userRef',
  'zendeskEnabled',
  'zendeskKey',
] as const satisfies (keyof AppConfig & keyof Network)[];

function followNetwork(state: AppConfigState, network: Network | undefined): AppConfigState {
  if (!state.appConfig || !network) return state;
  // A field that the network lacks is still written, as undefined: without `logoUrl` the old logo
  // goes. The network's `id` is not among the fields, so the configuration keeps its own.
  const followed = Object.fromEntries(followedFields.map((field) => [field, network[field]]));
  // The record may come without its long texts; whatever else is absent is empty.
  const { privacy = state.appConfig.privacy, terms = state.appConfig.terms } = network;
  // `privacy` and `terms` must come after `followed`, which would otherwise overwrite the kept
  // texts with undefined.
  return keepEqual(state, { ...state, appConfig: { ...state.appConfig, ...followed, privacy, terms } });
}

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
      return { appConfig: keepEqual(state.appConfig, action.payload), fetchIsFailure: false };
    case 'FETCH_APP_CONFIG_GET_FAILURE':
      // A failed fetch keeps the configuration at hand, whereas a network that was not found drops
      // it below.
      return { ...state, fetchIsFailure: true };
    case 'FETCH_APP_CONFIG_GET_NOT_FOUND':
      return { fetchIsFailure: true };
    case 'FETCH_NETWORK_GET_SUCCESS':
    case 'FETCH_NETWORK_UPDATE_SUCCESS':
      return followNetwork(state, action.payload?.network);
    default:
      return state;
  }
}
