import { keyValueStore } from '@/platform/keyValueStore';

const NUDGES = 'nudgeViewCount';
const SHARED = 'shareClicked';
/** So many people see on posts of others before they are left in peace. */
const ENOUGH = 3;

/** Call it when the page of a post, question or list opens the share sheet: the person knows how it goes. */
export const rememberShare = (): Promise<void> => keyValueStore.set(SHARED, 'true');

/** Counts a nudge, and tells whether the person may still need it. */
export async function countNudge(): Promise<{ isNew: boolean }> {
  const seen = parseInt((await keyValueStore.get(NUDGES)) || '0', 10) || 0;
  const hasShared = (await keyValueStore.get(SHARED)) === 'true';
  await keyValueStore.set(NUDGES, String(seen + 1));
  return { isNew: seen < ENOUGH && !hasShared };
}
