/*
 * Checks that the areas, the entries directly under this folder, never import each other in a
 * circle. It reads the sources as text, collects in `used` which areas each one imports from, and
 * then walks that map depth first. The map is filled while the module loads, before the test runs.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, sep } from 'node:path';

/**
 * The first step of the path from this folder: 'benefits/labels.ts' gives 'benefits', and anything
 * outside the folder gives '..'.
 */
const getArea = (file: string) => relative(__dirname, file).split(sep)[0] ?? '';
const sources = dirname(__dirname);
/**
 * '@/' stands for the folder above this one; other paths are relative to the importing file.
 */
const resolve = (path: string, file: string) =>
  path.startsWith('@/') ? join(sources, path.slice(2)) : join(dirname(file), path);

/** The areas that each one uses; types alone bind nobody. */
const used = new Map<string, Set<string>>();
for (const name of readdirSync(__dirname, { encoding: 'utf8', recursive: true })) {
  // Tests may import from anywhere, so they don't count, nor do files other than `.ts` and `.tsx`.
  if (!/(?<!\.test)\.tsx?$/.test(name)) continue;
  const file = join(__dirname, name);
  const area = getArea(file);
  // Matches static imports with a `from` whose path starts with '.' or '@/'. Packages, `import
  // type` and dynamic `import()` are passed over, so a lazily loaded screen adds no dependency.
  const imports = readFileSync(file, 'utf8').matchAll(/^import (?!type )[^;]*? from '((?:\.|@\/)[^']+)'/gm);
  const areas = [...imports].map(([, path = '']) => getArea(resolve(path, file)));
  // Adds to what the area's earlier files gave. Imports within the area itself and from outside
  // this folder ('..') are dropped.
  used.set(area, new Set([...(used.get(area) ?? []), ...areas.filter((each) => each !== area && each !== '..')]));
}

function findCircle(area: string, path: readonly string[] = []): string | undefined {
  // Cuts off the way that led into the circle: reaching b again after a, b, c gives 'b > c > b'.
  if (path.includes(area)) return [...path.slice(path.indexOf(area)), area].join(' > ');
  for (const next of used.get(area) ?? []) {
    const circle = findCircle(next, [...path, area]);
    if (circle) return circle;
  }
  return undefined;
}

test('areas build on each other in one direction, so that each can be read and taken out by itself', () => {
  // Finding no circle leaves `undefined`; otherwise the failure shows the first circle's path.
  expect([...used.keys()].map((area) => findCircle(area)).find(Boolean)).toBeUndefined();
});
