/*
 * Shrinks a single line to its given width by measuring the text on a canvas and setting a smaller
 * font size. One canvas context, made at the first measurement, serves all texts. The style needs
 * a numeric `fontSize`, since both the measurement and the scaling use it.
 */
import { Text } from 'react-native';
import type { TextFittingProps } from './TextFitting';

const SMALLEST_SCALE = 0.85;
const fontFamily = '-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif';

let ruler: CanvasRenderingContext2D | null | undefined;

/** Without the page, whose layout would have to be reckoned anew for each text. */
function measure(text: string, { fontSize, fontWeight }: TextFittingProps['style']): number {
  ruler ??= document.createElement('canvas').getContext('2d');
  if (!ruler) return 0;
  ruler.font = `${fontWeight} ${fontSize}px ${fontFamily}`;
  return ruler.measureText(text).width;
}

export function TextFitting({ children, style, styleWidth, ...rest }: TextFittingProps) {
  // With a width of 90, a text 100 wide at size 20 is drawn at 18; one 200 wide stops at 17. A
  // measure of 0 counts as 1, which avoids a division by zero.
  const scale = Math.max(SMALLEST_SCALE, Math.min(1, styleWidth / (measure(children, style) || 1)));
  return (
    <Text numberOfLines={1} {...rest} style={[style, { fontSize: scale * Number(style.fontSize) }]}>
      {children}
    </Text>
  );
}
