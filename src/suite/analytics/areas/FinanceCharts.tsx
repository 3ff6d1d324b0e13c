/*
 * Draws one monthly revenue chart for each currency in the answer, split by where the money came
 * from.
 */
import { useIntl } from 'react-intl';
import { ChartGrid } from '../charts/ChartGrid';
import type { ChartsProps } from './AreaPage';
import { MonthlyChart } from './TimeCharts';

export function FinanceCharts({ figures }: ChartsProps<'finance'>) {
  const intl = useIntl();
  // An entry without a currency is left out, since its amounts couldn't be labelled. The currency
  // is also the key, so it should occur once in the list.
  return (
    <ChartGrid>
      {figures.revenuesBySource?.map(({ currencyCode, ...course }) =>
        currencyCode ? (
          <MonthlyChart
            course={course}
            currencyCode={currencyCode}
            key={currencyCode}
            label={intl.formatMessage({ defaultMessage: 'Revenue by Source, {currencyCode}' }, { currencyCode })}
            series={['plans', 'rooms', 'desks', 'events', 'services', 'credits', 'customItems']}
          />
        ) : null,
      )}
    </ChartGrid>
  );
}
