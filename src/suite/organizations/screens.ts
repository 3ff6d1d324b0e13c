import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const organizationScreens = {
  PageOrganizationInformationGuideMain: {
    load: () => import('./guides/PageOrganizationInformationGuideMain'),
    path: '/suite/organizations/:organizationId/information/guide/:guideId',
    title: defineMessage({ defaultMessage: 'Guide' }),
  },
  PageOrganizationInformationMain: {
    load: () => import('./information/PageOrganizationInformationMain'),
    path: '/suite/organizations/:organizationId/information',
    title: defineMessage({ defaultMessage: 'Information' }),
    hasLargeTitle: true,
  },
  PageOrganizationsMyMain: {
    load: () => import('./home/PageOrganizationsMyMain'),
    hasLargeTitle: true,
    guard: 'none',
  },
  ModalSurveySend: {
    load: () => import('./surveys/ModalSurveySend'),
    title: defineMessage({ id: 'suite-modal-survey-send-title', defaultMessage: 'New Feedback' }),
  },
  ModalOrganizationCreate: {
    load: () => import('./ModalOrganizationCreate'),
    title: defineMessage({ defaultMessage: 'New Location' }),
  },
  ModalOrganizationGuideCreate: {
    load: () => import('./guides/ModalOrganizationGuideCreate'),
    title: defineMessage({ defaultMessage: 'Create Guide' }),
  },
  ModalOrganizationGuideUpdate: {
    load: () => import('./guides/ModalOrganizationGuideUpdate'),
    title: defineMessage({ defaultMessage: 'Edit Guide' }),
  },
  ModalOrganizationInformationPolicyDetails: {
    load: () => import('./information/ModalOrganizationInformationPolicyDetails'),
    title: defineMessage({ defaultMessage: 'Refund Policy' }),
    guard: 'none',
  },
  ModalOrganizationInformationUpdate: {
    load: () => import('./information/ModalOrganizationInformationUpdate'),
    title: defineMessage({
      id: 'suite-modal-organization-information-update-title',
      defaultMessage: 'Edit Information',
    }),
  },
} as const satisfies Screens;
