/*
 * Loads metro.config.js in a new Node process for each case, with its own command, mode and
 * service address, and tells from the exit and the error output whether it stops.
 */
import { execFile } from 'node:child_process';
import { promisify } from 'node:util';

const run = promisify(execFile);

test.each([
  ['a phone’s release without the service’s address', 'stops', 'export:embed', 'production', ''],
  ['a phone’s release', 'is made', 'export:embed', 'production', 'https://api.example'],
  ['a phone’s development build', 'is made', 'export:embed', 'development', ''],
  ['an export for tests', 'is made', 'export', 'production', ''],
] as const)('%s %s', async (_, end, command, mode, address) => {
  const env = { ...process.env, EXPO_PUBLIC_API_URL: address, NODE_ENV: mode };
  // After `-e`, the further words fill `process.argv` from index 1: `expo`, then the command.
  const result = await run('node', ['-e', 'require("./metro.config.js")', 'expo', command], { env }).then(
    () => 'is made',
    ({ stderr }) => (/EXPO_PUBLIC_API_URL .*\.env\.local/.test(stderr) ? 'stops' : stderr),
  );
  expect(result).toBe(end);
});
