import { useNavigation } from '@react-navigation/native';

import { fetchOutlet } from '@/cart/fetchOutlet';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import {
  setActiveMerchant,
  setActiveRestaurant,
  setCartId,
  setOrderingType,
} from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { ActiveOrderBumperItem } from '@/core/store/types';
import { fetchOrderSummary } from '@/orders/api';

const CART_OPENS_AFTER_MS = 500;

/** Makes a cart the open one. Until its restaurant is known, what the strip says stands in for it. */
async function takeUpCart(order: ActiveOrderBumperItem): Promise<void> {
  const { id, merchant_id = 0, ordering_type = 'delivery' } = order.redirect_url;
  const { dispatch, getState } = store;
  const standIn = { ...order, id, merchant_id, ordering_type };
  dispatch(setActiveRestaurant(standIn));
  dispatch(setActiveMerchant(merchant_id));
  dispatch(setOrderingType(ordering_type));
  dispatch(setCartId(id));

  const { data } = await fetchOutlet(merchant_id);
  // Another restaurant may have been opened meanwhile.
  if (data && getState().cartReducer.activeRestaurant === standIn) {
    dispatch(setActiveRestaurant(data));
  }
}

/** Opens what an entry of the strip stands for: its summary, where the order is, or the cart. */
export function useOpenOrder(): (order: ActiveOrderBumperItem) => void {
  const navigation = useNavigation();

  const openSummary = async (id: number) => {
    const item = await fetchOrderSummary(id);
    if (item && navigation.isFocused()) navigation.navigate('OrderDetails', { item });
  };

  return (order) => {
    const { id, page, merchant_id: Merchant_ID, name } = order.redirect_url;
    const report = (Bumper_type: string, more: object) =>
      void combinedEvents('bumper_clicked', { Bumper_type, Merchant_ID, ...more });

    switch (page) {
      case 'order_status':
        report('Privious Order', { Order_ID: id, Merchant_name: name });
        void openSummary(id);
        break;
      case 'track_order':
        report('Current Order', { Order_ID: id, Merchant_name: order.name });
        navigation.navigate('OrderStatusNoMap', { isTrackOrder: true, orderId: id });
        break;
      case 'view_cart':
        report('Cart Screen', { Cart_ID: id, Merchant_name: order.name });
        void takeUpCart(order);
        setTimeout(() => {
          if (navigation.isFocused()) navigation.navigate('CartScreen', { isFromBumper: true });
        }, CART_OPENS_AFTER_MS);
    }
  };
}
