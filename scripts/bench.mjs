// npm run bench                   measures everything
// npm run bench network dates     these alone
import { mkdirSync, rmSync, symlinkSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { findBrowser } from './browser.mjs';
import { exportBundle, install, root, run } from './tools.mjs';

install();
await run('tsc', ['-p', 'bench']);
// Node looks for `@/...` where packages lie.
const alias = join(root, 'build', 'node_modules', '@');
// The link can't be made without its folder, nor where an earlier run has left one; `force` lets
// the removal pass when there is none.
mkdirSync(dirname(alias), { recursive: true });
rmSync(alias, { force: true });
symlinkSync(join(root, 'build', 'src'), alias, 'junction');

process.chdir(root);
process.env.CHROMIUM = await findBrowser();
/**
 * This can be imported only now: `tsc` has just built it, and its `@/...` imports need the link.
 */
const { benches } = await import('../build/bench/index.js');
const asked = process.argv.slice(2);
/**
 * Names are checked before the exports, so a mistyped one costs no bundle.
 */
const unknown = asked.filter((name) => !benches[name]);
if (unknown.length > 0) {
  console.log(`There is no ${unknown.join(', ')}. There are ${Object.keys(benches).join(', ')}.`);
  process.exit(1);
}

// Each export leaves a log in its folder.
const empty = { project: join(root, 'bench', 'empty'), sources: ['app.json', 'index.js', 'package.json'] };
const emptyOptions = {
  empty: ['web', { ...empty, name: 'empty' }],
  'empty-android': ['android', { ...empty, name: 'empty-android' }],
};
const names = asked.length > 0 ? asked : Object.keys(benches);
// Two benches that need the same bundle have it exported once. The empty ones bring their own
// project; any other goes by its name alone.
for (const bundle of new Set(names.flatMap((name) => benches[name].bundles))) {
  await exportBundle(...(emptyOptions[bundle] ?? [bundle]));
}
for (const name of names) await benches[name].measure();
process.exit();
