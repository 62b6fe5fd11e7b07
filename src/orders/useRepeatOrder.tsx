import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';

import { AutoRemove } from '@/cart/page/AutoRemove';
import { forgetRemovals, removedBy } from '@/cart/removals';
import { setOrderingType } from '@/core/store/cartSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { repeatOrder } from '@/menu/repeatOrder';

interface OrderRepeat {
  /** Resolves to false when nothing came of it. */
  repeat: (orderId: number, merchantId: number) => Promise<boolean>;
  /** Tells which dishes can't be had any more, before the menu opens. */
  notice: ReactNode;
}

/** Puts an old order into a cart again and opens the restaurant's menu with it. */
export function useRepeatOrder(source: string): OrderRepeat {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [reduced, setReduced] = useState<{ names: string[]; merchantId: number } | null>(null);

  const openMenu = (merchantId: number) =>
    navigation.navigate('FoodTab', {
      screen: 'RestaurantsDetails',
      initial: false,
      params: { merchantId, source },
    });

  return {
    async repeat(orderId, merchantId) {
      const cart = await repeatOrder(orderId, merchantId);
      // Whoever has gone on finds the cart in the restaurant's menu.
      if (cart && navigation.isFocused()) {
        // The menu turns the cart to the mode in use: a lunch that was picked up is picked up again.
        if (cart.ordering_type) dispatch(setOrderingType(cart.ordering_type));
        const names = removedBy(cart);
        if (names) setReduced({ names, merchantId });
        else openMenu(merchantId);
      }
      return cart !== null;
    },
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
