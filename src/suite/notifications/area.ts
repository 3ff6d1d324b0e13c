/*
 * Offers the notifications slice as one area, together with its action types.
 */
import type { Area } from '@/suite/area';
import { notificationsReducers } from './notifications-slice';

export type { NotificationActions } from './types';

export const notifications = {
  slices: { notificationsReducers },
} as const satisfies Area;
