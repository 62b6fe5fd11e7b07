/*
 * Fills, empties, reads and changes carts. The routes find the cart, change it in place and answer
 * with cartInfo, so a caller gets the new state without asking again. Only adding a dish of the
 * menu can start a cart; the other paths go through openCart. Checks of a dish and its options
 * come before it is put in, so a refused dish leaves the lines as they were.
 */
import type { CartInfo, SelectedCustomization } from '@/cart/cartTypes';
import type { OrderingType } from '@/core/store/types';

import { findRestaurant, type Restaurant } from '../data/restaurants';
import { readMode } from '../http/query';
import { notFound, Refusal } from '../http/refusal';
import type { OpenCart, MenuDish } from '../records/carts';
import type { Person } from '../records/people';
import { chooseOffer, putGift, putIn, takeOut } from '../rules/cart/cart';
import { cartInfo, counterOf } from '../rules/cart/cartInfo';
import { priceLines } from '../rules/cart/cartLines';
import { cartOf, openCart, startCart, type Named } from '../rules/cart/cartOwner';
import { choicesOf, wrongGroup } from '../rules/cart/choices';
import { dishOfCart } from '../rules/cart/dishes';
import { availability, canBeHad } from '../rules/cart/kitchenNews';
import { offersFor, refuseBelowMinimum } from '../rules/cart/offers';
import { slotMoment } from '../rules/cart/preOrders';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

interface Addition extends Named {
  /** One more of this line, */
  cart_item_id?: unknown;
  /** or a dish of the menu. */
  id?: unknown;
  /**
   * Counts only if this offer gives the added dish as a gift; otherwise the dish goes in as a paid
   * one.
   */
  offer_id?: unknown;
  quantity?: number;
  ordering_type?: OrderingType;
  selected_customization?: SelectedCustomization[];
  redeem_tokens?: boolean;
}

/**
 * Fields that are left out keep what the cart has.
 */
interface Change extends Named {
  ordering_type?: OrderingType;
  /** -1 for an order for now. */
  pre_order_date?: string | number;
  pre_order_time?: string;
  address_id?: unknown;
  cooking_instructions?: string;
}

/** What was chosen, or what people usually take. */
function optionsOf(dish: MenuDish, chosen: readonly SelectedCustomization[] = []): number[] {
  const { byId, usual, variations, addons, combos } = choicesOf(dish);
  // A copy, so that the line's options and the dish's usual ones are not one shared list.
  if (chosen.length === 0) return [...usual];
  const ids = chosen.map(({ item_id }) => Number(item_id));
  // Comes before the groups are checked, so wrongGroup gets only ids that the dish knows.
  if (!ids.every((id) => byId.has(id))) {
    throw new Refusal(422, `${dish.name} no longer comes with one of your choices.`);
  }
  const wrong = wrongGroup([...variations, ...addons, ...combos], ids);
  if (wrong) throw new Refusal(422, `Please look at your choice again: ${wrong}.`);
  return ids;
}

