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
  benefits: createAreaPage('benefits', BenefitCharts),
  bills: createAreaPage('bills', BillCharts),
  community: createAreaPage('community', CommunityCharts),
  desks: createAreaPage('desks', DeskCharts),
  events: createAreaPage('events', EventCharts),
  finance: createAreaPage('finance', FinanceCharts),
  plans: createAreaPage('plans', PlanCharts),
  rooms: createAreaPage('rooms', RoomCharts),
  shop: createAreaPage('services', ShopCharts),
  stream: createAreaPage('stream', StreamCharts),
  support: createAreaPage('support', SupportCharts),
  visitors: createAreaPage('visits', VisitorCharts),
};
