/** `npm start`: the browser app and the sandbox behind it, on one port of this computer. */
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { networkInterfaces } from 'node:os';

import { build } from './build.mjs';
import { root, setUp, stop } from './setup.mjs';

const port = process.env.PORT || '4900';
const host = process.env.SANDBOX_HOST || '127.0.0.1';
const code = process.env.SANDBOX_CODE ?? '123456';

if (!(Number(port) > 0 && Number(port) < 65536)) {
  stop(`PORT is a number up to 65535, not "${port}".`);
}
const refusal = await new Promise((resolve) => {
  const trial = createServer().once('error', resolve);
  trial.listen(Number(port), host, () => trial.close(() => resolve(null)));
});
if (refusal?.code === 'EADDRINUSE') {
  stop(`Port ${port} is taken: choose another one, as in PORT=${Number(port) + 1} npm start.`);
}
if (refusal) stop(`The app can't be opened there: ${refusal.message}.`);

await setUp();
await build();

const addressAt = (name) => `http://${name.includes(':') ? `[${name}]` : name}:${port}`;

/** Where the app answers: on all of this computer's addresses, or only on the one that was named. */
function whereOpen() {
  if (!['0.0.0.0', '::'].includes(host)) return addressAt(host);
  const outside = Object.values(networkInterfaces())
    .flat()
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => addressAt(address));
  return [addressAt('127.0.0.1'), ...outside].join('  and  ');
}

const sandbox = spawn(
  process.execPath,
  ['--import', 'tsx', 'sandbox/main.ts', '--app', 'dist', '--port', port, ...process.argv.slice(2)],
  {
    cwd: root,
    stdio: ['ignore', 'pipe', 'inherit'],
    // It draws pictures on the threads that read files: with Node's four, scripts wait for them all.
    env: { UV_THREADPOOL_SIZE: '16', ...process.env, SANDBOX_CODE: code, SANDBOX_HOST: host },
  },
);

let greeted = false;
sandbox.stdout.setEncoding('utf8');
sandbox.stdout.on('data', (text) => {
  if (!greeted && text.includes('Sandbox at')) {
    greeted = true;
    console.log(`
  Morsle is open at  ${whereOpen()}

  Sign in with any ten-digit mobile number and the code ${code}.
  9876543210 is an old friend with addresses and past orders.
  Outside India, enter "Indiranagar" when the app asks where you are.
  Ctrl-C ends it.
`);
  } else if (process.env.SANDBOX_LOG) process.stdout.write(text);
});

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'])
  process.on(signal, () => sandbox.kill(signal));
sandbox.on('exit', (exitCode) => process.exit(exitCode ?? 0));
