/*
 * Handles requests of guests to see a host, from the reception's search for that host to the
 * answer. An administrator creates the request, which also puts a notification into the shared
 * data. Approving or rejecting goes through takeRequest, which removes both again, and an approval
 * then turns the request into a visit.
 */
import { randomUUID } from 'node:crypto';
import type { User } from '@/suite/people/types';
import type { VisitRequest } from '@/suite/visitors/types';
import type { Data } from '../data';
import { findById, getPage, removeById, removeWhere } from '../lists';
import { getVisitRequestNotification } from '../notifications/sample';
import { allow, allowOwn, isAdmin } from '../rights';
import { Refusal, route } from '../router';
import { addVisit } from './visits';

/**
 * Counted after trimming, so one letter between spaces is still too short.
 */
const MIN_SEARCH_LENGTH = 2;

const path = '/visit_requests/v1.0/:visitRequestId';

/** The request, for whom it is made to and for whoever runs the location. */
function findRequest(data: Data, user: User, id: string): VisitRequest {
  const request = findById(data.visitRequests, id, 'EXCEPTION_VISIT_REQUEST_NOT_FOUND');
  // The host counts as the owner of a request, so the host's id is passed as userRef.
  allowOwn(data, user, { ...request, userRef: request.userRefHost });
  return request;
}

/** Takes a request that was answered off the list, and its notification with it. */
function takeRequest(data: Data, user: User, id: string): VisitRequest {
  // Finding the request also checks the rights, so it has to come before anything is removed.
  const request = findRequest(data, user, id);
  removeById(data.visitRequests, id);
  removeWhere(data.notifications, ({ visitRequestRef }) => visitRequestRef === id);
  return request;
}

export const visitRequestRoutes = [
  route('GET', '/visit_requests/v1.0', ({ data, query, user }) => {
    const isHere = ({ organizationRef }: { organizationRef?: string }) =>
      organizationRef === query.get('organizationRef');
    // Both lists hold only what concerns the person asking, even for an administrator; the route
    // below gives all requests of a location.
    return {
      notifications: data.notifications.filter(
        (own) => own.userRef === user.id && own.type === 'NOTIFICATION_TYPE_VISIT_REQUEST' && isHere(own),
      ),
      visitRequests: data.visitRequests.filter((request) => request.userRefHost === user.id && isHere(request)),
    };
  }),
  route('GET', '/visit_requests/v1.0/all', ({ data, query, user }) => {
    allow(isAdmin(data, user, query.get('organizationRef')));
    const isHere = ({ organizationRef }: VisitRequest) => organizationRef === query.get('organizationRef');
    const { items, searchQueryNext } = getPage(data.visitRequests.filter(isHere), query);
    return { searchQueryNext, visitRequests: items };
  }),
  /** Whom a guest at the reception can ask for. */
  route('GET', '/visit_requests/v1.0/hosts', ({ data, query, user }) => {
    allow(isAdmin(data, user, query.get('organizationRef')));
    const text = query.get('searchValue')?.trim().toLowerCase() ?? '';
    if (text.length < MIN_SEARCH_LENGTH) throw new Refusal('EXCEPTION_SEARCH_VALUE_IS_TOO_SHORT');
    // Narrows the memberships to one location first, so only its members can be found as hosts.
    const isHere = ({ organizationRef }: { organizationRef: string }) =>
      organizationRef === query.get('organizationRef');
    const hosts = data.memberships.filter(isHere).flatMap(({ companyRef, userRef }) => {
      // This user is the possible host and hides the outer one, who is asking. Deleted people are
      // not found and drop out below.
      const user = data.users.find(({ deleteDate, id }) => id === userRef && !deleteDate);
      const companyTitle = data.companies.find(({ id }) => id === companyRef)?.title;
      // Name and surname are searched as one text, so a search may run across the space between
      // them. The empty list drops whoever doesn't match.
      return user && `${user.name} ${user.surname}`.toLowerCase().includes(text) ? [{ ...user, companyTitle }] : [];
    });
    const { items, searchQueryNext } = getPage(hosts, query);
    return { searchQueryNext, users: items };
  }),
  route('GET', path, ({ data, params, user }) => {
    const visitRequest = findRequest(data, user, params.visitRequestId);
    return { user: data.users.find(({ id }) => id === visitRequest.userRefHost), visitRequest };
  }),
  route('POST', '/visit_requests/v1.0', ({ body, data, user }) => {
    const { visitRequest: draft } = body<{ visitRequest: Omit<VisitRequest, 'createDate' | 'id'> }>();
    allow(isAdmin(data, user, draft.organizationRef));
    // Date and id come after the draft, so values sent by the client can't replace them.
    const visitRequest = { ...draft, createDate: new Date().toISOString(), id: randomUUID() };
    data.visitRequests.push(visitRequest);
    data.notifications.push(getVisitRequestNotification(visitRequest));
    return { visitRequest };
  }),
  route('POST', `${path}/approve`, ({ data, params, user }) => {
    // The date and id are split off because they change their meaning: the time of the request
    // becomes the date of the visit, and its id becomes visitRequestRef. The rest is handed on as
    // it is.
    const { createDate, id, ...visitor } = takeRequest(data, user, params.visitRequestId);
    return { visit: addVisit(data, { ...visitor, date: createDate, visitRequestRef: id }) };
  }),
  route('POST', `${path}/reject`, ({ data, params, user }) => {
    // Rejecting only removes the request and its notification, and no visit is made.
    takeRequest(data, user, params.visitRequestId);
  }),
];
