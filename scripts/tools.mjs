import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { dirname, join, relative } from 'node:path';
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
  const { status } = spawnSync('npm', ['ci'], { cwd: root, shell: true, stdio: 'inherit' });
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

const getFiles = (path) =>
  statSync(path).isDirectory() ? readdirSync(path).flatMap((name) => getFiles(join(path, name))) : [path];

/** The same for the same files and values, wherever the project lies. */
function hashBuild(paths, env) {
  const hash = createHash('sha256');
  for (const file of paths.flatMap(getFiles)) {
    if (!/\.test\.tsx?$/.test(file)) hash.update(relative(root, file)).update(readFileSync(file));
  }
  const buildValues = Object.entries(env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return hash.update(JSON.stringify(buildValues.sort())).digest('hex');
}

/** What a bundle of the app is made of. */
const appSources = [
  '.env',
  'app.config.ts',
  'babel.config.js',
  'config',
  'index.ts',
  'metro.config.js',
  'package-lock.json',
  'public',
  'src',
];

/** What the app is built with to be tried out and measured: it holds the page that shows the whole kit. */
const exportEnv = {
  ...expoEnv,
  CI: '1',
  // The address in `.env.local` is the real service's.
  EXPO_PUBLIC_API_URL: '',
  EXPO_PUBLIC_KIT_PAGE: '1',
  // Otherwise a third of the time goes into clearing away what was just made.
  NODE_OPTIONS: `${process.env.NODE_OPTIONS ?? ''} --max-semi-space-size=128`,
};

/** Makes of a phone's script what its engine reads, with the compiler that the engine comes with. */
async function compile(folder, platform) {
  const scripts = join(folder, '_expo', 'static', 'js', platform);
  const script = join(
    scripts,
    readdirSync(scripts).find((name) => name.endsWith('.js')),
  );
  const bytecode = script.replace(/js$/, 'hbc');
  if (existsSync(bytecode)) return;
  const system = { darwin: 'osx-bin', linux: 'linux64-bin', win32: 'win64-bin' }[process.platform];
  const compiler = join('..', 'hermes-compiler', 'hermesc', system, 'hermesc');
  await run(compiler, ['-emit-binary', '-O', '-w', '-out', `${bytecode}.part`, script]);
  renameSync(`${bytecode}.part`, bytecode);
}

/**
 * The folder of a platform's bundle, exported anew only when a source, or the way to build it, has changed. A phone's
 * holds the script, and the bytecode that is made of it unless `hasBytecode` says no.
 */
export async function exportBundle(
  platform,
  { hasBytecode = platform !== 'web', name = platform, project = root, sources = appSources } = {},
) {
  const folder = join(root, 'dist', name);
  // An export by hand clears the folder, and this with it.
  const stamp = join(folder, '.sources');
  const files = [...sources.map((source) => join(project, source)), fileURLToPath(import.meta.url)];
  const hash = hashBuild(files, { ...process.env, ...exportEnv });
  if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== hash) {
    // One thread puts the bundle together: more than two that prepare its files only take memory.
    const args = ['export', '--platform', platform, '--output-dir', folder, '--max-workers', '2'];
    await run('expo', platform === 'web' ? args : [...args, '--no-bytecode'], { cwd: project, env: exportEnv });
    writeFileSync(stamp, hash);
  }
  if (hasBytecode) await compile(folder, platform);
  return folder;
}

/** Answers the server that now listens there, or nothing when another one does. */
const listen = (port) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(undefined));
    server.listen(port, () => resolve(server));
  });

/** How far from a port the one lies that says whose it is. */
const CLAIM = 20_000;

/**
 * The first free port, for a tool that takes a while until it listens there. Whoever looks for one meanwhile gets the
 * next: this process listens beside it for as long as it lives.
 */
export async function takePort(first) {
  const claim = await listen(first + CLAIM);
  const server = claim && (await listen(first));
  if (!server) {
    claim?.close();
    return takePort(first + 1);
  }
  claim.unref();
  await new Promise((resolve) => server.close(resolve));
  return first;
}
