import { createAreaPage } from './AreaPage';
import { BenefitCharts } from './BenefitCharts';
import { BillCharts } from './BillCharts';
import { CommunityCharts } from './CommunityCharts';
import { DeskCharts } from './DeskCharts';
import { EventCharts } from './EventCharts';
import { FinanceCharts } from './FinanceCharts';
import { PlanCharts } from './PlanCharts';
import { RoomCharts } from './RoomCharts';
import { ShopCharts } from './ShopCharts';
import { StreamCharts } from './StreamCharts';
import { SupportCharts } from './SupportCharts';
import { VisitorCharts } from './VisitorCharts';

/** All pages of charts: they come together, so that only they load the library that draws them. */
export const areaPages = {
  benefits: createAreaPage('benefits', 'AMPLITUDE_EVENT_ANALYTICS_BENEFITS_OPENED', BenefitCharts),
  bills: createAreaPage('bills', 'AMPLITUDE_EVENT_ANALYTICS_BILLS_OPENED', BillCharts),
  community: createAreaPage('community', 'AMPLITUDE_EVENT_ANALYTICS_COMMUNITY_OPENED', CommunityCharts),
  desks: createAreaPage('desks', 'AMPLITUDE_EVENT_ANALYTICS_DESKS_OPENED', DeskCharts),
  events: createAreaPage('events', 'AMPLITUDE_EVENT_ANALYTICS_EVENTS_OPENED', EventCharts),
  finance: createAreaPage('finance', 'AMPLITUDE_EVENT_ANALYTICS_FINANCE_OPENED', FinanceCharts),
  plans: createAreaPage('plans', 'AMPLITUDE_EVENT_ANALYTICS_PLANS_OPENED', PlanCharts),
  rooms: createAreaPage('rooms', 'AMPLITUDE_EVENT_ANALYTICS_ROOMS_OPENED', RoomCharts),
  shop: createAreaPage('services', 'AMPLITUDE_EVENT_ANALYTICS_SHOP_OPENED', ShopCharts),
  stream: createAreaPage('stream', 'AMPLITUDE_EVENT_ANALYTICS_STREAM_OPENED', StreamCharts),
  support: createAreaPage('support', 'AMPLITUDE_EVENT_ANALYTICS_SUPPORT_OPENED', SupportCharts),
  visitors: createAreaPage('visits', 'AMPLITUDE_EVENT_ANALYTICS_VISITORS_OPENED', VisitorCharts),
};
