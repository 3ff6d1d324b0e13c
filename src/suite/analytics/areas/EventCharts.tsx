/*
 * Shows how many events are active or canceled, then the attendees and the revenue they bring
 * along time. Revenue may come in several currencies, so it is handed over as a list and not tied
 * to the location's own.
 */
import { useIntl } from 'react-intl';
import { ChartGrid } from '../charts/ChartGrid';
import type { ChartsProps } from './AreaPage';
import { getSlices } from './series-names';
import { DailyChart, MonthlyChart, RevenueCharts } from './TimeCharts';
import { TotalsChart } from './TotalCharts';

/**
 * Events and attendees are counted apart: the first row's states are active and canceled, while
 * attendees are active or deleted.
 */
export function EventCharts({ figures }: ChartsProps<'events'>) {
  const intl = useIntl();
  return (
    <>
      <ChartGrid>
        <TotalsChart
          label={intl.formatMessage({ defaultMessage: 'Status' })}
          slices={figures.events && getSlices(intl, figures.events, ['active', 'canceled'])}
        />
      </ChartGrid>
      <ChartGrid>
        <DailyChart
          course={figures.eventUsersOverTime}
          isStacked={false}
          label={intl.formatMessage({ defaultMessage: 'Attendees by Status' })}
          series={['active', 'deleted']}
        />
        <MonthlyChart
          course={figures.eventUsersByPaymentType}
          label={intl.formatMessage({ defaultMessage: 'Attendees by Payment Method' })}
          series={['free', 'credits', 'bills', 'paymentGateway']}
        />
        <RevenueCharts revenues={figures.eventUsersRevenueBuCurrency} />
      </ChartGrid>
    </>
  );
}
