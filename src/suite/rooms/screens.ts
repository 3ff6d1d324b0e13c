/*
 * Describes the room screens for the navigation and joins them with the screens of bookings and
 * calendars. Pages have a path and an `access` list, while the two modals have neither and are
 * known by their key alone.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';
import { roomBookingScreens } from './bookings/screens';
import { calendarScreens } from './calendars/screens';

/**
 * The spreads come first, so an entry written out below would win over one of the same key from
 * bookings or calendars.
 */
export const roomScreens = {
  ...roomBookingScreens,
  ...calendarScreens,
  PageOrganizationRoomDetails: {
    access: ['rooms'],
    // The function delays the import until it is called, so listing a screen here doesn't load its
    // component.
    load: () => import('./PageOrganizationRoomDetails'),
    opened: ['AMPLITUDE_EVENT_ROOM_DETAILS_OPENED', 'networkId', 'organizationId', 'roomId'],
    path: '/suite/organizations/:organizationId/rooms/:roomId/details',
    title: defineMessage({
      id: 'suite-page-organization-bookings-property-details-main-title',
      defaultMessage: 'Room',
    }),
  },
  PageOrganizationRoomsMain: {
    access: ['rooms'],
    load: () => import('./PageOrganizationRoomsMain'),
    opened: ['AMPLITUDE_EVENT_BOOKINGS_OPENED', 'organizationId'],
    path: '/suite/organizations/:organizationId/rooms',
    title: defineMessage({ defaultMessage: 'Rooms' }),
    hasLargeTitle: true,
  },
  PageOrganizationSettingsRooms: {
    access: ['admins'],
    // Only this page asks for `admins`; the other two ask for `rooms`.
    load: () => import('./PageOrganizationSettingsRooms'),
    path: '/suite/organizations/:organizationId/settings/rooms',
    title: defineMessage({ defaultMessage: 'Rooms' }),
  },
  ModalOrganizationRoomCreate: {
    load: () => import('./ModalOrganizationRoomCreate'),
    title: defineMessage({
      id: 'suite-page-organization-bookings-property-create-title',
      defaultMessage: 'New Room',
    }),
  },
  ModalOrganizationRoomEdit: {
    load: () => import('./ModalOrganizationRoomEdit'),
    title: defineMessage({
      id: 'suite-page-organization-bookings-property-edit-title-edit',
      defaultMessage: 'Edit Room',
    }),
  },
} as const satisfies Screens;
