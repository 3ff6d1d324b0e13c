import type { Theme } from '../../utils/theme';

/** Every scene has its floor line at 120 of 160; the walls go on past the edges, so that any cut of it is filled. */
const room = (wall: string, floor = 'floor') =>
  `<rect x="-200" y="-200" width="720" height="520" fill="var(--${wall})"/>
  <rect x="-200" y="120" width="720" height="200" fill="var(--${floor})"/>`;

/** An arched window with the sun over two hills. */
function archWindow({ bottom, left, radius, top }: { bottom: number; left: number; radius: number; top: number }) {
  const right = left + radius * 2;
  const arch = `M${left} ${bottom}V${top}a${radius} ${radius} 0 0 1 ${radius * 2} 0V${bottom}z`;
  const id = `window-${left}`;
  return `<clipPath id="${id}"><path d="${arch}"/></clipPath>
  <g clip-path="url(#${id})">
    <path d="${arch}" fill="var(--sky)"/>
    <circle cx="${left + radius * 1.32}" cy="${top}" r="${radius * 0.3}" fill="var(--sun)"/>
    <ellipse cx="${left + radius * 0.4}" cy="${bottom + 6}" rx="${radius * 1.4}" ry="${radius * 0.84}" fill="var(--hill)"/>
    <ellipse cx="${right}" cy="${bottom + 8}" rx="${radius * 1.2}" ry="${radius * 0.68}" fill="var(--hill2)"/>
  </g>
  <path d="M${left - 4} ${bottom}H${right + 4}" stroke="var(--surfaceContainerLowest)" stroke-width="4" stroke-linecap="round"/>`;
}

/** A hanging lamp whose cone of light falls `reach` deep. */
function lamp({ bottom, radius, reach, x }: { bottom: number; radius: number; reach: number; x: number }) {
  const top = radius - 3;
  const foot = top + reach * 0.3;
  return `<path d="M${x} -200V${bottom - radius}" stroke="var(--primary)" stroke-width="1.6"/>
  <path d="M${x - radius} ${bottom}a${radius} ${radius} 0 0 1 ${radius * 2} 0z" fill="var(--primary)"/>
  <path d="M${x - top} ${bottom}H${x + top}L${x + foot} ${bottom + reach}H${x - foot}z" fill="var(--glow)"/>`;
}

const rug = (x: number, y: number, width: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width * 0.12}" fill="var(--rug)"/>`;

