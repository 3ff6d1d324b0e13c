/*
 * Declares the event screens as one constant table, keyed by the name under which each is opened.
 * The pages have a path, whose ':' segments become parameters next to those listed under query,
 * while the modals have none and get whole objects as props. Each load wraps a dynamic import in a
 * function, so a screen's module is requested when that function is called and not when this table
 * is read.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * The const assertion keeps paths and parameter names as literal types, while satisfies checks the
 * entries against Screens without widening them. An annotation with the type Screens would lose
 * those literals.
 */
export const eventScreens = {
  PageOrganizationCommunityUserEventPasses: {
    access: ['admins', 'events'],
    // Shows the tickets of the person in userSelectedId, hence the access for administrators; a
    // person's own tickets have a separate page that asks for 'signedIn'.
    load: () => import('./tickets/PageOrganizationCommunityUserEventPasses'),
    path: '/suite/organizations/:organizationId/community/users/:userSelectedId/event_passes',
    title: defineMessage({ defaultMessage: 'Tickets' }),
  },
  PageOrganizationEventDetails: {
    access: ['events'],
    load: () => import('./PageOrganizationEventDetails'),
    opened: ['AMPLITUDE_EVENT_EVENT_OPENED', 'eventId', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/events/:eventId/details',
    title: defineMessage({ id: 'suite-page-organization-event-details-title', defaultMessage: 'Event' }),
  },
  PageOrganizationEventsAll: {
    access: ['admins', 'events'],
    // The path ends in the literal 'all' where the profile page has :eventUserId, so '/events/all'
    // fits both patterns and the literal one has to win.
    load: () => import('./PageOrganizationEventsAll'),
    opened: ['AMPLITUDE_EVENT_EVENTS_ALL_OPENED', 'organizationId'],
    path: '/suite/organizations/:organizationId/events/all',
    title: defineMessage({ id: 'suite-page-organization-events-all-title', defaultMessage: 'All Events' }),
  },
  PageOrganizationEventsMain: {
    // Administrators find its buttons also while events are switched off.
    access: [],
    load: () => import('./PageOrganizationEventsMain'),
    opened: ['AMPLITUDE_EVENT_EVENTS_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/events',
    title: defineMessage({ defaultMessage: 'Events' }),
    hasLargeTitle: true,
  },
  PageOrganizationEventUserProfile: {
    access: [],
    // No title is given here, unlike for the other screens of this table.
    load: () => import('./PageOrganizationEventUserProfile'),
    path: '/suite/organizations/:organizationId/events/:eventUserId',
  },
  PageOrganizationMembershipUserEventPasses: {
    access: ['signedIn'],
    // The tab sits in the query and not in the path, so it may be absent; the page then falls back
    // to 'active'.
    load: () => import('./tickets/PageOrganizationMembershipUserEventPasses'),
    path: '/suite/organizations/:organizationId/membership/member/event_passes',
    query: ['tab'],
    title: defineMessage({ defaultMessage: 'Tickets' }),
  },
  PageOrganizationSettingsEvents: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsEvents'),
    path: '/suite/organizations/:organizationId/settings/events',
    title: defineMessage({ defaultMessage: 'Events' }),
  },
  ModalOrganizationEventCreate: {
    load: () => import('./ModalOrganizationEventCreate'),
    title: defineMessage({ id: 'suite-page-organization-event-create-title', defaultMessage: 'New Event' }),
  },
  ModalOrganizationEventEdit: {
    // Without a path this screen can't be reached by a link, just like the other modals here.
    load: () => import('./ModalOrganizationEventEdit'),
    title: defineMessage({ id: 'suite-page-organization-event-edit-title', defaultMessage: 'Edit Event' }),
  },
  ModalOrganizationEventHostsAdd: {
    load: () => import('./hosts/ModalOrganizationEventHostsAdd'),
    title: defineMessage({ defaultMessage: 'Add Hosts' }),
  },
  ModalOrganizationEventJoin: {
    load: () => import('./join/ModalOrganizationEventJoin'),
    title: defineMessage({ defaultMessage: 'Join Event' }),
  },
  ModalOrganizationEventPass: {
    isViewOnly: true,
    load: () => import('./tickets/ModalOrganizationEventPass'),
    title: defineMessage({ defaultMessage: 'Ticket' }),
  },
} as const satisfies Screens;
