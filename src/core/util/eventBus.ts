import type { Id } from '@/core/store/types';

import { createChannel, type Channel } from './channel';

export interface SaveRestaurantEvent {
  merchantId: Id;
  is_saved: boolean | number;
  /** The post in which the restaurant was saved, if any. */
  postId?: Id | null;
  type?: string | null;
}

export interface UnsaveRestaurantEvent {
  data: { id: Id; is_saved: boolean | number }[];
}

/** The restaurant that was compared, with the score that came out. */
export interface GameCompletionEvent {
  id: Id;
  score?: number | null;
  [merchantField: string]: unknown;
}

/** One-shot signals between screens, by name: the values of `EVENT_KEYS`, and two of the device. */
export interface BusEvents {
  /** The id of the reviewed visit. */
  orderReviewSubmitted: Id;
  saveRestaurant: SaveRestaurantEvent;
  /** Whether the backend has a save, or its removal, that was told before. */
  saveSettled: boolean;
  unsaveRestaurant: UnsaveRestaurantEvent;
  gameCompletion: GameCompletionEvent;
  /** The slug of a post, question or list that the person just made. */
  postCreated: string;
  /** The address of a link that opened the app. */
  singularDeepLink: string;
  /** The device's address for push messages. */
  TokenUpdate: string;
}

const channels = new Map<keyof BusEvents, Channel<never>>();

function channelOf<Name extends keyof BusEvents>(name: Name): Channel<BusEvents[Name]> {
  const known = channels.get(name) as Channel<BusEvents[Name]> | undefined;
  if (known) return known;
  const channel = createChannel<BusEvents[Name]>();
  channels.set(name, channel as Channel<never>);
  return channel;
}

export const eventBus = {
  emit: <Name extends keyof BusEvents>(name: Name, payload: BusEvents[Name]): void =>
    channelOf(name).send(payload),
  /** Returns what ends the subscription: `useEffect(() => eventBus.on(EVENT_KEYS…, …), [])`. */
  on: <Name extends keyof BusEvents>(
    name: Name,
    listener: (payload: BusEvents[Name]) => void,
  ): (() => void) => channelOf(name).listen(listener),
};
