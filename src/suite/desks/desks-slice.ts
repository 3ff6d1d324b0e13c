/*
 * Keeps the desks in the store. Single answers set one desk, a list replaces those of its
 * organization, and deleting a desk or an organization removes what belonged to it.
 */
import { addOrReplaceInPlace, removeById, removeWhere, stableScopedMerge } from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import type { Desk } from './types';

const setDesk = (desks: Desk[], { payload }: { payload: { desk: Desk } }) => addOrReplaceInPlace(desks, payload.desk);

export const desksReducers = entitySlice<{ desks: Desk[] }>('desks', {
  // The scope spares other organizations' desks, which this answer says nothing about.
  FETCH_DESKS_GET_SUCCESS: (desks, { meta, payload }) =>
    stableScopedMerge(desks, payload.desks, { organizationRef: meta.organizationId }),
  FETCH_DESK_CREATE_SUCCESS: setDesk,
  FETCH_DESK_GET_SUCCESS: setDesk,
  FETCH_DESK_UPDATE_SUCCESS: setDesk,
  FETCH_DESK_DELETE_SUCCESS: (desks, { meta }) => removeById(desks, meta.deskId),
  FETCH_ORGANIZATION_DELETE_SUCCESS: (desks, { meta }) => removeWhere(desks, { organizationRef: meta.organizationId }),
});
