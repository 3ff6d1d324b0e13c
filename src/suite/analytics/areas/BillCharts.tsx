/*
 * Shows bills month by month in two charts, one counting them and one adding up their money in the
 * location's currency.
 */
import { useIntl } from 'react-intl';
import { ChartGrid } from '../charts/ChartGrid';
import type { ChartsProps } from './AreaPage';
import { MonthlyChart } from './TimeCharts';

/**
 * Shared by both charts, so a state keeps the same place in each. The names are also the keys
 * under which the figures are looked up.
 */
const states = ['paid', 'unpaid', 'notReady'] as const;

export function BillCharts({ figures, organization: { currencyCode } }: ChartsProps<'bills'>) {
  const intl = useIntl();
  return (
    <ChartGrid>
      <MonthlyChart
        course={figures.billsQuantity}
        label={intl.formatMessage({ defaultMessage: 'Quantity' })}
        series={states}
      />
      <MonthlyChart
        course={figures.billsRevenue}
        currencyCode={currencyCode}
        label={intl.formatMessage({ defaultMessage: 'Revenue, {currencyCode}' }, { currencyCode })}
        series={states}
      />
    </ChartGrid>
  );
}
