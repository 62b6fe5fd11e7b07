import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, type AddressInfo, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';

const LOCK = JSON.stringify({ packages: { 'node_modules/a': { version: '1.0.0' } } });

/** In place of npm: begins with a package, and finishes it when the test says so. */
const NPM = `#!/usr/bin/env node
const { cpSync, mkdirSync, writeFileSync } = require('node:fs');
mkdirSync('node_modules/a', { recursive: true });
require('node:net').connect(process.env.TEST_PORT, '127.0.0.1').on('data', () => {
  writeFileSync('node_modules/a/package.json', '{}');
  cpSync('package-lock.json', 'node_modules/.package-lock.json');
  process.exit();
});
`;

const checkout = mkdtempSync(join(tmpdir(), 'first install '));
const installs = createServer();
const connections: Socket[] = [];
installs.on('connection', (install) => connections.push(install.on('error', () => undefined)));

beforeAll(async () => {
  mkdirSync(join(checkout, 'scripts'));
  cpSync(join(__dirname, 'setup.mjs'), join(checkout, 'scripts/setup.mjs'));
  writeFileSync(join(checkout, 'package-lock.json'), LOCK);
  writeFileSync(join(checkout, 'npm'), NPM, { mode: 0o755 });
  await once(installs.listen(0, '127.0.0.1'), 'listening');
});

afterAll(() => {
  // What a failed test has left running ends with its connection.
  for (const install of connections) install.destroy();
  installs.close();
  rmSync(checkout, { recursive: true });
});

const setUp = () =>
  spawn(process.execPath, ['-e', "import('./scripts/setup.mjs').then(({ setUp }) => setUp())"], {
    cwd: checkout,
    stdio: 'ignore',
    env: {
      ...process.env,
      PATH: `${checkout}${delimiter}${process.env.PATH}`,
      TEST_PORT: String((installs.address() as AddressInfo).port),
    },
  });

/** A command that installs. */
async function setUpAnew() {
  const command = setUp();
  const [install]: Socket[] = await once(installs, 'connection');
  return { command, install: install! };
}

// On Windows the console ends all that was started in it.
const onUnix = process.platform === 'win32' ? test.skip : test;

onUnix('whoever stops the first install can start again', async () => {
  const first = await setUpAnew();
  first.command.kill('SIGINT');
  // npm ends with the command.
  await once(first.install.resume(), 'close');

  const second = await setUpAnew();
  second.install.write('done');
  expect(await once(second.command, 'exit')).toEqual([0, null]);
  expect(await once(setUp(), 'exit')).toEqual([0, null]);

  // A record alone makes no package.
  rmSync(join(checkout, 'node_modules/a/package.json'));
  const third = await setUpAnew();
  third.install.write('done');
  expect(await once(third.command, 'exit')).toEqual([0, null]);
});
