import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const organizationScreens = {
  PageOrganizationInformationGuideMain: {
    path: '/suite/organizations/:organizationId/information/guide/:guideId',
    title: defineMessage({ defaultMessage: 'Guide' }),
    look: 'view',
  },
  PageOrganizationInformationMain: {
    path: '/suite/organizations/:organizationId/information',
    title: defineMessage({ defaultMessage: 'Information' }),
    look: 'largeTitleSettings',
  },
  PageOrganizationsMyMain: {
    load: () => import('./PageOrganizationsMyMain'),
    look: 'largeTitleView',
    guard: 'none',
  },
  ModalSurveySend: { look: 'plain' },
  ModalOrganizationCreate: {},
  ModalOrganizationGuideCreate: {},
  ModalOrganizationGuideUpdate: {},
  ModalOrganizationInformationPolicyDetails: { look: 'plain', guard: 'none' },
  ModalOrganizationInformationUpdate: {},
} as const satisfies Screens;