const plant = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">
    <path d="M0-14C-4-30-18-34-22-32c0 10 8 20 22 20zM0-16C2-36 14-44 20-42c2 12-6 24-20 28zM0-14C-6-34-4-50 0-54c6 6 6 26 0 40z" fill="var(--leaf)"/>
    <path d="M-11-15h22l-3 15h-16z" fill="var(--secondary)"/>
  </g>`;

const chair = (x: number, y: number, color: string, facing: 1 | -1 = 1) =>
  `<g transform="translate(${x} ${y}) scale(${facing} 1)">
    <path d="M-11-44q0-6 6-6t6 6l2 22h9q4 0 4 4v2h-27z" fill="var(--${color})"/>
    <path d="M-8-17L-11 0M12-17L15 0" stroke="var(--${color})" stroke-width="2.4" stroke-linecap="round"/>
  </g>`;

const table = (left: number, top: number, width: number) =>
  `<rect x="${left}" y="${top}" width="${width}" height="7" rx="3.5" fill="var(--primary)"/>
  <path d="M${left + 18} ${top + 7}l-5 35M${left + width - 18} ${top + 7}l5 35" stroke="var(--primary)" stroke-width="3.4" stroke-linecap="round"/>`;

/** Interiors on a grid of 320 x 160; their colours are named after what they paint. */
const scenes = {
  booth: [
    room('wall2'),
    `<path d="M98 120V82a62 62 0 0 1 124 0V120z" fill="var(--tertiary)"/>
    <path d="M106 120V82a54 54 0 0 1 108 0V120z" fill="var(--secondaryContainer)"/>`,
    rug(160, 138, 74),
    lamp({ bottom: 56, radius: 12, reach: 70, x: 160 }),
    `<path d="M130 134v-30q0-14 14-14h32q14 0 14 14v30z" fill="var(--primary)"/>
    <path d="M122 136v-20q0-7 7-7t7 7v6h48v-6q0-7 7-7t7 7v20q0 3-3 3h-70q-3 0-3-3z" fill="var(--secondary)"/>`,
    plant(256, 134, 1.1),
    `<path d="M40 76h34v44H40z" fill="var(--surfaceContainerLowest)"/>
    <circle cx="57" cy="92" r="8" fill="var(--sun)"/>
    <path d="M44 112l10-8 8 5 8-9v16H44z" fill="var(--hill)"/>`,
  ],
  empty: [
    room('wall'),
    archWindow({ bottom: 100, left: 118, radius: 42, top: 56 }),
    '<path d="M120 120h82l30 44H138z" fill="var(--ray)"/>',
    chair(152, 146, 'primary'),
    plant(206, 146, 0.95),
  ],
  hall: [
    room('wall3'),
    ...[24, 84, 190, 250].map((left) => archWindow({ bottom: 96, left, radius: 23, top: 49 })),
    '<path d="M30 120h42l30 40H52zM90 120h42l30 40h-50zM196 120h42l30 40h-50z" fill="var(--ray)"/>',
    lamp({ bottom: 40, radius: 15, reach: 64, x: 160 }),
    chair(92, 142, 'tertiary'),
    chair(138, 142, 'tertiary'),
    chair(196, 142, 'tertiary', -1),
    chair(242, 142, 'tertiary', -1),
    table(66, 104, 196),
  ],
  lounge: [
    room('wall'),
    archWindow({ bottom: 100, left: 120, radius: 40, top: 54 }),
    '<path d="M122 120h78l34 44H140z" fill="var(--ray)"/>',
    rug(160, 144, 104),
    lamp({ bottom: 42, radius: 13, reach: 80, x: 221 }),
    `<path d="M96 132v-24q0-10 10-10h66q10 0 10 10v24z" fill="var(--secondary)"/>
    <path d="M84 140v-22q0-8 8-8t8 8v6h78v-6q0-8 8-8t8 8v22q0 3-3 3H87q-3 0-3-3z" fill="var(--primary)"/>
    <rect x="204" y="122" width="34" height="5" rx="2.5" fill="var(--tertiary)"/>
    <path d="M221 126v18" stroke="var(--tertiary)" stroke-width="3"/>
    <path d="M214 122v-9h10v9z" fill="var(--surfaceContainerLowest)"/>`,
    plant(66, 146, 1.15),
  ],
  meeting: [
    room('wall'),
    archWindow({ bottom: 98, left: 28, radius: 32, top: 54 }),
    '<path d="M30 120h62l44 40H56z" fill="var(--ray)"/>',
    rug(204, 140, 92),
    lamp({ bottom: 44, radius: 15, reach: 54, x: 204 }),
    chair(138, 138, 'secondary'),
    chair(270, 138, 'secondary', -1),
    table(148, 98, 112),
    '<path d="M186 98v-8h12v8zM214 98l4-14h18l-4 14z" fill="var(--surfaceContainerLowest)"/>',
  ],
  /** Small enough to be read in a door of 88 x 96. */
  nook: [
    room('wall'),
    archWindow({ bottom: 85, left: 91, radius: 27, top: 49 }),
    rug(189, 145, 56),
    lamp({ bottom: 29, radius: 18, reach: 58, x: 189 }),
    `<g transform="translate(62 -27) scale(2.23)">
      <path d="M44 72V57q0-7 7-7h12q7 0 7 7v15z" fill="var(--secondary)"/>
      <path d="M40 75V64q0-4 4-4t4 4v3h18v-3q0-4 4-4t4 4v11q0 1.5-1.5 1.5h-31q-1.5 0-1.5-1.5z" fill="var(--primary)"/>
    </g>`,
  ],
  /** A house door that only its owner opens. */
  privacy: [
    room('wall'),
    `<path d="M112 120V62a48 48 0 0 1 96 0v58z" fill="var(--surfaceContainerLowest)"/>
    <path d="M120 120V62a40 40 0 0 1 80 0v58z" fill="var(--primary)"/>
    <path d="M132 62a28 28 0 0 1 56 0z" fill="var(--sun)"/>
    <circle cx="160" cy="84" r="5" fill="var(--secondaryContainer)"/>
    <path d="M160 84l5 17h-10z" fill="var(--secondaryContainer)"/>`,
    rug(160, 136, 58),
    lamp({ bottom: 40, radius: 10, reach: 46, x: 91 }),
    plant(222, 140, 1),
  ],
  /** A paper on the table, ready to be signed. */
  terms: [
    room('wall'),
    lamp({ bottom: 40, radius: 15, reach: 50, x: 160 }),
    rug(160, 144, 90),
    chair(100, 142, 'secondary'),
    chair(220, 142, 'secondary', -1),
    table(104, 100, 112),
    `<path d="M138 100l6-38h32l6 38z" fill="var(--surfaceContainerLowest)"/>
    <path d="M150 71h20M149 79h22M148 87h14" stroke="var(--secondary)" stroke-width="2.6" stroke-linecap="round"/>
    <path d="M196 98l8-28" stroke="var(--tertiary)" stroke-width="4" stroke-linecap="round"/>`,
  ],
  unplugged: [
    room('surfaceContainerHigh', 'surfaceVariant'),
    `<path d="M118 100V56a42 42 0 0 1 84 0V100z" fill="var(--surfaceContainerLowest)"/>
    <path d="M118 100h84" stroke="var(--outlineVariant)" stroke-width="4" stroke-linecap="round"/>
    <path d="M160 16v84M118 62h84" stroke="var(--surfaceContainerHigh)" stroke-width="3"/>
    <ellipse cx="160" cy="146" rx="70" ry="8" fill="var(--outlineVariant)" opacity=".6"/>
    <path d="M150 146V78" stroke="var(--secondary)" stroke-width="4" stroke-linecap="round"/>
    <path d="M134 146h32" stroke="var(--secondary)" stroke-width="5" stroke-linecap="round"/>
    <path d="M126 80l10-28h28l10 28z" fill="var(--primary)" transform="rotate(9 150 78)"/>
    <path d="M166 146c18 0 14-14 28-14s8 12 22 10" fill="none" stroke="var(--secondary)" stroke-width="2.6" stroke-linecap="round"/>
    <path d="M215 136h8q5 0 5 5.5t-5 5.5h-8zM228 139h6M228 144.5h6" fill="var(--secondary)" stroke="var(--secondary)" stroke-width="2" stroke-linecap="round"/>`,
  ],
};

export type SceneName = keyof typeof scenes;

/** `color` laid over `ground` at `share` of its strength, as one opaque colour. */
function mix(color: string, ground: string, share: number): string {
  const channel = (hex: string, index: number) => Number.parseInt(hex.slice(index, index + 2), 16);
  const channels = [1, 3, 5].map((index) =>
    Math.round(channel(color, index) * share + channel(ground, index) * (1 - share))
      .toString(16)
      .padStart(2, '0'),
  );
  return `#${channels.join('')}`;
}