export const carts: Feature = async (app, { sandbox }) => {
  const own = (person: Person | null, named: Named) => openCart(sandbox.world, person, named);

  const reply = (cart: OpenCart, person: Person | null, clean = false): Sent<CartInfo> =>
    cartInfo(cart, sandbox.world, person, clean);

  // Looks only among the person's own addresses. Somebody signed out has none and is refused here,
  // which is why person! holds further down. The destination is kept per person, not per cart.
  const deliverTo = (cart: OpenCart, person: Person | null, addressId: number): void => {
    const address = person?.addresses.find(({ id }) => id === addressId);
    if (!address) throw notFound('This address');
    cart.addressId = addressId;
    sandbox.world.destinations.set(person!.id, address);
  };

  /** Null for an order for now. Nobody gets their food at once because a slot couldn't be read. */
  const slotOf = ({ pre_order_date: day, pre_order_time: time = '' }: Change): number | null => {
    // Number() lets both -1 and '-1' through as an order for now.
    if (Number(day) === -1) return null;
    const moment = slotMoment(String(day), time, sandbox.world.clock.now);
    if (!moment) throw new Refusal(422, 'Please choose your slot again.');
    return moment.epoch;
  };

  /** Who names no cart, or one that is gone, begins a new one. */
  const ownOrNew = (person: Person | null, body: Addition, restaurant: Restaurant): OpenCart => {
    // cartOf only asks whether there is a cart; own then opens it. An existing cart keeps its
    // order type, as body.ordering_type is read for a new one only.
    if (cartOf(sandbox.world, person, body)) return own(person, body);
    const cart = startCart(sandbox.world, person, restaurant);
    cart.usedAt = sandbox.world.clock.now.epoch;
    if (body.ordering_type) cart.orderType = readMode(body.ordering_type);
    return cart;
  };

  app.post<{ Body: Addition }>('/v1/carts/add', async ({ body, person }) => {
    const restaurant = findRestaurant(Number(body.merchant_id));
    const dish = restaurant && dishOfCart(restaurant, Number(body.id));
    // Without a dish of the menu this must be one more of a line in the cart, which brings its own
    // dish and options.
    if (!dish) {
      const cart = own(person, body);
      const line = cart.lines.find(({ id }) => id === Number(body.cart_item_id));
      if (!line) throw notFound('This dish');
      cart.redeemsTokens = body.redeem_tokens ?? cart.redeemsTokens;
      putIn(cart, line.dish, line.options);
      return reply(cart, person);
    }

    const cart = ownOrNew(person, body, restaurant);
    cart.redeemsTokens = body.redeem_tokens ?? cart.redeemsTokens;

    // Needs the settled cart, as the counter is worked out from it.
    const counter = counterOf(cart, sandbox.world);
    const state = availability(dish, counter.restaurant, counter);
    // A slot that was chosen before the first dish follows once there is a cart.
    const isForLater = state.is_pre_order && !cart.slot && cart.lines.length === 0;
    // Example: a pre-order dish, an empty cart and no slot yet make isForLater true, and the dish
    // counts as available. With one line in the cart the kitchen's state stands as it is.
    if (!canBeHad({ ...state, ...(isForLater && { is_item_available: true }) })) {
      throw new Refusal(422, `${dish.name} can't be had right now.`);
    }
    const options = optionsOf(dish, body.selected_customization);
    // A missing offer_id becomes NaN, which equals no id, so no gift is found.
    const gift = offersFor(counter.restaurant, person, cart.orderType).find(
      ({ id, gifts }) => id === Number(body.offer_id) && gifts?.some((one) => one.id === dish.id),
    );
    if (gift) {
      // The minimum is measured before the gift goes in, so a gift can't help to reach it.
      refuseBelowMinimum(gift, priceLines(cart, counter));
      putGift(cart, dish.posId, options, gift.id);
      chooseOffer(cart, gift.id);
    } else {
      // A missing, zero or unreadable quantity becomes 1 through ||, a negative one through max: 4
      // stays 4, -3 becomes 1.
      putIn(cart, dish.posId, options, Math.max(1, Number(body.quantity) || 1));
    }
    return reply(cart, person);
  });

  app.post<{ Body: Addition }>('/v1/carts/remove', async ({ body, person }) => {
    const cart = own(person, body);
    cart.redeemsTokens = body.redeem_tokens ?? cart.redeemsTokens;
    // Gone already: the reply says so.
    const line = cart.lines.find(({ id }) => id === Number(body.cart_item_id));
    // Counts like adding does: without a quantity, one is taken out.
    if (line) takeOut(cart, line, Math.max(1, Number(body.quantity) || 1));
    return reply(cart, person);
  });

  app.post<{ Body: Named }>('/v1/carts/info', async ({ body, person }) => {
    return reply(own(person, body), person, true);
  });

  app.put<{ Params: { id: string }; Body: Change }>(
    '/v1/carts/:id(^\\d+$)',
    async ({ params, body, person }) => {
      // The id of the path comes last in the spread and so wins over a cart_id in the body.
      const cart = own(person, { ...body, cart_id: params.id });
      if (body.pre_order_date !== undefined) cart.slot = slotOf(body);
      if (body.ordering_type) cart.orderType = readMode(body.ordering_type);
      if (body.address_id !== undefined) deliverTo(cart, person, Number(body.address_id));
      // Compared with undefined, so that an empty text can wipe the instructions. Longer ones are
      // cut, not refused: of 130 characters the last 10 are lost.
      if (body.cooking_instructions !== undefined) {
        cart.instructions = body.cooking_instructions.slice(0, 120);
      }
      return reply(cart, person, true);
    },
  );
};
