/** `npm run dev [-- --android | --ios]`: the bundler with fast refresh, and the sandbox beside it. */
import { spawn } from 'node:child_process';

import { settings } from './build.mjs';
import { renewNativeProject } from './nativeProject.mjs';
import { fileOf, root, setUp } from './setup.mjs';

const SANDBOX_PORT = process.env.PORT ?? '4900';
const platform = ['android', 'ios'].find((name) => process.argv.includes(`--${name}`));
// A phone on the desk can't reach 127.0.0.1: name this computer's address in BASE_URL and SANDBOX_HOST.
const backend =
  process.env.BASE_URL ??
  `http://${platform === 'android' ? '10.0.2.2' : '127.0.0.1'}:${SANDBOX_PORT}/`;

await setUp();

const env = { ...process.env, ...settings(), EXPO_PUBLIC_BASE_URL: backend };
if (platform) await renewNativeProject(platform, env);

const children = [
  spawn(
    process.execPath,
    ['--import', 'tsx', '--watch-path=sandbox', 'sandbox/main.ts', '--dev', '--port', SANDBOX_PORT],
    {
      cwd: root,
      stdio: ['ignore', 'inherit', 'inherit'],
    },
  ),
  spawn(
    process.execPath,
    [fileOf('expo'), ...(platform ? [`run:${platform}`] : ['start', '--web'])],
    { cwd: root, stdio: 'inherit', env },
  ),
];

const end = () => children.forEach((child) => child.kill());
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, end);
for (const child of children) child.on('exit', end);
