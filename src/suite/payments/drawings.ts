/** Letters as strokes in a box 6 wide and 8 high. */
const letters: Record<string, string> = {
  A: 'M0 8L3 0L6 8M1.2 5.2H4.8',
  B: 'M0 4H3.8a2 2 0 0 0 0-4H0V8H4a2 2 0 0 0 0-4',
  C: 'M5.8 1.4A3.4 4 0 1 0 5.8 6.6',
  D: 'M0 0V8H2.4a3.6 4 0 0 0 0-8z',
  E: 'M6 0H0V8H6M0 4H5',
  H: 'M0 0V8M6 0V8M0 4H6',
  I: 'M3 0V8',
  J: 'M5.4 0V5.4a2.6 2.6 0 0 1-5.2 0',
  M: 'M0 8V0L3 5L6 0V8',
  N: 'M0 8V0L6 8V0',
  O: 'M3 0a3 4 0 1 0 .01 0z',
  P: 'M0 8V0H3.8a2.3 2.3 0 0 1 0 4.6H0',
  R: 'M0 8V0H3.8a2.2 2.2 0 0 1 0 4.4H0M3 4.4L6 8',
  S: 'M5.6 1.3C4.4-.5.4-.4.4 2.1C.4 4.8 5.7 3.2 5.7 5.9C5.7 8.5 1.2 8.4.2 6.6',
  U: 'M0 0V5.2a3 2.8 0 0 0 6 0V0',
  V: 'M0 0L3 8L6 0',
  X: 'M0 0L6 8M6 0L0 8',
  Y: 'M0 0L3 4L6 0M3 4V8',
};

/**
 * Edges in the units of the drawing around it, with y growing downwards, so `top` is the smaller
 * number. They bound the middle of the strokes: half a stroke's width reaches beyond them.
 */
interface Box {
  bottom: number;
  left: number;
  right: number;
  top: number;
}

/**
 * In the units of the letter box, so it is stretched together with the letters.
 */
const LETTER_GAP = 2.6;

/** A word that fills the box. A blank leaves room for what is drawn in its place. */
function word(text: string, { bottom, left, right, top }: Box, color: string, weight = 1.6) {
  const advance = 6 + LETTER_GAP;
  // The last letter has no gap after it, hence the subtraction. Width and height are scaled apart,
  // so letters stretch to fit: "VISA" is 4 * 8.6 - 2.6 = 31.8 wide, and a box of 37 by 12.4 gives
  // 1.16 across and 1.55 down. The text needs at least one character, or the divisor turns
  // negative.
  const scale = [(right - left) / (text.length * advance - LETTER_GAP), (bottom - top) / 8].join(' ');
  // A character without strokes gets an empty path but still counts in the index. In "DISC VER"
  // the blank begins at 4 * 8.6 = 34.4, which scaling puts at about 25.9 to 30 on the card, around
  // the circle at 27.9.
  const paths = [...text].map(
    (letter, index) => `<path transform="translate(${index * advance})" d="${letters[letter] ?? ''}"/>`,
  );
  // The scale applies to the letters first and the shift after it, so `left` and `top` stay
  // unscaled. The stroke is scaled as well: `weight` is in letter units, and uneven scales make
  // upright and level strokes differ in thickness.
  return `<g transform="translate(${left} ${top}) scale(${scale})" fill="none" stroke="${color}" stroke-width="${weight}">${paths.join('')}</g>`;
}

const card = (color: string) => `<rect y="8" width="50" height="33.33" rx="4.17" fill="${color}"/>`;

/**
 * Half of the stroke lies outside the rectangle, so this one is inset by .52 to end at the same
 * outer edges as `card`: 0 to 50 across and 8 to 41.33 down.
 */
const outlinedCard =
  '<rect x=".52" y="8.52" width="48.96" height="32.29" rx="3.65" fill="#fff" stroke="#000" stroke-opacity=".2" stroke-width="1.04167"/>';

/**
 * 13.37 wide, with only the top left and bottom right corners rounded. Capital H and V in a path
 * are absolute, so x values there need `left` added, while the small letters move on from the last
 * point.
 */
const stripe = (left: number, color: string, letter: string) =>
  `<path d="M${left + 5} 9h8.37v26.56a5 5 0 0 1-5 5H${left}V14a5 5 0 0 1 5-5z" fill="${color}"/>
  ${word(letter, { bottom: 28, left: left + 4, right: left + 9.4, top: 21 }, '#fff', 2)}`;

/**
 * Slanted, and about 25 wide from `left`. Neighbours placed some 12 apart overlap, so the one
 * drawn later covers the right part of the one before.
 */
const band = (left: number, color: string) =>
  `<path d="M${left + 8.5} 9.3H${left + 22}a2.5 2.5 0 0 1 2.4 3L${left + 18.5} 38a3 3 0 0 1-3 2.44H${left + 2}a2.5 2.5 0 0 1-2.4-3l5.9-25.7a3 3 0 0 1 3-2.44z" fill="${color}"/>`;

