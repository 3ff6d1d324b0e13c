import { EXCEPTION_MEMBERSHIP_REQUEST_NOT_FOUND } from '../../store/error-types';
import { dispatching } from '../../store/request';

const getPath = (membershipRequestId: string) => `/membership_requests/v1.0/${membershipRequestId}`;

/** Somebody has settled the request meanwhile. */
const gone = {
  [EXCEPTION_MEMBERSHIP_REQUEST_NOT_FOUND]: ({ membershipRequestId }: { membershipRequestId: string }) => ({
    type: 'MEMBERSHIP_REQUEST_REMOVE' as const,
    membershipRequestId,
  }),
};

export const fetchMembershipRequestCreate = dispatching('FETCH_MEMBERSHIP_REQUEST_CREATE_SUCCESS', {
  method: 'POST',
  path: () => '/membership_requests/v1.1',
  body: ({ membershipRequest, user }) => ({ membershipRequest, user }),
});

export const fetchMembershipRequestUpdate = dispatching('FETCH_MEMBERSHIP_REQUEST_UPDATE_SUCCESS', {
  method: 'PUT',
  path: ({ membershipRequestId }) => getPath(membershipRequestId),
  body: ({ membershipRequest, user }) => ({ membershipRequest, user }),
});

export const fetchMembershipRequestDelete = dispatching('FETCH_MEMBERSHIP_REQUEST_DELETE_SUCCESS', {
  method: 'DELETE',
  path: ({ membershipRequestId }) => getPath(membershipRequestId),
  answer: 'ignored',
  gone,
});
