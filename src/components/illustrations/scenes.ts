import type { Theme } from '@/utils/theme';
import type { moreScenes } from './more-scenes';
import { archWindow, chair, lamp, plant, room, rug, table } from './scene-shapes';

/** Interiors on a grid of 320 x 160; their colours are named after what they paint. */
export const scenes = {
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

/** These are drawn at once, the others when they first show. */
export type Scenes = Partial<Record<SceneName, readonly string[]>>;
export type SceneName = keyof typeof scenes | keyof typeof moreScenes;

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
    brew: isDark ? colors.primaryContainer : colors.primary,
    china: isDark ? mix(colors.onSurface, colors.secondaryContainer, 0.82) : colors.surfaceContainerLowest,
    counter: mix(colors.primary, colors.secondaryContainer, isDark ? 0.22 : 0.62),
    soup: isDark ? colors.primary : mix(colors.primary, colors.primaryContainer, 0.25),
    thing: isDark ? mix(colors.primary, colors.secondaryContainer, 0.62) : colors.primary,
    wall4: mix(colors.secondary, colors.secondaryContainer, isDark ? 0.16 : 0.3),
    steam: isDark ? '#ffffff40' : '#ffffffb0',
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
  // At a party a mark stands before the floor.
  const floorShare = name === 'party' ? 1 / 3 : 1 / 4;
  const bottom = isLounge ? 160 : 120 + cutHeight * floorShare;
  return `${160 - cutWidth / 2} ${bottom - cutHeight} ${cutWidth} ${cutHeight}`;
}

/** Where a square has to hold what matters of a scene: its middle, its width, and how far down it goes. */
const squares: Partial<Record<SceneName, readonly [middle: number, width: number, bottom?: number]>> = {
  booth: [160, 140],
  deskLong: [160, 242, 171],
  lounge: [143, 210],
  meeting: [205, 185],
  nook: [167, 163],
};

export function getSquareViewBox(name: SceneName): string {
  const [middle, width, bottom = Math.min(160, 120 + width / 4)] = squares[name] ?? [160, 160];
  return `${middle - width / 2} ${bottom - width} ${width} ${width}`;
}

export function getSceneSvg(scene: readonly string[], theme: Theme, viewBox = wholeScene): string {
  const colors = getSceneColors(theme);
  const shapes = scene.join('').replace(/var\(--(\w+)\)/g, (_, color: string) => colors[color] ?? 'none');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}" preserveAspectRatio="xMidYMid slice" width="100%" height="100%">${shapes}</svg>`;
}
