import { sameId } from '@/core/sameId';
import type { Id } from '@/core/store/types';
import { createChannel } from '@/core/util/channel';

/**
 * Who used the app last in this run. A refused token takes their key, but they are mostly still there and
 * sign in again: until they log out, or somebody else signs in, memory keeps what it shows of them.
 */
let last: Id | undefined;
let isAway = false;
const cleaners = new Set<() => void>();

/**
 * Whether their token was refused and they haven't signed in again. What a guest is told meanwhile says
 * nothing about them.
 */
export const isPersonAway = (): boolean => isAway;

/** For what memory shows of a person: called when they log out, and when somebody else signs in. */
export function onPersonLeft(forget: () => void): () => void {
  cleaners.add(forget);
  return () => cleaners.delete(forget);
}

type GiveBack = () => void;
const keepers = new Set<() => GiveBack>();
let kept: GiveBack[] = [];

/**
 * For what a refused token takes away, although its owner wants it back. `keep` is called before it goes,
 * and what it returns once the same person has signed in again.
 */
export function keepForReturn(keep: () => GiveBack): () => void {
  keepers.add(keep);
  return () => keepers.delete(keep);
}

/** Resolves once the person is back, for a press that can still do its work then. Never for anybody else. */
export const untilBack = (): Promise<void> =>
  new Promise((resolve) => (isAway ? void kept.push(resolve) : resolve()));

/** Somebody has signed in, or is back: what a guest was told knows nothing of them. */
export const signedIn = createChannel<void>();

/** Part of every end of a session by a refused token, before anything is forgotten. */
export function personMayReturn(): void {
  // At the app's start nobody may know yet who was here.
  if (last === undefined) return;
  isAway = true;
  kept = [...keepers].map((keep) => keep());
}

/** Part of every log-out. */
export function personLeft(): void {
  last = undefined;
  isAway = false;
  kept = [];
  cleaners.forEach((forget) => forget());
}

/** Whether somebody else has used the app before in this run, without a log-out. */
export const isAnother = (id: Id): boolean => last !== undefined && !sameId(last, id);

/** Part of every sign-in, before anything else of it. What a guest has begun becomes theirs. */
export function personIs(id: Id): void {
  if (isAnother(id)) personLeft();
  last = id;
  isAway = false;
  const theirs = kept;
  kept = [];
  theirs.forEach((giveBack) => giveBack());
  // The rest of the sign-in comes first.
  void Promise.resolve().then(() => signedIn.send());
}
