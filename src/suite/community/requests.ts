import { EXCEPTION_MEMBERSHIP_REQUEST_NOT_FOUND } from '../../store/error-types';
import { dispatching, flag } from '../../store/request';

/** Somebody has settled the request meanwhile. */
const gone = {
  [EXCEPTION_MEMBERSHIP_REQUEST_NOT_FOUND]: ({ membershipRequestId }: { membershipRequestId: string }) => ({
    type: 'MEMBERSHIP_REQUEST_REMOVE' as const,
    membershipRequestId,
  }),
};

export const fetchMembershipRequestCreate = dispatching('FETCH_MEMBERSHIP_REQUEST_CREATE_SUCCESS', {
  method: 'POST',
  path: '/membership_requests/v1.1',
  body: ({ membershipRequest, user }) => ({ membershipRequest, user }),
});

export const fetchMembershipRequestUpdate = dispatching('FETCH_MEMBERSHIP_REQUEST_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/membership_requests/v1.0/:membershipRequestId',
  body: ({ membershipRequest, user }) => ({ membershipRequest, user }),
});

export const fetchMembershipRequestDelete = dispatching('FETCH_MEMBERSHIP_REQUEST_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/membership_requests/v1.0/:membershipRequestId',
  answer: 'ignored',
  gone,
});

export const fetchOrganizationMembershipsGet = dispatching('FETCH_ORGANIZATION_MEMBERSHIPS_GET_SUCCESS', {
  path: '/organizations/v1.0/:organizationId/memberships',
  query: ({ includeCompanies }: { includeCompanies?: boolean }) => ({
    includeCompanies: includeCompanies ? flag : undefined,
  }),
});

/** Invites everybody in a file that was uploaded. */
export const fetchOrganizationUsersBulkInvite = dispatching('FETCH_ORGANIZATION_USERS_BULK_INVITE_SUCCESS', {
  method: 'POST',
  path: '/organizations/v1.0/:organizationId/invites',
  body: ({ filename }: { filename: string }) => ({ filename }),
});
