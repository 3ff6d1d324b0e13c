import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './tools.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const findOnPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find((file) => existsSync(file));

function installWithApt() {
  if (process.getuid?.() !== 0 || spawnSync('apt-get', ['--version']).status !== 0) return;
  console.log('Installing a browser ...');
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  if (spawnSync('apt-get', ['update'], { env }).status !== 0) return;
  spawnSync('apt-get', ['install', '--yes', '--no-install-recommends', 'chromium'], { env });
}

async function installWithPlaywright() {
  const { chromium } = await import('playwright-core');
  if (!existsSync(chromium.executablePath())) {
    console.log('Installing a browser ...');
    await run('playwright-core', ['install', 'chromium']);
  }
  return chromium.executablePath();
}

/** The browser named by CHROMIUM, one on the path, or else one that is installed now. */
export async function findBrowser() {
  const found = process.env.CHROMIUM || findOnPath();
  if (found) return found;
  installWithApt();
  return findOnPath() ?? (await installWithPlaywright());
}
