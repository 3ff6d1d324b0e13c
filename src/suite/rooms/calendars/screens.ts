/*
 * Describes the calendar screens of a single room and of all rooms of an organization. Both take
 * their day from the link's `date`, and each page's code is imported only when `load` is called.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

export const calendarScreens = {
  PageOrganizationRoomCalendar: {
    access: ['rooms'],
    path: '/suite/organizations/:organizationId/rooms/:roomId',
    query: ['date'],
    load: () => import('./PageOrganizationRoomCalendar'),
  },
  PageOrganizationRoomsCalendar: {
    access: ['rooms'],
    path: '/suite/organizations/:organizationId/rooms/calendar',
    query: ['date'],
    title: defineMessage({ id: 'suite-page-organization-bookings-calendar-title', defaultMessage: 'All Rooms' }),
    load: () => import('./PageOrganizationRoomsCalendar'),
  },
} as const satisfies Screens;
