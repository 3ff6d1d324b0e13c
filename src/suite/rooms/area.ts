/*
 * Gathers what the app needs to take in the rooms area: its screens, its store slices, its
 * settings page and the tile that leads to its main page.
 */
import { defineMessage } from 'react-intl';
import type { Area } from '@/suite/area';
import { roomBookingsReducers } from './bookings/room-bookings-slice';
import { roomsReducers } from './rooms-slice';
import { roomScreens } from './screens';

export type { RoomBookingActions } from './bookings/types';
export type { RoomActions } from './types';

export const rooms = {
  // Imported on call, so loading this module doesn't by itself pull in the requests.
  loadCreations: () => Promise.all([import('./bookings/requests'), import('./requests')]),
  screens: roomScreens,
  settings: { icon: 'meeting-room', isEnabled: 'roomBookingEnabled', page: 'PageOrganizationSettingsRooms' },
  slices: { roomsReducers, roomBookingsReducers },
  tile: {
    feature: 'rooms',
    icon: 'meeting-room',
    label: defineMessage({ defaultMessage: 'Rooms' }),
    page: 'PageOrganizationRoomsMain',
  },
} as const satisfies Area;
