/*
 * Offers the users' reducer as an area, checked against `Area`.
 */
import type { Area } from '@/suite/area';
import { usersReducers } from './users-slice';

export const people = {
  slices: { usersReducers },
} as const satisfies Area;
