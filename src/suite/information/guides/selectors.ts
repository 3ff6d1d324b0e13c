import type { RootState } from '../../../store/store';
import { compareTexts } from '../../../utils/search';
import { createSelectorByOrganizationId } from '../../organizations/selectors';
import type { Guide } from './types';

export const getGuideById = ({ guidesReducers }: RootState, guideId: string): Guide | undefined =>
  guidesReducers.guides.find(({ id }) => id === guideId);

export const getGuidesByOrganizationId = createSelectorByOrganizationId(
  ({ guidesReducers }) => guidesReducers.guides,
  (guides) => guides.sort((first, second) => compareTexts(first.title, second.title)),
);
