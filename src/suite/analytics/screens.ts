/*
 * Declares the analytics screens of a location: a main page, a page for each area and a modal for
 * creating a report. Each entry holds a `load` function, so a screen's code is imported only when
 * `load` is called. The area pages go through `loadArea`, which picks one page out of a shared
 * module, while the main page and the modal import modules of their own. The pages also state
 * their access, opening event and path; the modal states none of these.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * A type query is erased when compiled, so it gives the page names without pulling './areas' into
 * the script that holds this table.
 */
type AreaPages = typeof import('./areas')['areaPages'];

/** Pages of charts come in one script. */
const loadArea = async <Name extends keyof AreaPages>(name: Name): Promise<{ default: AreaPages[Name] }> => {
  // The import has to stay dynamic: a static one would load the charts along with this table. The
  // module is evaluated once, so opening a second area page reuses it.
  const { areaPages } = await import('./areas');
  // Wraps the named export to look like a module with a default export, the same shape that a
  // direct `import()` of a page gives.
  return { default: areaPages[name] };
};

/**
 * `as const` keeps names, paths and events as literal types, and `satisfies` checks the entries
 * against `Screens` without widening them. Each area page passes `loadArea` a key of `areaPages`,
 * so a misspelt key fails to compile.
 */
export const analyticsScreens = {
  PageOrganizationAnalyticsBenefits: {
    access: ['admins'],
    // Resolves to `{ default: areaPages.benefits }`. The arrow function matters: calling
    // `loadArea` directly here would start the import as soon as this table is evaluated.
    load: () => loadArea('benefits'),
    opened: ['AMPLITUDE_EVENT_ANALYTICS_BENEFITS_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/analytics/benefits',
    title: defineMessage({ defaultMessage: 'Benefits' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsBills: {
    access: ['admins'],
    load: () => loadArea('bills'),
    opened: ['AMPLITUDE_EVENT_ANALYTICS_BILLS_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/analytics/bills',
    title: defineMessage({ defaultMessage: 'Bills' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsCommunity: {
    access: ['admins'],
    load: () => loadArea('community'),
    opened: ['AMPLITUDE_EVENT_ANALYTICS_COMMUNITY_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/analytics/community',
    title: defineMessage({ defaultMessage: 'Community' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsDesks: {
    access: ['admins'],
    load: () => loadArea('desks'),
    opened: ['AMPLITUDE_EVENT_ANALYTICS_DESKS_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/analytics/desks',
    title: defineMessage({ defaultMessage: 'Desks' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsEvents: {
    access: ['admins'],
    load: () => loadArea('events'),
    opened: ['AMPLITUDE_EVENT_ANALYTICS_EVENTS_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/analytics/events',
    title: defineMessage({ defaultMessage: 'Events' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsFinance: {
    access: ['admins'],
    load: () => loadArea('finance'),
    opened: ['AMPLITUDE_EVENT_ANALYTICS_FINANCE_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/analytics/finance',
    title: defineMessage({ defaultMessage: 'Finance' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsMain: {
    access: ['admins'],
    // This page has its own module, so it loads without './areas', and its default export is used
    // as it stands.
    load: () => import('./PageOrganizationAnalyticsMain'),
    opened: ['AMPLITUDE_EVENT_ANALYTICS_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/analytics',
    title: defineMessage({ defaultMessage: 'Analytics' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsPlans: {
    access: ['admins'],
    load: () => loadArea('plans'),
    opened: ['AMPLITUDE_EVENT_ANALYTICS_PLANS_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/analytics/plans',
    title: defineMessage({ defaultMessage: 'Plans' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsRooms: {
    access: ['admins'],
    load: () => loadArea('rooms'),
    opened: ['AMPLITUDE_EVENT_ANALYTICS_ROOMS_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/analytics/rooms',
    title: defineMessage({ defaultMessage: 'Rooms' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsShop: {
    access: ['admins'],
    // The key is that of `areaPages`, not of `AreaFigures`, which has 'services' but no 'shop'.
    // `HeadlineFigures` does say 'shop'.
    load: () => loadArea('shop'),
    opened: ['AMPLITUDE_EVENT_ANALYTICS_SHOP_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/analytics/shop',
    title: defineMessage({ defaultMessage: 'Shop' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsStream: {
    access: ['admins'],
    load: () => loadArea('stream'),
    opened: ['AMPLITUDE_EVENT_ANALYTICS_STREAM_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/analytics/stream',
    title: defineMessage({ defaultMessage: 'Stream' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsSupport: {
    access: ['admins'],
    load: () => loadArea('support'),
    opened: ['AMPLITUDE_EVENT_ANALYTICS_SUPPORT_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/analytics/support',
    title: defineMessage({ defaultMessage: 'Support' }),
    hasLargeTitle: true,
  },
  PageOrganizationAnalyticsVisitors: {
    access: ['admins'],
    // As with the shop, the page's key differs from the one in `AreaFigures`, which is 'visits'.
    load: () => loadArea('visitors'),
    opened: ['AMPLITUDE_EVENT_ANALYTICS_VISITORS_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/analytics/visitors',
    title: defineMessage({ defaultMessage: 'Visitors' }),
    hasLargeTitle: true,
  },
  ModalOrganizationAnalyticsReportCreate: {
    // A module of its own again, which needs a default export for `load` to fit.
    load: () => import('./ModalOrganizationAnalyticsReportCreate'),
    title: defineMessage({ defaultMessage: 'Create Report' }),
  },
} as const satisfies Screens;
