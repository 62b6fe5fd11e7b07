/*
 * Works out what an open cart holds and costs right now and shapes it into the answer the app
 * receives. Nothing priced is kept between calls: the counter gathers restaurant, kitchen news,
 * clock and slot, the offer is settled against them, and only then are lines priced and billed.
 * Settling is not a pure read, since it can clear the cart's offer and add or drop gift lines, and
 * building the answer also stores the total shown.
 */
import type { CartInfo, CartLine } from '@/cart/cartTypes';

import { IndiaTime } from '../../clock';
import { roadKilometres } from '../../data/places';
import { findRestaurant } from '../../data/restaurants';
import type { OpenCart } from '../../records/carts';
import type { Person } from '../../records/people';
import type { Sent } from '../../sent';
import type { World } from '../../world';
import type { PricedLine, Saving } from '../people/rewards';
import { billOf } from './bill';
import { priceLines, settleOffer, takeOutMissing, type Counter } from './cartLines';
import { choicesOf } from './choices';
import { NO_NEWS } from './kitchenNews';
import { offersFor } from './offers';
import { nextOffer, suggestionFor, toReward } from './offerTexts';
import { obstacleTo } from './serviceability';

/**
 * The restaurant is asserted, so a cart has to carry the id of one that can be found. A restaurant
 * without news counts as having no price change and nothing sold out; a null slot means right
 * away.
 */
export function counterOf(cart: OpenCart, world: World): Counter {
  return {
    restaurant: findRestaurant(cart.restaurantId)!,
    news: world.kitchenNews.get(cart.restaurantId) ?? NO_NEWS,
    now: world.clock.now,
    slot: cart.slot === null ? null : new IndiaTime(cart.slot),
  };
}

/**
 * The line must have been priced from this same cart, as its options are looked up again by line
 * id without a fallback.
 */
function toLine(cart: OpenCart, line: PricedLine, saving: Saving | null): Sent<CartLine> {
  const { dish, quantity, price } = line;
  const { options } = cart.lines.find(({ id }) => id === line.id)!;
  const { byId } = choicesOf(dish);
  // Splits the flat list of option ids by kind, so an addon nested under a size is still listed
  // among the addons. An id that the dish no longer knows is left out.
  const chosen = (kind: string) =>
    options.flatMap((id) => {
      const option = byId.get(id);
      return option?.kind === kind ? [{ name: option.name }] : [];
    });
  return {
    id: line.id,
    item_id: dish.id,
    pos_item_id: String(dish.posId),
    name: dish.name,
    quantity,
    item_price: price,
    subtotal: price * quantity,
    discounted_price: saving?.lines.get(line.id) ?? null,
    item_attribute: dish.attribute,
    status: line.gift === null ? 'added' : 'autoadded',
    pos_category_name: dish.category.name,
    variations: chosen('variations'),
    addons: chosen('addons'),
    combos: chosen('combos'),
  };
}

/** What a cart holds and costs at this moment. */
export function settleCart(cart: OpenCart, world: World, person: Person | null) {
  const counter = counterOf(cart, world);
  const { restaurant, now, slot } = counter;
  const offers = offersFor(restaurant, person, cart.orderType);
  // This has to run before the lines are priced: it may put a gift into the cart or take one out,
  // and the bill must see the result.
  const reward = settleOffer(cart, counter, offers);
  const lines = priceLines(cart, counter);

  // Stays null for a guest and for an address id that isn't among the person's own.
  const place = person?.addresses.find(({ id }) => id === cart.addressId) ?? null;
  // The same place costs the same before and after it is saved as an address.
  const destination = world.destinations.get(person?.id ?? null) ?? place;
  const distance = destination ? roadKilometres(restaurant, destination) : 0;
  const bill = billOf(cart, lines, { restaurant, person, distance, reward, offers });
  // Gets the saved address, not the destination, which serves only to measure the distance.
  const obstacle = obstacleTo(restaurant, { orderType: cart.orderType, place, now, slot });
  return { restaurant, offers, reward, lines, place, bill, obstacle, slot };
}

/** The whole cart, with the bill of this moment. `clean` first takes out what can't be had any more. */
export function cartInfo(
  cart: OpenCart,
  world: World,
  person: Person | null,
  clean = false,
): Sent<CartInfo> {
  // Taken out before settling, so that the offer and the bill are judged on what remains.
  const removed = clean ? takeOutMissing(cart, counterOf(cart, world)) : [];
  const { restaurant, offers, reward, lines, bill, obstacle, slot } = settleCart(
    cart,
    world,
    person,
  );
  // Kept on the cart itself, so even a call that only shows the cart changes it.
  cart.shownTotal = bill.total;
  const isEmpty = lines.length === 0;
  // Amounts that don't apply are null instead of 0, as with the total of an empty cart. In
  // `message` the names of removed dishes, a list, take the place of the obstacle's text.
  return {
    cart_id: cart.id,
    merchant_id: restaurant.id,
    ordering_type: cart.orderType,
    order_type: cart.orderType,
    item_count: lines.reduce((sum, { quantity }) => sum + quantity, 0),
    cart_items: lines.map((line) => toLine(cart, line, bill.saving)),
    sub_total: bill.subTotal,
    discounted_price_for_consumer: bill.discount > 0 ? bill.subTotal - bill.discount : null,
    gross_amount: isEmpty ? null : bill.total,
    gross_amount_round_up: isEmpty ? null : Math.ceil(bill.total),
    tax_breakdown: isEmpty ? null : bill.taxes,
    delivery_charges: bill.isDelivered ? bill.delivery : null,
    actual_delivery_charges: bill.isDelivered ? bill.fee : null,
    free_delivery_applied: bill.isDelivered ? bill.isFree : null,
    packaging_charges: bill.packaging,
    packaging_charges_name: 'Packaging charges',
    token_amount: bill.tokens,
    reward_applied: reward ? toReward(reward) : null,
    discount_amount: reward ? bill.discount : null,
    offer_suggestion: (!reward && suggestionFor(cart, lines, offers)) || null,
    offer_to_show_on_bottom_bumper:
      (!reward && !cart.refusesOffers && nextOffer(lines, offers)) || null,
    cooking_instructions: cart.instructions || null,
    schedule_time: slot?.iso ?? null,
    is_serviceable: obstacle === '',
    message: removed.length > 0 ? removed : obstacle,
    autoremoved_items: removed.length > 0,
  };
}
