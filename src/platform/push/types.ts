/**
 * The device's address for push messages: for the backend, or as the system itself has it. Empty where
 * there is none, where notifications are refused, and where nobody answers in time: it never rejects and
 * never hangs.
 */
export type FetchPushToken = () => Promise<string>;

/** "refusedBefore": the system doesn't ask again, and only its settings can change the answer. */
export type PushAnswer = 'allowed' | 'refused' | 'refusedBefore';

interface ShownNotification {
  title?: string | number;
  message?: string | number;
  /** The address of a picture. Android shows it beside the text, and large once somebody opens it up. */
  picture?: string;
  /** Comes back when the person opens the notification. */
  data: Record<string, unknown>;
  /** Android shows each notification on a channel, which people can silence. */
  channelId: string;
}

export interface Channel {
  id: string;
  name: string;
  description: string;
}

/** Payloads are as their sender made them: `{ data, notification }`, on iPhones `{ data: { aps } }`. */
export interface PushMessages {
  /** Hears of what arrives while the app is in front. The system shows nothing of it then. */
  onMessage(listener: (payload: object) => void): void;
  /** Hears of what the person opens, each once, also of the notification that started the app. */
  onOpened(listener: (payload: object) => void): void;
  show(notification: ShownNotification): void;
  /** Takes all that still show off the device. */
  dismissAll(): void;
  /** Loud ones that pop up. What exists already stays as the person has set it. */
  createChannels(channels: readonly Channel[]): void;
}
