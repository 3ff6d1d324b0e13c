import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const analyticsScreens = {
  PageOrganizationAnalyticsBenefits: {
    path: '/suite/organizations/:organizationId/analytics/benefits',
    title: defineMessage({ defaultMessage: 'Benefits' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsBills: {
    path: '/suite/organizations/:organizationId/analytics/bills',
    title: defineMessage({ defaultMessage: 'Bills' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsCommunity: {
    path: '/suite/organizations/:organizationId/analytics/community',
    title: defineMessage({ defaultMessage: 'Community' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsDesks: {
    path: '/suite/organizations/:organizationId/analytics/desks',
    title: defineMessage({ defaultMessage: 'Desks' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsEvents: {
    path: '/suite/organizations/:organizationId/analytics/events',
    title: defineMessage({ defaultMessage: 'Events' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsFinance: {
    path: '/suite/organizations/:organizationId/analytics/finance',
    title: defineMessage({ defaultMessage: 'Finance' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsMain: {
    path: '/suite/organizations/:organizationId/analytics',
    title: defineMessage({ defaultMessage: 'Analytics' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsPlans: {
    path: '/suite/organizations/:organizationId/analytics/plans',
    title: defineMessage({ defaultMessage: 'Plans' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsRooms: {
    path: '/suite/organizations/:organizationId/analytics/rooms',
    title: defineMessage({ defaultMessage: 'Rooms' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsShop: {
    path: '/suite/organizations/:organizationId/analytics/shop',
    title: defineMessage({ defaultMessage: 'Shop' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsStream: {
    path: '/suite/organizations/:organizationId/analytics/stream',
    title: defineMessage({ defaultMessage: 'Stream' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsSupport: {
    path: '/suite/organizations/:organizationId/analytics/support',
    title: defineMessage({ defaultMessage: 'Support' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsVisitors: {
    path: '/suite/organizations/:organizationId/analytics/visitors',
    title: defineMessage({ defaultMessage: 'Visitors' }),
    hasLargeTitle: true,
  },
  ModalOrganizationAnalyticsReportCreate: {},
} as const satisfies Screens;
