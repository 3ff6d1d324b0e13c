import { spawn } from 'node:child_process';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { setTimeout } from 'node:timers/promises';
import { buildService, expoEnv, install, root, run, takePort } from './tools.mjs';

const platform = process.argv[2] ?? 'web';

install();
await buildService();
const port = await takePort(8081);
const url = `http://localhost:${port}`;

const env = { ...process.env, ...expoEnv, LOCAL_SERVICE: '1' };
if (platform === 'web') {
  // The web app talks to the server that it came from. What is set, also to nothing, isn't taken from `.env.local`.
  env.EXPO_PUBLIC_API_URL = '';
} else {
  env.EXPO_PUBLIC_API_URL ??= url;
  // What an earlier start has built is kept.
  const prebuild = ['prebuild', '--no-clean', '--no-install', '--platform', platform];
  await run('expo', prebuild, { env: { ...expoEnv, CI: '1' }, isShown: true });
}

const command = platform === 'web' ? 'start' : `run:${platform}`;
const expo = spawn(process.execPath, [join(root, 'node_modules/expo/bin/cli'), command, '--port', String(port)], {
  cwd: root,
  env,
  stdio: ['ignore', 'pipe', 'pipe'],
});

// Ctrl+C reaches the whole group; whoever ends this process alone means both.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => expo.kill(signal));
expo.on('exit', (code) => process.exit(code ?? 0));

/** What the tools say of themselves on the way. */
const asides = [
  /^(env: |Experimental |Logs for |React Compiler |Starting |Using |Waiting on )/,
  /React (Native )?DevTools|Running application|"rootTag"|^Development-level|^Performance optimizations/,
];
for (const input of [expo.stdout, expo.stderr]) {
  createInterface({ input }).on('line', (line) => {
    if (line && !asides.some((aside) => aside.test(line))) console.log(line);
  });
}

const isAnswering = () =>
  fetch(`${url}/status`).then(
    ({ ok }) => ok,
    () => false,
  );
while (!(await isAnswering())) await setTimeout(200);

const { people } = createRequire(import.meta.url)('../build/service/account/sample.js');
const addresses = people.map(({ email, role }) => `    ${email.padEnd(26)}${role}`).join('\n');
console.log(`
  ${platform === 'web' ? `Open ${url}` : `The local service runs at ${url}`}

  Sign in as
${addresses}

  The one-time code appears here when the app asks for it. Ctrl+C ends everything.
`);
