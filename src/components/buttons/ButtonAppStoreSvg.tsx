/*
 * Shows store badges as links that open their `href` outside the app.
 */
import { openOutside } from '@/platform/links';
import { TapArea } from '@/platform/TapArea';
import { SvgMark } from '../illustrations/SvgMark';

interface Props {
  href: string;
}

/** Apple's badge, in its own words in every language. */
export function ButtonAppStoreSvg({ href }: Props) {
  // The width follows from the height and the grid's proportions: 43 × 239 / 71 ≈ 144.746. Change
  // them together.
  return (
    <TapArea aria-label="Download on the App Store" onPress={() => openOutside(href)} role="link">
      <SvgMark grid={{ height: 71, width: 239 }} height={43} name="appStore" width={144.746} />
    </TapArea>
  );
}

export function ButtonPlayStoreSvg({ href }: Props) {
  // The same sum for this grid: 44 × 234 / 72 = 143.
  return (
    <TapArea aria-label="Get it on Google Play" onPress={() => openOutside(href)} role="link">
      <SvgMark grid={{ height: 72, width: 234 }} height={44} name="playStore" width={143} />
    </TapArea>
  );
}
