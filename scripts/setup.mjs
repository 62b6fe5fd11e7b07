/** What every command needs first: a fitting Node and the packages of the lock file. Uses Node alone. */
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  accessSync,
  constants,
  existsSync,
  mkdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

/** Ends the command with one clear sentence. */
export function stop(sentence) {
  console.error(`\n${sentence}\n`);
  process.exit(1);
}

function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stop(`Node ${process.versions.node} is too old: please install Node 20.19 or newer.`);
  }
}

const digest = (text) => createHash('sha256').update(text).digest('hex');

/** True when what `mark` stands for was last done for this very `state`. */
export const isDone = (mark, state) =>
  existsSync(mark) && readFileSync(mark, 'utf8') === digest(state);

export function markDone(mark, state) {
  mkdirSync(dirname(mark), { recursive: true });
  writeFileSync(mark, digest(state));
}

/** Says which folder is in the way, before npm or the bundler stumbles over it. */
export function checkWritable(...names) {
  for (const folder of ['', ...names].map((name) => join(root, name))) {
    try {
      if (existsSync(folder)) accessSync(folder, constants.W_OK);
    } catch {
      stop(`You may not write to ${folder}: make the folder yours and run the command again.`);
    }
  }
}

const RECORD = 'node_modules/.package-lock.json';

/** Whether every package of the lock file is there, by npm's own record and in its folder. */
function isInstalled() {
  if (!existsSync(RECORD)) return false;
  const wanted = JSON.parse(readFileSync('package-lock.json', 'utf8')).packages;
  const present = JSON.parse(readFileSync(RECORD, 'utf8')).packages;
  return Object.entries(wanted).every(
    ([path, { version, optional }]) =>
      !path ||
      (optional && !present[path]) ||
      (present[path]?.version === version && existsSync(join(path, 'package.json'))),
  );
}

/** Whoever stops npm stops its shell alone: what that has started would go on, and keep the port. */
function endWithNpm() {
  if (!process.env.npm_lifecycle_event) return;
  const { ppid: shell } = process;
  const look = () => process.ppid !== shell && process.kill(process.pid, 'SIGTERM');
  setInterval(look, 500).unref();
}

/** Installs the packages when they are missing or the lock file has changed. */
export async function setUp() {
  checkNode();
  endWithNpm();
  process.chdir(root);
  Object.assign(process.env, { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' });
  if (isInstalled()) return;

  checkWritable('node_modules');
  console.log('Installing packages …');
  // Whoever stops npm halfway must not find a record of packages that it has already removed.
  rmSync(RECORD, { force: true });
  const command = 'npm ci --include=dev --no-audit --no-fund --loglevel=error';
  // On Windows npm is a script that only a shell can run.
  const { code, output } = await start(command, [], { shell: true });
  if (code !== 0) {
    console.error(output.trim().split('\n').slice(0, 12).join('\n'));
    stop(
      'The packages could not be installed: the reason stands above, and most often it is the connection.',
    );
  }
}

/** In minutes from the start of the command: what still runs by then is stopped. */
let deadline;
export const endAfter = (minutes) => {
  deadline = minutes;
};

const isWindows = process.platform === 'win32';
const SIGNALS = ['SIGINT', 'SIGTERM', 'SIGHUP'];
const leave = () => process.exit(1);
const running = new Set();

/** Ends a program with everything that it has started: Jest's workers outlive it otherwise. */
function end(child) {
  try {
    if (isWindows) child.kill();
    else process.kill(-child.pid, 'SIGKILL');
  } catch {
    // It has just ended by itself.
  }
}

process.on('exit', () => running.forEach(end));

/** Starts what ends with this command; resolves to its exit code and everything that it printed. */
function start(command, args, options) {
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd: root,
      stdio: ['ignore', 'pipe', 'pipe'],
      // A group of its own, which ends as one.
      detached: !isWindows,
      ...options,
    });
    if (running.size === 0) for (const signal of SIGNALS) process.on(signal, leave);
    running.add(child);

    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.setEncoding('utf8');
      stream.on('data', (text) => {
        output += text;
      });
    }
    const stopLate = () => {
      output += `\nThis had not ended after ${deadline} minutes and was stopped. What it said last stands above.`;
      end(child);
    };
    const timer = deadline && setTimeout(stopLate, deadline * 60_000 - process.uptime() * 1000);
    const settle = (code) => {
      clearTimeout(timer);
      running.delete(child);
      if (running.size === 0) for (const signal of SIGNALS) process.off(signal, leave);
      resolve({ code, output });
    };
    child.on('error', (failure) => {
      output += String(failure);
      settle(1);
    });
    child.on('close', (code) => settle(code ?? 1));
  });
}

/** The programs that commands use. Windows can't start what stands in `.bin` without a shell. */
const PROGRAMS = {
  depcruise: 'dependency-cruiser/bin/dependency-cruise.mjs',
  eslint: 'eslint/bin/eslint.js',
  expo: 'expo/bin/cli',
  jest: 'jest/bin/jest.js',
  playwright: '@playwright/test/cli.js',
  prettier: 'prettier/bin/prettier.cjs',
  tsc: 'typescript/bin/tsc',
};

/** The file of a program, for Node to run. */
export const fileOf = (program) => join(root, 'node_modules', PROGRAMS[program]);

/** Runs a program to its end; resolves as `start` does. */
export const run = (program, args, { env = {} } = {}) =>
  start(process.execPath, [fileOf(program), ...args], { env: { ...process.env, ...env } });
