/*
 * Gathers what the events area offers to the program: request creators, screens, settings, slices
 * and a tile. The creators sit behind a dynamic import that runs when loadCreations is called.
 */
import { defineMessage } from 'react-intl';
import type { Area } from '@/suite/area';
import { eventUsersReducers } from './event-users-slice';
import { eventsReducers } from './events-slice';
import { eventScreens } from './screens';
import { ticketCodesReducers } from './tickets/ticket-codes-slice';

export type { EventActions } from './types';

/**
 * The names stay literal types through as const, while satisfies checks the object against Area
 * without widening it.
 */
export const events = {
  loadCreations: () => import('./requests'),
  screens: eventScreens,
  settings: { icon: 'local-activity', isEnabled: 'eventsEnabled', page: 'PageOrganizationSettingsEvents' },
  slices: { eventsReducers, eventUsersReducers, ticketCodesReducers },
  tile: {
    dotted: 'NOTIFICATION_TYPE_EVENT',
    feature: 'events',
    icon: 'local-activity',
    label: defineMessage({ defaultMessage: 'Events' }),
    page: 'PageOrganizationEventsMain',
  },
} as const satisfies Area;
