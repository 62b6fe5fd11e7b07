import { keyValueStore } from '@/platform/keyValueStore';

import { SESSION_NAME } from './storedRecords';
import { storedChanges } from './tokenStorage';

const listIn = (text: string): unknown[] | null => {
  try {
    const value: unknown = JSON.parse(text);
    return Array.isArray(value) ? value : null;
  } catch {
    return null;
  }
};

/** Lists such as those of open carts grow together. Of all else, what was stored since is newer. */
function join(before: string, since: string | undefined): string {
  if (since === undefined) return before;
  const [earlier, later] = [listIn(before), listIn(since)];
  return earlier && later ? JSON.stringify([...earlier, ...later]) : since;
}

/**
 * Copies what is stored before it is emptied. What this returns puts it back: open carts, payments whose
 * end nobody knows, which hints were shown.
 */
export function keepStored(): () => void {
  const kept = storedChanges.add(keyValueStore.all, ['lists']);

  async function putBack(): Promise<void> {
    const present = new Map(await keyValueStore.all());
    for (const [key, text] of await kept) {
      if (key === SESSION_NAME.USER_INFO) continue;
      await keyValueStore.set(key, join(text, present.get(key)));
    }
  }
  // Without them it is like a first visit.
  kept.catch(() => undefined);
  return () => void storedChanges.add(putBack, ['lists']).catch(() => undefined);
}
