import { config, isSandbox } from '../config';
import { firstScreenShown } from './firstScreen';

/**
 * Stands in for the outside services where their packages don't run: each call goes, in order, to
 * the sandbox, which keeps the list at `services/calls`. Tests and curious people read it there.
 */
export interface ServiceCall {
  service: string;
  call: string;
  args: unknown[];
}

/** A page that closes may still send 64 kB. A character takes up to three bytes. */
const KEEPALIVE_LIMIT = 20_000;

/** Calls of one moment travel together: a list that scrolls has a lot to tell. */
const PAUSE_MS = 500;

let waiting: ServiceCall[] = [];
let sending = false;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Delivers what waits. Nobody but the closing page and tests is in such a hurry. */
export async function sendCalls(): Promise<void> {
  clearTimeout(timer);
  timer = undefined;
  if (sending) return;
  sending = true;
  while (waiting.length > 0) {
    const calls = waiting;
    waiting = [];
    try {
      const body = JSON.stringify(calls);
      await fetch(`${config.BASE_URL}services/calls`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body,
        keepalive: body.length < KEEPALIVE_LIMIT,
      });
    } catch {
      // Analytics never disturb the app: what can't be delivered is lost.
    }
  }
  sending = false;
}

function recordCall(service: string, call: string, ...args: unknown[]): void {
  if (!isSandbox()) return;
  waiting.push({ service, call, args });
  void firstScreenShown.then(() => {
    timer ??= setTimeout(sendCalls, PAUSE_MS);
  });
}

globalThis.addEventListener?.('pagehide', () => void sendCalls());

/** The functions of one service, each of which leaves its call in the list. */
export const callsTo =
  (service: string) =>
  (call: string) =>
  (...args: unknown[]): void =>
    recordCall(service, call, ...args);
