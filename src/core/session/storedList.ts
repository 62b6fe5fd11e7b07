import { keyValueStore } from '@/platform/keyValueStore';

import type { Reader } from '../net/records';
import { storedChanges } from './tokenStorage';

interface StoredList<Item> {
  /** With every change that was made by now. What can't be read counts as nothing. */
  read(): Promise<Item[]>;
  /**
   * Changes come one after the other, so that none writes over another. One that returns the list as it
   * was is dropped. Never rejects.
   */
  change(update: (items: Item[]) => Item[]): Promise<void>;
}

/**
 * A short list that outlives the run, until somebody signs out. After a refused token the same person
 * finds it again.
 */
export function storedList<Item>(
  key: string,
  readItems: Reader<Item[] | undefined>,
): StoredList<Item> {
  async function stored(): Promise<Item[]> {
    try {
      return readItems(JSON.parse((await keyValueStore.get(key)) ?? '[]')) ?? [];
    } catch {
      return [];
    }
  }

  async function write(update: (items: Item[]) => Item[]): Promise<void> {
    const before = await stored();
    const items = update(before);
    if (items !== before) await keyValueStore.set(key, JSON.stringify(items));
  }

  return {
    async read() {
      await storedChanges.settled(['lists']);
      return stored();
    },
    change: (update) => storedChanges.add(() => write(update), ['lists']).catch(() => undefined),
  };
}
