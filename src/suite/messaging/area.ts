/*
 * Registers the messaging screens as an area, without a tile or a settings entry.
 */
import type { Area } from '@/suite/area';
import { messagingScreens } from './screens';

export const messaging = {
  screens: messagingScreens,
} as const satisfies Area;
