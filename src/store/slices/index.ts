/*
 * Joins all slices into the root reducer; a stateSlice finds its saved data only if its key
 * matches its name here.
 */
import { combineReducers } from 'redux';
import { areaSlices } from '@/areas';
import { appConfigReducers } from './app-config';
import { attemptsReducers } from './attempts';
import { intlReducers } from './intl';

export const rootReducer = combineReducers({ appConfigReducers, attemptsReducers, intlReducers, ...areaSlices });

export type RootState = ReturnType<typeof rootReducer>;
