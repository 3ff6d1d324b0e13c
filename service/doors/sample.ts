import type { KisiLock } from '../../src/suite/doors/types';
import type { Organization } from '../../src/suite/organizations/types';

export const doorFeatures = {
  kisiAccessVisibilityType: 'members',
  kisiConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_CONNECTED',
  printersIntegrationType: 'PRINTERS_INTEGRATION_SINDOH',
} satisfies Partial<Organization>;

export interface Lock extends Omit<KisiLock, 'isUnlocked'> {
  /** Until when the door stands open. */
  openUntil?: number;
}

const doors: [name: string, fields?: Partial<Lock>][] = [
  ['Front Door'],
  ['Courtyard Gate', { geofenceRestrictionEnabled: true }],
  ['Long Hall'],
  ['Linden Room'],
  ['Bike Cellar'],
  ['Print Room'],
  ['Roof Terrace', { isLockedDown: true }],
  ['Goods Lift', { isOnline: false }],
];

const createLocks = (): Lock[] => [
  ...doors.map(([name, fields], index) => ({
    id: index + 1,
    isOnline: true,
    name,
    organizationRef: 'old-brewery',
    ...fields,
  })),
  { id: 21, isOnline: true, name: 'Pier Door', organizationRef: 'harbour-loft' },
];

/** Who has an account with the printers; the others print nothing. */
const createPrinterUsers = () =>
  new Map([
    [1, 'nora.b'],
    [2, 'leo.f'],
  ]);

export const createDoorData = () => ({ locks: createLocks(), printerUsers: createPrinterUsers() });
