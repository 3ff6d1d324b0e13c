/*
 * Supplies the example locks, door groups, printer accounts and the matching organization
 * settings. `createDoorData` builds new locks and a new map on each call, which matters because
 * the unlock route writes `openUntil` into the locks.
 */
import type { KisiLock } from '@/suite/doors/types';
import type { Organization } from '@/suite/organizations/types';
import type { KisiGroup } from '@/suite/plans/types';

export const doorFeatures = {
  kisiAccessVisibilityType: 'members',
  kisiConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_CONNECTED',
  printersIntegrationType: 'PRINTERS_INTEGRATION_SINDOH',
} satisfies Partial<Organization>;

/**
 * `isUnlocked` is left out because the listing derives it from `openUntil`.
 */
export interface Lock extends Omit<KisiLock, 'isUnlocked'> {
  /** Until when the door stands open. */
  openUntil?: number;
  /** The vendor's place that it belongs to. */
  placeId: number;
}

export const kisiGroups: KisiGroup[] = [
  { id: 11, name: 'Front Door' },
  { id: 12, name: 'All Doors' },
];

/**
 * The optional fields are spread last in `createLocks`, so they override its defaults: the
 * `placeId` 7 here replaces 3.
 */
const doors: [name: string, fields?: Partial<Lock>][] = [
  ['Front Door'],
  ['Courtyard Gate', { geofenceRestrictionEnabled: true }],
  ['Long Hall'],
  ['Linden Room'],
  ['Bike Cellar', { placeId: 7 }],
  ['Print Room'],
  ['Roof Terrace', { isLockedDown: true }],
  ['Goods Lift', { isOnline: false }],
];

/**
 * The listed doors get ids 1 to 8 by position. Ids have to differ across organizations too,
 * because unlocking first searches all locks by id alone.
 */
const createLocks = (): Lock[] => [
  ...doors.map(([name, fields], index) => ({
    id: index + 1,
    isOnline: true,
    name,
    organizationRef: 'old-brewery',
    placeId: 3,
    ...fields,
  })),
  { id: 21, isOnline: true, name: 'Pier Door', organizationRef: 'harbour-loft', placeId: 3 },
];

/** Who has an account with the printers; the others print nothing. */
const createPrinterUsers = () =>
  new Map([
    [1, 'nora.b'],
    [2, 'leo.f'],
  ]);

export const createDoorData = () => ({ locks: createLocks(), printerUsers: createPrinterUsers() });
