/*
 * Registers the room booking pages and modals as plain data: who may open a page, how its code is
 * loaded, the path it answers to and its translatable title. The two modals have neither a path
 * nor an access list. Each `load` wraps a dynamic import in a function, so a screen's module is
 * requested only once that function is called.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * `satisfies` checks the entries against `Screens` without widening them, and `as const` keeps
 * paths and access lists as literal types; a plain annotation would lose those literals.
 */
export const roomBookingScreens = {
  PageOrganizationCommunityUserRoomBookingHistory: {
    access: ['admins'],
    load: () => import('./history/PageOrganizationCommunityUserRoomBookingHistory'),
    path: '/suite/organizations/:organizationId/community/users/:userSelectedId/room_bookings',
    title: defineMessage({
      id: 'suite-page-organization-community-user-booking-history-history-title',
      defaultMessage: 'Room Bookings',
    }),
  },
  PageOrganizationMembershipUserRoomBookingHistory: {
    access: ['membership'],
    load: () => import('./history/PageOrganizationMembershipUserRoomBookingHistory'),
    path: '/suite/organizations/:organizationId/membership/member/bookings',
    query: ['tab'],
    title: defineMessage({
      id: 'suite-page-organization-membership-user-booking-history-title',
      defaultMessage: 'Room Bookings',
    }),
    isPerUser: true,
  },
  PageOrganizationRoomBookingDetails: {
    access: [],
    // `CalendarTable` opens this page by its key with `bookingId` and `organizationId`, the two
    // parameters in the path, so renaming one means changing the call there too.
    load: () => import('./PageOrganizationRoomBookingDetails'),
    path: '/suite/organizations/:organizationId/rooms/booking/:bookingId',
    title: defineMessage({ id: 'suite-page-organization-bookings-booking-details-title', defaultMessage: 'Booking' }),
  },
  ModalOrganizationRoomBookingCreate: {
    load: () => import('./ModalOrganizationRoomBookingCreate'),
    title: defineMessage({
      id: 'suite-modal-organization-bookings-booking-create-title',
      defaultMessage: 'New Booking',
    }),
  },
  ModalOrganizationRoomBookingEdit: {
    load: () => import('./ModalOrganizationRoomBookingEdit'),
    title: defineMessage({
      id: 'suite-modal-organization-bookings-booking-edit-title',
      defaultMessage: 'Edit booking',
    }),
  },
} as const satisfies Screens;
