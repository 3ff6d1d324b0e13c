/*
 * Shows room bookings ranked by room, then along time by status, payment method and revenue, with
 * one chart of average hours per weekday. That chart is built here because its axis holds days of
 * the week, not dates, and its names and order follow the person's language.
 */
import { type IntlShape, useIntl } from 'react-intl';
import { getWeekStart } from '@/utils/dates';
import { ChartGrid } from '../charts/ChartGrid';
import { CourseChart } from '../charts/CourseChart';
import type { AreaFigures } from '../types';
import type { ChartsProps } from './AreaPage';
import { getDescription } from './descriptions';
import { DailyChart, MonthlyChart } from './TimeCharts';
import { RankingChart } from './TotalCharts';

export function RoomCharts({ figures, organization: { currencyCode } }: ChartsProps<'rooms'>) {
  const intl = useIntl();
  // Each ranking may be absent, and then its items and other are both undefined.
  const { roomBookingsQuantityByRoom: quantity, roomBookingsRevenueByRoom: revenue } = figures;
  return (
    <>
      <ChartGrid>
        <RankingChart
          items={quantity?.rooms}
          label={intl.formatMessage({ defaultMessage: 'Bookings by Room' })}
          other={quantity?.other}
        />
        <RankingChart
          currencyCode={currencyCode}
          items={revenue?.rooms}
          label={intl.formatMessage({ defaultMessage: 'Revenue by Room' })}
          other={revenue?.other}
        />
      </ChartGrid>
      <ChartGrid>
        <DailyChart
          course={figures.roomBookingsByDate}
          isStacked={false}
          label={intl.formatMessage({ defaultMessage: 'Bookings by Status' })}
          series={['active', 'deleted']}
        />
        <MonthlyChart
          course={figures.roomBookingsByPaymentType}
          label={intl.formatMessage({ defaultMessage: 'Bookings by Payment Method' })}
          series={['free', 'credits', 'bills', 'externalPayment', 'paymentGateway']}
        />
        <WeekdayChart course={figures.roomBookingsAvgHoursByWeekday} />
        <MonthlyChart
          course={figures.roomBookingsRevenue}
          currencyCode={currencyCode}
          label={intl.formatMessage({ defaultMessage: 'Revenue' })}
          series={['values']}
        />
      </ChartGrid>
    </>
  );
}

/** 4 January 1970 was a Sunday. */
const SUNDAY = 4;

/** The name of the day that lies so many days after the first of the person's week. */
const getWeekdayLabel = (intl: IntlShape, offset: number) =>
  intl.formatDate(Date.UTC(1970, 0, SUNDAY + ((getWeekStart(intl.locale) + offset) % 7)), {
    timeZone: 'UTC',
    weekday: 'short',
  });

/**
 * The axis values are offsets from the first day of the week. With a week start of 1, offset 0
 * gives 5 January 1970, a Monday, and offset 6 gives (1 + 6) % 7 = 0, so 4 January, a Sunday.
 * Formatting in UTC keeps the person's own time zone from shifting the day.
 */
function WeekdayChart({ course }: { course: AreaFigures['rooms']['roomBookingsAvgHoursByWeekday'] }) {
  const intl = useIntl();
  // No axis or an empty one means no chart. The hook stands above this return because hooks must
  // run on every render.
  if (!course?.axisX?.length) return null;
  // At most two decimals are kept, so 1.256 reads "1.26 hr" in English.
  const formatHours = (hours: number) =>
    intl.formatMessage(
      { defaultMessage: '{value} hr' },
      { value: intl.formatNumber(hours, { maximumFractionDigits: 2 }) },
    );
  // A tick's label is found by its index in the axis, while its place comes from x; both must come
  // from the same axisX in the same order.
  return (
    <CourseChart
      description={getDescription(intl, 'months')}
      formatValue={formatHours}
      getTickLabel={(tick) => getWeekdayLabel(intl, Number(course.axisX[tick]?.value))}
      kind="bars"
      label={intl.formatMessage({ defaultMessage: 'Average Total Booking Duration' })}
      series={[{ points: course.active }]}
      ticks={course.axisX.map(({ x }) => x)}
    />
  );
}
