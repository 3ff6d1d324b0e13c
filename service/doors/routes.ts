/*
 * Lists the door locks of a location and opens them, and answers with the groups of the door
 * system and a member's printed pages. Both lock routes ask `canOpenDoors` first and then take
 * their locks from `getLocks`, so what can be opened is also what is listed. Opening stores a
 * moment in `openUntil`, and the listing compares it with the clock; no timer has to lock the door
 * again.
 */
import type { User } from '@/suite/people/types';
import type { Data } from '../data';
import { findAccount } from '../integrations/routes';
import { findById } from '../lists';
import { adminRoute, allow, allowOwn, isAdmin } from '../rights';
import { Refusal, route } from '../router';
import { kisiGroups } from './sample';

const OPEN_MSEC = 5000;

function canOpenDoors(data: Data, user: User, organizationId: string): boolean {
  const { kisiAccessVisibilityType } = findAccount(data, 'kisi', organizationId);
  // Memberships with a `deleteDate` no longer count, here or in the network check below.
  const own = data.memberships.filter(({ deleteDate, userRef }) => userRef === user.id && !deleteDate);
  const isMember = own.some(({ organizationRef }) => organizationRef === organizationId);
  // With `admins`, membership alone is not enough. Otherwise a member of the location may open,
  // and `networkMembers` extends this to people with a membership elsewhere: somebody who belongs
  // just to `harbour-loft` may then open doors at `old-brewery`, but not under `members`.
  if (kisiAccessVisibilityType === 'admins') return isAdmin(data, user, organizationId);
  return isMember || (kisiAccessVisibilityType === 'networkMembers' && own.length > 0);
}

/** A location may have chosen one of the vendor's places. */
function getLocks(data: Data, organizationId: string) {
  const { placeId } = findAccount(data, 'kisi', organizationId);
  // Without a chosen place, all locks of the organization count.
  return data.locks.filter((lock) => lock.organizationRef === organizationId && (!placeId || lock.placeId === placeId));
}

export const doorRoutes = [
  route('GET', '/integrations/kisi/v1.0/locks', ({ data, query, user }) => {
    const organizationId = query.get('organizationRef') ?? '';
    allow(canOpenDoors(data, user, organizationId));
    // `placeId` and `openUntil` stay out of the answer. A lock that was not opened yet has no
    // `openUntil`, so 0 stands in and it counts as locked.
    return {
      locks: getLocks(data, organizationId).map(({ openUntil = 0, placeId: _, ...lock }) => ({
        ...lock,
        isUnlocked: openUntil > Date.now(),
      })),
    };
  }),
  route('POST', '/integrations/kisi/v1.0/locks/:lockId/unlock', ({ body, data, params, user }) => {
    // The request names just the lock, so this first lookup finds the organization whose rights
    // apply.
    const { organizationRef } = findById(data.locks, params.lockId, 'EXCEPTION_KISI_UNLOCK_ERROR');
    allow(canOpenDoors(data, user, organizationRef));
    // The second lookup is limited to the chosen place: with place 3 chosen, a lock of place 7 is
    // answered with the same code as an unknown id.
    const lock = findById(getLocks(data, organizationRef), params.lockId, 'EXCEPTION_KISI_UNLOCK_ERROR');
    if (lock.geofenceRestrictionEnabled && body<{ latitude?: number }>().latitude === undefined) {
      throw new Refusal('EXCEPTION_KISI_UNLOCK_ERROR', 400, { message: 'This door opens only for people near it.' });
    }
    // Opening again within the five seconds starts them anew.
    lock.openUntil = Date.now() + OPEN_MSEC;
  }),
  adminRoute('GET', '/integrations/kisi/v1.0/groups', ({ data, query }) => {
    findAccount(data, 'kisi', query.get('organizationRef') ?? '');
    return { groups: kisiGroups };
  }),
  route('GET', '/memberships/v1.2/:id/printers/pages', ({ data, params, user }) => {
    const membership = findById(data.memberships, params.id, 'EXCEPTION_USER_NOT_FOUND');
    allowOwn(data, user, membership);
    const printersUserId = data.printerUsers.get(membership.id);
    const userName = printersUserId ?? data.users.find(({ id }) => id === membership.userRef)?.name;
    // Without a printer account the answer holds just the person's name and no page counts.
    if (!printersUserId) return { userName };
    return {
      printedMonthCurrentBnw: 42,
      printedMonthCurrentColor: 7,
      printedMonthPreviousBnw: 118,
      printedMonthPreviousColor: 23,
      printersUserId,
      userName,
    };
  }),
];
