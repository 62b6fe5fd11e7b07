import { sameId } from '@/core/sameId';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';

interface Counted {
  name: string;
  quantity: number;
}

/** "1 Dosa, 2 Kulfi": a cart and the list of orders share no more about their dishes. */
export function dishesText(lines: readonly Counted[]): string {
  const counts = new Map<string, number>();
  for (const { name, quantity } of lines) counts.set(name, (counts.get(name) ?? 0) + quantity);
  return [...counts]
    .map(([name, count]) => `${count} ${name}`)
    .sort()
    .join(', ');
}

/** What the page shows of the order at this moment. A press on its button agrees to nothing else. */
export interface ShownOrder {
  dishes: string;
  /** The dishes with their options, the total, the address and the slot: the same only for the same order. */
  terms: string;
}

export function shownOrder(cart = store.getState().cartReducer.cart): ShownOrder {
  const {
    cart_items: lines = [],
    order_type: mode,
    gross_amount: total,
    schedule_time: slot,
  } = cart;
  const [address] = store.getState().addressReducer.activeLocation;
  const dishes = lines.map(
    ({ item_id: dish, quantity, variations = [], addons = [], combos = [] }) =>
      JSON.stringify([dish, quantity, ...variations, ...addons, ...combos]),
  );
  const place = mode === 'delivery' ? address?.id : mode;
  return {
    dishes: dishesText(lines),
    terms: JSON.stringify([dishes.sort(), total, place, slot]),
  };
}

/** The dishes of a cart, as far as its page still has them. */
export const dishesShown = (cartId: Id | null): string =>
  sameId(store.getState().cartReducer.cart.cart_id, cartId) ? shownOrder().dishes : '';
