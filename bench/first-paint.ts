import { spawn } from 'node:child_process';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { setTimeout } from 'node:timers/promises';
import { chromium } from 'playwright-core';

const flags = ['--headless=new', '--disable-background-networking', '--no-first-run', '--remote-debugging-port=0'];

/**
 * From the start of a first visit until the browser paints the first text.
 * Nothing watches the page meanwhile: developer tools slow down a large script more than a small one.
 */
export async function getFirstTextMsec(url: string): Promise<number> {
  const profile = await mkdtemp(join(tmpdir(), 'visit-'));
  const sandbox = process.getuid?.() === 0 ? ['--no-sandbox'] : [];
  const browser = spawn(process.env.CHROMIUM ?? 'chromium', [...flags, ...sandbox, `--user-data-dir=${profile}`], {
    stdio: ['ignore', 'ignore', 'pipe'],
  });
  try {
    let endpoint = '';
    for await (const line of createInterface(browser.stderr)) {
      endpoint = /ws:\/\/\S+/.exec(line)?.[0] ?? '';
      if (endpoint) break;
    }
    const { host } = new URL(endpoint);
    await setTimeout(500); // the browser's own start
    await fetch(`http://${host}/json/new?${encodeURIComponent(url)}`, { method: 'PUT' });
    await setTimeout(1500);

    const connection = await chromium.connectOverCDP(`http://${host}`);
    const page = connection
      .contexts()[0]
      ?.pages()
      .find((each) => each.url().startsWith(url));
    const time = await page?.evaluate(() => performance.getEntriesByName('first-contentful-paint')[0]?.startTime);
    await connection.close();
    if (!time) throw new Error(`Nothing was painted at ${url}.`);
    return time;
  } finally {
    browser.kill('SIGKILL');
    await setTimeout(100);
    await rm(profile, { force: true, maxRetries: 5, recursive: true });
  }
}
