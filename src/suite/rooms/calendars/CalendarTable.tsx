import { type ReactNode, useDeferredValue, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type GridPosition, type GridScroller, ScrollViewGrid } from '@/components/bodies/ScrollViewGrid';
import { EDGE, getMediaMobileMaxWidth } from '@/components/layout/sizes';
import { useScreen } from '@/navigation/useScreen';
import type { Organization } from '@/suite/organizations/types';
import { useFontScale } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import { CalendarTableColumn } from './CalendarTableColumn';
import { type CalendarColumn, getBookingRowHeight, getMinuteOfDay, getOpeningHours } from './columns';
import { HourLines } from './HourLines';
import { NowLine } from './NowLine';
import { TimeAxis } from './TimeAxis';
import { useBookFreeTime } from './useBookFreeTime';

const sizes = { narrow: { axisWidth: 48, columnWidth: 108 }, wide: { axisWidth: 56, columnWidth: 136 } };
/** Above the first hour line there is room for the upper half of its label, and below the last one for the lower. */
const PADDING = 12;

interface Props {
  /** The day that is in view at first, in place of today. */
  asked?: string;
  columns: readonly CalendarColumn[];
  /** Whether all bookings are there: before, nobody can tell what is free. */
  isKnown: boolean;
  organization: Organization;
  /** What the signed-in person's own bookings are called. */
  ownText: string;
  renderTitle: (column: CalendarColumn) => ReactNode;
  /** Another number scrolls to the present. */
  scrollCount: number;
  today: string;
}

/** Rooms on days, a column each: their bookings, the time between them, and the present. */
export function CalendarTable({
  columns,
  isKnown,
  organization,
  ownText,
  renderTitle,
  scrollCount,
  today,
  asked = today,
}: Props) {
  const { colors } = useTheme();
  const { openPage } = useScreen();
  const { height, width } = useWindowDimensions();
  const scale = useFontScale();
  const bookFreeTime = useBookFreeTime(organization);
  const grid = useRef<GridScroller>(null);

  const { id: organizationId, timezoneId } = organization;
  const hours = getOpeningHours(organization);
  const size = width > getMediaMobileMaxWidth() ? sizes.wide : sizes.narrow;
  const axisWidth = size.axisWidth * scale;
  const columnsWidth = width - axisWidth - EDGE;
  const columnWidth = Math.max(size.columnWidth * scale, columnsWidth / columns.length);
  const minuteHeight = getBookingRowHeight(1) * scale;
  const getTop = (minuteOfDay: number) => (minuteOfDay - hours.from) * minuteHeight;
  const tableHeight = getTop(hours.until);

  const columnsToday = columns.filter(({ day }) => day.date === today);
  const [firstToday] = columnsToday;
  const todayLeft = firstToday ? columns.indexOf(firstToday) * columnWidth : 0;

  /** Where the day is in view, and the one before it too if both fit. */
  const getLeft = (date: string) => {
    const left = columns.findIndex(({ day }) => day.date === date) * columnWidth;
    const viewWidth = columnsWidth + EDGE;
    if (left + columnWidth <= viewWidth) return 0;
    return 2 * columnWidth > viewWidth ? left : left - columnWidth;
  };
  /** Where the present is in view, and the day before it too; after closing time the day is shown from its start. */
  const getPosition = (now: number): GridPosition => {
    const minute = getMinuteOfDay(now, today, timezoneId);
    return {
      x: getLeft(today),
      y: minute < hours.until ? Math.max(0, getTop(minute) - 0.4 * height) : 0,
    };
  };
  const [start] = useState(() => ({ ...getPosition(Date.now()), x: getLeft(asked) }));

  // Rooms side by side share their day and keep their place; another week is shown from its start.
  const [first] = columns;
  const week = first?.day.date === columns.at(-1)?.day.date ? undefined : first?.day.date;
  const shownWeek = useRef(week);
  const showWeek = useEffectEvent(() => grid.current?.scrollTo({ x: getPosition(Date.now()).x }));
  useEffect(() => {
    if (shownWeek.current !== week) showWeek();
    shownWeek.current = week;
  }, [week]);
  const scrollToNow = useEffectEvent(() => grid.current?.scrollTo(getPosition(Date.now())));
  useEffect(() => {
    if (scrollCount > 0) scrollToNow();
  }, [scrollCount]);

  // Of hundreds of columns only those near the view are drawn, bit by bit, so that nobody's tap has to wait for them.
  const columnsDrawn = useDeferredValue(columns, []);
  const areDrawnKnown = useDeferredValue(isKnown);
  const [view, setView] = useState({ columnWidth, headHeight: 0, left: start.x });
  const headHeight = useRef(0);
  const onScrollX = (left: number) => {
    if (Math.abs(left - view.left) > width / 2) setView({ columnWidth, headHeight: headHeight.current, left });
  };
  const firstNear = Math.max(0, Math.floor((view.left - width) / columnWidth));
  const endOfNear = Math.ceil((view.left + 2 * width) / columnWidth);
  // Columns that come into view may have longer titles: the table goes down for them, but not up and down.
  const headMinHeight = view.columnWidth === columnWidth ? view.headHeight : 0;

  const openBooking = (bookingId: string) =>
    openPage('PageOrganizationRoomBookingDetails', { bookingId, organizationId });

  return (
    <ScrollViewGrid
      axis={
        // All that stands in the table says its own time.
        <View aria-hidden style={styles.padded}>
          <TimeAxis hours={hours} minuteHeight={minuteHeight} />
        </View>
      }
      axisWidth={axisWidth}
      head={
        <>
          <View
            onLayout={({ nativeEvent }) => {
              headHeight.current = nativeEvent.layout.height;
            }}
            style={{ minHeight: headMinHeight, width: firstNear * columnWidth }}
          />
          {columns.slice(firstNear, endOfNear).map((column) => (
            <View accessible key={column.id} style={{ width: columnWidth }}>
              {renderTitle(column)}
            </View>
          ))}
        </>
      }
      initialPosition={start}
      onScrollX={onScrollX}
      ref={grid}
    >
      <View style={styles.table}>
        <View style={{ height: tableHeight, width: columns.length * columnWidth }}>
          <HourLines color={colors.surfaceVariant} halfHourOpacity={0.55} hours={hours} minuteHeight={minuteHeight} />
          {columnsDrawn.slice(firstNear, endOfNear).map((column, index) => (
            <CalendarTableColumn
              column={column}
              hours={hours}
              isBookable={areDrawnKnown && !column.day.isDisabled}
              key={column.id}
              left={(firstNear + index) * columnWidth}
              minuteHeight={minuteHeight}
              onBookingTap={openBooking}
              onFreeTimeTap={bookFreeTime}
              ownText={ownText}
              timezoneId={timezoneId}
              width={columnWidth}
            />
          ))}
          {firstToday && (
            <NowLine
              day={firstToday.day}
              getTop={getTop}
              left={todayLeft}
              timezoneId={timezoneId}
              width={columnsToday.length * columnWidth}
            />
          )}
        </View>
      </View>
    </ScrollViewGrid>
  );
}

const styles = StyleSheet.create({
  padded: { marginTop: PADDING },
  table: { paddingBottom: PADDING, paddingEnd: EDGE, paddingTop: PADDING },
});
