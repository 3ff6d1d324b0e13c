/*
 * Opens the pages whose path contains `TAP`, touches their targets one by one and gathers the
 * errors by page and target, so that one run reports them together. After a touch it goes back up
 * to three times until the former text returns, or else takes a new phone.
 */
import { paths } from '../e2e/paths';
import { platforms, takePhone } from './person';

// All pages take minutes, so it runs only when somebody names some.
const { TAP = '' } = process.env;

test.each(platforms)(
  'on %s whatever a page shows can be tapped',
  async (platform) => {
    const faults: string[] = [];
    for (const path of paths.filter((each) => each.includes(TAP))) {
      const open = () => takePhone({ as: 'nora', path, platform });
      let me = await open();
      const { length } = me.getTargets();
      for (let index = 0; index < length; index += 1) {
        const before = me.getText();
        const target = me.getTargets()[index];
        // A page that is shown again may have fewer targets than were counted.
        if (!target) continue;
        await me.touch(target.view);
        for (let backs = 0; backs < 3 && me.getText() !== before; backs += 1) await me.back();
        faults.push(...me.errors.splice(0).map((error) => `${path} › ${target.name}: ${error}`));
        if (me.getText() === before) continue;
        // Whatever it did can't be left.
        me.stop();
        me = await open();
      }
      me.stop();
    }
    expect(faults).toEqual([]);
  },
  3_600_000,
);
