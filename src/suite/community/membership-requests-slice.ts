/*
 * Keeps the membership requests in the store in step with the answers of several endpoints.
 * Answers about one request add, replace or remove it by its id, while answers about a company, a
 * user or a location touch the requests in that scope.
 */
import { addOrReplace, removeById, removeWhere, scopedMerge, scopedReplace } from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import type { MembershipRequest } from './types';

const setRequest = (
  requests: MembershipRequest[],
  { payload }: { payload: { membershipRequest: MembershipRequest } },
) => addOrReplace(requests, payload.membershipRequest);

/**
 * The id comes from the meta of the call, so nothing is needed from the answer's payload.
 */
const removeRequest = (requests: MembershipRequest[], { meta }: { meta: { membershipRequestId: string } }) =>
  removeById(requests, meta.membershipRequestId);

export const membershipRequestsReducers = entitySlice<{ membershipRequests: MembershipRequest[] }>(
  'membershipRequests',
  {
    FETCH_MEMBERSHIP_REQUESTS_GET_SUCCESS: (requests, { meta, payload }) =>
      scopedMerge(requests, payload.membershipRequests, { organizationRef: meta.organizationId }),
    FETCH_MEMBERSHIP_REQUEST_CREATE_SUCCESS: setRequest,
    FETCH_MEMBERSHIP_REQUEST_GET_SUCCESS: setRequest,
    FETCH_MEMBERSHIP_REQUEST_UPDATE_SUCCESS: setRequest,
    FETCH_MEMBERSHIP_REQUEST_APPROVE_SUCCESS: removeRequest,
    FETCH_MEMBERSHIP_REQUEST_REJECT_SUCCESS: removeRequest,
    FETCH_MEMBERSHIP_REQUEST_DELETE_SUCCESS: removeRequest,
    // Not the answer to a call: the id stands on the action itself.
    MEMBERSHIP_REQUEST_REMOVE: (requests, { membershipRequestId }) => removeById(requests, membershipRequestId),
    FETCH_COMPANY_GET_SUCCESS: (requests, { payload }) =>
      scopedReplace(requests, payload.membershipRequests, { companyRef: payload.company?.id }),
    // Without a user in the meta the same array is returned, and the state stays unchanged.
    FETCH_ORGANIZATIONS_GET_SUCCESS: (requests, { meta, payload }) =>
      meta.userRef ? scopedReplace(requests, payload.membershipRequests, { userRef: meta.userRef }) : requests,
    FETCH_ORGANIZATION_DELETE_SUCCESS: (requests, { meta }) =>
      removeWhere(requests, { organizationRef: meta.organizationId }),
  },
);
