import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';

import { globalSession } from '@/core/session/globalSession';
import { sessionNumber } from '@/core/session/sessionEnd';

const STALE_AFTER_MS = 15 * 60_000;

/** The profile of somebody who has just signed in isn't there yet. */
const person = (): string => `${sessionNumber()} ${globalSession.userObject?.id}`;

/**
 * Has a screen fetched anew for whoever comes back to it when it is no longer fresh: phones keep apps
 * alive for days, while restaurants open and close. It isn't for who has signed in meanwhile, either:
 * what a guest was shown knows nothing of the places that they have saved.
 */
export function useWhenStale(renew: () => void): void {
  const isFocused = useIsFocused();
  const renewed = useRef<{ at: number; for: string }>(undefined);

  const look = useEffectEvent(() => {
    const last = renewed.current;
    const now = { at: Date.now(), for: person() };
    if (last?.for === now.for && now.at - last.at < STALE_AFTER_MS) return;
    renewed.current = now;
    if (last) renew();
  });
  useEffect(() => {
    if (!isFocused) return;
    look();
    const changes = AppState.addEventListener('change', (state) => {
      if (state === 'active') look();
    });
    return () => changes.remove();
  }, [isFocused]);
}
