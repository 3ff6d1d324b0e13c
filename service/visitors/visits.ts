/*
 * Keeps the visits in `data.visits` and answers the routes that list, add, change and remove them
 * and check guests in and out. Routes about a single visit go through `findVisit` or
 * `findVisitByCode`, which look it up and check the person's rights before anything is changed.
 * Both return the stored object itself, so a change made to it is a change of the data.
 */
import { randomInt, randomUUID } from 'node:crypto';
import type { User } from '@/suite/people/types';
import type { Visit, VisitDraft } from '@/suite/visitors/types';
import { allowFeature } from '../account/visibility';
import type { Data } from '../data';
import { findById, getPage, removeById } from '../lists';
import { allow, allowOwn, isAdmin } from '../rights';
import { Refusal, route } from '../router';
import { hourMsec } from '../time';

/** Registers a visit, and mails its code to the visitor. */
export function addVisit(data: Data, visit: Omit<Visit, 'code' | 'createDate' | 'id'>): Visit {
  // The spread comes first, so the code, date and id made here win over any that the given visit
  // carries. The code keeps its leading zeros: 42 becomes 000042.
  const added: Visit = {
    ...visit,
    code: String(randomInt(1_000_000)).padStart(6, '0'),
    createDate: new Date().toISOString(),
    id: randomUUID(),
  };
  data.visits.push(added);
  data.sendVisitCode(added);
  return added;
}

/** Where the person is expected themselves, for the cards of the home page. */
export const getVisitsAhead = (data: Data, user: User) =>
  data.visits
    .filter(({ checkOutDate, date, userRefVisitor }) => {
      // A visit stays for 24 hours after its start: one of yesterday at 14:00 shows until 14:00
      // today, unless it is checked out earlier.
      const isToCome = Date.parse(date) > Date.now() - 24 * hourMsec;
      return userRefVisitor === user.id && !checkOutDate && isToCome;
    })
    .map((visit) => ({ userHost: data.users.find(({ id }) => id === visit.userRefHost), visit }));

/** The visit, for its host, its visitor and whoever runs the location. */
function findVisit(data: Data, user: User, id: string): Visit {
  const visit = findById(data.visits, id);
  // Visits name their owner `userRefHost`, so it is passed on as `userRef` for the check. The
  // result isn't used: a refusal has to be thrown to stop the visit from being returned. The
  // visitor skips this check.
  if (visit.userRefVisitor !== user.id) allowOwn(data, user, { ...visit, userRef: visit.userRefHost });
  return visit;
}

/**
 * A code counts only together with its location; the same code at another one isn't found.
 */
interface CodeBody {
  code: string;
  organizationRef: string;
}

/** Guests type their codes on a tablet that an administrator has signed in to. */
function findVisitByCode(data: Data, user: User, { code, organizationRef }: CodeBody): Visit {
  allow(isAdmin(data, user, organizationRef));
  const visit = data.visits.find((each) => each.code === code && each.organizationRef === organizationRef);
  if (!visit) throw new Refusal('EXCEPTION_CODE_NOT_VALID');
  return visit;
}

export const visitRoutes = [
  route('GET', '/visits/v1.0', ({ data, query, user }) => ({
    visits: data.visits.filter(
      ({ organizationRef, userRefHost }) => organizationRef === query.get('organizationRef') && userRefHost === user.id,
    ),
  })),
  route('GET', '/visits/v1.0/all', ({ data, query, user }) => {
    allow(isAdmin(data, user, query.get('organizationRef')));
    const isHere = ({ organizationRef }: Visit) => organizationRef === query.get('organizationRef');
    // `filter` has made a new array, so sorting it leaves the order of `data.visits` alone.
    // Comparing b with a puts the latest date first, which holds for ISO dates in the same format.
    const visits = data.visits.filter(isHere).sort((a, b) => b.date.localeCompare(a.date));
    const { items, searchQueryNext } = getPage(visits, query);
    return { searchQueryNext, visits: items };
  }),
  route('GET', '/visits/v1.0/:visitId', ({ data, params, user }) => {
    const visit = findVisit(data, user, params.visitId);
    return { user: data.users.find(({ id }) => id === visit.userRefHost), visit };
  }),
  route('POST', '/visits/v1.0', ({ body, data, user }) => {
    const { visit } = body<{ visit: VisitDraft }>();
    allowFeature(data, user, visit.organizationRef, 'visitors');
    // Visitors whose address belongs to no user get no `userRefVisitor`, and are then known by
    // their mail address only.
    const visitor = data.users.find(({ email }) => email === visit.visitorEmail);
    return { visit: addVisit(data, { ...visit, userRefHost: user.id, userRefVisitor: visitor?.id }) };
  }),
  route('PUT', '/visits/v1.0/:visitId', ({ body, data, params, user }) => {
    // Only the comment is taken from the body; whatever else the sent visit contains is ignored.
    const { comment } = body<{ visit: Visit }>().visit;
    return { visit: Object.assign(findVisit(data, user, params.visitId), { comment }) };
  }),
  route('DELETE', '/visits/v1.0/:visitId', ({ data, params, user }) =>
    removeById(data.visits, findVisit(data, user, params.visitId).id),
  ),
  route('POST', '/visits/v1.0/checkin', ({ body, data, user }) => {
    const visit = findVisitByCode(data, user, body<CodeBody>());
    // The refusal carries the visit, so that the caller still learns whose code it was and when
    // they checked in.
    if (visit.checkInDate) throw new Refusal('EXCEPTION_VISIT_ALREADY_CHECKED_IN', 400, { visit });
    return { visit: Object.assign(visit, { checkInDate: new Date().toISOString() }) };
  }),
  route('POST', '/visits/v1.0/checkout', ({ body, data, user }) => {
    const visit = findVisitByCode(data, user, body<CodeBody>());
    if (visit.checkOutDate) throw new Refusal('EXCEPTION_VISIT_ALREADY_CHECKED_OUT', 400, { visit });
    return { visit: Object.assign(visit, { checkOutDate: new Date().toISOString() }) };
  }),
];
