import { combineReducers } from '@reduxjs/toolkit';
import { appConfigReducers } from './app-config';
import { intlReducers } from './intl';
import { membershipsReducers } from './memberships';
import { networksReducers } from './networks';
import { notificationsReducers } from './notifications';
import { organizationsReducers } from './organizations';
import { plansReducers } from './plans';
import { roomBookingsReducers } from './room-bookings';
import { roomsReducers } from './rooms';
import { serviceCategoriesReducers, servicesReducers } from './services';
import { settingsReducers } from './settings';
import { ticketsReducers } from './tickets';
import { usersReducers } from './users';
import { visitRequestsReducers, visitsReducers } from './visits';
import { widgetsReducers } from './widgets';

export const rootReducer = combineReducers({
  appConfigReducers,
  intlReducers,
  membershipsReducers,
  networksReducers,
  notificationsReducers,
  organizationsReducers,
  plansReducers,
  roomBookingsReducers,
  roomsReducers,
  serviceCategoriesReducers,
  servicesReducers,
  settingsReducers,
  ticketsReducers,
  usersReducers,
  visitRequestsReducers,
  visitsReducers,
  widgetsReducers,
});

export type RootState = ReturnType<typeof rootReducer>;
