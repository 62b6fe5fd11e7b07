import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';

import { isSignedIn } from '@/auth/socialGate';
import { AutoRemove } from '@/cart/page/AutoRemove';
import { forgetRemovals, removedBy } from '@/cart/removals';
import type { AppNavigation } from '@/core/navigation/screens';
import { viewer } from '@/core/session/viewer';
import { setOrderingType } from '@/core/store/cartSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { repeatOrder } from '@/menu/repeatOrder';
import { useTurns } from '@/ui/frame/useTurns';

export interface OrderRepeat {
  /** Resolves to false when nothing came of it, and somebody still waits for it. */
  repeat: (orderId: number, merchantId: number) => Promise<boolean>;
  /** Until then no other order can be repeated: it would end up in another cart. */
  isRepeating: boolean;
  /** Tells which dishes can't be had any more, before the menu opens. */
  notice: ReactNode;
}

/** Puts an old order into a cart again and opens the restaurant's menu with it. */
export function useRepeatOrder(source: string): OrderRepeat {
  const navigation = useNavigation<AppNavigation>();
  const dispatch = useAppDispatch();
  const turns = useTurns();
  const [isRepeating, setIsRepeating] = useState(false);
  const [reduced, setReduced] = useState<{ names: string[]; merchantId: number } | null>(null);

  const openMenu = (merchantId: number) =>
    navigation.navigate('FoodTab', {
      screen: 'RestaurantsDetails',
      initial: false,
      params: { merchantId, source },
    });

  return {
    async repeat(orderId, merchantId) {
      if (!isSignedIn(navigation)) return true;
      const turn = turns.next();
      setIsRepeating(true);
      const cart = await repeatOrder(orderId, merchantId);
      setIsRepeating(false);
      // Whoever has gone on finds the cart in the restaurant's menu.
      if (turn.aborted) return true;
      // Who is signed out has been told so.
      if (!cart) return viewer() === null;
      // The menu turns the cart to the mode in use: a lunch that was picked up is picked up again.
      if (cart.ordering_type) dispatch(setOrderingType(cart.ordering_type));
      const names = removedBy(cart);
      if (names) setReduced({ names, merchantId });
      else openMenu(merchantId);
      return true;
    },
    isRepeating,
    notice: reduced && (
      <AutoRemove
        names={reduced.names}
        onClose={() => {
          forgetRemovals();
          setReduced(null);
          openMenu(reduced.merchantId);
        }}
      />
    ),
  };
}
