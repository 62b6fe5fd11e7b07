import { isStringNonEmpty } from '@/core/util/values';
import { keyValueStore } from '@/platform/keyValueStore';
import { createQueue } from '@/platform/queue';
import { tokenStore } from '@/platform/tokenStore/tokenStore';
import type { Credential } from '@/platform/tokenStore/types';

import { globalSession } from './globalSession';

/**
 * Changes to what is stored of the session run one after the other, in the order in which they were
 * asked for. Reading the token waits for them: the requests that follow a sign-in are sent while its
 * token is still on the way into the store. The "lists" of `storedList` wait for each other alone.
 */
export const storedChanges = createQueue();

/** For changes of the token and the record of who is signed in. */
export const inTurn = <Result>(change: () => Promise<Result>): Promise<Result> =>
  storedChanges.add(change, ['user']);

/**
 * What the store holds. Every request asks for it, and a device takes its time to unseal it. Whoever
 * signs in or out in another tab of a browser makes this one start anew.
 */
let known: Promise<Credential | null> | undefined;

function readCredential(): Promise<Credential | null> {
  if (known) return known;
  const reading = tokenStore.read();
  known = reading;
  reading.catch(() => {
    if (known === reading) known = undefined;
  });
  return reading;
}

/** The session token, or null when nobody is signed in. Rejects when the store can't be read. */
export async function getToken(): Promise<string | null> {
  // A request may be sent just before the line that stores its token.
  await Promise.resolve();
  await storedChanges.settled(['user']);
  return (await readCredential())?.token ?? null;
}

/** For use inside a change. Resolves to false when there is nothing to store or the device refuses. */
export async function writeToken(id: unknown, token: unknown): Promise<boolean> {
  if (!id || !isStringNonEmpty(token)) return false;
  const credential = { userId: String(id), token: String(token) };
  const isWritten = await tokenStore.write(credential);
  known = isWritten ? Promise.resolve(credential) : undefined;
  return isWritten;
}

/** For use inside a change. */
export async function clearToken(): Promise<boolean> {
  const isCleared = await tokenStore.clear();
  known = undefined;
  globalSession.isSessionActive = false;
  return isCleared;
}

/** For tests: a sign-in stores more in the same turn. */
export const storeToken = (id: unknown, token: unknown): Promise<boolean> =>
  inTurn(() => writeToken(id, token));

export const removeToken = (): Promise<boolean> => inTurn(clearToken);

/** Empties the key-value store and removes the token, whichever of the two fails. */
export async function forgetStoredSession(): Promise<void> {
  const emptied = storedChanges.add(keyValueStore.clear, ['user', 'lists']);
  const removed = removeToken();
  // What is left behind is cleaned up at the next start: a token without a user record is removed,
  // and a record without a token counts for nothing.
  await Promise.allSettled([emptied, removed]);
}

/**
 * Whether somebody is signed in; not when the token can't be read. Older versions left the words
 * "null" and "undefined" as tokens.
 */
export async function isUserSessionActive(): Promise<boolean> {
  const token = await getToken().catch(() => null);
  const active = isStringNonEmpty(token) && token !== 'undefined' && token !== 'null';
  globalSession.isSessionActive = active;
  return active;
}
