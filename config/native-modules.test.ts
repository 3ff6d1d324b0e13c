/*
 * Asks Expo's autolinking, once for each platform, which packages it would link, and requires the
 * name of each entry in `modules` to be among them.
 */
import { execFileSync } from 'node:child_process';
import { readdirSync } from 'node:fs';

test.each(['android', 'apple'])('builds for %s hold the native code of our own', (platform) => {
  const tool = require.resolve('expo-modules-autolinking/bin/expo-modules-autolinking');
  const output = execFileSync('node', [tool, 'resolve', '--json', '--platform', platform], { encoding: 'utf8' });
  const names = JSON.parse(output).modules.map(({ packageName }: { packageName: string }) => packageName);
  expect(names).toEqual(expect.arrayContaining(readdirSync('modules')));
});
