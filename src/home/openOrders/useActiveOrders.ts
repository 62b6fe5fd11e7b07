import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { useViewerId } from '@/core/session/viewer';
import { useAppSelector } from '@/core/store/hooks';
import type { ActiveOrderBumperItem } from '@/core/store/types';
import { onReconnection } from '@/platform/reachability/onReconnection';

import { fetchActiveOrders } from './activeOrders';

const NONE: readonly ActiveOrderBumperItem[] = [];

/**
 * The orders of whoever is signed in, asked for anew at every visit and whenever the cart changes. Until
 * the answer the last ones stay: the list above them would lose its place.
 */
export function useActiveOrders(): readonly ActiveOrderBumperItem[] {
  const isFocused = useIsFocused();
  const userId = useViewerId();
  const changes = useAppSelector(({ homeReducer }) => homeReducer.bottomBumper);
  const dismissed = useAppSelector(({ homeReducer }) => homeReducer.bottomBumperItems);
  const [answer, setAnswer] = useState({ orders: NONE, userId, dismissed });

  useEffect(() => {
    if (!isFocused || userId === undefined) return;
    const request = new AbortController();
    const ask = () =>
      void fetchActiveOrders(dismissed, request.signal).then((orders) => {
        if (orders && !request.signal.aborted) setAnswer({ orders, userId, dismissed });
      });
    ask();
    // The food comes while the app lies in the background.
    const returns = AppState.addEventListener('change', (state) => state === 'active' && ask());
    const stopListening = onReconnection(ask);
    return () => {
      returns.remove();
      stopListening();
      request.abort();
    };
  }, [isFocused, userId, changes, dismissed]);

  return answer.userId === userId && answer.dismissed === dismissed ? answer.orders : NONE;
}
