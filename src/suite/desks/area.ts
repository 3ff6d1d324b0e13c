/*
 * Gathers what the app needs to include desks: screens, reducers, the settings entry and the tile.
 */
import { defineMessage } from 'react-intl';
import type { Area } from '@/suite/area';
import { deskBookingsReducers } from './desk-bookings-slice';
import { desksReducers } from './desks-slice';
import { deskScreens } from './screens';

export type { DeskActions } from './types';

/**
 * The const assertion keeps names such as the page's as exact literals, while satisfies checks
 * them against Area without widening them.
 */
export const desks = {
  loadCreations: () => Promise.all([import('./bookings/requests'), import('./requests')]),
  screens: deskScreens,
  settings: { icon: 'event-seat', isEnabled: 'deskBookingEnabled', page: 'PageOrganizationSettingsDesks' },
  slices: { desksReducers, deskBookingsReducers },
  tile: {
    feature: 'desks',
    icon: 'event-seat',
    label: defineMessage({ defaultMessage: 'Desks' }),
    page: 'PageOrganizationDesksMain',
  },
} as const satisfies Area;
