/*
 * Opens every listed path on both platforms, signed in and signed out, and gathers the faults so
 * that one run names them all.
 */
import { paths } from '../e2e/paths';
import { type Person, platforms, takePhone } from './person';

/** A phone's reader says an element with all that lies in it, and finds nothing more there. */
const getOutOfReach = ({ fabric }: Person) =>
  [...fabric.walk()]
    .filter(({ props }) => props.accessible)
    .flatMap(({ children }) => [...fabric.walk(children)])
    .filter(({ props }) => props.accessible && props.onResponderGrant)
    .map(({ props }) => `no reader reaches ${props.accessibilityLabel}`);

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
    // Counted before going back, while the page still lies on top.
    if (me.countScreens() < 3) faults.push(`${path} doesn't open`);
    faults.push(...getOutOfReach(me).map((fault) => `${path}: ${fault}`));
    await me.back();
    // Taking the errors out charges each to its own page, and keeps the check after each test from
    // failing on them again.
    faults.push(...me.errors.splice(0).map((error) => `${path}: ${error}`));
  }
  expect(faults).toEqual([]);
});
