/*
 * Tells the navigation about each screen of the stream: who may open it, how its code is loaded,
 * and its title and address where it has them. The keys are the names that openPage, openModal and
 * getHref are called with, so a renamed key needs its callers changed too. Pages have a path, and
 * its parameters must match what those callers pass; modals have none.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * The closing "as const satisfies" checks the entries against Screens while keeping their exact
 * names and paths in the type.
 */
export const streamScreens = {
  PageOrganizationStreamActivityMain: {
    access: ['stream'],
    // The module is imported only when load is called, not along with this table.
    load: () => import('./PageOrganizationStreamActivityMain'),
    opened: ['AMPLITUDE_EVENT_STREAM_ACTIVITY_OPEN', 'activityId', 'organizationId'],
    path: '/suite/organizations/:organizationId/stream/activities/:activityId',
    title: defineMessage({ id: 'suite-page-organization-stream-activity-main-title', defaultMessage: 'Stream Post' }),
    isPerUser: true,
  },
  PageOrganizationStreamHashtag: {
    access: ['stream'],
    // The one page here without a title.
    load: () => import('./PageOrganizationStreamHashtag'),
    opened: ['AMPLITUDE_EVENT_STREAM_HASHTAG_OPENED', 'organizationId'],
    path: '/suite/organizations/:organizationId/stream/hashtag/:hashtag',
    hasLargeTitle: true,
    isPerUser: true,
  },
  PageOrganizationStreamMain: {
    access: ['stream'],
    load: () => import('./PageOrganizationStreamMain'),
    opened: ['AMPLITUDE_EVENT_STREAM_MAIN_OPENED', 'organizationId'],
    path: '/suite/organizations/:organizationId/stream',
    title: defineMessage({ defaultMessage: 'Stream' }),
    hasLargeTitle: true,
    isPerUser: true,
  },
  PageOrganizationSettingsStream: {
    access: ['admins'],
    // Asks for 'admins', where the other pages ask for 'stream'.
    load: () => import('./PageOrganizationSettingsStream'),
    path: '/suite/organizations/:organizationId/settings/stream',
    title: defineMessage({ defaultMessage: 'Stream' }),
  },
  ModalOrganizationStreamActivityCreate: {
    load: () => import('./ModalOrganizationStreamActivityCreate'),
    title: defineMessage({
      id: 'suite-modal-organization-stream-activity-create-title',
      defaultMessage: 'Create Post',
    }),
  },
  ModalOrganizationStreamActivityEdit: {
    load: () => import('./ModalOrganizationStreamActivityEdit'),
    title: defineMessage({
      id: 'suite-modal-organization-stream-activity-edit-title',
      defaultMessage: 'Edit Stream Post',
    }),
  },
  ModalOrganizationStreamActivityLikes: {
    // Opened from the count of likes under a post, with the post's id.
    load: () => import('./ModalOrganizationStreamActivityLikes'),
    guard: 'none',
    isViewOnly: true,
    title: defineMessage({ id: 'suite-modal-organization-stream-activity-likes-title', defaultMessage: 'Likes' }),
  },
} as const satisfies Screens;
