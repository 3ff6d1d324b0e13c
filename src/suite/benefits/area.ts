/*
 * Describes benefits to the rest of the app as one Area: screens, settings, reducers and a tile.
 */
import { defineMessage } from 'react-intl';
import type { Area } from '@/suite/area';
import { benefitCategoriesReducers, benefitsReducers } from './benefits-slice';
import { benefitScreens } from './screens';

export type { BenefitActions } from './types';

/**
 * The `as const satisfies` keeps the literal types while still checking the shape. loadCreations
 * imports the requests when it is called.
 */
export const benefits = {
  loadCreations: () => import('./requests'),
  screens: benefitScreens,
  settings: { icon: 'loyalty', isEnabled: 'benefitsEnabled', page: 'PageOrganizationSettingsBenefits' },
  slices: { benefitsReducers, benefitCategoriesReducers },
  tile: {
    dotted: 'NOTIFICATION_TYPE_BENEFIT',
    feature: 'benefits',
    icon: 'loyalty',
    label: defineMessage({ defaultMessage: 'Benefits' }),
    page: 'PageOrganizationBenefitsMain',
  },
} as const satisfies Area;
