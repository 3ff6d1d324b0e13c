import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const deskScreens = {
  PageOrganizationCommunityUserDeskBookingHistory: {
    path: '/suite/organizations/:organizationId/community/users/:userSelectedId/desk_bookings',
    title: defineMessage({
      id: 'suite-page-organization-community-user-desk-booking-history-history-title',
      defaultMessage: 'Desk Bookings',
    }),
  },
  PageOrganizationDeskBookingDetails: {
    path: '/suite/organizations/:organizationId/desks/booking/:deskBookingId',
    title: defineMessage({ id: 'suite-page-organization-desks-desk-booking-details-title', defaultMessage: 'Booking' }),
  },
  PageOrganizationDeskDetails: {
    path: '/suite/organizations/:organizationId/desks/:deskId/details',
    title: defineMessage({ id: 'suite-page-organization-desk-details-title', defaultMessage: 'Desk' }),
  },
  PageOrganizationDesksAll: {
    path: '/suite/organizations/:organizationId/desks/all',
    title: defineMessage({ id: 'suite-page-organization-desks-all-title', defaultMessage: 'All Desks' }),
  },
  PageOrganizationDesksMain: {
    path: '/suite/organizations/:organizationId/desks',
    query: ['date', 'view'],
  },
  PageOrganizationMembershipUserDeskBookings: {
    path: '/suite/organizations/:organizationId/membership/member/desk_bookings',
    query: ['tab'],
    title: defineMessage({
      id: 'suite-page-organization-membership-user-desk-bookings-title',
      defaultMessage: 'Desk Bookings',
    }),
    isPerUser: true,
  },
  ModalOrganizationDeskBookingCreate: {},
  ModalOrganizationDeskBookingEdit: {},
  ModalOrganizationDeskCreate: {},
  ModalOrganizationDeskEdit: {},
} as const satisfies Screens;
