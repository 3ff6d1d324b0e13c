/*
 * Registers the screens for desks and their bookings, each under the name by which it is known to
 * navigation. An entry tells how to load the component and, for pages, at which path it stands and
 * what access it asks for. The modals have no path of their own. The table holds data and import
 * functions, so reading it doesn't load a screen.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * The const assertion at the end keeps names and paths as literal types, while satisfies checks
 * the entries against Screens without widening them. A type annotation here would lose those
 * literals.
 */
export const deskScreens = {
  PageOrganizationCommunityUserDeskBookingHistory: {
    access: ['admins'],
    // The import sits inside a function, so the module is fetched when load is called. The path
    // carries two ids, the location's and that of the user whose bookings are shown.
    load: () => import('./bookings/history/PageOrganizationCommunityUserDeskBookingHistory'),
    path: '/suite/organizations/:organizationId/community/users/:userSelectedId/desk_bookings',
    title: defineMessage({
      id: 'suite-page-organization-community-user-desk-booking-history-history-title',
      defaultMessage: 'Desk Bookings',
    }),
  },
  PageOrganizationDeskBookingDetails: {
    access: [],
    // The access list is empty, unlike those of the other pages here. In the path, the fixed word
    // "booking" takes the place where the details page of a desk has its id.
    load: () => import('./bookings/PageOrganizationDeskBookingDetails'),
    path: '/suite/organizations/:organizationId/desks/booking/:deskBookingId',
    title: defineMessage({ id: 'suite-page-organization-desks-desk-booking-details-title', defaultMessage: 'Booking' }),
  },
  PageOrganizationDeskDetails: {
    access: ['admins', 'desks'],
    // The path ends in a fixed word after the desk's id, which keeps it apart from the list at
    // desks/all.
    load: () => import('./PageOrganizationDeskDetails'),
    path: '/suite/organizations/:organizationId/desks/:deskId/details',
    title: defineMessage({ id: 'suite-page-organization-desk-details-title', defaultMessage: 'Desk' }),
  },
  PageOrganizationDesksAll: {
    access: ['admins', 'desks'],
    // Asks for the same access as the details of a single desk: admins and desks.
    load: () => import('./PageOrganizationDesksAll'),
    path: '/suite/organizations/:organizationId/desks/all',
    title: defineMessage({ id: 'suite-page-organization-desks-all-title', defaultMessage: 'All Desks' }),
  },
  PageOrganizationDesksMain: {
    access: ['desks'],
    // The one page here without a title, and the one that names an event for its opening, together
    // with the parameter organizationId. The date and the view are part of its query.
    load: () => import('./PageOrganizationDesksMain'),
    opened: ['AMPLITUDE_EVENT_DESKS_OPENED', 'organizationId'],
    path: '/suite/organizations/:organizationId/desks',
    query: ['date', 'view'],
  },
  PageOrganizationMembershipUserDeskBookings: {
    access: ['membership'],
    // No user id in the path, in contrast to the history that admins open; the entry is marked as
    // per user instead.
    load: () => import('./bookings/history/PageOrganizationMembershipUserDeskBookings'),
    path: '/suite/organizations/:organizationId/membership/member/desk_bookings',
    query: ['tab'],
    title: defineMessage({
      id: 'suite-page-organization-membership-user-desk-bookings-title',
      defaultMessage: 'Desk Bookings',
    }),
    isPerUser: true,
  },
  PageOrganizationSettingsDesks: {
    access: ['admins'],
    // Lies under the location's settings, and needs admins but not desks in its access list.
    load: () => import('./PageOrganizationSettingsDesks'),
    path: '/suite/organizations/:organizationId/settings/desks',
    title: defineMessage({ defaultMessage: 'Desks' }),
  },
  ModalOrganizationDeskBookingCreate: {
    // From here on the entries are modals, with a loader and a title alone. Ids such as the desk's
    // can't come from a path, as there is none.
    load: () => import('./bookings/ModalOrganizationDeskBookingCreate'),
    title: defineMessage({
      id: 'suite-modal-organizations-desks-booking-create-title',
      defaultMessage: 'New Desk Booking',
    }),
  },
  ModalOrganizationDeskBookingEdit: {
    load: () => import('./bookings/ModalOrganizationDeskBookingEdit'),
    title: defineMessage({ id: 'suite-modal-organization-desks-booking-edit-title', defaultMessage: 'Edit Booking' }),
  },
  ModalOrganizationDeskCreate: {
    load: () => import('./ModalOrganizationDeskCreate'),
    title: defineMessage({ id: 'suite-page-organization-desk-create-title', defaultMessage: 'New Desk' }),
  },
  ModalOrganizationDeskEdit: {
    // Modals for creating and editing are separate entries, so each has a title and a module of
    // its own.
    load: () => import('./ModalOrganizationDeskEdit'),
    title: defineMessage({ id: 'suite-page-organization-desk-edit-title', defaultMessage: 'Edit Desk' }),
  },
} as const satisfies Screens;