function getSceneColors({ colors, isDark }: Theme): Readonly<Record<string, string>> {
  const greenGround = isDark ? colors.surfaceContainerLowest : colors.surfaceContainer;
  const green = (light: number, dark: number) => mix(colors.green, greenGround, isDark ? dark : light);
  return {
    ...colors,
    floor: mix(colors.secondary, colors.secondaryContainer, 0.22),
    glow: isDark ? `${colors.primary}33` : '#ffffff6b',
    hill: green(0.46, 0.3),
    hill2: green(0.26, 0.18),
    leaf: green(0.78, 0.62),
    ray: isDark ? '#ffffff0a' : '#ffffff6b',
    rug: mix(colors.secondary, colors.secondaryContainer, 0.4),
    sky: colors.surfaceContainerLowest,
    sun: isDark ? colors.primary : colors.primaryContainer,
    wall: colors.secondaryContainer,
    wall2: colors.tertiaryContainer,
    wall3: colors.surfaceVariant,
  };
}

const wholeScene = '0 0 320 160';

/** The middle of a scene, cut for a door of the given shape, with the floor over its lowest part. */
export function getDoorViewBox(name: SceneName, width: number, height: number): string {
  // The lounge is wider than the others, and its floor has nothing to show further down.
  const isLounge = name === 'lounge';
  const cutWidth = Math.max(isLounge ? 213 : 180, (160 * width) / height);
  const cutHeight = (cutWidth * height) / width;
  const bottom = isLounge ? 160 : 120 + cutHeight / 4;
  return `${160 - cutWidth / 2} ${bottom - cutHeight} ${cutWidth} ${cutHeight}`;
}

export function getSceneSvg(name: SceneName, theme: Theme, viewBox = wholeScene): string {
  const colors = getSceneColors(theme);
  const shapes = scenes[name].join('').replace(/var\(--(\w+)\)/g, (_, color: string) => colors[color] ?? 'none');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}" preserveAspectRatio="xMidYMid slice" width="100%" height="100%">${shapes}</svg>`;
}
