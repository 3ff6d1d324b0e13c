/*
 * Offers the survey screens to the app as one area.
 */
import type { Area } from '@/suite/area';
import { surveyScreens } from './screens';

export const surveys = {
  screens: surveyScreens,
} as const satisfies Area;