/** Card brands, each on a grid of 50 by 50. */
export const cards: Record<string, string | undefined> = {
  americanExpress: `${card('#016fd0')}
    <path d="M24.43 13.48H49.82V25.36H24.43zM28.68 24.03H49.82V35.93H28.68z" fill="#fffffe"/>
    ${word('AM', { bottom: 23, left: 27.5, right: 46.5, top: 16 }, '#016fd0')}
    ${word('EX', { bottom: 33.5, left: 31.5, right: 46.5, top: 27 }, '#016fd0')}`,
  diners: `${outlinedCard}
    <ellipse cx="25" cy="24.74" rx="15.75" ry="12.5" fill="#0165ac"/>
    <circle cx="23.2" cy="24.74" r="10.6" fill="#fff"/>
    <path d="M21 17.2a8 8 0 0 0 0 15.1zM25.4 17.2a8 8 0 0 1 0 15.1z" fill="#0165ac"/>`,
  discover: `${outlinedCard}
    <path d="M50 32.32V37.2a4.17 4.17 0 0 1-4.17 4.13H26.28C35.5 39.3 43.6 36.2 50 32.32z" fill="#f27712"/>
    ${word('DISC VER', { bottom: 27, left: 2.3, right: 47.7, top: 21.2 }, '#000', 1.4)}
    <circle cx="27.9" cy="24.1" r="3.45" fill="#f27712"/>`,
  jcb: `${stripe(3, '#047ab1', 'J')}${stripe(18.59, '#d42d06', 'C')}${stripe(34.19, '#67b637', 'B')}`,
  mastercard: `<circle cx="15.67" cy="25.45" r="15.67" fill="#eb001b"/>
    <circle cx="34.33" cy="25.45" r="15.67" fill="#f79e1b"/>
    <path d="M25 12.86a15.67 15.67 0 0 1 0 25.18a15.67 15.67 0 0 1 0-25.18z" fill="#ff5f00"/>`,
  unionPay: `${band(0.5, '#ed171f')}${band(13, '#082f67')}${band(25.1, '#006a65')}
    ${word('UNIONPAY', { bottom: 27, left: 9, right: 42, top: 21.5 }, '#fff', 1.5)}`,
  visa: `${card('#1a1f71')}
    <g transform="translate(8.5) skewX(-14)">
      ${word('VISA', { bottom: 31, left: 4, right: 41, top: 18.6 }, '#fff', 1.9)}
    </g>`,
};

/**
 * From left to right, light to dark. The 13 bars are 2.6 wide but only 1.45 apart, so each covers
 * the end of the one before and no gap shows; the last begins at 26.6 + 12 * 1.45 = 44.
 */
const bandColors =
  '#b1c7bf #a7c1b6 #9eb9af #94b3a6 #8aac9d #81a696 #779e8d #709886 #689280 #5e8c7b #588674 #467d68 #35715b';

/** Kinds of bank accounts that have a mark of their own, on the same grid. */
export const bankAccounts: Record<string, string | undefined> = {
  ach: `<rect x="1" y="8" width="48.96" height="32.29" rx="3.65" fill="#fff" stroke="#000" stroke-opacity=".2" stroke-width="1.04167"/>
    <circle cx="25.4" cy="24.6" r="4.6" fill="#bdcfc7"/>
    ${word('ACH', { bottom: 31, left: 5, right: 46, top: 18 }, '#35715b', 1.5)}
    ${bandColors
      .split(' ')
      .map((color, index) => `<rect x="${26.6 + index * 1.45}" y="22.9" width="2.6" height="3.7" fill="${color}"/>`)
      .join('')}`,
  sepa: `<rect y="9" width="50" height="31.54" rx="1.86" fill="#10298f"/>
    ${word('S PA', { bottom: 30, left: 5, right: 45, top: 19.5 }, '#fff', 2)}
    <path d="M24 21a5 5.2 0 1 0 0 7.6M14 23.6h8M14 26.2h7" fill="none" stroke="#ffbe00" stroke-width="2"/>`,
};

/** The front of a bank, for every other kind of account. */
export const getBank = (color: string) =>
  `<path d="M25 6.5L42.7 16a1.5 1.5 0 0 1-.8 2.8H8.1a1.5 1.5 0 0 1-.8-2.8zM5.6 42.55a1.45 1.45 0 0 1 1.45-1.45H42.95a1.45 1.45 0 0 1 0 2.9H7.05a1.45 1.45 0 0 1-1.45-1.45z" fill="${color}"/>
  ${[8.7, 17.8, 26.9, 36]
    .map((left) => `<path d="M${left} 20.4h5.4v2h-1v15h1v2.1h-5.4v-2.1h1v-15h-1z" fill="${color}"/>`)
    .join('')}`;
