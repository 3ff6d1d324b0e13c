/*
 * Defines the requests for a location's Kisi doors and for a member's printed pages. The door
 * requests name a store action for their success and turn certain errors into
 * `KISI_ACCESS_FAILED`; the printed pages are a `plain` request without an action.
 */
import {
  EXCEPTION_KISI_NOT_CONNECTED,
  EXCEPTION_KISI_UNAUTHORIZED,
  EXCEPTION_USER_HAS_NO_PERMISSION,
} from '@/store/error-types';
import { dispatching, plain } from '@/store/request';
import type { KisiLock, PrintedPages } from './types';

const fail = () => ({ type: 'KISI_ACCESS_FAILED' }) as const;

/** The service says that the location's doors aren't to be had any more. */
const gone = { [EXCEPTION_KISI_NOT_CONNECTED]: fail, [EXCEPTION_KISI_UNAUTHORIZED]: fail };

/**
 * A missing permission counts as losing the doors here, but not when a single door is unlocked.
 */
export const fetchAccessKisiLocksGet = dispatching('FETCH_ACCESS_KISI_LOCKS_GET_SUCCESS', {
  path: '/integrations/kisi/v1.0/locks',
  list: 'locks',
  query: ({ organizationId }) => ({ organizationRef: organizationId }),
  gone: { ...gone, [EXCEPTION_USER_HAS_NO_PERMISSION]: fail },
});

interface Unlocking {
  /** Where the person is, for a door that asks for it. */
  latitude?: number;
  lockId: KisiLock['id'];
  longitude?: number;
  organizationRef: string;
}

export const fetchAccessKisiLockUnlock = dispatching('FETCH_ACCESS_KISI_LOCK_UNLOCK_SUCCESS', {
  method: 'POST',
  path: '/integrations/kisi/v1.0/locks/:lockId/unlock',
  // The id is already in the path, so it is left out of the body.
  body: ({ lockId: _, ...rest }: Unlocking) => rest,
  // The answer is ignored, so `meta` is what tells the store which door was opened.
  meta: ({ lockId }) => ({ lockId }),
  answer: 'ignored',
  gone,
});

export const fetchMembershipPrintedPages = plain({
  path: '/memberships/v1.2/:membershipId/printers/pages',
  answer: (pages: PrintedPages) => pages,
});
