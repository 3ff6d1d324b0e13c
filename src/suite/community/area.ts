/*
 * Describes the community as one object: its screens, store slices, settings entry and tile. The
 * closing "as const satisfies Area" checks the shape while keeping page names and keys as literal
 * types.
 */
import { defineMessage } from 'react-intl';
import type { Area } from '@/suite/area';
import { companiesReducers } from './companies/companies-slice';
import { membershipRequestsReducers } from './membership-requests-slice';
import { communityScreens } from './screens';

export type { CompanyActions } from './companies/types';
export type { CommunityActions } from './types';

export const community = {
  // Starts the imports when called, and resolves to both modules in this order, the companies'
  // first.
  loadCreations: () => Promise.all([import('./companies/requests'), import('./requests')]),
  screens: communityScreens,
  settings: { icon: 'people-outline', page: 'PageOrganizationSettingsCommunity' },
  slices: { companiesReducers, membershipRequestsReducers },
  tile: {
    counted: 'NOTIFICATION_TYPE_MEMBERSHIP_REQUEST',
    feature: 'community',
    icon: 'people-outline',
    label: defineMessage({ defaultMessage: 'Community' }),
    page: 'PageOrganizationCommunityMain',
  },
} as const satisfies Area;
