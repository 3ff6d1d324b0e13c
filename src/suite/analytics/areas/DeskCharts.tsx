/*
 * Shows desk bookings twice over: ranked by desk in the first row, and along time in the second.
 * Money is shown in the location's currency, and counts are given no currency.
 */
import { useIntl } from 'react-intl';
import { ChartGrid } from '../charts/ChartGrid';
import type { ChartsProps } from './AreaPage';
import { DailyChart, MonthlyChart } from './TimeCharts';
import { RankingChart } from './TotalCharts';

export function DeskCharts({ figures, organization: { currencyCode } }: ChartsProps<'desks'>) {
  const intl = useIntl();
  // Either ranking may be missing from the answer, so both are read with optional chaining and the
  // charts get undefined for items and other.
  const { deskBookingsQuantityByDesk: quantity, deskBookingsRevenueByDesk: revenue } = figures;
  // Active and deleted bookings are drawn side by side, not stacked, so their heights aren't added
  // into one sum. Revenue has a single series, named values in the answer.
  return (
    <>
      <ChartGrid>
        <RankingChart
          items={quantity?.desks}
          label={intl.formatMessage({ defaultMessage: 'Bookings by Desk' })}
          other={quantity?.other}
        />
        <RankingChart
          currencyCode={currencyCode}
          items={revenue?.desks}
          label={intl.formatMessage({ defaultMessage: 'Revenue by Desk' })}
          other={revenue?.other}
        />
      </ChartGrid>
      <ChartGrid>
        <DailyChart
          course={figures.deskBookingsByDate}
          isStacked={false}
          label={intl.formatMessage({ defaultMessage: 'Bookings by Status' })}
          series={['active', 'deleted']}
        />
        <MonthlyChart
          course={figures.deskBookingsByPaymentType}
          label={intl.formatMessage({ defaultMessage: 'Bookings by Payment Method' })}
          series={['free', 'credits', 'bills', 'externalPayment', 'paymentGateway']}
        />
        <MonthlyChart
          course={figures.deskBookingsRevenue}
          currencyCode={currencyCode}
          label={intl.formatMessage({ defaultMessage: 'Revenue' })}
          series={['values']}
        />
      </ChartGrid>
    </>
  );
}
