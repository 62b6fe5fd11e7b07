import { keyValueStore } from '@/platform/keyValueStore';

const PLAYED_KEY = 'gamePlayedDate';

/** One game a day, by the calendar of the device. */
export const GameManager = {
  async canPlay(): Promise<boolean> {
    const played = await keyValueStore.get(PLAYED_KEY).catch(() => null);
    return !played || new Date(played).toDateString() !== new Date().toDateString();
  },
  /** A game was finished. If that can't be noted, another may follow. */
  async playedToday(): Promise<void> {
    await keyValueStore.set(PLAYED_KEY, new Date().toISOString()).catch(() => undefined);
  },
};
