import type { Restaurant } from '../../data/restaurants';
import { notFound } from '../../http/refusal';
import type { OpenCart } from '../../records/carts';
import type { Person } from '../../records/people';
import type { World } from '../../world';
import { newCart } from './cart';

export interface Named {
  merchant_id?: unknown;
  cart_id?: unknown;
}

/**
 * The cart that a request names: only for its own restaurant, and only for who it belongs to. A
 * guest's cart goes to whoever first uses it signed in.
 */
export function cartOf(world: World, person: Person | null, named: Named): OpenCart | null {
  const cart = world.carts.get(Number(named.cart_id));
  if (!cart || cart.restaurantId !== Number(named.merchant_id)) return null;
  if (cart.personId === null && person) cart.personId = person.id;
  return cart.personId === (person?.id ?? null) ? cart : null;
}

/** The cart that a request names, for those that make no sense without it. */
export function openCart(world: World, person: Person | null, named: Named): OpenCart {
  const cart = cartOf(world, person, named);
  if (!cart) throw notFound('This cart');
  cart.usedAt = world.clock.now.epoch;
  return cart;
}

export function startCart(world: World, person: Person | null, { id }: Restaurant): OpenCart {
  const cart = newCart(id, person?.id ?? null);
  world.carts.set(cart.id, cart);
  return cart;
}
