/*
 * Answers "free" without a question outside Android and from API level 33 on; below that, the
 * storage permission decides.
 */
import { PermissionsAndroid, Platform } from 'react-native';

import type { AskForDownloads } from './pdfTypes';

/** Since then nobody needs to be asked. */
const ANDROID_13 = 33;

export const askForDownloads: AskForDownloads = async () => {
  if (Platform.OS !== 'android' || Platform.Version >= ANDROID_13) return 'free';
  const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
  const answer = await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE);
  // Whatever isn't GRANTED counts as refused, "never ask again" included.
  return answer === PermissionsAndroid.RESULTS.GRANTED ? 'allowed' : 'refused';
};
