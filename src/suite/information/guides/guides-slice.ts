/*
 * Keeps the store's guides in step with the answers to the guide requests. Answers that carry one
 * guide go through `setGuide`, which adds it or replaces the stored one.
 */
import { addOrReplace, removeById, removeWhere, scopedReplace } from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import type { Guide } from './types';

const setGuide = (guides: Guide[], { payload }: { payload: { guide: Guide } }) => addOrReplace(guides, payload.guide);

export const guidesReducers = entitySlice<{ guides: Guide[] }>('guides', {
  FETCH_GUIDES_GET_SUCCESS: (guides, { meta, payload }) =>
    scopedReplace(guides, payload.guides, { organizationRef: meta.organizationId }),
  FETCH_GUIDE_CREATE_SUCCESS: setGuide,
  FETCH_GUIDE_GET_SUCCESS: setGuide,
  FETCH_GUIDE_UPDATE_SUCCESS: setGuide,
  // The answer to a deletion is ignored, so the id comes from what was asked, in `meta`.
  FETCH_GUIDE_DELETE_SUCCESS: (guides, { meta }) => removeById(guides, meta.guideId),
  FETCH_ORGANIZATION_DELETE_SUCCESS: (guides, { meta }) =>
    removeWhere(guides, { organizationRef: meta.organizationId }),
});
