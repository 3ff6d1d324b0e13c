import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/** Holds a code's cells, and the words that greet a guest. */
const CODE_CARD_HEIGHT = 432;

export const visitorScreens = {
  PageOrganizationVisitorsAll: {
    access: ['admins'],
    load: () => import('./PageOrganizationVisitorsAll'),
    path: '/suite/organizations/:organizationId/visitors/all',
    query: ['tab'],
    title: defineMessage({ defaultMessage: 'All Visitors' }),
  },
  PageOrganizationVisitorsMain: {
    access: ['signedIn', 'visitors'],
    load: () => import('./PageOrganizationVisitorsMain'),
    opened: ['AMPLITUDE_VISITORS_MAIN_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/visitors',
    query: ['tab'],
    title: defineMessage({ defaultMessage: 'Visitors' }),
    hasLargeTitle: true,
  },
  PageOrganizationVisitorsVisitMain: {
    access: ['signedIn', 'visitors'],
    load: () => import('./PageOrganizationVisitorsVisitMain'),
    path: '/suite/organizations/:organizationId/visitors/:visitId',
  },
  PageOrganizationVisitorsVisitRequest: {
    access: ['signedIn', 'visitors'],
    load: () => import('./PageOrganizationVisitorsVisitRequest'),
    path: '/suite/organizations/:organizationId/visitors/requests/:visitRequestId',
    title: defineMessage({ defaultMessage: 'Visit Request' }),
  },
  PageOrganizationSettingsVisitors: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsVisitors'),
    path: '/suite/organizations/:organizationId/settings/visitors',
    title: defineMessage({ defaultMessage: 'Visitors' }),
  },
  ModalOrganizationVisit: {
    isViewOnly: true,
    load: () => import('./ModalOrganizationVisit'),
    title: defineMessage({ defaultMessage: 'Visit' }),
  },
  ModalOrganizationVisitCheckInNative: {
    cardHeight: CODE_CARD_HEIGHT,
    hasClose: true,
    isLocked: true,
    load: () => import('./reception/ModalOrganizationVisitCheckInNative'),
    title: defineMessage({ id: 'check-in-visit-title', defaultMessage: 'Check In' }),
  },
  ModalOrganizationVisitCheckOutNative: {
    cardHeight: CODE_CARD_HEIGHT,
    hasClose: true,
    isLocked: true,
    load: () => import('./reception/ModalOrganizationVisitCheckOutNative'),
    title: defineMessage({ id: 'check-out-visit-title', defaultMessage: 'Check Out' }),
  },
  ModalOrganizationVisitCreate: {
    load: () => import('./ModalOrganizationVisitCreate'),
    title: defineMessage({ defaultMessage: 'New Visit' }),
  },
  ModalOrganizationVisitEdit: {
    load: () => import('./ModalOrganizationVisitEdit'),
    title: defineMessage({ defaultMessage: 'Edit Visit' }),
  },
  ModalOrganizationVisitHostSelectNative: {
    guard: 'none',
    load: () => import('./reception/ModalOrganizationVisitHostSelectNative'),
    title: defineMessage({ defaultMessage: 'Host' }),
  },
  ModalOrganizationVisitRequestCreateNative: {
    hasClose: true,
    isLocked: true,
    load: () => import('./reception/ModalOrganizationVisitRequestCreateNative'),
    title: defineMessage({ defaultMessage: 'New Visit Request' }),
  },
} as const satisfies Screens;
