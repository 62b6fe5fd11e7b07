import { keyValueStore } from '@/platform/keyValueStore';
import { createQueue } from '@/platform/queue';

import { sessionNumber } from './sessionEnd';
import type { Reader } from '../net/records';

interface StoredList<Item> {
  /** With every change that was made by now. What can't be read counts as nothing. */
  read(): Promise<Item[]>;
  /**
   * Changes come one after the other, so that none writes over another. One that a sign-out has
   * overtaken is dropped, and so is one that returns the list as it was. Never rejects.
   */
  change(update: (items: Item[]) => Item[]): Promise<void>;
}

/** A short list that outlives the run, until somebody signs out. */
export function storedList<Item>(
  key: string,
  readItems: Reader<Item[] | undefined>,
): StoredList<Item> {
  const changes = createQueue();

  async function stored(): Promise<Item[]> {
    try {
      return readItems(JSON.parse((await keyValueStore.get(key)) ?? '[]')) ?? [];
    } catch {
      return [];
    }
  }

  async function write(update: (items: Item[]) => Item[], session: number): Promise<void> {
    const before = await stored();
    const items = update(before);
    if (items !== before && session === sessionNumber())
      await keyValueStore.set(key, JSON.stringify(items));
  }

  return {
    async read() {
      await changes.settled();
      return stored();
    },
    async change(update) {
      const session = sessionNumber();
      await changes.add(() => write(update, session)).catch(() => undefined);
    },
  };
}
