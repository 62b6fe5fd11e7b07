import { LogBox } from 'react-native';
import { enableScreens } from 'react-native-screens';

import { followSession } from '@/core/session/followSession';
import { checkAndPurgeSecretsFromAsyncStorage } from '@/core/session/migration';
import { installFonts } from '@/platform/fonts/fonts';

import { keepOrder } from './keepOrder';

/** Runs before anything is drawn, so nothing here may wait. */
export function prepareRun(): void {
  void checkAndPurgeSecretsFromAsyncStorage();
  followSession();
  keepOrder();
  installFonts();
  // Phones do so anyway; a browser would go on drawing the tabs that nobody sees.
  enableScreens();
  LogBox.ignoreAllLogs();
  silenceConsole();
}

/** Packages write what they handle, card details included, to the console, which others can read. */
function silenceConsole(): void {
  if (__DEV__) return;
  const nothing = () => undefined;
  Object.assign(console, { log: nothing, error: nothing, warn: nothing });
}
