/**
 * Colours by hue, colourfulness and tone, as Material reckons with them: the first two by the appearance model CAM16 on
 * a screen in a lit room, the tone by CIE's lightness. Material's own library has a great deal more, which would make up
 * a thirtieth of what a browser fetches first.
 */
export interface Hct {
  chroma: number;
  /** In degrees. */
  hue: number;
  /** From 0, black, to 100, white. */
  tone: number;
}

type Triple = [number, number, number];
type Matrix = readonly Triple[];

const multiply = (matrix: Matrix, [x, y, z]: Triple) => matrix.map(([a, b, c]) => a * x + b * y + c * z) as Triple;

/** What the eye's cones make of red, green and blue light, each from 0 to 100. */
const conesOfLight: Matrix = [
  [0.001200833568784504, 0.002389694492170889, 0.0002795742885861124],
  [0.0005891086651375999, 0.0029785502573438758, 0.0003270666104008398],
  [0.00010146692491640572, 0.0005364214359186694, 0.0032979401770712076],
];
const lightOfCones: Matrix = [
  [1373.2198709594231, -1100.4251190754821, -7.278681089101213],
  [-271.815969077903, 559.6580465940733, -32.46047482791194],
  [1.9622899599665666, -57.173814538844006, 308.7233197812385],
];

// The model's values for that room.
const WHITE = 29.980997194447333;
const BACKGROUND = 1.0169191804458755;
const CONTRAST = 0.69 * 1.909169568483652;
const CHROMA = (1.64 - 0.29 ** 0.18418651851244416) ** 0.73;

const getEccentricity = (hue: number) => (0.25 * (Math.cos(hue + 2) + 3.8) * 50_000 * BACKGROUND) / 13;

const adapt = (cone: number) => {
  const power = cone ** 0.42;
  return (400 * power) / (power + 27.13);
};
const adaptBack = (value: number) =>
  Math.sign(value) * Math.max(0, (27.13 * Math.abs(value)) / (400 - Math.abs(value))) ** (1 / 0.42);

/** What red, green and blue add to how light a colour is. */
const weights: Triple = [0.2126, 0.7152, 0.0722];
const getLuminance = (light: Triple) => light.reduce((sum, part, axis) => sum + part * (weights[axis] ?? 0), 0);
const getTone = (luminance: number) =>
  luminance > 0.8856451679035631 ? 116 * Math.cbrt(luminance / 100) - 16 : (luminance * 24_389) / 2700;
const getLuminanceOfTone = (tone: number) => (tone > 8 ? 100 * ((tone + 16) / 116) ** 3 : (tone * 2700) / 24_389);

const toLight = (byte: number) => {
  const part = byte / 255;
  return 100 * (part <= 0.040449936 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4);
};
const toByte = (light: number) => {
  const part = light / 100;
  const byte = Math.round(255 * (part <= 0.0031308 ? part * 12.92 : 1.055 * part ** (1 / 2.4) - 0.055));
  return Math.min(255, Math.max(0, byte));
};

/** How red or green, and how yellow or blue, a colour seems. */
const getOpponents = ([red, green, blue]: Triple) =>
  [(11 * red - 12 * green + blue) / 11, (red + green - 2 * blue) / 9] as const;

/** Of a colour like "#a35a12". */
export function getHct(color: string): Hct {
  const light = [1, 3, 5].map((at) => toLight(Number.parseInt(color.slice(at, at + 2), 16))) as Triple;
  const cones = multiply(conesOfLight, light).map(adapt) as Triple;
  const [red, green, blue] = cones;
  const [a, b] = getOpponents(cones);
  const hue = Math.atan2(b, a);
  const lightness = (((40 * red + 20 * green + blue) / 20) * (BACKGROUND / WHITE)) ** CONTRAST;
  const strength = (getEccentricity(hue) * Math.hypot(a, b)) / ((20 * red + 20 * green + 21 * blue) / 20 + 0.305);
  return {
    chroma: strength ** 0.9 * CHROMA * Math.sqrt(lightness),
    hue: ((hue * 180) / Math.PI + 360) % 360,
    tone: getTone(getLuminance(light)),
  };
}

/** Red, green and blue light, unless no screen can show the colour. */
function findLight(hue: number, chroma: number, luminance: number): Triple | undefined {
  const [cos, sin] = [Math.cos(hue), Math.sin(hue)];
  const eccentricity = getEccentricity(hue);
  let lightness = Math.sqrt(luminance) * 0.11;
  for (let round = 0; round < 5; round += 1) {
    const strength = (chroma / Math.sqrt(lightness) / CHROMA) ** (1 / 0.9);
    const achromatic = (WHITE / BACKGROUND) * lightness ** (1 / CONTRAST);
    const size =
      (23 * (achromatic + 0.305) * strength) / (23 * eccentricity + 11 * strength * cos + 108 * strength * sin);
    const [a, b] = [size * cos, size * sin];
    const cones: Triple = [
      (460 * achromatic + 451 * a + 288 * b) / 1403,
      (460 * achromatic - 891 * a - 261 * b) / 1403,
      (460 * achromatic - 220 * a - 6300 * b) / 1403,
    ];
    const light = multiply(lightOfCones, cones.map(adaptBack) as Triple);
    if (Math.min(...light) < 0) return undefined;
    const miss = getLuminance(light) - luminance;
    if (Math.abs(miss) < 0.002 || round === 4) return Math.max(...light) > 100.01 ? undefined : light;
    lightness -= (miss * lightness) / (2 * (miss + luminance));
  }
  return undefined;
}

/** The most colourful light of its hue and luminance that a screen can show: there one of its three parts ends. */
function findLimit(hue: number, luminance: number): Triple {
  /** How far round it lies from the hue. */
  const getDistance = (light: Triple) => {
    const [a, b] = getOpponents(multiply(conesOfLight, light).map(adapt) as Triple);
    return (Math.atan2(b, a) - hue + 4 * Math.PI) % (2 * Math.PI);
  };
  const ends: { distance: number; light: Triple }[] = [];
  for (let index = 0; index < 12; index += 1) {
    const axis = index % 3;
    const light: Triple = [0, 0, 0];
    light[(axis + 1) % 3] = index < 6 ? 0 : 100;
    light[(axis + 2) % 3] = index % 6 < 3 ? 0 : 100;
    const part = (luminance - getLuminance(light)) / (weights[axis] ?? 1);
    light[axis] = part;
    if (part >= 0 && part <= 100) ends.push({ distance: getDistance(light), light });
  }
  ends.sort((one, other) => one.distance - other.distance);
  let after = ends[0]?.light ?? [0, 0, 0];
  let before = ends.at(-1)?.light ?? after;
  for (let step = 0; step < 12; step += 1) {
    const middle = after.map((part, axis) => (part + (before[axis] ?? 0)) / 2) as Triple;
    if (getDistance(middle) < Math.PI) after = middle;
    else before = middle;
  }
  return after;
}

/** The colour, or the most colourful one of its hue and tone that a screen can show. */
export function getColor({ chroma, hue, tone }: Hct): string {
  const luminance = getLuminanceOfTone(tone);
  const angle = (hue * Math.PI) / 180;
  const isGrey = chroma < 0.0001 || tone < 0.0001 || tone > 99.9999;
  const light = isGrey
    ? [luminance, luminance, luminance]
    : (findLight(angle, chroma, luminance) ?? findLimit(angle, luminance));
  return `#${light.map((part) => toByte(part).toString(16).padStart(2, '0')).join('')}`;
}
