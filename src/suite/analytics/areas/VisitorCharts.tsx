/*
 * Shows visits and visit requests twice: as totals in the upper grid and day by day in the lower.
 * A missing record stays null or undefined instead of becoming slices of nought, so TotalsChart
 * draws nothing for it.
 */
import { useIntl } from 'react-intl';
import { ChartGrid } from '../charts/ChartGrid';
import type { ChartsProps } from './AreaPage';
import { getSlices } from './series-names';
import { DailyChart } from './TimeCharts';
import { TotalsChart } from './TotalCharts';

/**
 * The order gives each key its place, and with it its fill, in both the total and the daily chart.
 */
const origins = ['registrations', 'approvedRequests'] as const;
const states = ['approved', 'rejected', 'pending'] as const;

export function VisitorCharts({ figures }: ChartsProps<'visits'>) {
  const intl = useIntl();
  const visits = intl.formatMessage({ defaultMessage: 'Visits by Type' });
  const requests = intl.formatMessage({ defaultMessage: 'Requests by Status' });
  return (
    <>
      <ChartGrid>
        <TotalsChart label={visits} slices={figures.visitsByType && getSlices(intl, figures.visitsByType, origins)} />
        <TotalsChart
          label={requests}
          slices={figures.visitRequestsByStatus && getSlices(intl, figures.visitRequestsByStatus, states)}
        />
      </ChartGrid>
      <ChartGrid>
        <DailyChart course={figures.visitsOverTime} label={visits} series={origins} />
        <DailyChart course={figures.visitRequestsOverTime} label={requests} series={states} />
      </ChartGrid>
    </>
  );
}
