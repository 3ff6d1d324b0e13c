import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const eventScreens = {
  PageOrganizationCommunityUserEventPasses: {
    path: '/suite/organizations/:organizationId/community/users/:userSelectedId/event_passes',
    title: defineMessage({ defaultMessage: 'Tickets' }),
    look: 'settings',
  },
  PageOrganizationEventDetails: {
    path: '/suite/organizations/:organizationId/events/:eventId/details',
    title: defineMessage({ id: 'suite-page-organization-event-details-title', defaultMessage: 'Event' }),
    look: 'view',
  },
  PageOrganizationEventsAll: {
    path: '/suite/organizations/:organizationId/events/all',
    title: defineMessage({ id: 'suite-page-organization-events-all-title', defaultMessage: 'All Events' }),
    look: 'view',
  },
  PageOrganizationEventsMain: {
    path: '/suite/organizations/:organizationId/events',
    title: defineMessage({ defaultMessage: 'Events' }),
    look: 'largeTitleView',
  },
  PageOrganizationEventUserProfile: {
    path: '/suite/organizations/:organizationId/events/:eventUserId',
    look: 'settings',
  },
  PageOrganizationMembershipUserEventPasses: {
    path: '/suite/organizations/:organizationId/membership/member/event_passes',
    query: ['tab'],
    title: defineMessage({ defaultMessage: 'Tickets' }),
    look: 'settings',
  },
  ModalOrganizationEventCreate: {},
  ModalOrganizationEventEdit: {},
  ModalOrganizationEventHostsAdd: {},
  ModalOrganizationEventJoin: {},
  ModalOrganizationEventPass: {
    load: () => import('./ModalOrganizationEventPass'),
    title: defineMessage({ defaultMessage: 'Ticket' }),
  },
} as const satisfies Screens;
