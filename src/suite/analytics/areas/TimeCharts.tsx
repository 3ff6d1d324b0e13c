import { useContext } from 'react';
import { useIntl } from 'react-intl';
import { CourseChart } from '../charts/CourseChart';
import { getNumberFormat, getPriceFormat } from '../charts/formats';
import { formatDay } from '../format-day';
import type { Course, Tick } from '../types';
import { TimeZoneContext } from './AreaPage';
import { getDescription } from './descriptions';
import { getSeriesName } from './series-names';

interface Props<Key extends string> {
  /** Without it there is no chart. */
  course: Course<Key> | null | undefined;
  label: string;
  series: readonly Key[];
}

/** What every chart over time makes of the service's answer. */
function useCourse<Key extends string>({ course, series }: Props<Key>) {
  const intl = useIntl();
  const timeZone = useContext(TimeZoneContext);
  const ticks: readonly Tick[] = course?.axisX ?? [];
  return {
    formatTick: (tick: number, options: Intl.DateTimeFormatOptions) =>
      formatDay(intl, ticks[tick]?.value ?? '', timeZone, options),
    intl,
    series: series.map((key) => ({ name: getSeriesName(intl, key), points: course?.[key] })),
    ticks: ticks.map(({ x }) => x),
  };
}

/** The last 90 days. */
export function DailyChart<Key extends string>({
  isStacked = true,
  ...props
}: Props<Key> & {
  /** Figures that are no parts of a whole each rise from nought. */
  isStacked?: boolean;
}) {
  const { formatTick, intl, series, ticks } = useCourse(props);
  if (ticks.length === 0) return null;
  return (
    <CourseChart
      description={getDescription(intl, 'days', 'daily')}
      formatValue={getNumberFormat(intl)}
      getTickLabel={(tick) => formatTick(tick, { day: 'numeric', month: 'short' })}
      kind={isStacked ? 'stackedAreas' : 'areas'}
      label={props.label}
      series={series}
      ticks={ticks}
    />
  );
}

/** The last six months, in numbers or in money. */
export function MonthlyChart<Key extends string>({ currencyCode, ...props }: Props<Key> & { currencyCode?: string }) {
  const { formatTick, intl, series, ticks } = useCourse(props);
  if (ticks.length === 0) return null;
  return (
    <CourseChart
      description={getDescription(intl, 'months', 'monthly')}
      formatValue={currencyCode ? getPriceFormat(intl, currencyCode) : getNumberFormat(intl)}
      getTickLabel={(tick) => formatTick(tick, { month: 'short' })}
      kind="bars"
      label={props.label}
      series={series}
      ticks={ticks}
    />
  );
}

type Revenue = Course<'values'> & { currency?: string | null };

/** A chart for each currency in which something was earned; amounts are never added across them. */
export function RevenueCharts({ revenues }: { revenues: readonly Revenue[] | null | undefined }) {
  const intl = useIntl();
  return revenues?.map(({ currency, ...course }) =>
    currency ? (
      <MonthlyChart
        course={course}
        currencyCode={currency}
        key={currency}
        label={intl.formatMessage({ defaultMessage: 'Revenue, {currencyCode}' }, { currencyCode: currency })}
        series={['values']}
      />
    ) : null,
  );
}
