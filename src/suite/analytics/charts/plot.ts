import { scaleBand, scaleLinear, scalePoint } from 'd3-scale';
import { area, curveLinear, curveMonotoneX, line, stack } from 'd3-shape';
import type { Point, Tick } from '../types';
import { getTextWidth } from './text-width';

export interface Series {
  /** Stands in the legend. */
  name?: string;
  /** Where there is none for a tick, the series is nought. */
  points: readonly Point[] | null | undefined;
}

interface Asked {
  fontSize: number;
  formatValue: (value: number) => string;
  /** Bars stand on each other; areas do so or overlap. */
  kind: 'areas' | 'bars' | 'stackedAreas';
  series: readonly Series[];
  ticks: readonly Tick['x'][];
  width: number;
}

/** What a series draws at a tick: between two heights in the drawing. */
export interface Mark {
  bottom: number;
  top: number;
  value: number;
}

const TOP = 20;
const RIGHT = 16;
const LEFT = 16;
const BOTTOM = 40;
const LABEL_GAP = 8;
const HEIGHT_MAX = 365;
/** About so many steps lie between nought and the top. */
const STEPS = 3.5;
/** A bar fills five eighths of its slot. */
const BAR_GAP = 3 / 8;

function getValues({ series, ticks }: Asked): number[][] {
  const bySeries = series.map(({ points }) => {
    const values = new Map<Tick['x'], number>();
    for (const { value, x } of points ?? []) if (!values.has(x)) values.set(x, value);
    return values;
  });
  return ticks.map((x) => bySeries.map((values) => values.get(x) ?? 0));
}

/** From where to where each series reaches at each tick, as numbers. */
function getLayers(kind: Asked['kind'], values: number[][], count: number): [number, number][][] {
  const places = Array.from({ length: count }, (_, place) => place);
  if (kind === 'areas') return places.map((place) => values.map((row) => [0, row[place] ?? 0]));
  return stack<number[], number>()
    .keys(places)
    .value((row, place) => row[place] ?? 0)(values)
    .map((layer) => layer.map(([from, to]) => [from, to]));
}

/** Where everything stands in a chart over time. */
export function createPlot(asked: Asked) {
  const { fontSize, formatValue, kind, series, ticks, width } = asked;
  const height = Math.min((3 * width) / 5, HEIGHT_MAX);
  const base = height - BOTTOM;
  const values = getValues(asked);
  const layers = getLayers(kind, values, series.length);

  const highest = Math.max(0, ...layers.flatMap((layer) => layer.map(([, to]) => to)));
  const scaleY = scaleLinear([0, highest || 1], [base, TOP]).nice(STEPS);
  // Halves of a booking don't exist.
  const isWhole = values.every((row) => row.every(Number.isInteger));
  const steps = scaleY.ticks(STEPS).filter((value) => !isWhole || Number.isInteger(value));
  const lines = steps.map((value) => ({ label: formatValue(value), y: scaleY(value) }));
  const labelWidth = Math.ceil(Math.max(...lines.map(({ label }) => getTextWidth(label, fontSize))));
  const left = LEFT + labelWidth + LABEL_GAP;
  const range: [number, number] = [left, width - RIGHT];

  const places = ticks.map((_, index) => index);
  const bands = scaleBand(places, range)
    .paddingInner(BAR_GAP)
    .paddingOuter(BAR_GAP / 2);
  const points = scalePoint(places, range);
  const barWidth = bands.bandwidth();
  const centers = places.map((place) =>
    kind === 'bars' ? (bands(place) ?? left) + barWidth / 2 : (points(place) ?? left),
  );

  const marks: Mark[][] = layers.map((layer, place) =>
    layer.map(([from, to], index) => ({
      bottom: scaleY(from),
      top: scaleY(to),
      value: values[index]?.[place] ?? 0,
    })),
  );

  /** The tick beside which somebody points, and the series there that is nearest. */
  const findNearest = (x: number, y: number) => {
    const distances = centers.map((center) => Math.abs(center - x));
    const tick = distances.indexOf(Math.min(...distances));
    const gaps = marks.map((layer) => {
      const { bottom = 0, top = 0, value = 0 } = layer[tick] ?? {};
      if (kind !== 'bars') return Math.abs(top - y);
      return value > 0 ? Math.max(top - y, y - bottom, 0) : Number.POSITIVE_INFINITY;
    });
    return { place: Math.max(0, gaps.indexOf(Math.min(...gaps))), tick };
  };

  return { barWidth, base, centers, findNearest, height, labelWidth, left, lines, marks, right: width - RIGHT };
}

