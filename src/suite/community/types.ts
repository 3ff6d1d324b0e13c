/*
 * Describes requests to join a location and the actions that carry them into the store.
 * CommunityActions maps an action's type to its contents, so code that handles an action knows
 * which request it concerns and what came back.
 */
import type { Fetched } from '@/store/actions';
import type { Notification } from '@/suite/notifications/types';
import type { Membership } from '@/suite/organizations/types';
import type { User } from '@/suite/people/types';

/** Somebody asks, or is invited by a company, to become a member of a location. */
export interface MembershipRequest {
  comment?: string | null;
  company?: { id: string; title?: string | null } | null;
  /** Set on a company's invitations. */
  companyRef?: string | null;
  /**
   * May be missing: getMembershipRequestsByOrganizationId then counts it as 0, which puts the
   * request after the dated ones.
   */
  createDate?: string;
  id: string;
  organizationRef: string;
  /**
   * Without a user, the search index gets an empty text for this request.
   */
  user?: User | null;
  /** The same person as `user` where people ask for themselves. */
  userCreator?: User | null;
  userRef: string;
}

interface OfRequest {
  membershipRequestId: string;
}

interface MembershipRequestForm {
  membershipRequest: Partial<MembershipRequest>;
  user: Partial<User>;
}

export interface CommunityActions {
  FETCH_MEMBERSHIP_REQUESTS_GET_SUCCESS: Fetched<
    { organizationId: string },
    { membershipRequests: MembershipRequest[]; notifications?: Notification[] }
  >;
  FETCH_MEMBERSHIP_REQUEST_APPROVE_SUCCESS: Fetched<OfRequest, { membership: Membership; user: User }>;
  FETCH_MEMBERSHIP_REQUEST_CREATE_SUCCESS: Fetched<
    MembershipRequestForm,
    { membershipRequest: MembershipRequest; user: User }
  >;
  /**
   * No second type here, nor for a rejection: whoever handles these has just membershipRequestId
   * to go by.
   */
  FETCH_MEMBERSHIP_REQUEST_DELETE_SUCCESS: Fetched<OfRequest>;
  FETCH_MEMBERSHIP_REQUEST_GET_SUCCESS: Fetched<
    OfRequest,
    { membershipRequest: MembershipRequest; notification?: Notification }
  >;
  FETCH_MEMBERSHIP_REQUEST_REJECT_SUCCESS: Fetched<OfRequest>;
  FETCH_MEMBERSHIP_REQUEST_UPDATE_SUCCESS: Fetched<
    OfRequest & { membershipRequest: MembershipRequest },
    { membershipRequest: MembershipRequest; user: User }
  >;
  /**
   * Not wrapped in Fetched, unlike the others.
   */
  MEMBERSHIP_REQUEST_REMOVE: OfRequest;
}
