/*
 * Turns a press on an order into navigation, chosen by the page its redirect names, and reports
 * the click first. The returned promise lasts as long as the opening does, so the caller can show
 * progress.
 */
import { useNavigation } from '@react-navigation/native';

import { CART_OPENS_AFTER_MS, takeUpCart } from '@/cart/takeUpCart';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ActiveOrderBumperItem } from '@/core/store/types';
import { useOrderDetails } from '@/orders/useOrderDetails';
import { wait } from '@/platform/wait';
import { useTurns } from '@/ui/frame/useTurns';

/** Opens what an entry of the strip stands for: its summary, where the order is, or the cart. */
export function useOpenOrder(): (order: ActiveOrderBumperItem) => Promise<void> {
  const navigation = useNavigation();
  const turns = useTurns();
  const openDetails = useOrderDetails('OrderDetails');

  return async (order) => {
    // Taken at the press and checked after the cart's wait, the one place here where the press may
    // be outdated before navigation.
    const turn = turns.next();
    const { id, page, merchant_id: Merchant_ID, name, ordering_type } = order.redirect_url;
    const report = (Bumper_type: string, more: object) =>
      void combinedEvents('bumper_clicked', { Bumper_type, Merchant_ID, ...more });

    switch (page) {
      case 'order_status':
        report('Privious Order', { Order_ID: id, Merchant_name: name });
        return openDetails(id);
      case 'track_order':
        report('Current Order', { Order_ID: id, Merchant_name: order.name });
        navigation.navigate('OrderStatusNoMap', { isTrackOrder: true, orderId: id });
        break;
      case 'view_cart':
        report('Cart Screen', { Cart_ID: id, Merchant_name: order.name });
        // Not awaited: the cart screen follows after the fixed wait, whether or not this has
        // finished. A missing merchant id is passed as 0, a missing ordering type as delivery.
        void takeUpCart(
          { id, merchant_id: Merchant_ID ?? 0, ordering_type: ordering_type ?? 'delivery' },
          order,
        );
        await wait(CART_OPENS_AFTER_MS);
        if (!turn.aborted) navigation.navigate('CartScreen', { isFromBumper: true });
    }
  };
}
