import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const streamScreens = {
  PageOrganizationStreamActivityMain: {
    path: '/suite/organizations/:organizationId/stream/activities/:activityId',
    title: defineMessage({ id: 'suite-page-organization-stream-activity-main-title', defaultMessage: 'Stream Post' }),
    look: 'view',
    isPerUser: true,
  },
  PageOrganizationStreamHashtag: {
    path: '/suite/organizations/:organizationId/stream/hashtag/:hashtag',
    look: 'largeTitleView',
    isPerUser: true,
  },
  PageOrganizationStreamMain: {
    path: '/suite/organizations/:organizationId/stream',
    title: defineMessage({ defaultMessage: 'Stream' }),
    look: 'largeTitleView',
    isPerUser: true,
  },
  ModalOrganizationStreamActivityCreate: { look: 'plain' },
  ModalOrganizationStreamActivityEdit: { look: 'plain' },
  ModalOrganizationStreamActivityLikes: { guard: 'none' },
} as const satisfies Screens;
