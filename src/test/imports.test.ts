/*
 * Checks how the source tree is layered by reading its files as text. getImports picks the runtime
 * imports out of a file and writes them as paths from the source folder, and the tests compare
 * these by floor and by area. Offending paths end up in the compared values, so a failure names
 * them.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, sep } from 'node:path';

const sources = dirname(__dirname);
const read = (file: string) => readFileSync(join(sources, file), 'utf8');
const files = readdirSync(sources, { encoding: 'utf8', recursive: true })
  .filter((name) => /(?<!\.test)\.tsx?$/.test(name))
  .map((name) => name.replaceAll(sep, '/'));

/** What a file needs when it runs; types alone bind nobody. */
const getImports = (file: string) =>
  [...read(file).matchAll(/^(?:import|export) (?!type )[^;]*? from '((?:\.|@\/)[^']+)'/gm)].map(([, path = '']) =>
    path.startsWith('@/') ? path.slice(2) : relative(sources, join(sources, dirname(file), path)).replaceAll(sep, '/'),
  );

/** From the top down. */
const floors = ['app', 'areas', 'suite', 'navigation', 'components', 'store', 'platform', 'utils', 'assets'];
/**
 * A lower number is a higher floor. The extension is cut so that `areas.ts` counts as `areas`; a
 * folder that isn't listed, such as `test`, gets -1 and is never reported as climbing.
 */
const getFloor = (path: string) => floors.indexOf(path.replace(/\.ts$/, '').split('/')[0] ?? '');
/**
 * A file in `utils` (7) that imports from `store` (5) climbs, as 5 is less than 7. `areas` follows
 * a stricter rule: below `app`, only the gatherers may import it.
 */
const isClimbing = (file: string, path: string) =>
  path === 'areas'
    ? getFloor(file) > 0 && !gatherers.test(file)
    : getFloor(path) >= 0 && getFloor(path) < getFloor(file);
/** These show or keep what all areas have. */
const gatherers = /^(store|navigation|suite\/home|suite\/settings)\//;
const getArea = (path: string) => /^suite\/([^/]+)\//.exec(path)?.[1];

test('imports go down, and only the list of areas gathers what they bring', () => {
  const climbing = files.flatMap((file) =>
    getImports(file)
      .filter((path) => isClimbing(file, path))
      .map((path) => `${file} > ${path}`),
  );
  expect(climbing).toEqual([]);
});

test('each area declares itself, with nothing but what lies in its folder', () => {
  const declarations = files.filter((file) => /^suite\/[^/]+\/area\.ts$/.test(file)).map((file) => file.slice(0, -3));
  expect(getImports('areas.ts').sort()).toEqual(declarations.sort());
  // A path outside the areas' folders has no area and counts as a stranger too, so even a helper
  // from `utils` can come in only by `import type`.
  const strangers = declarations.flatMap((file) =>
    getImports(`${file}.ts`).filter((path) => getArea(path) !== getArea(file)),
  );
  expect(strangers).toEqual([]);
});

test('areas build on each other in one direction, so that each can be read and taken out by itself', () => {
  const used = new Map<string, Set<string>>();
  for (const file of files) {
    const area = getArea(file);
    if (!area) continue;
    const others = getImports(file).flatMap((path) => getArea(path) ?? []);
    // Imports within the area are dropped, or it would form a circle with itself.
    used.set(area, new Set([...(used.get(area) ?? []), ...others.filter((other) => other !== area)]));
  }
  const findCircle = (area: string, path: readonly string[] = []): string | undefined => {
    // With the path a, b, c, coming to b again gives "b > c > b": the way that led into the circle
    // is cut off.
    if (path.includes(area)) return [...path.slice(path.indexOf(area)), area].join(' > ');
    for (const next of used.get(area) ?? []) {
      const circle = findCircle(next, [...path, area]);
      if (circle) return circle;
    }
    return undefined;
  };
  expect([...used.keys()].map((area) => findCircle(area)).find(Boolean)).toBeUndefined();
});

test('our modules are imported for what they export: releases leave out what only runs', () => {
  // Such an import has no `from`, so getImports doesn't find it and the tests above can't judge
  // it.
  expect(files.filter((file) => /^import '(\.|@\/)/m.test(read(file)))).toEqual([]);
});