export type Plot = ReturnType<typeof createPlot>;

/** Between nearer points nobody sees a curve, which takes three times as long as a line. */
const CURVE_DISTANCE = 2;

/** The outline of a series, and the ground under it. */
export function getAreaPaths({ centers }: Plot, marks: readonly Mark[]) {
  const [first = 0, second = first + CURVE_DISTANCE] = centers;
  const curve = second - first < CURVE_DISTANCE ? curveLinear : curveMonotoneX;
  const getX = (_: Mark, index: number) => centers[index] ?? 0;
  const getTop = ({ top }: Mark) => top;
  const ground = area<Mark>(getX, ({ bottom }) => bottom, getTop).curve(curve);
  const outline = line<Mark>(getX, getTop).curve(curve);
  return { ground: ground(marks) ?? '', outline: outline(marks) ?? '' };
}

const SEGMENT_GAP = 2;
const BAR_RADIUS = 6;
const SEGMENT_RADIUS = 1;

/** A piece of a bar; only the topmost has round shoulders, and the others leave a gap above them. */
export function getBarPath({ barWidth }: Plot, center: number, { bottom, top }: Mark, isTopmost: boolean): string {
  const height = Math.max(1, bottom - top - (isTopmost ? 0 : SEGMENT_GAP));
  const radius = Math.min(isTopmost ? BAR_RADIUS : SEGMENT_RADIUS, height, barWidth / 2);
  const side = height - radius;
  return [
    `M${center - barWidth / 2} ${bottom}`,
    `v${-side}a${radius} ${radius} 0 0 1 ${radius} ${-radius}`,
    `h${barWidth - 2 * radius}a${radius} ${radius} 0 0 1 ${radius} ${radius}`,
    `v${side}z`,
  ].join('');
}

const AREA_LABELS_MAX = 6;
const LABEL_DISTANCE = 6;
/** Labels at the ends may stand out so far. */
const OVERHANG = 4;

/** Which ticks are named, and where: as many as there is room for, spread from the first to the last. */
export function placeLabels(plot: Plot, getLabel: (tick: number) => string, { fontSize, isBars }: LabelOptions) {
  const { centers, left, right } = plot;
  const spread = (count: number) =>
    Array.from({ length: count }, (_, index) => {
      const tick = Math.round((index * (centers.length - 1)) / Math.max(1, count - 1));
      const label = getLabel(tick);
      const width = Math.ceil(getTextWidth(label, fontSize)) + OVERHANG;
      const start = (centers[tick] ?? 0) - width / 2;
      return { label, start: Math.max(left - OVERHANG, Math.min(start, right + OVERHANG - width)), tick, width };
    });
  if (isBars) return spread(centers.length);
  let labels = spread(Math.min(AREA_LABELS_MAX, centers.length));
  while (labels.length > 2 && isCrowded(labels)) labels = spread(labels.length - 1);
  return labels;
}

const isCrowded = (labels: readonly { start: number; width: number }[]) =>
  labels.some(({ start, width }, index) => start + width + LABEL_DISTANCE > (labels[index + 1]?.start ?? Infinity));

interface LabelOptions {
  fontSize: number;
  /** Every bar has its name. */
  isBars: boolean;
}
