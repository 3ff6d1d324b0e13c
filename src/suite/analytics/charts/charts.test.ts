/*
 * Checks the chart geometry, the fills and the day format by calling their plain functions,
 * without drawing anything. Most charts start from the same size and have their pixel positions
 * turned back into values, places or ticks, so the expectations don't hang on exact coordinates.
 */
import { createIntl } from 'react-intl';
import { getTheme } from '@/utils/theme';
import { formatDay } from '../format-day';
import { getFill } from './fills';
import { createPlot, placeLabels } from './plot';
import { createRing } from './ring';

const intl = createIntl({ locale: 'en' });

test.each([
  ['a plain day', '2026-10-01', 'America/Halifax', 'October 1'],
  ['a plain month', '2026-10', 'America/Halifax', 'October 1'],
  ['a day as it begins in UTC', '2026-10-01T00:00:00.000Z', 'America/Halifax', 'October 1'],
  ['a day as it begins in Berlin', '2026-09-30T22:00:00.000Z', 'Europe/Berlin', 'October 1'],
])('%s is the same day on every device', (_, value, timeZone, expected) => {
  // Halifax lies behind UTC, so a plain day read in its zone would come out as September 30. The
  // Berlin value is 22:00 UTC, which is midnight of October 1 there at UTC+2.
  expect(formatDay(intl, value, timeZone, { day: 'numeric', month: 'long' })).toBe(expected);
});

/**
 * With String as the format, axis labels can be read back as numbers.
 */
const size = { fontSize: 11, formatValue: String, width: 358 };

test('series stand on each other or overlap, and are nought where the service says nothing', () => {
  // Tick "a" has no point in any series, "z" is no tick and so must be left out, and the last
  // series has no points at all.
  const series = [
    { points: [{ value: 5, x: 'b' }] },
    {
      points: [
        { value: 2, x: 'b' },
        { value: 9, x: 'z' },
      ],
    },
    { points: null },
  ];
  const getHeights = (kind: 'areas' | 'stackedAreas') => {
    const { base, lines, marks } = createPlot({ ...size, kind, series, ticks: ['a', 'b'] });
    const [first, second] = lines;
    // Pixels for one unit of value, from the two lowest axis lines. With areas the axis runs 0, 2,
    // 4, 6 over 154.8 pixels, so a unit is 25.8 and a height of 129 is 5. Stacking makes the axis
    // longer, so each kind needs its own unit.
    const unit = ((first?.y ?? 0) - (second?.y ?? 0)) / (Number(second?.label) - Number(first?.label));
    return marks.map((layer) => layer.map(({ top }) => Math.round((base - top) / unit)));
  };
  expect(getHeights('areas')).toEqual([
    [0, 5],
    [0, 2],
    [0, 0],
  ]);
  expect(getHeights('stackedAreas')).toEqual([
    [0, 5],
    [0, 7],
    [0, 7],
  ]);
});

test('an axis names no halves of what is counted, and has one while nothing is', () => {
  const getLabels = (value: number) =>
    createPlot({ ...size, kind: 'bars', series: [{ points: [{ value, x: 1 }] }], ticks: [1] }).lines.map(
      ({ label }) => label,
    );
  // The scale would step by 0.2 here; only whole steps stay while every value is whole.
  expect(getLabels(1)).toEqual(['0', '1']);
  expect(getLabels(0)).toEqual(['0', '1']);
  expect(getLabels(1.5)).toContain('0.5');
});

test('names of days keep apart, from the first day to the last, however long they are', () => {
  const ticks = Array.from({ length: 90 }, (_, day) => day);
  const plot = createPlot({ ...size, kind: 'areas', series: [{ points: null }], ticks, width: 288 });
  const getPlaces = (getLabel: (tick: number) => string) =>
    placeLabels(plot, getLabel, { fontSize: 11, isBars: false }).map(({ start, tick, width }) => ({
      end: start + width,
      start,
      tick,
    }));
  expect(getPlaces(String)).toHaveLength(6);
  // The last one alone doesn't tell how much room the others take.
  const places = getPlaces((tick) => (tick === 89 ? '1 янв.' : '22 сентября'));
  // Each long name takes 74 pixels. With four names the first would end at 101 and the second
  // begin near 75, so one more has to go.
  expect(places).toHaveLength(3);
  expect(places.every(({ end }, index) => end < (places[index + 1]?.start ?? plot.right + 10))).toBe(true);
  expect([places[0]?.tick, places.at(-1)?.tick]).toEqual([0, 89]);
});

test('a finger over a bar finds the piece under it, never one that isn’t there', () => {
  const series = [4, 0, 4].map((value) => ({ points: [{ value, x: 1 }] }));
  const plot = createPlot({ ...size, kind: 'bars', series, ticks: [1, 2] });
  const x = plot.centers[0] ?? 0;
  expect(plot.findNearest(x, plot.base - 1)).toEqual({ place: 0, tick: 0 });
  // Height 0 is above the whole bar, so the top piece is nearest. The empty middle piece counts as
  // endlessly far away.
  expect(plot.findNearest(x, 0)).toEqual({ place: 2, tick: 0 });
});

test('colours that come again have another texture', () => {
  const theme = getTheme('#a35a12', false);
  // Seven colours make three rounds: places 0, 7 and 14 share a colour but are solid, rising and
  // dots.
  const fills = Array.from({ length: 21 }, (_, place) => Object.values(getFill(theme, place)).join());
  expect(new Set(fills).size).toBe(21);
});

test('of values that would cover each other around a ring the largest stay', () => {
  const slices = [{ value: 900 }, { value: 2 }, { value: 3 }, { value: 1 }, { value: 0 }];
  const { labels, total } = createRing({ ...size, slices });
  expect(total).toBe('906');
  // The three small slices meet at the top of the ring, where their labels overlap, so only the 3
  // stays. Labels come largest first, and the total still counts every slice.
  expect(labels.map(({ text }) => text)).toEqual(['900', '3']);
});
