/*
 * Finds a browser to run, and installs one if there is none. It tries `CHROMIUM`, the path, apt
 * and then Playwright, and the first that yields a file ends the search. Failures of apt are
 * swallowed so that Playwright gets its turn, while those of Playwright reach the caller.
 */
import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { promisify } from 'node:util';
import { run } from './tools.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/**
 * The order of the folders decides first, and the order of the names only within a folder.
 */
const findOnPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find((file) => existsSync(file));

async function installWithApt() {
  // Windows has no `getuid`, so it leaves here too, like anyone who isn't root.
  if (process.getuid?.() !== 0) return;
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const runApt = (...args) => promisify(execFile)('apt-get', args, { env });
  try {
    // Fails where there is no apt, before an installation is announced.
    await runApt('--version');
    console.log('Installing a browser ...');
    await runApt('update');
    await runApt('install', '--yes', '--no-install-recommends', 'chromium');
  } catch {
    // Playwright brings one to systems without such a package.
  }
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
  await installWithApt();
  return findOnPath() ?? (await installWithPlaywright());
}
