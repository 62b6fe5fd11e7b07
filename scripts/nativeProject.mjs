/** The project in `android/` or `ios/`, which `npm run android` and `npm run ios` build. */
import { existsSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';

import { fileStates } from './fileStates.mjs';
import { isDone, markDone, run, stop } from './setup.mjs';

const SERVICES = 'src/platform/services';

/** What the projects are made by. Any setting may change them that one of these names. */
const MAKERS = ['app.config.ts', `${SERVICES}/nativeSettings.js`, 'react-native.config.js'];

function stateOf(env) {
  const names = MAKERS.flatMap((file) => readFileSync(file, 'utf8').match(/\b[A-Z]+(_[A-Z]+)+\b/g));
  const given = (name) => env[`EXPO_PUBLIC_${name}`] || env[name];
  const settings = [...new Set(names)].filter(given).map((name) => `${name}=${given(name)}`);
  const files = [
    ...MAKERS,
    ...['GOOGLE_SERVICES_JSON', 'GOOGLE_SERVICES_PLIST'].map(given).filter(Boolean),
    ...readdirSync('src', { recursive: true })
      .filter((name) => name.endsWith('.kt'))
      .map((name) => join('src', name)),
    'assets/app',
    'assets/fonts',
    // New with each installation, which undoes what the projects need changed in packages.
    'node_modules/.package-lock.json',
  ];
  return `${settings.join('\n')}\n${fileStates(files)}`;
}

/**
 * Makes the project anew when something that it comes from has changed: `expo run` builds on with what
 * is there. Nobody else's project is touched.
 */
export async function renewNativeProject(platform, env) {
  const mark = join(platform, '.made-by-npm');
  const state = stateOf(env);
  if (isDone(mark, state)) return;
  if (existsSync(platform) && !existsSync(mark)) {
    stop(
      `This command makes its own project in ${platform}/, but somebody else's is there: move it away first, or build that one by hand.`,
    );
  }

  console.log(`Making the project in ${platform}/ …`);
  const remove = () => rmSync(platform, { recursive: true, force: true, maxRetries: 3 });
  remove();
  // Half of one, without the mark, would look like somebody else's.
  process.once('exit', remove);
  const { code, output } = await run('expo', ['prebuild', '--platform', platform, '--no-install'], {
    env,
  });
  if (code !== 0) {
    console.error(output);
    stop(`The project in ${platform}/ could not be made: the reason stands above.`);
  }
  markDone(mark, state);
  process.off('exit', remove);
}
