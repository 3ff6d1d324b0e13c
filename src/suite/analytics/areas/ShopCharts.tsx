/*
 * Shows how many services a location offers and how many orders were paid or free, then orders and
 * revenue month by month. Revenue is handed over as a list by currency, so the location's own
 * currency isn't used.
 */
import { useIntl } from 'react-intl';
import { ChartGrid } from '../charts/ChartGrid';
import type { ChartsProps } from './AreaPage';
import { getDescription } from './descriptions';
import { getSlices } from './series-names';
import { MonthlyChart, RevenueCharts } from './TimeCharts';
import { CountChart, TotalsChart } from './TotalCharts';

export function ShopCharts({ figures }: ChartsProps<'services'>) {
  const intl = useIntl();
  // The total splits orders into paid and free alone; the monthly chart below divides them
  // further, by credits, bills and payment gateway.
  return (
    <>
      <ChartGrid>
        <CountChart
          description={getDescription(intl, 'allTime')}
          label={intl.formatMessage({ defaultMessage: 'Quantity' })}
          value={figures.services}
        />
        <TotalsChart
          label={intl.formatMessage({ defaultMessage: 'Orders by Type' })}
          slices={figures.serviceApplications && getSlices(intl, figures.serviceApplications, ['paid', 'free'])}
        />
      </ChartGrid>
      <ChartGrid>
        <MonthlyChart
          course={figures.ordersByPaymentType}
          label={intl.formatMessage({ defaultMessage: 'Orders by Payment Method' })}
          series={['free', 'credits', 'bills', 'paymentGateway']}
        />
        <RevenueCharts revenues={figures.shopRevenueBuCurrency} />
      </ChartGrid>
    </>
  );
}
