import type * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

import type { PushMessages } from './types';

/** Phones without their maker's push service fail here, and simply get no messages. */
const withPackage = (use: (client: typeof Notifications) => unknown): void =>
  void import('expo-notifications').then(use).catch(() => undefined);

const pushOf = ({ request: { trigger } }: Notifications.Notification) =>
  trigger && 'type' in trigger && trigger.type === 'push' ? trigger : null;

function payloadOf(notification: Notifications.Notification): object {
  const { title, body, data } = notification.request.content;
  const push = pushOf(notification);
  const remote = push?.remoteMessage;
  // Of what Android has shown by itself, only the data comes back: the app's name stands for the words.
  const isWordless = push && !remote && !push.payload && !title && !body;
  return {
    title: isWordless ? 'Morsle' : title,
    message: body,
    data: push?.payload ?? remote?.data ?? data,
    notification: remote?.notification,
  };
}

const shown = {
  shouldShowBanner: true,
  shouldShowList: true,
  shouldPlaySound: true,
  shouldSetBadge: false,
};
const hidden = { ...shown, shouldShowBanner: false, shouldShowList: false, shouldPlaySound: false };

export const pushMessages: PushMessages | null = {
  onMessage: (listener) =>
    withPackage(({ addNotificationReceivedListener, setNotificationHandler }) => {
      // Android asks nobody how to show a message without a part of its own for the system.
      addNotificationReceivedListener((notification) => {
        if (pushOf(notification)?.remoteMessage?.notification === null) {
          listener(payloadOf(notification));
        }
      });
      setNotificationHandler({
        handleNotification: async (notification) => {
          // What the app shows itself passes here, too.
          if (!pushOf(notification)) return shown;
          listener(payloadOf(notification));
          return hidden;
        },
      });
    }),

  onOpened: (listener) =>
    withPackage((client) => {
      let last: string | undefined;
      const open = ({ notification }: Notifications.NotificationResponse) => {
        client.clearLastNotificationResponse();
        // What started the app can be reported on both ways.
        const opened = `${notification.request.identifier} ${notification.date}`;
        if (opened !== last) listener(payloadOf(notification));
        last = opened;
      };
      client.addNotificationResponseReceivedListener(open);
      const earlier = client.getLastNotificationResponse();
      if (earlier) open(earlier);
    }),

  show: ({ title, message, picture, data, channelId }) =>
    withPackage(({ scheduleNotificationAsync }) =>
      scheduleNotificationAsync({
        content: {
          title: title?.toString(),
          body: message?.toString(),
          // `PictureService.kt` looks for it there.
          data: picture ? { ...data, picture } : data,
        },
        trigger: { channelId },
      }),
    ),

  dismissAll: () =>
    withPackage(({ dismissAllNotificationsAsync }) => dismissAllNotificationsAsync()),

  createChannels: (channels) =>
    withPackage(async ({ AndroidImportance, setNotificationChannelAsync }) => {
      if (Platform.OS !== 'android') return;
      for (const { id, ...channel } of channels) {
        await setNotificationChannelAsync(id, {
          ...channel,
          importance: AndroidImportance.HIGH,
          sound: 'default',
          enableVibrate: true,
        });
      }
    }),
};
