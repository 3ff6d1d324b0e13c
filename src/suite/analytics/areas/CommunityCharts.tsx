/*
 * Shows the members and companies of a location as two counts, and how members spread over
 * companies as a pie.
 */
import { useIntl } from 'react-intl';
import { ChartGrid } from '../charts/ChartGrid';
import { PieChart } from '../charts/PieChart';
import type { ChartsProps } from './AreaPage';
import { getRankedSlices } from './series-names';
import { CountChart } from './TotalCharts';

/**
 * The pie needs the list of companies, not just its wrapper, because the ranking is made from it.
 * Members outside the listed companies arrive separately as other.
 */
export function CommunityCharts({ figures: { companies, members, membersByCompany } }: ChartsProps<'community'>) {
  const intl = useIntl();
  return (
    <ChartGrid>
      <CountChart label={intl.formatMessage({ defaultMessage: 'Members' })} value={members} />
      <CountChart label={intl.formatMessage({ defaultMessage: 'Companies' })} value={companies} />
      {membersByCompany?.companies && (
        <PieChart
          label={intl.formatMessage({ defaultMessage: 'Members by Company' })}
          slices={getRankedSlices(intl, membersByCompany.companies, membersByCompany.other)}
        />
      )}
    </ChartGrid>
  );
}
