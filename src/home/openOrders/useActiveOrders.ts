import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { useViewerId } from '@/core/session/viewer';
import { useAppSelector } from '@/core/store/hooks';
import type { ActiveOrderBumperItem } from '@/core/store/types';
import { onReconnection } from '@/platform/reachability/onReconnection';

import { fetchActiveOrders } from './activeOrders';

const NONE: readonly ActiveOrderBumperItem[] = [];

/** The orders of whoever is signed in, asked for anew at every visit and whenever the cart changes. */
export function useActiveOrders(): readonly ActiveOrderBumperItem[] {
  const { key } = useRoute();
  const isFocused = useIsFocused();
  const isInFront = useNavigationState(({ index, routes }) => routes[index]?.key === key);
  const userId = useViewerId();
  const changes = useAppSelector(({ homeReducer }) => homeReducer.bottomBumper);
  const dismissed = useAppSelector(({ homeReducer }) => homeReducer.bottomBumperItems);
  const [orders, setOrders] = useState(NONE);

  useEffect(() => {
    if (!isFocused || userId === undefined) return;
    const request = new AbortController();
    const ask = () =>
      void fetchActiveOrders(dismissed, request.signal).then((fresh) => {
        if (fresh && !request.signal.aborted) setOrders(fresh);
      });
    ask();
    // The food comes while the app lies in the background.
    const returns = AppState.addEventListener('change', (state) => state === 'active' && ask());
    const stopListening = onReconnection(ask);
    return () => {
      returns.remove();
      stopListening();
      request.abort();
      // They may be over by the next visit.
      setOrders(NONE);
    };
  }, [isFocused, userId, changes, dismissed]);

  // A page that opens takes the tab bar away at once: the strip would drop before the effect ends it.
  return isInFront ? orders : NONE;
}
