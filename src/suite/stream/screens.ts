import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const streamScreens = {
  PageOrganizationStreamActivityMain: {
    path: '/suite/organizations/:organizationId/stream/activities/:activityId',
    title: defineMessage({ id: 'suite-page-organization-stream-activity-main-title', defaultMessage: 'Stream Post' }),
    isPerUser: true,
  },
  PageOrganizationStreamHashtag: {
    path: '/suite/organizations/:organizationId/stream/hashtag/:hashtag',
    hasLargeTitle: true,
    isPerUser: true,
  },
  PageOrganizationStreamMain: {
    path: '/suite/organizations/:organizationId/stream',
    title: defineMessage({ defaultMessage: 'Stream' }),
    hasLargeTitle: true,
    isPerUser: true,
  },
  ModalOrganizationStreamActivityCreate: {},
  ModalOrganizationStreamActivityEdit: {},
  ModalOrganizationStreamActivityLikes: { guard: 'none' },
} as const satisfies Screens;
