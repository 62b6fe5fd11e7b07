/*
 * Offers the browser the same calls without loading the package: those that send something go to
 * the recorder under their own names, and the listeners are never called.
 */
import { callsTo } from './recorder';
import type { CleverTap } from './types';

const call = callsTo('CleverTap');

export const cleverTap: CleverTap = {
  recordEvent: call('recordEvent'),
  recordChargedEvent: call('recordChargedEvent'),
  onUserLogin: call('onUserLogin'),
  profileSet: call('profileSet'),
  profileAddMultiValueForKey: call('profileAddMultiValueForKey'),
  profileAddMultiValuesForKey: call('profileAddMultiValuesForKey'),
  setLocation: call('setLocation'),
  // A fixed answer, so that code waiting for an id can go on.
  getCleverTapID: async () => 'browser',
  setFCMPushToken: call('setFCMPushToken'),
  createNotificationChannel: call('createNotificationChannel'),
  // A browser gets no notifications.
  onPushClicked: () => undefined,
  onDisplayUnits: () => undefined,
};
