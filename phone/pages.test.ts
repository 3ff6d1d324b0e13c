import { paths } from '../e2e/paths';
import { platforms, takePhone } from './person';

test.each(
  platforms.flatMap(
    (platform) =>
      [
        [platform, 'an administrator', 'nora'],
        [platform, 'somebody signed out', undefined],
      ] as const,
  ),
)('on %s every page opens for %s', async (platform, _, as) => {
  const me = await takePhone({ as, platform });
  const faults: string[] = [];
  for (const path of paths) {
    await me.open(path);
    if (me.countScreens() < 3) faults.push(`${path} doesn't open`);
    await me.back();
    faults.push(...me.errors.splice(0).map((error) => `${path}: ${error}`));
  }
  expect(faults).toEqual([]);
});
