import { combineReducers } from '@reduxjs/toolkit';
import { appConfigReducers } from './app-config';
import { intlReducers } from './intl';

export const rootReducer = combineReducers({
  appConfigReducers,
  intlReducers,
});

export type RootState = ReturnType<typeof rootReducer>;
