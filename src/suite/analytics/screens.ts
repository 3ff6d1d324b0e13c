import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const analyticsScreens = {
  PageOrganizationAnalyticsBenefits: {
    path: '/suite/organizations/:organizationId/analytics/benefits',
    title: defineMessage({ defaultMessage: 'Benefits' }),
    look: 'largeTitleSettings',
  },
  PageOrganizationAnalyticsBills: {
    path: '/suite/organizations/:organizationId/analytics/bills',
    title: defineMessage({ defaultMessage: 'Bills' }),
    look: 'largeTitleSettings',
  },
  PageOrganizationAnalyticsCommunity: {
    path: '/suite/organizations/:organizationId/analytics/community',
    title: defineMessage({ defaultMessage: 'Community' }),
    look: 'largeTitleSettings',
  },
  PageOrganizationAnalyticsDesks: {
    path: '/suite/organizations/:organizationId/analytics/desks',
    title: defineMessage({ defaultMessage: 'Desks' }),
    look: 'largeTitleSettings',
  },
  PageOrganizationAnalyticsEvents: {
    path: '/suite/organizations/:organizationId/analytics/events',
    title: defineMessage({ defaultMessage: 'Events' }),
    look: 'largeTitleSettings',
  },
  PageOrganizationAnalyticsFinance: {
    path: '/suite/organizations/:organizationId/analytics/finance',
    title: defineMessage({ defaultMessage: 'Finance' }),
    look: 'largeTitleSettings',
  },
  PageOrganizationAnalyticsMain: {
    path: '/suite/organizations/:organizationId/analytics',
    title: defineMessage({ defaultMessage: 'Analytics' }),
    look: 'largeTitleSettings',
  },
  PageOrganizationAnalyticsPlans: {
    path: '/suite/organizations/:organizationId/analytics/plans',
    title: defineMessage({ defaultMessage: 'Plans' }),
    look: 'largeTitleSettings',
  },
  PageOrganizationAnalyticsRooms: {
    path: '/suite/organizations/:organizationId/analytics/rooms',
    title: defineMessage({ defaultMessage: 'Rooms' }),
    look: 'largeTitleSettings',
  },
  PageOrganizationAnalyticsShop: {
    path: '/suite/organizations/:organizationId/analytics/shop',
    title: defineMessage({ defaultMessage: 'Shop' }),
    look: 'largeTitleSettings',
  },
  PageOrganizationAnalyticsStream: {
    path: '/suite/organizations/:organizationId/analytics/stream',
    title: defineMessage({ defaultMessage: 'Stream' }),
    look: 'largeTitleSettings',
  },
  PageOrganizationAnalyticsSupport: {
    path: '/suite/organizations/:organizationId/analytics/support',
    title: defineMessage({ defaultMessage: 'Support' }),
    look: 'largeTitleSettings',
  },
  PageOrganizationAnalyticsVisitors: {
    path: '/suite/organizations/:organizationId/analytics/visitors',
    title: defineMessage({ defaultMessage: 'Visitors' }),
    look: 'largeTitleSettings',
  },
  ModalOrganizationAnalyticsReportCreate: {},
} as const satisfies Screens;
