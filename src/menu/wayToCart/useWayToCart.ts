import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { AppNavigation } from '@/core/navigation/screens';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import { setCartRedirection } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { OrderingType } from '@/core/store/types';

import { wayToCart } from './wayToCart';

const SHOWN_MS = 3000;

interface Options {
  mode: OrderingType;
  hasSlot: () => boolean;
  /** Nobody can take the order as it is. */
  onUnavailable: () => void;
  isFromBumper?: boolean;
}

/**
 * The press on a cart bar. `notice` says for a moment that the order is too small. A guest signs in
 * first; the menu opens the cart afterwards.
 */
export function useWayToCart({ mode, hasSlot, onUnavailable, isFromBumper = false }: Options) {
  const navigation = useNavigation<AppNavigation>();
  const [refusal, setRefusal] = useState<{ notice: string }>();

  useEffect(() => {
    if (!refusal) return;
    const timer = setTimeout(() => setRefusal(undefined), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [refusal]);

  const navigateToCart = async () => {
    const way = wayToCart(store.getState().cartReducer, mode, hasSlot());
    if (way === 'unavailable') return onUnavailable();
    if (way !== 'open') return setRefusal(way);
    const isSignedIn = await isUserSessionActive();
    if (!navigation.isFocused()) return;
    if (isSignedIn) return navigation.navigate('CartScreen', { isFromBumper });
    store.dispatch(setCartRedirection(true));
    navigation.navigate('Auth');
  };

  return { navigateToCart, notice: refusal?.notice ?? null };
}
