import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setRefreshCart } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';
import { formatIndianTime } from '@/core/util/dates';

import { deleteOffer } from '../cartRequests';
import type { CartInfo, CartLine } from '../cartTypes';
import { changeCart } from '../changeCart';
import { addDish, addOneMore, takeFromLine, takeOneAway } from '../changeDishes';
import {
  dishMark,
  isAutoAdded,
  lineMark,
  lineOf,
  linesOf,
  orderedLinesOf,
  unitsOf,
} from '../dishCounts';
import type { MenuItem, OptionItem } from '../itemTypes';

/** Where a stepper stands, in the words of analytics. */
const PLACES = {
  menu: { add: 'menu', remove: 'Restaurant Screen' },
  menuUpsell: { add: 'Upsell menu', remove: 'Upsell menu' },
  cartUpsell: { add: 'Upsell cart', remove: 'Upsell cart' },
  cart: { add: 'Cart', remove: 'Cart Screen' },
} as const;

/** A dish with the buttons that put it into the cart and take it out. */
export interface SteppedDish {
  item: MenuItem;
  place: keyof typeof PLACES;
  /** Of a gift: the offer that pays for it. */
  giftOfferId?: Id;
}

const ready = { is_item_available: true, is_out_of_stock: false, is_pre_order: false };

/** An upsell of the menu is an option that is a dish of its own. */
export const dishOfOption = (option: OptionItem): MenuItem => ({
  id: Number(option.item_id),
  name: option.name,
  image: option.image_url,
  item_attribute: option.item_attribute,
  item_price: option.display_price,
  display_item_price: option.display_price,
  discounted_price: option.discounted_price,
  ...ready,
  variations: option.variations ?? [],
  addons: option.addons ?? [],
  combos: [],
  upsell: [],
});

/** Of a line there is nothing more to choose. */
export const dishOfLine = (line: CartLine): MenuItem => ({
  id: line.item_id,
  name: line.name,
  item_attribute: line.item_attribute,
  item_price: line.item_price,
  pos_category_name: line.pos_category_name,
  ...ready,
  variations: [],
  addons: [],
  combos: [],
  upsell: [],
});

/** The slot of a cart, in the words of analytics. */
export const slotOf = (cart: Partial<CartInfo>): string =>
  formatIndianTime(cart.schedule_time, 'MMMM DD, YYYY (dddd) [at] hh:mm A');

const namesOf = (options: readonly { name: string }[] | undefined) =>
  options?.map(({ name }) => name).join(', ');

/** What every press reports, as things stood when it began. */
function report({ item, place }: SteppedDish) {
  const { activeRestaurant, cart, cartId } = store.getState().cartReducer;
  const common = {
    Item_ID: item.id,
    Item_name: item.name,
    Item_qty: 1,
    Item_price: item.item_price,
    Merchant_ID: activeRestaurant.id,
    Merchant_name: activeRestaurant.name,
    Chain_ID: activeRestaurant.chain_id,
    Order_type: cart.ordering_type,
  };
  return {
    added: () =>
      void combinedEvents('add', {
        ...common,
        Item_variation: '',
        Item_add_ons: '',
        Cart_update_source: PLACES[place].add,
        Time_slot: slotOf(cart),
        Cart_ID: cartId,
        currency: 'INR',
      }),
    removed: (after: CartInfo) => {
      const [line] = linesOf(after, item.id);
      void combinedEvents('remove', {
        ...common,
        Item_variation: namesOf(line?.variations),
        Item_add_ons: namesOf(line?.addons),
        Cart_update_source: PLACES[place].remove,
        Cart_ID: cart.cart_id,
        Item_category: item.pos_category_name,
      });
    },
  };
}

/** The cart page shows more of a cart than a press brings back. */
export function refreshPage({ place }: SteppedDish): void {
  if (place === 'cartUpsell' || place === 'cart') store.dispatch(setRefreshCart(true));
}

/** One of a dish that needs no choice. A gift counts only once the backend has granted it. */
export async function addPlain(dish: SteppedDish): Promise<void> {
  const { added } = report(dish);
  const { item, giftOfferId } = dish;
  const line = { itemId: item.id, ...(giftOfferId !== undefined && { offerId: giftOfferId }) };
  if (!(await addDish(line, { countsAtOnce: giftOfferId === undefined }))) return;
  added();
  refreshPage(dish);
}

/** One more with the options of a line. */
export async function addSame(dish: SteppedDish, line: CartLine): Promise<void> {
  const { added } = report(dish);
  if (!(await addOneMore(line))) return;
  added();
  refreshPage(dish);
}

/** One less: of this line, or of the first that was ordered. */
export async function removeOne(dish: SteppedDish, line?: CartLine): Promise<void> {
  const { removed } = report(dish);
  const { id } = dish.item;
  const first = (now: Partial<CartInfo>) => orderedLinesOf(now, id)[0];
  const cart = await (line ? takeFromLine(line) : takeOneAway(id, first));
  if (!cart) return;
  removed(cart);
  refreshPage(dish);
}

/**
 * Gives a gift back, and the offer with it. The offer usually takes the gift along: another dish of
 * the same kind that was paid for stays.
 */
export async function returnGift(dish: SteppedDish, line?: CartLine): Promise<void> {
  const { removed } = report(dish);
  const { id } = dish.item;
  let gift = line;
  let before = 0;
  const reply = await changeCart({
    marks: { [dishMark(id)]: 0, ...(line && { [lineMark(line.id)]: 0 }) },
    send: (order, cart) => {
      gift ??= linesOf(cart ?? {}, id).find(isAutoAdded);
      before = unitsOf(cart ?? {}, id);
      return deleteOffer(order);
    },
  });
  if (!reply?.cart) return;
  const isGone = unitsOf(reply.cart, id) < before;
  const cart = isGone
    ? reply.cart
    : await takeOneAway(id, (now) => lineOf(now, gift) ?? linesOf(now, id)[0], {
        countsAtOnce: false,
        mark: line && lineMark(line.id),
      });
  if (cart) removed(cart);
  refreshPage(dish);
}
