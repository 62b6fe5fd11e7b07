/*
 * Lists the offers of a restaurant, and puts an offer or the use of tokens on a cart or takes them
 * off. Applying is a trial on the real cart: the gift is claimed, the lines are priced, and the
 * offer is chosen only if it saves something; otherwise the old lines come back. Both changing
 * routes answer with the cart worked out anew.
 */
import type { CartInfo } from '@/cart/cartTypes';
import type { Offer } from '@/cart/offerTypes';

import { findRestaurant } from '../data/restaurants';
import { orderType, text, type Query } from '../http/query';
import { notFound, Refusal } from '../http/refusal';
import type { KitchenOffer, OpenCart } from '../records/carts';
import { chooseOffer, putGift, refuseOffers, takeOut } from '../rules/cart/cart';
import { cartInfo, counterOf } from '../rules/cart/cartInfo';
import { priceLines } from '../rules/cart/cartLines';
import { cartOf, openCart, type Named } from '../rules/cart/cartOwner';
import { offersFor, refuseBelowMinimum } from '../rules/cart/offers';
import { toOffer } from '../rules/cart/offerTexts';
import { joinLate } from '../rules/people/referrals';
import { savingOf } from '../rules/people/rewards';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

interface Application extends Named {
  offer_id?: unknown;
  offer_code?: string | null;
  redeem_tokens?: boolean;
}

/** Makes a gift of one that is in the cart already. */
function claimGift(cart: OpenCart, { id, gifts = [] }: KitchenOffer): void {
  // Applying the same offer twice must not claim a second gift.
  if (cart.lines.some(({ gift }) => gift === id)) return;
  // Lines with a gift mark are passed over, so a dish that is free through another offer isn't
  // claimed again.
  const line = cart.lines.find(
    ({ dish, gift }) => gift === null && gifts.some(({ posId }) => posId === dish),
  );
  if (!line) {
    // Relies on a gift offer naming at least one dish.
    const { name, posId } = gifts[0]!;
    throw new Refusal(422, `Add ${name} to your cart to get it free.`, { pos_item_id: posId });
  }
  // The paid dish goes out before it comes back as a gift: it is moved, not added.
  takeOut(cart, line);
  putGift(cart, line.dish, line.options, id);
}

export const cartOffers: Feature = async (app, { sandbox }) => {
  app.get<{ Querystring: Query }>(
    '/v1/offers',
    async ({ query, person }): Promise<Sent<Offer>[]> => {
      const { world } = sandbox;
      const restaurant = findRestaurant(Number(text(query, 'merchant_id')));
      if (!restaurant) throw notFound('This restaurant');
      const cart = cartOf(world, person, query);
      // A cart's own order type wins; the query's counts only when there is no cart.
      const mode = cart?.orderType ?? orderType(query);
      const lines = cart ? priceLines(cart, counterOf(cart, world)) : [];
      return offersFor(restaurant, person, mode).map((offer) =>
        toOffer(offer, { lines, orderType: mode }),
      );
    },
  );

  /** Without an offer it only sees to the tokens. */
  app.post<{ Body: Application }>(
    '/v1/carts/apply_offer',
    async ({ body, person }): Promise<Sent<CartInfo>> => {
      const cart = openCart(sandbox.world, person, body);
      cart.redeemsTokens = body.redeem_tokens ?? cart.redeemsTokens;
      // Asks for the key, not its value: an empty offer_code gets the refusal below, while a body
      // with neither key skips the block.
      if ('offer_id' in body || 'offer_code' in body) {
        const code = body.offer_code?.trim().toUpperCase();
        if (!code && !body.offer_id) throw new Refusal(422, 'Please enter a coupon code.');
        if (person && code) joinLate(sandbox.world, person, code);
        const counter = counterOf(cart, sandbox.world);
        const offer = offersFor(counter.restaurant, person, cart.orderType).find(
          (one) => one.id === Number(body.offer_id) || one.code === code,
        );
        if (!offer) throw new Refusal(422, 'This coupon code is not valid here.');

        // A deep copy, because claimGift changes the cart in place. It refuses before touching a
        // line, so only the check of the saving needs the way back.
        const before = structuredClone(cart.lines);
        if (offer.gifts) claimGift(cart, offer);
        // Priced after the claim, so that the gift counts towards the saving.
        const lines = priceLines(cart, counter);
        if (!savingOf(offer, lines, cart.orderType)) {
          // Put back first, as what follows throws: the minimum's own message if that is the
          // obstacle, else the general one.
          cart.lines = before;
          refuseBelowMinimum(offer, lines);
          throw new Refusal(422, `Not yet: ${offer.title}.`);
        }
        chooseOffer(cart, offer.id);
      }
      return cartInfo(cart, sandbox.world, person);
    },
  );

  /** Takes off either the tokens or the offer, never both. */
  app.post<{ Body: Named & { remove_tokens?: boolean } }>(
    '/v1/carts/remove_offer',
    async ({ body, person }): Promise<Sent<CartInfo>> => {
      const cart = openCart(sandbox.world, person, body);
      // Only a literal true means the tokens; a missing field means the offer.
      if (body.remove_tokens === true) cart.redeemsTokens = false;
      else refuseOffers(cart);
      return cartInfo(cart, sandbox.world, person);
    },
  );
};
