import { apiEndpoints } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { sessionNumber } from '@/core/session/sessionEnd';
import { SESSION_NAME } from '@/core/session/storedRecords';
import type { Id } from '@/core/store/types';
import { keyValueStore } from '@/platform/keyValueStore';

/** What somebody has scrolled past, until the backend knows: it then shows them other posts. */
const KEY = SESSION_NAME.VIEW_POST_DATA;

async function stored(): Promise<Id[]> {
  try {
    const ids: unknown = JSON.parse((await keyValueStore.get(KEY)) ?? '[]');
    return Array.isArray(ids) ? ids : [];
  } catch {
    return [];
  }
}

let lastChange = Promise.resolve();

/** One after another: each change builds on what the one before has written. */
function change(update: (ids: Id[]) => Id[]): Promise<void> {
  const session = sessionNumber();
  lastChange = lastChange
    .then(async () => {
      const ids = update(await stored());
      if (session !== sessionNumber()) return;
      if (ids.length > 0) await keyValueStore.set(KEY, JSON.stringify(ids));
      else await keyValueStore.remove(KEY);
    })
    // A device that refuses costs the feed some freshness.
    .catch(() => undefined);
  return lastChange;
}

export const recordViewedPosts = (ids: readonly Id[]): Promise<void> =>
  change((before) => [...new Set([...ids, ...before])]);

/** Tells the backend. What can't be told now, or is seen meanwhile, stays for the next time. */
export async function reportViewedPosts(): Promise<void> {
  await lastChange;
  const told = await stored();
  if (told.length === 0) return;
  const { status, data } = await requestCall(apiEndpoints.BULK_VIEW_POST_UPDATE, {
    post_ids: told,
  });
  if (status && data) await change((ids) => ids.filter((id) => !told.includes(id)));
}
