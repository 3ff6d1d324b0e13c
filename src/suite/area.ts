import type { TypedMessageDescriptor } from 'react-intl';
import type { MaterialIconName } from '@/components/icons/MaterialIcon';
import type { Screens } from '@/navigation/types';
import type { NotificationType } from './notifications/types';
import type { Feature, Organization } from './organizations/types';

/** What an area says of itself; `areas.ts` gathers it. */
export interface Area {
  /** Its requests that make something: what got no answer is settled at the next start, before any page needs them. */
  loadCreations?: () => Promise<unknown>;
  screens?: Screens;
  /** Its row in a location's settings; what is always on has no switch. */
  settings?: { icon: MaterialIconName; isEnabled?: keyof Organization; page: `PageOrganizationSettings${string}` };
  /** What the store keeps for it. Phones have saved under these names. */
  slices?: Record<`${string}Reducers`, (state: never, action: never) => object>;
  /** Its way in, on home. */
  tile?: {
    /** Notifications that show as a number. */
    counted?: NotificationType;
    /** Notifications that show as a dot. */
    dotted?: NotificationType;
    feature: Feature;
    icon: MaterialIconName;
    label: TypedMessageDescriptor;
    page: `PageOrganization${string}`;
  };
}
