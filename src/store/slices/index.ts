import { combineReducers } from 'redux';
import { activitiesReducers } from './activities';
import { appConfigReducers } from './app-config';
import { attemptsReducers } from './attempts';
import { benefitCategoriesReducers, benefitsReducers } from './benefits';
import { billItemsReducers, billsReducers } from './bills';
import { companiesReducers } from './companies';
import { creditOptionsReducers } from './credit-options';
import { deskBookingsReducers } from './desk-bookings';
import { desksReducers } from './desks';
import { eventUsersReducers } from './event-users';
import { eventsReducers } from './events';
import { guidesReducers } from './guides';
import { intlReducers } from './intl';
import { kisiLocksReducers } from './kisi-locks';
import { membershipRequestsReducers } from './membership-requests';
import { membershipsReducers } from './memberships';
import { networksReducers } from './networks';
import { notificationsReducers } from './notifications';
import { organizationsReducers } from './organizations';
import { plansReducers } from './plans';
import { roomBookingsReducers } from './room-bookings';
import { roomsReducers } from './rooms';
import { serviceCategoriesReducers, servicesReducers } from './services';
import { settingsReducers } from './settings';
import { ticketCodesReducers } from './ticket-codes';
import { ticketsReducers } from './tickets';
import { usersReducers } from './users';
import { visitRequestsReducers, visitsReducers } from './visits';
import { widgetsReducers } from './widgets';

export const rootReducer = combineReducers({
  activitiesReducers,
  appConfigReducers,
  attemptsReducers,
  benefitCategoriesReducers,
  benefitsReducers,
  billItemsReducers,
  billsReducers,
  companiesReducers,
  creditOptionsReducers,
  deskBookingsReducers,
  desksReducers,
  eventsReducers,
  eventUsersReducers,
  guidesReducers,
  intlReducers,
  kisiLocksReducers,
  membershipRequestsReducers,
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
  ticketCodesReducers,
  ticketsReducers,
  usersReducers,
  visitRequestsReducers,
  visitsReducers,
  widgetsReducers,
});

export type RootState = ReturnType<typeof rootReducer>;
