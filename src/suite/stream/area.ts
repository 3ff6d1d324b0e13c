/*
 * Describes the stream as an area of the app, with its screens, settings, state and tile.
 */
import { defineMessage } from 'react-intl';
import type { Area } from '@/suite/area';
import { activitiesReducers } from './activities-slice';
import { streamScreens } from './screens';

export type { StreamActions } from './types';

export const stream = {
  // The import inside the function loads the requests when it is first called, and not along with
  // the area.
  loadCreations: () => import('./requests'),
  screens: streamScreens,
  settings: { icon: 'mms', isEnabled: 'streamEnabled', page: 'PageOrganizationSettingsStream' },
  slices: { activitiesReducers },
  tile: {
    counted: 'NOTIFICATION_TYPE_STREAM_ACTIVITY',
    feature: 'stream',
    icon: 'question-answer',
    label: defineMessage({ defaultMessage: 'Stream' }),
    page: 'PageOrganizationStreamMain',
  },
} as const satisfies Area;
