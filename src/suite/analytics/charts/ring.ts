import { arc, type PieArcDatum, pie } from 'd3-shape';
import { getTextWidth } from './text-width';

export interface Slice {
  /** Stands in the legend. */
  name?: string;
  value: number;
}

interface Asked {
  fontSize: number;
  formatValue: (value: number) => string;
  slices: readonly Slice[];
  width: number;
}

const HEIGHT_MAX = 304;
const MARGIN = 40;
export const LEGEND_WIDTH = 130;
const LABEL_SPACE_MIN = 48;
const RADIUS_MIN = 56;
const LABEL_GAP = 10;
const GAP = 2;
const HALF_LINE = 6;

interface Box {
  height: number;
  width: number;
  x: number;
  y: number;
}

const isOverlapping = (first: Box, second: Box) =>
  Math.abs(first.x - second.x) < (first.width + second.width) / 2 &&
  Math.abs(first.y - second.y) < (first.height + second.height) / 2;

/** Where a ring of slices stands, and what is written around it. */
export function createRing({ fontSize, formatValue, slices, width }: Asked) {
  const drawn = slices.map((slice, place) => ({ ...slice, place })).filter(({ value }) => value > 0);
  const texts = drawn.map(({ value }) => formatValue(value));
  /** A slice alone is what stands in the middle. */
  const hasLabels = slices.length > 1;
  const widest = hasLabels ? Math.max(0, ...texts.map((text) => getTextWidth(text, fontSize))) : 0;
  // Half of what the legend leaves. Wide values get more of it, as long as the ring doesn't become too small for that.
  const half = (width - LEGEND_WIDTH) / 2 - 2;
  const space = Math.max(LABEL_SPACE_MIN, Math.min(Math.ceil(widest) + LABEL_GAP + 4, half - RADIUS_MIN));

  const height = Math.min((2 * width) / 3, HEIGHT_MAX);
  const radius = Math.max(LABEL_SPACE_MIN / 2, Math.min(height / 2 - MARGIN, half - space));
  const inner = (5 * radius) / 8;
  const angles = pie<(typeof drawn)[number]>()
    .sort(null)
    .value(({ value }) => value)
    .padAngle(GAP / radius)(drawn);
  const getPath = arc<PieArcDatum<(typeof drawn)[number]>>().innerRadius(inner).outerRadius(radius).cornerRadius(GAP);
  const center = { x: space + radius, y: radius + MARGIN };

  const labels = angles.map(({ data, endAngle, startAngle }, index) => {
    const text = texts[index] ?? '';
    const box = { height: 2 * HALF_LINE, width: Math.ceil(getTextWidth(text, fontSize)) + 4 };
    const angle = (startAngle + endAngle) / 2;
    const [sine, cosine] = [Math.sin(angle), -Math.cos(angle)];
    const distance = radius + LABEL_GAP + (Math.abs(sine) * box.width) / 2 + Math.abs(cosine) * HALF_LINE;
    return {
      ...box,
      place: data.place,
      text,
      value: data.value,
      x: center.x + sine * distance,
      y: center.y + cosine * distance,
    };
  });
  const ringWidth = 2 * center.x + 4;
  const hasRoom = ({ width: own, x }: Box) => x - own / 2 >= 0 && x + own / 2 <= ringWidth;
  // Of labels that stand in each other's way the larger slice's stays; the legend has room for the others.
  const shown: typeof labels = [];
  for (const label of [...labels].sort((first, second) => second.value - first.value)) {
    if (hasRoom(label) && !shown.some((other) => isOverlapping(label, other))) shown.push(label);
  }
  const total = formatValue(slices.reduce((sum, { value }) => sum + value, 0));
  return {
    arcs: angles.map((angle) => ({ path: getPath(angle) ?? '', place: angle.data.place })),
    center,
    height: 2 * center.y,
    inner,
    labels: hasLabels ? shown : [],
    radius,
    total,
    totalFontSize: Math.min(Math.trunc(height / 10), (1.7 * inner) / getTextWidth(total, 1)),
    width: ringWidth,
  };
}
