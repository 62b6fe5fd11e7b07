import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';

import { sessionNumber } from '@/core/session/sessionEnd';
import { viewer } from '@/core/session/viewer';
import { reachability } from '@/platform/reachability/reachability';

const STALE_AFTER_MS = 15 * 60_000;

const person = (): string => `${sessionNumber()} ${viewer()?.id}`;

interface Options {
  /** The screen fetches all by itself whenever it comes to the front: only the app's return counts. */
  isNewOnFocus?: boolean;
}

/**
 * Has a screen fetched anew for whoever comes back to it when it is no longer fresh: phones keep apps
 * alive for days, while restaurants open and close. It isn't for who has signed in meanwhile, either:
 * what a guest was shown knows nothing of the places that they have saved. Without a connection it waits
 * for one.
 */
export function useWhenStale(renew: () => void, { isNewOnFocus = false }: Options = {}): void {
  const isFocused = useIsFocused();
  const renewed = useRef<{ at: number; for: string }>(undefined);

  const look = useEffectEvent((isNew = false) => {
    const last = renewed.current;
    if (last && reachability.current() === false) return;
    const now = { at: Date.now(), for: person() };
    // A clock that was set back says nothing about how old the page is.
    const isFresh = last?.for === now.for && Math.abs(now.at - last.at) < STALE_AFTER_MS;
    if (isFresh && !isNew) return;
    renewed.current = now;
    if (last && !isNew) renew();
  });
  useEffect(() => {
    if (!isFocused) return;
    look(isNewOnFocus);
    const changes = AppState.addEventListener('change', (state) => {
      if (state === 'active') look();
    });
    const stopListening = reachability.subscribe(() => look());
    return () => {
      changes.remove();
      stopListening();
    };
  }, [isFocused, isNewOnFocus]);
}
