import { getColor, getHct } from './hct';

/** A colour as people write it ("#A35A12", "a35a12" or "#abc"), in the form that can be drawn. */
export function parseColor(text: string | null | undefined): string | undefined {
  const digits = /^#?([\da-f]{3}|[\da-f]{6})$/i.exec(text?.trim() ?? '')?.[1];
  if (!digits) return undefined;
  return `#${digits.length === 3 ? digits.replace(/./g, '$&$&') : digits}`;
}

/** On a lighter tone, nearly white or yellow, white texts couldn't be made out at all. */
const MAX_TONE_UNDER_WHITE = 84;

function darken(color: string): string {
  const hct = getHct(color);
  return hct.tone > MAX_TONE_UNDER_WHITE ? getColor({ ...hct, tone: MAX_TONE_UNDER_WHITE }) : color;
}

/** A network's colours from top to bottom, as it has chosen them; nothing unless both can be drawn. */
export function getGradient(top: string | null | undefined, bottom: string | null | undefined) {
  const [first, last] = [parseColor(top), parseColor(bottom)];
  return first && last ? ([darken(first), darken(last)] as const) : undefined;
}
