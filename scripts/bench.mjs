import { spawnSync } from 'node:child_process';
import { mkdirSync, rmSync, symlinkSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { findBrowser } from './browser.mjs';
import { exportBundle, install, root, run } from './tools.mjs';

install();
for (const platform of ['web', 'android', 'ios']) await exportBundle(platform);
// Each export leaves a log in its folder.
const empty = { project: join(root, 'bench', 'empty'), sources: ['app.json', 'index.js', 'package.json'] };
await exportBundle('web', { ...empty, name: 'empty' });
await exportBundle('android', { ...empty, name: 'empty-android' });
await run('tsc', ['-p', 'bench']);
// Node looks for `@/...` where packages lie.
const alias = join(root, 'build', 'node_modules', '@');
mkdirSync(dirname(alias), { recursive: true });
rmSync(alias, { force: true });
symlinkSync(join(root, 'build', 'src'), alias, 'junction');

const env = { ...process.env, CHROMIUM: await findBrowser() };
const { status } = spawnSync(process.execPath, ['build/bench/index.js'], { cwd: root, env, stdio: 'inherit' });
process.exitCode = status ?? 1;
