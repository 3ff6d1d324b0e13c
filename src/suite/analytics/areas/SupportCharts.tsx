/*
 * Shows support tickets in two grids: a ranking of their types, and monthly bars by status. Both
 * charts return null when their figures are missing, so an answer that lacks one still shows the
 * other. The optional chaining on the types matters for this, as it hands RankingChart undefined
 * instead of throwing.
 */
import { useIntl } from 'react-intl';
import { getTicketTypeTranslated } from '@/suite/support/texts';
import { ChartGrid } from '../charts/ChartGrid';
import type { ChartsProps } from './AreaPage';
import { MonthlyChart } from './TimeCharts';
import { RankingChart } from './TotalCharts';

export function SupportCharts({ figures: { ticketsByType, ticketsOverTime } }: ChartsProps<'support'>) {
  const intl = useIntl();
  return (
    <>
      <ChartGrid>
        <RankingChart
          items={ticketsByType?.types?.map(({ type, value }) => ({
            title: getTicketTypeTranslated(intl, type),
            value,
          }))}
          label={intl.formatMessage({ defaultMessage: 'Tickets by Type' })}
          other={ticketsByType?.other}
        />
      </ChartGrid>
      <ChartGrid>
        <MonthlyChart
          course={ticketsOverTime}
          label={intl.formatMessage({ defaultMessage: 'Tickets by Status' })}
          series={['new', 'inProgress', 'solved', 'closed']}
        />
      </ChartGrid>
    </>
  );
}
