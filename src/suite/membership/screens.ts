import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const membershipScreens = {
  PageOrganizationMembershipMain: {
    load: () => import('./PageOrganizationMembershipMain'),
    path: '/suite/organizations/:organizationId/membership',
    title: defineMessage({ defaultMessage: 'Membership' }),
    hasLargeTitle: true,
  },
} as const satisfies Screens;
