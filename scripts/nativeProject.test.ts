/*
 * Runs copies of the project's scripts in a temporary checkout and checks when they make the
 * `android` folder anew. Each call of `isMadeAnew` starts a fresh Node process with its own
 * environment and reads the outcome from a marker file. The checkout keeps its state between
 * calls, so the order of the expectations matters: the second test starts from the project the
 * first one left behind.
 */
import { spawnSync } from 'node:child_process';
import { cpSync, existsSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';

/** In place of the package that makes projects. A test may have it break down halfway. */
const EXPO = `require('node:fs').mkdirSync('android');
process.exitCode = Number(process.env.BREAKS ?? 0);
`;

const FILES = {
  'app.config.ts': "given('GOOGLE_MAPS_KEY'); given('GOOGLE_SERVICES_JSON')",
  'react-native.config.js': "'MIX_PANEL_KEY'",
  'firebase.json': '{}',
  'src/platform/services/nativeSettings.js': "given('CLEVERTAP_TOKEN')",
  'src/platform/services/PushService.kt': 'class PushService',
  'node_modules/expo/bin/cli': EXPO,
  'node_modules/.package-lock.json': '{}',
};

/**
 * The blank in the folder's name puts one into all paths of the checkout, so a script that splits
 * paths at blanks fails here.
 */
const checkout = mkdtempSync(join(tmpdir(), 'native project '));
const write = (path: string, text: string) => {
  mkdirSync(dirname(join(checkout, path)), { recursive: true });
  writeFileSync(join(checkout, path), text);
};

beforeAll(() => {
  for (const [path, text] of Object.entries(FILES)) write(path, text);
  for (const name of ['setup', 'fileStates', 'nativeProject'])
    cpSync(join(__dirname, `${name}.mjs`), join(checkout, `scripts/${name}.mjs`));
});
afterAll(() => rmSync(checkout, { recursive: true }));

/** Whether the project was made anew: what somebody has put into it is gone then. */
function isMadeAnew(env: Record<string, string> = {}) {
  // On the first call there is no folder and so no marker, which counts as made anew once the
  // script succeeds.
  const left = join(checkout, 'android/left');
  if (existsSync(dirname(left))) writeFileSync(left, '');
  const call =
    "import('./scripts/nativeProject.mjs').then((it) => it.renewNativeProject('android', process.env))";
  const { status } = spawnSync(process.execPath, ['-e', call], {
    cwd: checkout,
    env: { ...process.env, ...env },
  });
  return status === 0 ? !existsSync(left) : 'stopped';
}

test('the project is made anew when what it comes from has changed, and only then', () => {
  expect(isMadeAnew()).toBe(true);
  expect(isMadeAnew()).toBe(false);

  // Variables are not carried over: each round sets one and drops the one before.
  for (const name of ['GOOGLE_MAPS_KEY', 'EXPO_PUBLIC_MIX_PANEL_KEY', 'CLEVERTAP_TOKEN']) {
    expect([name, isMadeAnew({ [name]: 'given' })]).toEqual([name, true]);
  }

  const firebase = { GOOGLE_SERVICES_JSON: 'firebase.json' };
  expect(isMadeAnew(firebase)).toBe(true);
  expect(isMadeAnew({ ...firebase, BASE_URL: 'http://192.168.1.20:4900/' })).toBe(false);
  const sources = ['firebase.json', 'src/platform/services/PushService.kt', 'assets/app/icon.png'];
  // The icon does not exist until this loop writes it, so a file that is added must count like one
  // that is edited.
  for (const path of [...sources, 'node_modules/.package-lock.json']) {
    write(path, 'changed');
    expect([path, isMadeAnew(firebase)]).toEqual([path, true]);
  }
});

test('half a project is removed, and somebody else’s is left alone', () => {
  // The new key forces a renewal, and BREAKS lets the command create the folder before it exits
  // with 1.
  expect(isMadeAnew({ GOOGLE_MAPS_KEY: 'other', BREAKS: '1' })).toBe('stopped');
  expect(existsSync(join(checkout, 'android'))).toBe(false);

  write('android/build.gradle', 'their own');
  expect(isMadeAnew()).toBe('stopped');
  expect(existsSync(join(checkout, 'android/build.gradle'))).toBe(true);
});
