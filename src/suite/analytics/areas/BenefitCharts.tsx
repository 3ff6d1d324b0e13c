/*
 * Shows how many benefits there are and how often they were applied for, first as totals and then
 * day by day. Both rows read from one set of figures.
 */
import { useIntl } from 'react-intl';
import { ChartGrid } from '../charts/ChartGrid';
import type { ChartsProps } from './AreaPage';
import { getDescription } from './descriptions';
import { getSlices } from './series-names';
import { DailyChart } from './TimeCharts';
import { CountChart, TotalsChart } from './TotalCharts';

/**
 * Slices are made only when the applications are there; otherwise the missing value itself goes to
 * the chart. Email is the one series named, in the total and over time alike.
 */
export function BenefitCharts({ figures }: ChartsProps<'benefits'>) {
  const intl = useIntl();
  const applications = intl.formatMessage({ defaultMessage: 'Applications' });
  return (
    <>
      <ChartGrid>
        <CountChart
          description={getDescription(intl, 'allTime')}
          label={intl.formatMessage({ defaultMessage: 'Quantity' })}
          value={figures.benefits}
        />
        <TotalsChart
          label={applications}
          slices={figures.benefitApplications && getSlices(intl, figures.benefitApplications, ['email'])}
        />
      </ChartGrid>
      <ChartGrid>
        <DailyChart course={figures.benefitApplicationsOverTime} label={applications} series={['email']} />
      </ChartGrid>
    </>
  );
}
