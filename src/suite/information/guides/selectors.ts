/*
 * Reads guides from the store, either one by its id or those of an organization in the order of
 * their titles.
 */
import type { RootState } from '@/store/store';
import { createSelectorByOrganizationId } from '@/suite/organizations/selectors';
import { compareTexts } from '@/utils/search';
import type { Guide } from './types';

/**
 * Undefined for a guide not fetched yet as well as for a removed one; the page tells them apart by
 * its request.
 */
export const getGuideById = ({ guidesReducers }: RootState, guideId: string): Guide | undefined =>
  guidesReducers.guides.find(({ id }) => id === guideId);

export const getGuidesByOrganizationId = createSelectorByOrganizationId(
  ({ guidesReducers }) => guidesReducers.guides,
  (guides) => guides.sort((first, second) => compareTexts(first.title, second.title)),
);
