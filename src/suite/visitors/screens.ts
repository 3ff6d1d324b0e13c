import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const visitorScreens = {
  PageOrganizationVisitorsAll: {
    path: '/suite/organizations/:organizationId/visitors/all',
    query: ['tab'],
    title: defineMessage({ defaultMessage: 'All Visitors' }),
  },
  PageOrganizationVisitorsMain: {
    path: '/suite/organizations/:organizationId/visitors',
    query: ['tab'],
    title: defineMessage({ defaultMessage: 'Visitors' }),
    hasLargeTitle: true,
  },
  PageOrganizationVisitorsVisitMain: {
    path: '/suite/organizations/:organizationId/visitors/:visitId',
  },
  PageOrganizationVisitorsVisitRequest: {
    path: '/suite/organizations/:organizationId/visitors/requests/:visitRequestId',
    title: defineMessage({ defaultMessage: 'Visit Request' }),
    guard: 'none',
  },
  ModalOrganizationVisit: {
    load: () => import('./ModalOrganizationVisit'),
    title: defineMessage({ defaultMessage: 'Visit' }),
  },
  ModalOrganizationVisitCheckInNative: { isLocked: true },
  ModalOrganizationVisitCheckOutNative: { isLocked: true },
  ModalOrganizationVisitCreate: {},
  ModalOrganizationVisitEdit: {},
  ModalOrganizationVisitHostSelectNative: { guard: 'none' },
  ModalOrganizationVisitRequestCreateNative: { isLocked: true },
} as const satisfies Screens;
