import { combinedEvents } from '@/core/analytics/combinedEvents';
import { cartAt } from '@/core/session/merchantCarts';
import { store } from '@/core/store/store';
import type { Id, OrderingType } from '@/core/store/types';

import type { Order } from '../cartRequests';
import type { CartInfo, SelectedCustomization } from '../cartTypes';
import { presentOrder } from '../changeCart';
import { addDish } from '../changeDishes';
import { getCustomizableItem } from '../menuItems';
import type { MerchantDetail } from '../outletTypes';
import { slotOf } from '../steppers/steppedDish';
import { chosenUpsells, myBill, myCustomization } from './chosenOptions';
import type { ChosenDish } from './dishChoices';

/** The order that a dish goes to. */
export interface Destination {
  order: Order;
  restaurant: Partial<MerchantDetail>;
  /** As it was before. */
  cart: Partial<CartInfo>;
}

/** The restaurant that is open, with its cart. */
export function openOrder(): Destination {
  const { activeRestaurant: restaurant, cart } = store.getState().cartReducer;
  return { order: presentOrder(), restaurant, cart };
}

/** A restaurant whose dish was found by a search: the dish joins the cart that it has already. */
export async function orderAt(
  restaurant: Partial<MerchantDetail>,
  orderingType: OrderingType,
): Promise<Destination> {
  const { id: merchantId = 0 } = restaurant;
  return {
    order: { merchantId, cartId: await cartAt(merchantId), orderingType },
    restaurant,
    cart: {},
  };
}

const idsOf = (chosen: readonly SelectedCustomization[], kind: string): string =>
  chosen
    .filter(({ type }) => type === kind)
    .map(({ item_id: id }) => id)
    .join(', ');

function reportAdded(dish: ChosenDish, { order, restaurant, cart }: Destination): void {
  const chosen = myCustomization(dish);
  const common = {
    Item_ID: dish.id,
    Item_name: dish.name,
    Item_qty: 1,
    Item_variation: idsOf(chosen, 'variations'),
    Item_add_ons: idsOf(chosen, 'addons'),
    Item_price: myBill(dish),
    Merchant_ID: restaurant.id,
    Chain_ID: restaurant.chain_id,
    currency: 'INR',
  };
  void combinedEvents(
    'add',
    getCustomizableItem(dish).length > 0
      ? { ...common, Source: 'menu' }
      : {
          ...common,
          Cart_update_source: 'menu',
          Merchant_name: restaurant.name,
          Order_type: cart.ordering_type,
          Time_slot: slotOf(cart),
          Cart_ID: order.cartId,
          Item_category: dish.pos_category_name,
        },
  );
}

interface Terms {
  /** The offer that pays for the dish. */
  offerId: Id | null;
  /** An offer that is being redeemed asked for it. */
  autoAdded: boolean;
}

/**
 * Adds the dish with its options. What was chosen beside it follows, one dish after the other, and
 * nobody has to wait for that. Resolves to whether the dish is in the cart.
 */
export async function addToCart(
  dish: ChosenDish,
  destination: Destination,
  { offerId, autoAdded }: Terms,
): Promise<boolean> {
  const { order } = destination;
  const options = myCustomization(dish);
  const cart = await addDish({ itemId: dish.id, options, offerId, autoAdded }, { order });
  if (!cart) return false;
  reportAdded(dish, destination);
  const opened = { ...order, cartId: cart.cart_id };
  for (const { item_id: itemId } of chosenUpsells(dish)) {
    void addDish({ itemId, offerId }, { order: opened, countsAtOnce: offerId === null });
  }
  return true;
}
