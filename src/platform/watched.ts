import { useSyncExternalStore } from 'react';

/** A value that lives outside the components which show it. */
export interface Watched<Value> {
  current(): Value;
  /** Calls the listener after each change. Returns what ends that. */
  subscribe(listener: () => void): () => void;
}

export function createWatched<Value>(first: Value): Watched<Value> & { put(next: Value): void } {
  const listeners = new Set<() => void>();
  let value = first;
  return {
    current: () => value,
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    put(next) {
      value = next;
      listeners.forEach((listener) => listener());
    },
  };
}

/** Draws the component anew with each change. */
export const useWatched = <Value>({ subscribe, current }: Watched<Value>): Value =>
  useSyncExternalStore(subscribe, current, current);
