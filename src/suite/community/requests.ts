/*
 * Declares the requests about memberships, their plans and the requests to join. Most are
 * descriptions given to `dispatching`: the type of the success action, the path, and where needed
 * the body, the meta and what to do when the thing is gone. Updates combine a reader with a sender
 * through `updating`. Those that create something carry a `find`, which reads what the service
 * already has and answers it in the shape of the payload, or an empty list if nothing fits.
 */
import { defineMessage } from 'react-intl';
import { agreesWith, toMade } from '@/store/creations/made';
import { ending } from '@/store/ending';
import { EXCEPTION_MEMBERSHIP_REQUEST_NOT_FOUND, EXCEPTION_USER_NOT_FOUND } from '@/store/error-types';
import { getErrorWithType, REQUEST_ANSWERED } from '@/store/errors';
import { dispatching, flag } from '@/store/request';
import type { Thunk } from '@/store/store';
import { updating } from '@/store/updating';
import { fetchUserGet } from '@/suite/account/requests';
import { fetchOrganizationsGet } from '@/suite/organizations/requests';
import { getNetworkId } from '@/suite/organizations/selectors';
import type { Membership, MembershipId } from '@/suite/organizations/types';
import type { User } from '@/suite/people/types';
import { getAssignmentSubject, hasPlan, planChange } from '@/suite/plans/rules';
import type { PlanAssignment } from '@/suite/plans/types';
import { isSameEmail } from '@/utils/checks';
import { fetchCompanyGet } from './companies/requests';
import type { MembershipRequest } from './types';

export const fetchMembershipGet = dispatching('FETCH_MEMBERSHIP_GET_SUCCESS', {
  path: '/memberships/v1.2/:membershipId',
  // Any other failure leaves it there, as its location still lists it.
  gone: { [EXCEPTION_USER_NOT_FOUND]: ({ membershipId }) => ({ type: 'MEMBERSHIP_REMOVE', membershipId }) },
});

interface Invitation {
  /** The language of the e-mail; an invitation that is sent again keeps its own. */
  locale?: string;
  /**
   * A full membership means that its invitation is sent again; a draft has no `id`, and `find`
   * tells the two apart by that.
   */
  membership: Membership | Pick<Membership, 'companyRef' | 'organizationRef' | 'roleType'>;
  user: Partial<User>;
}

/** Invites somebody, or sends a member's invitation again. */
export const fetchMembershipInvite = dispatching('FETCH_MEMBERSHIP_INVITE_SUCCESS', {
  method: 'POST',
  path: '/memberships/v1.3',
  body: ({ locale, membership, user }: Invitation) => ({ locale, membership, user }),
  meta: () => undefined,
  creates: {
    name: 'invitation',
    label: defineMessage({ defaultMessage: 'Invitation' }),
    isUnique: true,
    find:
      ({ membership: draft, user: { email } }) =>
      async (dispatch) => {
        // Whoever is invited again was there before.
        if ('id' in draft) return [];
        const organizationId = draft.organizationRef;
        // A draft has no id to look for, so all memberships of the organization are read and
        // searched.
        const { memberships, users } = await dispatch(fetchOrganizationMembershipsGet({ organizationId }));
        // The email leads to the user and the user's id completes the draft. Somebody with the
        // same email but another company or role therefore doesn't count as this invitation.
        return users
          .filter((user) => isSameEmail(user.email, email))
          .flatMap((user) =>
            toMade(
              memberships.filter(agreesWith({ ...draft, userRef: user.id }, 'companyRef', 'roleType', 'userRef')),
              (membership) => ({ membership, user }),
            ),
          );
      },
  },
});

const sendMembership = dispatching('FETCH_MEMBERSHIP_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/memberships/v1.2/:membership.id',
  body: ({ membership }: { membership: Membership }) => ({ membership }),
  meta: ({ membership }) => ({ membershipId: membership.id }),
});

/**
 * Has the same body as `sendMembership`, but a path and a success action of its own.
 */
