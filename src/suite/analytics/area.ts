/*
 * Registers analytics with the suite: its screens, and the tile that leads to the main page.
 */
import { defineMessage } from 'react-intl';
import type { Area } from '@/suite/area';
import { analyticsScreens } from './screens';

/**
 * Checked against Area while keeping its literal types, so the page name stays an exact string.
 */
export const analytics = {
  screens: analyticsScreens,
  tile: {
    feature: 'analytics',
    icon: 'bar-chart',
    label: defineMessage({ defaultMessage: 'Analytics' }),
    page: 'PageOrganizationAnalyticsMain',
  },
} as const satisfies Area;
