import type { Fetched } from '@/store/actions';

/** A door that the app can open. */
export interface KisiLock {
  /** It opens only for a device near it. */
  geofenceRestrictionEnabled?: boolean;
  id: number | string;
  isLockedDown?: boolean;
  isOnline?: boolean;
  isUnlocked?: boolean;
  /** Nobody has heard of the door lately, and doors fall shut by themselves. */
  isUnseen?: boolean;
  name: string;
  organizationRef: string;
}

export interface DoorActions {
  FETCH_ACCESS_KISI_LOCKS_GET_SUCCESS: Fetched<{ organizationId: string }, { locks: KisiLock[] }>;
  FETCH_ACCESS_KISI_LOCK_UNLOCK_SUCCESS: Fetched<{ lockId: KisiLock['id'] }>;
  KISI_ACCESS_FAILED: unknown;
  KISI_LOCKS_UNSEEN: { organizationId: string };
}

/** What a member has printed in this month and the last one. */
export interface PrintedPages {
  printedMonthCurrentBnw?: number;
  printedMonthCurrentColor?: number;
  printedMonthPreviousBnw?: number;
  printedMonthPreviousColor?: number;
  /** The member's log-in at the printers; absent for who has none. */
  printersUserId?: string | null;
  userName?: string | null;
}
