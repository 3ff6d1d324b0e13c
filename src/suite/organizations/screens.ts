/*
 * Describes the location screens; a modal's module is imported when its `load` is called.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const organizationScreens = {
  ModalOrganizationCreate: {
    load: () => import('./ModalOrganizationCreate'),
    title: defineMessage({ defaultMessage: 'New Location' }),
  },
} as const satisfies Screens;
