/*
 * Bundles the screens, the settings entry and the tile of the membership area; both `page` names
 * are keys of `membershipScreens`, so renaming a screen means changing them too.
 */
import { defineMessage } from 'react-intl';
import type { Area } from '@/suite/area';
import { membershipScreens } from './screens';

export const membership = {
  screens: membershipScreens,
  settings: { icon: 'person-outline', page: 'PageOrganizationSettingsMembership' },
  tile: {
    feature: 'membership',
    icon: 'person-outline',
    label: defineMessage({ defaultMessage: 'Membership' }),
    page: 'PageOrganizationMembershipMain',
  },
} as const satisfies Area;
