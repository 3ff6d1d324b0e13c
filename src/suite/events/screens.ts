import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const eventScreens = {
  PageOrganizationCommunityUserEventPasses: {
    path: '/suite/organizations/:organizationId/community/users/:userSelectedId/event_passes',
    title: defineMessage({ defaultMessage: 'Tickets' }),
  },
  PageOrganizationEventDetails: {
    path: '/suite/organizations/:organizationId/events/:eventId/details',
    title: defineMessage({ id: 'suite-page-organization-event-details-title', defaultMessage: 'Event' }),
  },
  PageOrganizationEventsAll: {
    path: '/suite/organizations/:organizationId/events/all',
    title: defineMessage({ id: 'suite-page-organization-events-all-title', defaultMessage: 'All Events' }),
  },
  PageOrganizationEventsMain: {
    path: '/suite/organizations/:organizationId/events',
    title: defineMessage({ defaultMessage: 'Events' }),
    hasLargeTitle: true,
  },
  PageOrganizationEventUserProfile: {
    path: '/suite/organizations/:organizationId/events/:eventUserId',
  },
  PageOrganizationMembershipUserEventPasses: {
    path: '/suite/organizations/:organizationId/membership/member/event_passes',
    query: ['tab'],
    title: defineMessage({ defaultMessage: 'Tickets' }),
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
