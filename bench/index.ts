/*
 * Gathers the benchmarks in one table, where each name leads to a function that measures and to
 * the exports it reads. Loading this module measures nothing. Whoever runs an entry has to see
 * that its `bundles` are exported first, as the phones' measures read them from `dist`.
 */
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { measureDates } from './dates';
import { measureMerges } from './merges';
import { measurePhoneStart } from './phone-start';
import { measureRefresh } from './refresh';
import { print } from './report';
import { web, webBesideEmpty } from './web';

function getBundleKilobytes(folder: string): number {
  const files = readdirSync(folder, { recursive: true, withFileTypes: true });
  // Hermes bytecode, the form in which phones get the script. A folder without such files counts
  // as 0, while a missing folder throws.
  const bundles = files.filter(({ name }) => name.endsWith('.hbc'));
  // The search goes into subfolders, so a file's path needs its own `parentPath` and not `folder`.
  return bundles.reduce((sum, { name, parentPath }) => sum + statSync(join(parentPath, name)).size, 0) / 1024;
}

async function measurePhones() {
  for (const platform of ['android', 'ios']) {
    print(`bundle for ${platform}`, getBundleKilobytes(join('dist', platform)), 'KB');
  }
  // An empty app is measured the same way next, which shows how much of this time the platform
  // takes by itself.
  print('script until home stands on a phone', await measurePhoneStart(join('dist', 'android'), 'Harbour Loft'), 'ms');
  print('until an empty Expo app stands', await measurePhoneStart(join('dist', 'empty-android'), 'Empty'), 'ms');
}

interface Bench {
  /** What has to be exported for it. */
  bundles: readonly string[];
  measure: () => unknown;
}

/**
 * Gives all measures of a group the same needs. Where two groups share a name, the one spread
 * later into `benches` wins.
 */
const withBundles = (bundles: readonly string[], measures: Record<string, Bench['measure']>): Record<string, Bench> =>
  Object.fromEntries(Object.entries(measures).map(([name, measure]) => [name, { bundles, measure }]));

/** By the names under which each can be run alone. */
export const benches = {
  ...withBundles(['web', 'empty'], webBesideEmpty),
  ...withBundles(['web'], web),
  ...withBundles(['android', 'ios', 'empty-android'], { phones: measurePhones }),
  ...withBundles([], { dates: measureDates, merges: measureMerges, refresh: measureRefresh }),
};
