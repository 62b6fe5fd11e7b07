import { keyValueStore } from '@/platform/keyValueStore';

const PLAYED_KEY = 'gamePlayedDate';

let launchedAt: Date | undefined;

/** One game a day, by the calendar of the device. */
export const GameManager = {
  launched(): void {
    launchedAt = new Date();
  },
  async canPlay(): Promise<boolean> {
    const played = await keyValueStore.get(PLAYED_KEY).catch(() => null);
    return !played || new Date(played).toDateString() !== new Date().toDateString();
  },
  /**
   * A game was finished. One that ran past midnight is that of the evening before: it takes nobody's new
   * one. If that can't be noted, another may follow.
   */
  async playedToday(): Promise<void> {
    const day = launchedAt ?? new Date();
    await keyValueStore.set(PLAYED_KEY, day.toISOString()).catch(() => undefined);
  },
};
