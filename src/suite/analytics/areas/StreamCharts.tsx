/*
 * Shows how lively a location's stream is: three counts for posts, likes and comments, then the
 * same three kinds of activity day by day.
 */
import { useIntl } from 'react-intl';
import { ChartGrid } from '../charts/ChartGrid';
import type { ChartsProps } from './AreaPage';
import { getDescription } from './descriptions';
import { DailyChart } from './TimeCharts';
import { CountChart } from './TotalCharts';

export function StreamCharts({ figures }: ChartsProps<'stream'>) {
  const intl = useIntl();
  // The three counts cover the same span, so they share one description; the daily chart isn't
  // given it.
  const description = getDescription(intl, 'allTime');
  // The counts and the daily series come from separate figures, so one can be missing without the
  // other. Posts are called activities in the answer.
  return (
    <>
      <ChartGrid>
        <CountChart
          description={description}
          label={intl.formatMessage({ defaultMessage: 'Posts' })}
          value={figures.streamActivities}
        />
        <CountChart
          description={description}
          label={intl.formatMessage({ defaultMessage: 'Likes' })}
          value={figures.streamLikes}
        />
        <CountChart
          description={description}
          label={intl.formatMessage({ defaultMessage: 'Comments' })}
          value={figures.streamComments}
        />
      </ChartGrid>
      <ChartGrid>
        <DailyChart
          course={figures.streamActivityOverTime}
          label={intl.formatMessage({ defaultMessage: 'Activities by Type' })}
          series={['activities', 'likes', 'comments']}
        />
      </ChartGrid>
    </>
  );
}