const sendMembershipPlan = dispatching('FETCH_MEMBERSHIP_PLAN_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/memberships/v1.3/:membership.id/plan',
  body: ({ membership }: { membership: Membership }) => ({ membership }),
  meta: ({ membership }) => ({ membershipId: membership.id }),
});

export const fetchMembershipUpdate = updating('membership', fetchMembershipGet, sendMembership);
/**
 * Edits of a plan belong here: the general update above sends to another path and isn't given
 * `planChange`.
 */
export const fetchMembershipPlanUpdate = updating('membership', fetchMembershipGet, sendMembershipPlan, planChange);

export const fetchMembershipRemove = dispatching('FETCH_MEMBERSHIP_REMOVE_SUCCESS', {
  method: 'DELETE',
  path: '/memberships/v1.2/:membershipId',
  answer: 'ignored',
});

export const fetchMembershipPlanAssign = dispatching('FETCH_MEMBERSHIP_PLAN_ASSIGN_SUCCESS', {
  method: 'POST',
  path: '/memberships/v1.2/:membershipId/plan/assign',
  // The id is taken out because it belongs in the path, and the credits go under another name:
  // `planCredits: 10` is sent as `planCreditsAmount: 10`.
  body: ({ membershipId: _, planCredits, ...plan }: { membershipId: MembershipId } & PlanAssignment) => ({
    ...plan,
    planCreditsAmount: planCredits,
  }),
  meta: ({ membershipId }) => ({ membershipId }),
  creates: {
    name: 'membershipPlan',
    subject: getAssignmentSubject,
    isUnique: true,
    label: defineMessage({ defaultMessage: 'Plan' }),
    find:
      ({ membershipId, ...plan }) =>
      async (dispatch) => {
        // Reads the member's present plan. Only one that `hasPlan` takes for the same is answered
        // as made; a different plan gives an empty list.
        const { membership } = await dispatch(fetchMembershipGet({ membershipId }));
        return hasPlan(membership, plan) ? [{ payload: { membership } }] : [];
      },
  },
});

export const fetchMembershipPlanDeactivate = dispatching('FETCH_MEMBERSHIP_PLAN_DEACTIVATE_SUCCESS', {
  method: 'DELETE',
  path: '/memberships/v1.2/:membershipId/plan',
  answer: 'ignored',
});

/** Somebody has settled the request meanwhile. */
const removeRequest = ({ membershipRequestId }: { membershipRequestId: string }) =>
  ({ type: 'MEMBERSHIP_REQUEST_REMOVE', membershipRequestId }) as const;
/**
 * Shared by approving, rejecting and withdrawing. Being keyed by the error's type, it leaves the
 * request in place on other failures.
 */
const gone = { [EXCEPTION_MEMBERSHIP_REQUEST_NOT_FOUND]: removeRequest };

export const fetchMembershipRequestsGet = dispatching('FETCH_MEMBERSHIP_REQUESTS_GET_SUCCESS', {
  path: '/membership_requests/v1.0',
  list: 'membershipRequests',
  query: ({ organizationId }) => ({ organizationRef: organizationId }),
});

/**
 * Here `removeRequest` is given by itself, not under one type of error as in `gone`.
 */
export const fetchMembershipRequestGet = dispatching('FETCH_MEMBERSHIP_REQUEST_GET_SUCCESS', {
  path: '/membership_requests/v1.0/:membershipRequestId',
  gone: removeRequest,
});

export const fetchMembershipRequestApprove = ending(
  dispatching('FETCH_MEMBERSHIP_REQUEST_APPROVE_SUCCESS', {
    method: 'POST',
    path: '/membership_requests/v1.0/:membershipRequestId/approve',
    gone,
  }),
);

export const fetchMembershipRequestReject = ending(
  dispatching('FETCH_MEMBERSHIP_REQUEST_REJECT_SUCCESS', {
    method: 'POST',
    path: '/membership_requests/v1.0/:membershipRequestId/reject',
    answer: 'ignored',
    gone,
  }),
);

