import { addOrReplace, mergeById, removeById, removeWhere, scopedMerge } from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import type { Visit, VisitRequest } from './types';

/** The first page of everybody's visits or requests starts the location's list anew, later ones go on with it. */
const mergePage = <Item extends Visit | VisitRequest>(
  held: Item[],
  items: Item[],
  { organizationId, searchQueryNext }: { organizationId: string; searchQueryNext?: string },
) =>
  searchQueryNext
    ? mergeById(held, items)
    : scopedMerge(held, items, ({ organizationRef }) => organizationRef === organizationId);

/** What a host has at a location. */
const getIsHosted =
  ({ organizationId, userRef }: { organizationId: string; userRef: string }) =>
  ({ organizationRef, userRefHost }: Visit | VisitRequest) =>
    organizationRef === organizationId && userRefHost === userRef;

const setVisit = (visits: Visit[], { payload }: { payload: { visit: Visit } }) => addOrReplace(visits, payload.visit);

export const visitsReducers = entitySlice<{ visits: Visit[] }>('visits', {
  FETCH_VISITS_GET_SUCCESS: (visits, { meta, payload }) => scopedMerge(visits, payload.visits, getIsHosted(meta)),
  FETCH_VISITS_ALL_GET_SUCCESS: (visits, { meta, payload }) => mergePage(visits, payload.visits, meta),
  FETCH_VISIT_CREATE_SUCCESS: setVisit,
  FETCH_VISIT_GET_SUCCESS: setVisit,
  FETCH_VISIT_UPDATE_SUCCESS: setVisit,
  FETCH_VISIT_REQUEST_APPROVE_SUCCESS: setVisit,
  FETCH_VISIT_CANCEL_SUCCESS: (visits, { meta }) => removeById(visits, meta.visitId),
  FETCH_ORGANIZATION_DELETE_SUCCESS: (visits, { meta }) =>
    removeWhere(visits, { organizationRef: meta.organizationId }),
});

export const visitRequestsReducers = entitySlice<{ visitRequests: VisitRequest[] }>('visitRequests', {
  FETCH_VISIT_REQUESTS_GET_SUCCESS: (requests, { meta, payload }) =>
    scopedMerge(requests, payload.visitRequests, getIsHosted(meta)),
  FETCH_VISIT_REQUESTS_ALL_GET_SUCCESS: (requests, { meta, payload }) =>
    mergePage(requests, payload.visitRequests, meta),
  FETCH_VISIT_REQUEST_GET_SUCCESS: (requests, { payload }) => addOrReplace(requests, payload.visitRequest),
  FETCH_VISIT_REQUEST_APPROVE_SUCCESS: (requests, { meta }) => removeById(requests, meta.visitRequestId),
  FETCH_VISIT_REQUEST_REJECT_SUCCESS: (requests, { meta }) => removeById(requests, meta.visitRequestId),
  VISIT_REQUEST_REMOVE: (requests, { visitRequestId }) => removeById(requests, visitRequestId),
  FETCH_ORGANIZATION_DELETE_SUCCESS: (requests, { meta }) =>
    removeWhere(requests, { organizationRef: meta.organizationId }),
});
