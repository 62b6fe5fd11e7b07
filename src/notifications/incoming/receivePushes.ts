import { Platform } from 'react-native';

import { CTCreateNotificationChannel } from '@/core/analytics/notificationChannels';
import { anyRecord } from '@/core/net/records';
import { fetchDeviceToken } from '@/core/session/fetchDeviceToken';
import { onSessionEnd } from '@/core/session/sessionEnd';
import { syncNotificationCount } from '@/core/session/syncNotificationCount';
import { eventBus } from '@/core/util/eventBus';
import { fetchSystemToken } from '@/platform/push/pushToken';
import type { PushMessages } from '@/platform/push/types';
import { cleverTap } from '@/platform/services/cleverTap';
import { singular } from '@/platform/services/singular';

import { createNotificationChannels, DEFAULT_CHANNEL } from './createNotificationChannels';
import { handleFirebaseNotificationRedirection } from './handleFirebaseNotificationRedirection';
import { parseRemoteNotification } from './parseRemoteNotification';

const isAndroid = () => Platform.OS === 'android';

/** Tells everybody the device's address for push messages; an empty one when it has none. */
async function announceToken(): Promise<void> {
  eventBus.emit('TokenUpdate', await fetchDeviceToken());
  const systemToken = await fetchSystemToken();
  if (!systemToken) return;
  singular.setUninstallToken(systemToken);
  if (isAndroid()) cleverTap.setFCMPushToken(systemToken);
  CTCreateNotificationChannel();
}

/** The system shows nothing while the app is in front, so the app does. */
function presentLocalNotification(push: PushMessages, payload: object): void {
  const {
    title,
    message,
    channelId = DEFAULT_CHANNEL,
    image,
    userInfo,
  } = parseRemoteNotification(payload);
  // What has no words is meant for the app alone.
  if (title === undefined && message === undefined) return;
  // As text its lists get through, too.
  const data = { notification_info: JSON.stringify(userInfo) };
  push.show({ title, message, channelId, data, picture: isAndroid() ? image : undefined });
}

/** The engagement service shows its own messages on Android. */
const isShownByService = (payload: object): boolean =>
  isAndroid() && anyRecord(anyRecord(payload)?.data)?.wzrk_pn === 'true';

let isReceiving = false;

/** From now on messages show, and lead somewhere when they are opened. Once is enough for a run. */
export function receivePushes(push: PushMessages): void {
  if (isReceiving) return;
  isReceiving = true;
  push.onOpened(handleFirebaseNotificationRedirection);
  if (isAndroid()) cleverTap.onPushClicked(handleFirebaseNotificationRedirection);
  void announceToken();
  push.onMessage((payload) => {
    void syncNotificationCount();
    if (!isShownByService(payload)) presentLocalNotification(push, payload);
  });
  // What still shows was meant for who has signed out.
  onSessionEnd(() => push.dismissAll());
  createNotificationChannels(push);
}
