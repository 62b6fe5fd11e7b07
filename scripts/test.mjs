/** `npm test`: everything that must hold, side by side where it can be. Ends with "N passed, N failed". */
import { spawnSync } from 'node:child_process';
import {
  copyFileSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { build, describeSizes, tooHeavy } from './build.mjs';
import { findChromium } from './findChromium.mjs';
import { endAfter, root, run, setUp } from './setup.mjs';

// In time for whoever gives it ten minutes.
endAfter(9);
await setUp();

const results = [];
const started = Date.now();

/** Notes how a step ended and, for a failed one, why. */
function report(name, { passed, failed, output }) {
  results.push({ passed, failed });
  const seconds = Math.round((Date.now() - started) / 1000);
  console.log(
    `${failed ? '✗' : '✓'} ${name}${passed + failed > 1 ? ` (${passed} of ${passed + failed})` : ''}, after ${seconds} s`,
  );
  if (failed) console.log(`${output.trim()}\n`);
}

/** A step that either holds or doesn't. */
async function check(name, program, args, options) {
  const { code, output } = await run(program, args, options);
  report(name, { passed: code === 0 ? 1 : 0, failed: code === 0 ? 0 : 1, output });
}

const reports = join(root, '.cache', 'reports');
rmSync(reports, { recursive: true, force: true });
mkdirSync(reports, { recursive: true });

async function unitTests() {
  const file = join(reports, 'jest.json');
  const { code, output } = await run('jest', [
    '--json',
    `--outputFile=${file}`,
    '--maxWorkers=50%',
  ]);
  const counts = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
  // A file that doesn't even load counts as a failure, though none of its tests ran.
  const failed = (counts.numFailedTests ?? 0) + (counts.numRuntimeErrorTestSuites ?? 0);
  report('unit and component tests', {
    passed: counts.numPassedTests ?? 0,
    failed: failed || (code === 0 ? 0 : 1),
    output: output.replace(/^\{.*$/m, ''),
  });
}

/** On a bare machine whose package manager has one, it is installed. */
function provideChromium() {
  const found = findChromium();
  if (found || process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return found;
  console.log('Installing Chromium …');
  spawnSync('apt-get', ['update'], { stdio: 'ignore' });
  spawnSync('apt-get', ['install', '-y', 'chromium'], { stdio: 'ignore' });
  return findChromium();
}

async function journeys() {
  const chromium = provideChromium();
  if (!chromium) {
    const output =
      'Please install Chromium (or name a Chrome in CHROMIUM_PATH) for the browser journeys.';
    return report('browser journeys', { passed: 0, failed: 1, output });
  }
  const sizes = await build();
  const complaint = tooHeavy(sizes);
  report(`size: ${describeSizes(sizes)}`, {
    passed: complaint ? 0 : 1,
    failed: complaint ? 1 : 0,
    output: complaint ?? '',
  });

  const file = join(reports, 'journeys.json');
  const { code, output } = await run('playwright', ['test', '--reporter=list,json'], {
    env: { CHROMIUM_PATH: chromium, PLAYWRIGHT_JSON_OUTPUT_NAME: file },
  });
  const {
    expected = 0,
    unexpected = 0,
    flaky = 0,
  } = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).stats : {};
  report('browser journeys', {
    passed: expected + flaky,
    failed: unexpected || (code === 0 ? 0 : 1),
    output,
  });
}

/** With the keys of all services that can be built in without a change of their packages. */
const SERVICES = {
  GOOGLE_MAPS_KEY: 'key',
  CLEVERTAP_ACCOUNT_ID: 'key',
  SINGULAR_KEY: 'key',
  SINGULAR_LINK_DOMAIN: 'links.example',
  ORDERING_WEB_URL: 'https://food.example',
  GOOGLE_SERVICES_JSON: 'package.json',
  GOOGLE_SERVICES_PLIST: 'firebase.plist',
};

/** Much is written into generated code beside lines that another version of the packages may not have. */
async function nativeProjects() {
  const folder = mkdtempSync(join(tmpdir(), 'morsle-projects-'));
  for (const file of ['app.config.ts', 'package.json'])
    copyFileSync(join(root, file), join(folder, file));
  for (const name of ['assets', 'src', 'node_modules'])
    symlinkSync(join(root, name), join(folder, name), 'junction');
  writeFileSync(join(folder, 'firebase.plist'), '<plist><dict/></plist>');
  await check('Android and iOS projects', 'expo', ['prebuild', folder, '--no-install'], {
    env: SERVICES,
  });
  rmSync(folder, { recursive: true });
}

const phones = join(tmpdir(), `morsle-phones-${process.pid}`);

await Promise.all([
  check('types on phones', 'tsc', ['--noEmit', '-p', 'tsconfig.json']),
  check('types in the browser', 'tsc', ['--noEmit', '-p', 'tsconfig.web.json']),
  check('lint', 'eslint', [
    '.',
    '--max-warnings',
    '0',
    '--cache',
    '--cache-location',
    '.cache/eslint',
  ]),
  check('no circles of imports', 'depcruise', ['src', 'sandbox', 'e2e', 'index.ts']),
  check('formatting', 'prettier', ['--check', '--log-level', 'warn', '.']),
  nativeProjects(),
  unitTests(),
  journeys().then(() =>
    // With the bytecode: it shows what the phones' engine refuses.
    check('Android and iOS bundles', 'expo', [
      'export',
      '--platform',
      'android',
      '--platform',
      'ios',
      '--no-minify',
      '--output-dir',
      phones,
    ]),
  ),
]);
rmSync(phones, { recursive: true, force: true });

const total = (key) => results.reduce((sum, result) => sum + result[key], 0);
console.log(`\n${total('passed')} passed, ${total('failed')} failed`);
process.exit(total('failed') > 0 ? 1 : 0);
