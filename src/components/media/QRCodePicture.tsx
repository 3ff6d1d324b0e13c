/*
 * Turns a text into a QR code drawn as an SVG, one unit of the view box for each field.
 */
import { create } from 'qrcode';
import { SvgPicture } from '../illustrations/SvgPicture';

/** Every dark field as a square of a single path. */
function getPath(value: string): { count: number; path: string } {
  const { data, size } = create(value, {}).modules;
  // The fields come row by row in one flat list: with 21 to a row, index 30 is column 9 of row 1,
  // 'M9 1h1v1h-1z'.
  const fields = Array.from(data, (isDark, index) =>
    isDark ? `M${index % size} ${Math.floor(index / size)}h1v1h-1z` : '',
  );
  return { count: size, path: fields.join('') };
}

export interface QRCodeProps {
  color?: string;
  size: number;
  value: string;
}

export default function QRCodePicture({ color = '#000000', size, value }: QRCodeProps) {
  const { count, path } = getPath(value);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${count} ${count}" width="100%" height="100%" shape-rendering="crispEdges"><path d="${path}" fill="${color}"/></svg>`;
  return <SvgPicture height={size} svg={svg} width={size} />;
}
