import { existsSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findBrowser } from './browser.mjs';
import { checkCatalogues } from './texts.mjs';
import { buildService, exportBundle, install, run } from './tools.mjs';

const hasPhones = process.argv.includes('--phones');
const counts = { failed: 0, passed: 0 };

async function runJest(name, args, env) {
  const results = join(tmpdir(), `results-${process.pid}-${name}.json`);
  try {
    return await run('jest', [...args, '--json', `--outputFile=${results}`], { env });
  } finally {
    // Whoever couldn't even begin has written none, and says why.
    const written = existsSync(results) ? readFileSync(results, 'utf8') : '{}';
    const { numFailedTests = 0, numPassedTests = 0, numRuntimeErrorTestSuites = 0 } = JSON.parse(written);
    counts.failed += numFailedTests + numRuntimeErrorTestSuites;
    counts.passed += numPassedTests;
  }
}

/** Starts what a later step waits for, which hears then if it has failed. */
function begin(work) {
  work.catch(() => undefined);
  return work;
}

async function exportPhones() {
  for (const platform of ['android', 'ios']) await exportBundle(platform, { hasBytecode: false });
}

install();
await buildService();
// Half of the cores make the bundles and the other half runs the tests that need none. More at once would take no less
// time, only more memory.
const browser = begin(findBrowser());
const webBundle = begin(exportBundle('web'));
const phoneBundles = begin(hasPhones ? exportPhones() : Promise.resolve());

const steps = {
  types: () => run('tsc', ['--noEmit']),
  lint: () => run('biome', ['check', '--error-on-warnings']),
  texts: async () => {
    const { missing, wrong } = checkCatalogues();
    if (missing.length > 0) console.log(`To be translated before a release:\n${missing.join('\n')}`);
    if (wrong.length > 0) throw new Error(wrong.join('\n'));
  },
  'units and screens': () => runJest('units', ['--maxWorkers=50%']),
  browser: async () => {
    await webBundle;
    await runJest('browser', ['--config', 'e2e/jest.config.js'], { CHROMIUM: await browser });
  },
  ...(hasPhones && {
    phones: async () => {
      await phoneBundles;
      await runJest('phones', ['--config', 'phone/jest.config.js']);
    },
  }),
};

const failures = [];
for (const [name, runStep] of Object.entries(steps)) {
  const start = Date.now();
  console.log(`\n${name} ...`);
  try {
    await runStep();
    console.log(`${name}: passed in ${((Date.now() - start) / 1000).toFixed(1)} s`);
  } catch (error) {
    console.log(`${name}: FAILED`);
    failures.push([name, error.message]);
  }
}

for (const [name, output] of failures) {
  // Jest says everything twice when much has failed.
  const [shortest = output] = output.split('Summary of all failing tests\n').reverse();
  console.log(`\n${name} failed:\n\n${shortest.replace(/^PASS .*\n/gm, '').trim()}`);
}
const failedSteps = failures.map(([name]) => name).join(', ');
console.log(`\nTests: ${counts.passed} passed, ${counts.failed} failed${failedSteps && ` (failed: ${failedSteps})`}`);
process.exitCode = failures.length > 0 ? 1 : 0;
