import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { measureDates } from './dates';
import { measureMerges } from './merges';
import { measurePhoneStart } from './phone-start';
import { measureRefresh } from './refresh';
import { print } from './report';
import { measureWeb } from './web';

function getBundleKilobytes(folder: string): number {
  const files = readdirSync(folder, { recursive: true, withFileTypes: true });
  const bundles = files.filter(({ name }) => name.endsWith('.hbc'));
  return bundles.reduce((sum, { name, parentPath }) => sum + statSync(join(parentPath, name)).size, 0) / 1024;
}

async function measure() {
  await measureWeb(join('dist', 'web'), join('dist', 'empty'));
  for (const platform of ['android', 'ios']) {
    print(`bundle for ${platform}`, getBundleKilobytes(join('dist', platform)), 'KB');
  }
  print('script until home stands on a phone', await measurePhoneStart(join('dist', 'android'), 'Harbour Loft'), 'ms');
  print('until an empty Expo app stands', await measurePhoneStart(join('dist', 'empty-android'), 'Empty'), 'ms');
  measureMerges();
  measureRefresh();
  measureDates();
}

measure();
