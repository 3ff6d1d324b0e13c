/*
 * Carries a request to join a location from its creation to its answer. Creating one stores it and
 * notifies those who can answer; the person it is for may change it or take it back, and
 * administrators approve or reject it. Each of these endings goes through the same settling step,
 * so request and notifications disappear together. Approval then adds the membership.
 */
import { randomUUID } from 'node:crypto';
import type { MembershipRequest } from '@/suite/community/types';
import type { User } from '@/suite/people/types';
import { findOrAddUser } from '../account/routes';
import type { Data } from '../data';
import { push } from '../home/push';
import { findById, removeById, removeWhere } from '../lists';
import { getRequestNotifications } from '../notifications/sample';
import { allow, findForAdmin, isAdmin } from '../rights';
import { Refusal, route } from '../router';
import { addMembership, refuseMember } from './memberships';

interface RequestBody {
  membershipRequest: Partial<MembershipRequest> & Pick<MembershipRequest, 'organizationRef'>;
  user: Partial<User>;
}

const type = 'NOTIFICATION_TYPE_MEMBERSHIP_REQUEST';

const missing = 'EXCEPTION_MEMBERSHIP_REQUEST_NOT_FOUND';

/** Takes a request away, with the notifications of everybody who could answer it. */
export function settle(data: Data, { id }: MembershipRequest) {
  removeById(data.membershipRequests, id);
  removeWhere(data.notifications, ({ membershipRequestRef }) => membershipRequestRef === id);
}

/**
 * The pushes go to the users of the notifications just made, so both reach the same people.
 */
function notifyAdministrators(data: Data, request: MembershipRequest) {
  const notifications = getRequestNotifications(data.memberships, request);
  data.notifications.push(...notifications);
  const { id: membershipRequestId, organizationRef: organizationId } = request;
  const action = { membershipRequestId, organizationId, type: 'MEMBERSHIP_REQUEST_PUSH' } as const;
  for (const { userRef } of notifications) push(data, { action, userRef });
}

/** Only the location's administrators answer it. */
const findToAnswer = (data: Data, user: User, id: string) =>
  findForAdmin(data, user, data.membershipRequests, id, missing);

/** Whoever asked may take it back or change it. */
function findOwn(data: Data, user: User, id: string): MembershipRequest {
  const request = findById(data.membershipRequests, id, missing);
  // The userRef is the person who would join. For an invitation that is the one invited and not
  // the one who sent it.
  allow(request.userRef === user.id);
  return request;
}

export const membershipRequestRoutes = [
  route('GET', '/membership_requests/v1.0', ({ data, query, user }) => {
    const organizationId = query.get('organizationRef') ?? '';
    allow(isAdmin(data, user, organizationId));
    // Requests are those of the whole location, but the notifications are just the caller's own
    // copies.
    return {
      membershipRequests: data.membershipRequests.filter(({ organizationRef }) => organizationRef === organizationId),
      notifications: data.notifications.filter(
        (own) => own.userRef === user.id && own.type === type && own.organizationRef === organizationId,
      ),
    };
  }),
  route('GET', '/membership_requests/v1.0/:id', ({ data, params, user }) => ({
    membershipRequest: findToAnswer(data, user, params.id),
    notification: data.notifications.find((own) => own.userRef === user.id && own.membershipRequestRef === params.id),
  })),
  route('POST', '/membership_requests/v1.1', ({ body, data, user: userCreator }) => {
    const { membershipRequest, user: draft } = body<RequestBody>();
    // A company in the request means that somebody else is being invited.
    const isInvitation = Boolean(membershipRequest.companyRef);
    // The invited person is found or added. Otherwise people ask for themselves, and the details
    // sent are written to their own record; user and userCreator are then the same object.
    const user = isInvitation ? findOrAddUser(data, draft) : Object.assign(userCreator, draft);
    const { organizationRef } = membershipRequest;
    // Membership is checked before open requests, so somebody who already belongs here gets that
    // error first. Both checks come before anything is stored or sent.
    refuseMember(data, { organizationRef, userRef: user.id });
    if (
      data.membershipRequests.some((known) => known.userRef === user.id && known.organizationRef === organizationRef)
    ) {
      throw new Refusal('EXCEPTION_MEMBERSHIP_REQUEST_ALREADY_EXISTS');
    }
    // Stays undefined when people ask for themselves without a company.
    const company = data.companies.find(({ id }) => id === membershipRequest.companyRef);
    // What is set here follows the spread and wins over the same fields in the body. Company and
    // users are the stored objects and not copies, so a later change of a name shows in the
    // request too.
    const created: MembershipRequest = {
      ...membershipRequest,
      company,
      createDate: new Date().toISOString(),
      id: randomUUID(),
      user,
      userCreator,
      userRef: user.id,
    };
    data.membershipRequests.push(created);
    notifyAdministrators(data, created);
    return { membershipRequest: created, user };
  }),
  route('PUT', '/membership_requests/v1.0/:id', ({ body, data, params, user }) => {
    const { membershipRequest, user: names } = body<RequestBody>();
    // Just the comment is taken over; a different company or location in the body is ignored.
    const changed = Object.assign(findOwn(data, user, params.id), { comment: membershipRequest.comment });
    // The lookup before has made sure that the caller is the person the request is for, so the
    // names go to the right record.
    return { membershipRequest: changed, user: Object.assign(user, names) };
  }),
  route('DELETE', '/membership_requests/v1.0/:id', ({ data, params, user }) => {
    settle(data, findOwn(data, user, params.id));
  }),
  route('POST', '/membership_requests/v1.0/:id/reject', ({ data, params, user }) => {
    settle(data, findToAnswer(data, user, params.id));
  }),
  route('POST', '/membership_requests/v1.0/:id/approve', ({ data, params, user }) => {
    const request = findToAnswer(data, user, params.id);
    // The request only leaves the list; the object in hand still has the fields read next. If the
    // person has become a member in the meantime, addMembership refuses, and the request is
    // settled all the same.
    settle(data, request);
    const { companyRef, organizationRef, userRef } = request;
    // The role is fixed here, whatever the request says, so approval can't make anybody more than
    // a member.
    return {
      membership: addMembership(data, { companyRef, organizationRef, roleType: 'MEMBER_ROLE_TYPE', userRef }),
      user: findById(data.users, userRef, 'EXCEPTION_USER_NOT_FOUND'),
    };
  }),
];
