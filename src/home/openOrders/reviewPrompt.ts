import { combinedEvents } from '@/core/analytics/combinedEvents';
import { appReview } from '@/platform/appReview/appReview';
import { keyValueStore } from '@/platform/keyValueStore';
import { cleverTap } from '@/platform/services/cleverTap';

const GIVEN = 'reviewGiven';
const LAST_TIME = 'lastReviewDate';
const PAUSE_MS = 120 * 24 * 60 * 60_000;

/** The engagement service can take the question back: {app_rating: "false"} in its first unit. */
function isWanted(payload: unknown): boolean {
  const { displayUnits } = (payload ?? {}) as {
    displayUnits?: { custom_kv?: { app_rating?: string } }[];
  };
  try {
    return Boolean(JSON.parse(displayUnits?.[0]?.custom_kv?.app_rating || '{}'));
  } catch {
    return false;
  }
}

const report = (popUpTriggered: boolean, message: string) =>
  void combinedEvents('in_app_review', { popUpTriggered, message });

async function ask(): Promise<void> {
  if (!(await appReview.isAvailable())) {
    return report(false, 'In-app review is not available on this device!');
  }
  try {
    await appReview.ask();
  } catch {
    return report(false, 'Issue with triggering popup!');
  }
  await keyValueStore.set(GIVEN, 'true');
  report(true, 'Review submitted successfully.');
}

let isAsking = false;

/** Asks for a review in the store, unless one was given or the last attempt is too recent. */
async function askForReview(payload: unknown): Promise<void> {
  if (isAsking || !isWanted(payload)) return;
  isAsking = true;
  try {
    const now = Date.now();
    if ((await keyValueStore.get(GIVEN)) === 'true') return;
    if (now - Number(await keyValueStore.get(LAST_TIME)) < PAUSE_MS) return;
    await ask();
    await keyValueStore.set(LAST_TIME, String(now));
  } catch (error) {
    report(false, `An error occurred: ${(error as Error).message}`);
  } finally {
    isAsking = false;
  }
}

let isWatching = false;

/** From the first call on, for the rest of the run, the engagement service tells when to ask. */
export function watchForReviewTime(): void {
  if (isWatching) return;
  isWatching = true;
  cleverTap.onDisplayUnits((payload) => void askForReview(payload));
}
