/** `npm start`: the browser app and the sandbox behind it, on one port of this computer. */
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';

import { build } from './build.mjs';
import { root, setUp, stop } from './setup.mjs';

const port = process.env.PORT || '4900';
const code = process.env.SANDBOX_CODE ?? '123456';

if (!(Number(port) > 0 && Number(port) < 65536)) {
  stop(`PORT is a number up to 65535, not "${port}".`);
}
const isFree = await new Promise((resolve) => {
  const trial = createServer().once('error', () => resolve(false));
  trial.listen(Number(port), '127.0.0.1', () => trial.close(() => resolve(true)));
});
if (!isFree) stop(`Port ${port} is taken: choose another one, as in PORT=5000 npm start.`);

await setUp();
await build();

const sandbox = spawn(
  process.execPath,
  ['--import', 'tsx', 'sandbox/main.ts', '--app', 'dist', '--port', port, ...process.argv.slice(2)],
  {
    cwd: root,
    stdio: ['ignore', 'pipe', 'inherit'],
    // It draws pictures on the threads that read files: with Node's four, scripts wait for them all.
    env: { UV_THREADPOOL_SIZE: '16', ...process.env, SANDBOX_CODE: code },
  },
);

let greeted = false;
sandbox.stdout.setEncoding('utf8');
sandbox.stdout.on('data', (text) => {
  if (!greeted && text.includes('Sandbox at')) {
    greeted = true;
    console.log(`
  Morsle is open at  http://127.0.0.1:${port}

  Sign in with any ten-digit mobile number and the code ${code}.
  9876543210 is an old friend with addresses and past orders.
  Ctrl-C ends it.
`);
  } else if (process.env.SANDBOX_LOG) process.stdout.write(text);
});

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'])
  process.on(signal, () => sandbox.kill(signal));
sandbox.on('exit', (exitCode) => process.exit(exitCode ?? 0));
