/*
 * Declares the Android notification channels and hands them over in one call.
 */
import type { Channel, PushMessages } from '@/platform/push/types';

/**
 * Android keeps a person's choices, such as silence, by channel id. Another id makes another
 * channel, without those choices.
 */
export const DEFAULT_CHANNEL = 'MorsleHub_Notification_Channel';

/**
 * The ids are what a notification has to name to land in a channel, while name and description are
 * the texts people see, so those can be reworded without losing settings.
 */
const notificationChannels: readonly Channel[] = [
  {
    id: DEFAULT_CHANNEL,
    name: 'Morsle Hub Channel',
    description: 'A channel to categorise your notifications',
  },
  {
    id: 'Morsle_social',
    name: 'Morsle social',
    description: 'A channel to morsle_social notifications',
  },
  {
    id: 'Important_Updates',
    name: 'Important Updates',
    description: 'A channel to share important updates',
  },
  { id: 'Order_Updates', name: 'Order Updates', description: 'A channel to share order updates' },
  {
    id: 'Social_Activity',
    name: 'Social Activity',
    description: 'A channel to get social activity',
  },
  {
    id: 'Promotional_Offers',
    name: 'Promotional Offers',
    description: 'A channel to get promotional offers',
  },
  { id: 'Food_Discovery', name: 'Food Discovery', description: 'A channel to food discovery' },
];

/** People find these in Android's settings of the app. */
export const createNotificationChannels = (push: PushMessages): void =>
  push.createChannels(notificationChannels);
