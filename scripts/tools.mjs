import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

/** Expo asks and reports nothing, and works without a network. */
export const expoEnv = { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' };

const readPackages = (file) => JSON.parse(readFileSync(join(root, file), 'utf8')).packages;

function isInstalled() {
  const installedFile = 'node_modules/.package-lock.json';
  if (!existsSync(join(root, installedFile))) return false;
  const installed = readPackages(installedFile);
  return Object.entries(readPackages('package-lock.json')).every(
    ([path, { optional, version }]) => path === '' || optional || installed[path]?.version === version,
  );
}

/** Installs what the lockfile names, unless all of it is there. */
export function install() {
  if (isInstalled()) return;
  console.log('Installing packages ...');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], { cwd: root, shell: true, stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}

/** Runs one of the project's tools. Its output is answered, and printed as it comes if `isShown`. */
export function run(tool, args = [], { cwd = root, env = {}, isShown = false } = {}) {
  const child = spawn(join(root, 'node_modules', '.bin', tool), args, {
    cwd,
    env: { ...process.env, ...env },
    shell: process.platform === 'win32',
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.on('data', (data) => {
      output += data;
      if (isShown) process.stdout.write(data);
    });
  }
  return new Promise((resolve, reject) => {
    child.on('error', reject);
    child.on('close', (code) =>
      code === 0 ? resolve(output) : reject(new Error(output || `${tool} ended with ${code}.`)),
    );
  });
}

export const buildService = () => run('tsc', ['-p', 'service']);

const bundleSources = [
  'app.config.ts',
  'babel.config.js',
  'config',
  'index.ts',
  'metro.config.js',
  'package-lock.json',
  'src',
];

const getFiles = (path) =>
  statSync(path).isDirectory() ? readdirSync(path).flatMap((name) => getFiles(join(path, name))) : [path];

function hashSources() {
  const hash = createHash('sha256');
  const files = bundleSources.flatMap((source) => getFiles(join(root, source)));
  for (const file of files) if (!/\.test\.tsx?$/.test(file)) hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
}

/** The folder of a platform's bundle, exported anew only when a source has changed. */
export async function exportBundle(platform) {
  const folder = join(root, 'dist', platform);
  const stamp = `${folder}.sources`;
  const sources = hashSources();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return folder;
  mkdirSync(folder, { recursive: true });
  await run('expo', ['export', '--platform', platform, '--output-dir', folder], { env: { ...expoEnv, CI: '1' } });
  writeFileSync(stamp, sources);
  return folder;
}

const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, () => server.close(() => resolve(true)));
  });

export async function findFreePort(first) {
  let port = first;
  while (!(await isFree(port))) port += 1;
  return port;
}
