import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';

const STALE_AFTER_MS = 15 * 60_000;

/**
 * Has a screen fetched anew for whoever comes back to it when it is no longer fresh: phones keep apps
 * alive for days, while restaurants open and close.
 */
export function useWhenStale(renew: () => void): void {
  const isFocused = useIsFocused();
  const renewedAt = useRef(0);

  const look = useEffectEvent(() => {
    const now = Date.now();
    if (now - renewedAt.current < STALE_AFTER_MS) return;
    const isFirst = renewedAt.current === 0;
    renewedAt.current = now;
    if (!isFirst) renew();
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
