import { keyValueStore } from '@/platform/keyValueStore';

const NUDGES = 'nudgeViewCount';
const SHARED = 'shareClicked';
/** So many people see on posts of others before they are left in peace. */
const ENOUGH = 3;

/**
 * Whether the person may still need to be told that posts can be shared. It is read before most pages
 * open: an invitation that came later would push away what is being read.
 */
let isWanted: boolean | undefined;

async function readNudges() {
  const seen = parseInt((await keyValueStore.get(NUDGES)) || '0', 10) || 0;
  const isNew = seen < ENOUGH && (await keyValueStore.get(SHARED)) !== 'true';
  isWanted = isNew;
  return { seen, isNew };
}
readNudges().catch(() => {});

/** Undefined while nobody knows. */
export const isNudgeWanted = (): boolean | undefined => isWanted;

/** Call it when the page of a post, question or list opens the share sheet: the person knows how it goes. */
export function rememberShare(): Promise<void> {
  isWanted = false;
  return keyValueStore.set(SHARED, 'true');
}

/** Counts a nudge, and tells whether it was wanted. */
export async function countNudge(): Promise<boolean> {
  const { seen, isNew } = await readNudges();
  isWanted = isNew && seen + 1 < ENOUGH;
  await keyValueStore.set(NUDGES, String(seen + 1));
  return isNew;
}
