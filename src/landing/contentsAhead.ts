import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { activePoint } from '@/core/session/activePoint';
import { onSessionEnd } from '@/core/session/sessionEnd';

/** As the backend sends them: their reader comes with the hub's code. */
const askForContents = (signal?: AbortSignal) =>
  getRequestCall(apiEndpoints.LANDING_PAGE_CONTENTS, activePoint(), 'v2/', { signal });

/** What was asked for longer ago is old. */
const FRESH_MS = 10_000;

let ahead: { for: string; until: number; reply: ReturnType<typeof askForContents> } | null = null;
onSessionEnd(() => {
  ahead = null;
});

const here = () => JSON.stringify(activePoint());

/**
 * Asks for the hub's contents before its code is there, while the app still finds out who uses it: they come
 * a whole round of the backend sooner.
 */
export function askAhead(): void {
  ahead = { for: here(), until: Date.now() + FRESH_MS, reply: askForContents() };
}

/** The hub's contents: those that were asked for ahead, once, or new ones. */
export async function fetchContents(signal: AbortSignal): Promise<unknown> {
  const early = ahead;
  ahead = null;
  const isWanted = early !== null && early.for === here() && Date.now() < early.until;
  const known = isWanted ? (await early.reply).data : null;
  return known ?? (await askForContents(signal)).data;
}
