/** What every command needs first: a fitting Node and the packages of the lock file. Uses Node alone. */
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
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

/** True when `name` was last done for this very `state`. */
export function isDone(name, state) {
  const file = join(root, '.cache', name);
  return existsSync(file) && readFileSync(file, 'utf8') === digest(state);
}

export function markDone(name, state) {
  mkdirSync(join(root, '.cache'), { recursive: true });
  writeFileSync(join(root, '.cache', name), digest(state));
}

/** Whether npm's own record of what it installed holds every package of the lock file. */
function isInstalled() {
  const record = 'node_modules/.package-lock.json';
  if (!existsSync(record)) return false;
  const wanted = JSON.parse(readFileSync('package-lock.json', 'utf8')).packages;
  const present = JSON.parse(readFileSync(record, 'utf8')).packages;
  return Object.entries(wanted).every(
    ([path, { version, optional }]) => !path || optional || present[path]?.version === version,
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
export function setUp() {
  checkNode();
  endWithNpm();
  process.chdir(root);
  Object.assign(process.env, { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' });
  if (isInstalled()) return;

  console.log('Installing packages …');
  const npm = spawnSync(
    'npm',
    ['ci', '--include=dev', '--no-audit', '--no-fund', '--loglevel=error'],
    {
      stdio: ['ignore', 'ignore', 'pipe'],
      encoding: 'utf8',
      shell: process.platform === 'win32',
    },
  );
  if (npm.status !== 0) {
    console.error((npm.stderr ?? '').trim().split('\n').slice(0, 12).join('\n'));
    stop('The packages could not be installed: check the connection and run the command again.');
  }
}

/** All that a command runs has ended by then, in time for whoever gives `npm test` ten minutes. */
const LONGEST_MINUTES = 9;

const SIGNALS = ['SIGINT', 'SIGTERM', 'SIGHUP'];
const leave = () => process.exit(1);
const running = new Set();

/** Ends a program with everything that it has started: Jest's workers outlive it otherwise. */
function end(child) {
  try {
    if (process.platform === 'win32') child.kill();
    else process.kill(-child.pid, 'SIGKILL');
  } catch {
    // It has just ended by itself.
  }
}

process.on('exit', () => running.forEach(end));

/** Runs a program of node_modules; resolves to its exit code and everything that it printed. */
export function run(program, args, { env = {} } = {}) {
  return new Promise((resolve) => {
    const child = spawn(join(root, 'node_modules', '.bin', program), args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
      shell: process.platform === 'win32',
      // A group of its own, which ends as one.
      detached: process.platform !== 'win32',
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
    const timer = setTimeout(
      () => {
        output += `\n${program} had not ended after ${LONGEST_MINUTES} minutes and was stopped. What it said last stands above.`;
        end(child);
      },
      LONGEST_MINUTES * 60_000 - process.uptime() * 1000,
    );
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
