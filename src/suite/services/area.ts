/*
 * Describes the shop to the rest of the suite, with its screens, store slices, settings entry and
 * tile; "satisfies" checks it against Area while the literal types stay.
 */
import { defineMessage } from 'react-intl';
import type { Area } from '@/suite/area';
import { serviceScreens } from './screens';
import { serviceCategoriesReducers, servicesReducers } from './services-slice';

export type { ServiceActions } from './types';

export const services = {
  // The import runs when this is called, not when the area is set up.
  loadCreations: () => import('./requests'),
  screens: serviceScreens,
  settings: { icon: 'work-outline', isEnabled: 'servicesEnabled', page: 'PageOrganizationSettingsServices' },
  slices: { servicesReducers, serviceCategoriesReducers },
  tile: {
    dotted: 'NOTIFICATION_TYPE_SERVICE',
    feature: 'services',
    icon: 'work-outline',
    label: defineMessage({ defaultMessage: 'Shop' }),
    page: 'PageOrganizationServicesMain',
  },
} as const satisfies Area;
