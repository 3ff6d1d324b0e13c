import { archWindow, chair, lamp, plant, room, rug, table } from './scene-shapes';

/** A chair from behind. */
const back = (x: number, y: number, color: string, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">
    <path d="M-10-14L-13 0M10-14L13 0" stroke="var(--${color})" stroke-width="3" stroke-linecap="round"/>
    <path d="M-14-22h28v6q0 4-4 4h-20q-4 0-4-4z" fill="var(--${color})"/>
    <path d="M-13-26v-14q0-10 10-10h6q10 0 10 10v14q0 3-3 3h-20q-3 0-3-3z" fill="var(--${color})"/>
  </g>`;

/** A screen on its foot; `y` is the table. */
const screen = (x: number, y: number, width = 40, color = 'secondary') =>
  `<path d="M${x - 8} ${y}q0-3 3-3h2v-8h6v8h2q3 0 3 3z" fill="var(--${color})"/>
  <rect x="${x - width / 2}" y="${y - 11 - width * 0.62}" width="${width}" height="${width * 0.62}" rx="3.5" fill="var(--${color})"/>
  <rect x="${x - width / 2 + 3}" y="${y - 8 - width * 0.62}" width="${width - 6}" height="${width * 0.62 - 6}" rx="1.5" fill="var(--sky)"/>`;

const laptop = (x: number, y: number) =>
  `<path d="M${x - 13} ${y}l4-17h23l-4 17z" fill="var(--surfaceContainerLowest)"/>`;

const mug = (x: number, y: number, scale = 1, color = 'china') =>
  `<g transform="translate(${x} ${y}) scale(${scale})"><path d="M5-9.4h1.600a3.300 3.300 0 0 1 0 6.600H4.500" fill="none" stroke="var(--${color})" stroke-width="1.700"/>
  <path d="M-6-11H6v7q0 4-4 4h-4q-4 0-4-4z" fill="var(--${color})"/></g>`;

const desk = (left: number, top: number, width: number, color = 'primary', height = 142 - top) =>
  `<path d="M${left + 10} ${top + 5}v${height - 5}M${left + width - 10} ${top + 5}v${height - 5}" stroke="var(--${color})" stroke-width="4" stroke-linecap="round"/>
  <rect x="${left}" y="${top}" width="${width}" height="7" rx="3.5" fill="var(--${color})"/>`;

const steam = (x: number, y: number, scale = 1) =>
  `<path transform="translate(${x} ${y}) scale(${scale})" d="M-12 0c-6-7 6-11 0-19M0-3c-6-7 6-12 0-21M12 0c-6-7 6-11 0-19" fill="none" stroke="var(--steam)" stroke-width="3.4" stroke-linecap="round"/>`;

const picture = (left: number, top: number, width: number, height: number) =>
  `<rect x="${left}" y="${top}" width="${width}" height="${height}" rx="2" fill="var(--surfaceContainerLowest)"/>
  <circle cx="${left + width / 2}" cy="${top + height * 0.38}" r="${width * 0.2}" fill="var(--sun)"/>
  <path d="M${left + 4} ${top + height - 4}v-${height * 0.2}q${width / 4}-${height * 0.2} ${width / 2 - 4} 0t${width / 2 - 4} 0v${height * 0.2}z" fill="var(--hill)"/>`;

const bowl = (x: number, y: number, scale: number, color: string, fill: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})"><path d="M-22-17h44q0 17-15 17h-14q-15 0-15-17z" fill="var(--${color})"/>
  <ellipse cy="-17" rx="22" ry="5" fill="var(--${color})"/><ellipse cy="-17" rx="18" ry="3.4" fill="var(--${fill})"/></g>`;

/** Interiors that load when one of them first shows. */
export const moreScenes = {
  /** Under the lamp there is room for the mark of an outside service. */
  vendor: [
    room('wall'),
    rug(160, 143, 96),
    lamp({ bottom: 29, radius: 15, reach: 81, x: 160 }),
    plant(52, 140, 1.15),
    chair(258, 143, 'secondary', -1),
    table(92, 110, 136),
  ],
  // Desks: what matters stands in the middle 160 x 160.
  deskWindow: [
    room('wall'),
    archWindow({ bottom: 92, left: 104, radius: 34, top: 48 }),
    rug(160, 145, 70),
    desk(92, 98, 136),
    screen(196, 98, 42),
    mug(112, 98),
    back(158, 148, 'secondary', 1.1),
  ],
  deskCorner: [
    room('wall2'),
    `<rect x="98" y="46" width="74" height="5" rx="2.5" fill="var(--tertiary)"/>
    <path d="M104 46V26h8v20zM113 46V30h7v16zM121 46V22h9v24z" fill="var(--primary)"/><path d="M131 46l5-19 8 2-5 17z" fill="var(--secondary)"/>`,
    lamp({ bottom: 48, radius: 13, reach: 48, x: 204 }),
    rug(160, 145, 70),
    desk(92, 98, 136, 'tertiary'),
    laptop(200, 98),
    plant(112, 98, 0.6),
    back(154, 148, 'primary', 1.1),
  ],
  deskStanding: [
    room('wall2'),
    picture(98, 30, 36, 46),
    rug(164, 146, 62),
    desk(114, 82, 116, 'secondary', 62),
    screen(186, 82, 48, 'primary'),
    mug(134, 82),
    `<path d="M140 148v-26M132 148h16" stroke="var(--primary)" stroke-width="4" stroke-linecap="round"/><rect x="124" y="114" width="32" height="9" rx="4.5" fill="var(--primary)"/>`,
    plant(96, 148, 0.9),
  ],
  deskGarden: [
    room('wall'),
    archWindow({ bottom: 120, left: 96, radius: 64, top: 66 }),
    plant(102, 134, 1.3),
    desk(116, 100, 112),
    laptop(166, 100),
    mug(200, 100),
    plant(238, 146, 1.5),
    back(160, 150, 'tertiary', 1.05),
  ],
  deskLong: [
    room('wall4'),
    ...[22, 92, 182, 252].map((left) => archWindow({ bottom: 84, left, radius: 23, top: 41 })),
    lamp({ bottom: 38, radius: 15, reach: 58, x: 160 }),
    rug(160, 148, 140),
    desk(36, 98, 248),
    screen(80, 98, 38),
    laptop(160, 98),
    screen(240, 98, 38),
    mug(122, 98),
    mug(200, 98),
    back(80, 154, 'secondary', 0.95),
    back(160, 154, 'tertiary', 0.95),
    back(240, 154, 'secondary', 0.95),
  ],
  deskBench: [
    room('wall4'),
    `<rect x="96" y="24" width="128" height="52" rx="5" fill="var(--wall)"/>
    <path d="M114 36v26M107 36h14" stroke="var(--secondary)" stroke-width="5" stroke-linecap="round"/><circle cx="146" cy="46" r="10" fill="none" stroke="var(--primary)" stroke-width="5"/><path d="M176 36v28M190 36v28" stroke="var(--tertiary)" stroke-width="5" stroke-linecap="round"/><path d="M204 34h10l-3 30h-4z" fill="var(--primary)"/>`,
    rug(160, 146, 70),
    desk(88, 96, 144, 'secondary'),
    mug(206, 96),
    back(150, 150, 'primary', 1),
  ],
  // Events.
  breakfast: [
    room('wall2', 'counter'),
    archWindow({ bottom: 104, left: 34, radius: 38, top: 56 }),

    `<path d="M166 96q-20-2-18 20" fill="none" stroke="var(--secondary)" stroke-width="5" stroke-linecap="round"/>
    <path d="M164 140l6-40h28l6 40z" fill="var(--secondary)"/><path d="M168 100l4-28h24l4 28z" fill="var(--tertiary)"/><path d="M196 74l12-4-8 14z" fill="var(--tertiary)"/>
    <path d="M170 72h28q-4-9-14-9t-14 9z" fill="var(--secondary)"/><circle cx="184" cy="61" r="4" fill="var(--secondary)"/>`,
    steam(238, 108, 0.8),
    mug(238, 140, 2.2),
    `<path d="M84 140q-4-30 28-30t28 30q0 2-2 2H86q-2 0-2-2z" fill="var(--soup)"/><path d="M98 120l8 10M110 117l8 11M122 119l7 10" stroke="var(--secondary)" stroke-width="3.4" stroke-linecap="round"/>`,
    plant(288, 140, 1.3),
  ],
  soup: [
    room('wall'),
    lamp({ bottom: 30, radius: 16, reach: 96, x: 160 }),
    archWindow({ bottom: 92, left: 22, radius: 26, top: 50 }),
    picture(254, 36, 38, 48),
    rug(160, 140, 126),
    steam(160, 70, 1.1),
    `<path d="M104 92h16M200 92h16" stroke="var(--secondary)" stroke-width="8" stroke-linecap="round"/>
    <path d="M116 82h88v32q0 24-24 24h-40q-24 0-24-24z" fill="var(--thing)"/>
    <rect x="110" y="76" width="100" height="9" rx="4.5" fill="var(--secondary)"/>`,
    bowl(72, 142, 1.1, 'china', 'soup'),
    bowl(248, 142, 1.1, 'china', 'soup'),
  ],
  talk: [
    room('wall4'),
    `<rect x="72" y="16" width="152" height="86" rx="5" fill="var(--sky)"/>
    <circle cx="112" cy="48" r="14" fill="var(--sun)"/>
    <path d="M146 86V66h14v20zM166 86V52h14v34zM186 86V36h14v50z" fill="var(--hill)"/><path d="M88 86h120" stroke="var(--hill)" stroke-width="3" stroke-linecap="round"/>`,
    `<path d="M246 124l5-38h34l5 38z" fill="var(--primary)"/><rect x="244" y="80" width="48" height="8" rx="4" fill="var(--secondary)"/><path d="M262 80q-2-16 10-20" fill="none" stroke="var(--secondary)" stroke-width="2.6" stroke-linecap="round"/><circle cx="273" cy="59" r="4" fill="var(--secondary)"/>`,
    ...[40, 88, 136, 184].map((x) => back(x, 172, 'tertiary', 1.25)),
  ],
  yoga: [
    room('wall2'),
    archWindow({ bottom: 112, left: 110, radius: 50, top: 62 }),
    `<path d="M112 120h98l34 44H128z" fill="var(--ray)"/>
    <path d="M30 150l26-22h66l-16 22z" fill="var(--primary)"/><path d="M136 150l8-22h66l4 22z" fill="var(--secondary)"/>
    <circle cx="262" cy="122" r="22" fill="var(--primary)"/>`,
    plant(56, 126, 1.4),
    lamp({ bottom: 40, radius: 12, reach: 0, x: 262 }),
  ],
  // Products.
  coffee: [
    room('wall', 'counter'),
    archWindow({ bottom: 100, left: 28, radius: 30, top: 56 }),
    lamp({ bottom: 28, radius: 15, reach: 104, x: 172 }),
    steam(168, 58, 1.1),
    `<ellipse cx="170" cy="137" rx="66" ry="8" fill="var(--china)"/><path d="M112 139a66 8 0 0 0 116 0" fill="none" stroke="var(--rug)" stroke-width="2"/>
    <path d="M206 78q26-2 22 18t-32 14" fill="none" stroke="var(--china)" stroke-width="7"/>
    <path d="M130 68h80v26q0 40-30 40h-20q-30 0-30-40z" fill="var(--china)"/>
    <ellipse cx="170" cy="68" rx="40" ry="7" fill="var(--china)"/><ellipse cx="170" cy="68.6" rx="34" ry="4.6" fill="var(--brew)"/>`,
    plant(276, 138, 1.2),
  ],
  lunch: [
    room('wall2', 'counter'),
    lamp({ bottom: 30, radius: 15, reach: 96, x: 160 }),
    `<circle cx="124" cy="88" r="15" fill="var(--error)" opacity=".75"/><circle cx="196" cy="86" r="17" fill="var(--sun)"/>
    <path d="M140 92q4-34 22-38 14 18 2 40z" fill="var(--leaf)"/><path d="M160 92q14-26 30-22-2 20-18 26z" fill="var(--hill)"/>
    <path d="M90 90h140v28q0 18-18 18H108q-18 0-18-18z" fill="var(--thing)"/><rect x="84" y="86" width="152" height="9" rx="4.5" fill="var(--secondary)"/>
    <path d="M252 138l22-70M264 138l22-66" stroke="var(--china)" stroke-width="4" stroke-linecap="round"/>`,
    mug(52, 138, 2),
  ],
  massage: [
    room('wall2'),
    archWindow({ bottom: 96, left: 40, radius: 30, top: 52 }),
    rug(176, 142, 100),
    `<path d="M96 108L92 142M252 108l4 34" stroke="var(--secondary)" stroke-width="5" stroke-linecap="round"/>
    <rect x="84" y="92" width="180" height="18" rx="9" fill="var(--primary)"/><rect x="84" y="92" width="60" height="18" rx="9" fill="var(--surfaceContainerLowest)"/>
    <rect x="208" y="78" width="46" height="8" rx="4" fill="var(--surfaceContainerLowest)"/><rect x="206" y="84" width="50" height="9" rx="4.5" fill="var(--secondaryContainer)"/>`,
    lamp({ bottom: 36, radius: 13, reach: 56, x: 180 }),
    plant(292, 142, 1.3),
  ],
  locker: [
    room('wall'),
    ...[0, 1, 2, 3, 4].map(
      (
        index,
      ) => `<rect x="${62 + index * 40}" y="32" width="37" height="104" rx="4" fill="var(--${index === 2 ? 'primary' : 'secondary'})"/>
      <path d="M${73 + index * 40} 46h15M${73 + index * 40} 53h15" stroke="var(--secondaryContainer)" stroke-width="2.4" stroke-linecap="round"/>
      <circle cx="${91 + index * 40}" cy="88" r="3" fill="var(--secondaryContainer)"/>`,
    ),
    plant(286, 142, 1.1),
    `<path d="M24 142v-22q0-5 5-5h16q5 0 5 5v22z" fill="var(--tertiary)"/><path d="M30 115q0-9 7-9t7 9" fill="none" stroke="var(--tertiary)" stroke-width="3"/>`,
  ],
  bike: [
    room('wall4'),
    archWindow({ bottom: 92, left: 24, radius: 28, top: 50 }),
    lamp({ bottom: 34, radius: 14, reach: 70, x: 262 }),
    rug(176, 146, 100),
    `<g fill="none" stroke-linecap="round" stroke-linejoin="round"><g stroke="var(--secondary)" stroke-width="5"><circle cx="130" cy="116" r="27"/><circle cx="224" cy="116" r="27"/></g>
    <path d="M130 116l24-42h54l-36 42zM154 74l18 42M224 116l-20-56h14" stroke="var(--primary)" stroke-width="5.4"/><path d="M142 66h22" stroke="var(--secondary)" stroke-width="7"/><path d="M154 74l-3-8" stroke="var(--primary)" stroke-width="5"/></g>`,
  ],
  // Benefits.
  climbing: [
    room('wall2'),
    archWindow({ bottom: 90, left: 254, radius: 23, top: 48 }),
    lamp({ bottom: 34, radius: 14, reach: 86, x: 214 }),
    `<path d="M-40 -40H188L150 44 190 134H-40z" fill="var(--wall4)"/>
    <path d="M-40 -40H100L70 52 96 134H-40z" fill="var(--wall)"/><path d="M100 -40H188L150 44 70 52z" fill="var(--rug)"/>`,
    ...(
      [
        [26, 22, 'primary', 12, 1.1],
        [58, 62, 'secondary', -20, 1],
        [22, 84, 'leaf', 30, 1.15],
        [74, 98, 'primary', -8, 1.25],
        [52, 28, 'tertiary', 50, 0.8],
        [104, 26, 'leaf', -16, 1.2],
        [138, 16, 'surfaceContainerLowest', 24, 1],
        [112, 70, 'surfaceContainerLowest', 8, 1.1],
        [142, 66, 'primary', 40, 0.95],
        [122, 102, 'tertiary', -24, 1.25],
        [156, 106, 'leaf', 12, 0.9],
        [88, 4, 'primary', 0, 0.8],
      ] as const
    ).map(
      ([x, y, color, turn, scale]) =>
        `<path transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})" d="M-9 2q-1-8 6-8.500 4-.3 7 1.500 6 3 5 7.500-1 4.500-8 4.500-9 0-10-5z" fill="var(--${color})"/>`,
    ),
    `<rect x="-20" y="124" width="226" height="22" rx="8" fill="var(--thing)"/><path d="M60 124v22M136 124v22" stroke="var(--secondary)" stroke-width="3"/>`,
    plant(240, 146, 1.15),
  ],
  // Success: the tidy room of empty pages, with somebody expected.
  party: [
    room('wall'),
    archWindow({ bottom: 98, left: 86, radius: 25, top: 58 }),
    '<path d="M90 120h46l40 80H116z" fill="var(--ray)"/>',
    rug(178, 152, 46),
    `<path d="M60-26Q160 34 260-26" fill="none" stroke="var(--secondary)" stroke-width="1.6"/>`,
    ...(
      [
        [106, -4, 15, 'leaf'],
        [132, 2.5, 8, 'tertiary'],
        [160, 4.5, 0, 'primary'],
        [188, 2.5, -8, 'leaf'],
        [214, -4, -15, 'tertiary'],
      ] as const
    ).map(
      ([x, y, turn, color]) =>
        `<path transform="translate(${x} ${y}) rotate(${turn})" d="M-8-.5H8L0 14z" fill="var(--${color})"/>`,
    ),
    `<path d="M168 98Q159 90 151.600 78M168 98Q170.500 84 170 66M168 98Q182 93 190 83" fill="none" stroke="var(--secondary)" stroke-width="1.3"/>`,
    ...(
      [
        [147, 58, -12, 'leaf', 14],
        [196, 62, 15, 'tertiary', 15],
        [171, 42, 2, 'primary', 17],
      ] as const
    ).map(
      ([x, y, turn, color, r]) =>
        `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${r / 16})"><path d="M0 19l-4 6h8z" fill="var(--${color})"/><ellipse rx="16" ry="20" fill="var(--${color})"/><path d="M-9-6q1-7 7-8" fill="none" stroke="#fff" stroke-opacity=".5" stroke-width="3" stroke-linecap="round"/></g>`,
    ),
    `<g transform="translate(175 154) scale(1.28) translate(-175 -154)">${chair(176, 154, 'primary')}</g>`,
    plant(100, 150, 1.1),
  ],
  // News.
  reception: [
    room('wall', 'counter'),
    archWindow({ bottom: 100, left: 18, radius: 29, top: 50 }),
    lamp({ bottom: 14, radius: 14, reach: 60, x: 166 }),
    `<ellipse cx="166" cy="141" rx="78" ry="6" fill="var(--secondary)" opacity=".35"/>
    <rect x="98" y="42" width="136" height="94" rx="11" fill="var(--secondary)"/><rect x="105" y="49" width="122" height="80" rx="5" fill="var(--sky)"/>
    <rect x="137" y="62" width="58" height="6" rx="3" fill="var(--rug)"/>
    <circle cx="166" cy="45.600" r="1.600" fill="var(--sky)"/><path d="M134 130h64l5 12q0 2-2 2h-70q-2 0-2-2z" fill="var(--thing)"/>`,
    ...[0, 1, 2, 3, 4, 5].map(
      (n) =>
        `<rect x="${114 + n * 17.8}" y="80" width="15" height="22" rx="4" fill="var(--${n < 4 ? 'thing' : 'wall'})"/>`,
    ),
    mug(66, 141, 2),
    plant(284, 141, 1.4),
  ],
  calendar: [
    room('wall2'),
    `<rect x="60" y="-4" width="200" height="118" rx="8" fill="var(--sky)"/><path d="M126 -4v118M193 -4v118" stroke="var(--wall3)" stroke-width="2"/>`,
    `<rect x="66" y="8" width="55" height="40" rx="4" fill="var(--thing)"/><rect x="132" y="30" width="55" height="56" rx="4" fill="var(--secondary)"/><rect x="199" y="4" width="55" height="30" rx="4" fill="var(--tertiary)"/><rect x="66" y="70" width="55" height="32" rx="4" fill="var(--secondary)"/><rect x="199" y="56" width="55" height="46" rx="4" fill="var(--thing)"/>`,
    plant(286, 142, 1.4),
    chair(30, 146, 'primary'),
  ],
};
