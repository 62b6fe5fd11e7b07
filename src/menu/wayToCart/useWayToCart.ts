import { useNavigation } from '@react-navigation/native';

import { useMinimumOrderNotice } from '@/cart/page/useMinimumOrderNotice';
import type { AppNavigation } from '@/core/navigation/screens';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import { setCartRedirection } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { OrderingType } from '@/core/store/types';

import { presentSlot } from '../slots/presentSlot';
import { wayToCart } from './wayToCart';

interface Options {
  mode: OrderingType;
  /** Nobody can take the order as it is. */
  onUnavailable: () => void;
  isFromBumper?: boolean;
}

/**
 * The press on a cart bar. `notice` says for a moment that the order is too small. A guest signs in
 * first; the menu opens the cart afterwards.
 */
export function useWayToCart({ mode, onUnavailable, isFromBumper = false }: Options) {
  const navigation = useNavigation<AppNavigation>();
  const [notice, tellMinimum] = useMinimumOrderNotice();

  const navigateToCart = async () => {
    const way = wayToCart(store.getState().cartReducer, mode, presentSlot() !== null);
    if (way === 'unavailable') return onUnavailable();
    if (way !== 'open') return tellMinimum(way.notice);
    const isSignedIn = await isUserSessionActive();
    if (!navigation.isFocused()) return;
    if (isSignedIn) return navigation.navigate('CartScreen', { isFromBumper });
    store.dispatch(setCartRedirection(true));
    navigation.navigate('Auth');
  };

  return { navigateToCart, notice };
}