export const fetchMembershipRequestCreate = dispatching('FETCH_MEMBERSHIP_REQUEST_CREATE_SUCCESS', {
  method: 'POST',
  path: '/membership_requests/v1.1',
  body: ({ membershipRequest, user }) => ({ membershipRequest, user }),
  creates: {
    name: 'membershipRequest',
    label: defineMessage({ defaultMessage: 'Request' }),
    isUnique: true,
    // Where to look depends on the request: one for a company is listed with that company, one's
    // own with the organizations of the network.
    find:
      ({ membershipRequest: { companyRef, organizationRef }, user: { email } }) =>
      async (dispatch, getState) => {
        const { userRef } = getState().settingsReducers;
        const { membershipRequests = [] } = companyRef
          ? await dispatch(fetchCompanyGet({ companyId: companyRef }))
          : await dispatch(fetchOrganizationsGet({ networkRef: getNetworkId(getState()), userRef }));
        // Several people may be asked for in one company, so there the email decides; otherwise it
        // is the user who is signed in. The organization has to agree in both cases.
        const isSame = (made: MembershipRequest) =>
          made.organizationRef === organizationRef &&
          (companyRef ? isSameEmail(made.user?.email, email) : made.userRef === userRef);
        return toMade(membershipRequests.filter(isSame), (membershipRequest) => ({
          membershipRequest,
          user: membershipRequest.user as User,
        }));
      },
  },
});

const sendMembershipRequest = dispatching('FETCH_MEMBERSHIP_REQUEST_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/membership_requests/v1.0/:membershipRequestId',
  // Only the name and surname of the user are sent beside the request, which is why the reader
  // below has to supply a current `user`.
  body: ({ membershipRequest }) => ({
    membershipRequest,
    user: { name: membershipRequest.user?.name, surname: membershipRequest.user?.surname },
  }),
});

interface OfRequest {
  membershipRequestId: string;
}

/** One's own, with what one is called now: only administrators can read a request by itself. */
const fetchOwnRequest =
  ({ membershipRequestId }: OfRequest): Thunk<Promise<{ membershipRequest: MembershipRequest }>> =>
  async (dispatch, getState) => {
    const { userRef = '' } = getState().settingsReducers;
    const networkRef = getNetworkId(getState());
    // Neither read needs the other's answer, so they run side by side; if one fails, the whole
    // read fails.
    const [{ membershipRequests = [] }, { user }] = await Promise.all([
      dispatch(fetchOrganizationsGet({ networkRef, userRef })),
      dispatch(fetchUserGet({ userRef })),
    ]);
    const membershipRequest = membershipRequests.find(({ id }) => id === membershipRequestId);
    // A request that is no longer listed is taken for answered, and the caller gets that error
    // instead of an undefined request.
    if (!membershipRequest) throw getErrorWithType(REQUEST_ANSWERED);
    // The account's user replaces the one in the listed request, so the sender passes on the
    // present name.
    return { membershipRequest: { ...membershipRequest, user } };
  };

/**
 * The reader has to be `fetchOwnRequest`, as `fetchMembershipRequestGet` would fail for those who
 * aren't administrators.
 */
export const fetchMembershipRequestUpdate = updating('membershipRequest', fetchOwnRequest, sendMembershipRequest);

/** Whoever withdraws a request that was approved meanwhile is a member. */
export const fetchMembershipRequestDelete = ending(
  dispatching('FETCH_MEMBERSHIP_REQUEST_DELETE_SUCCESS', {
    method: 'DELETE',
    path: '/membership_requests/v1.0/:membershipRequestId',
    answer: 'ignored',
    gone,
  }),
);

export const fetchOrganizationMembershipsGet = dispatching('FETCH_ORGANIZATION_MEMBERSHIPS_GET_SUCCESS', {
  path: '/organizations/v1.0/:organizationId/memberships',
  list: 'memberships',
  // `false` and a missing value both become undefined, so the flag is set only when companies are
  // asked for.
  query: ({ includeCompanies }: { includeCompanies?: boolean }) => ({
    includeCompanies: includeCompanies ? flag : undefined,
  }),
});
