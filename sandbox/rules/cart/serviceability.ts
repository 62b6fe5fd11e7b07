import type { OrderingType } from '@/core/store/types';

import type { IndiaTime } from '../../clock';
import { roadKilometres, type Point } from '../../data/places';
import { isSameChain, restaurants, type Restaurant } from '../../data/restaurants';
import { deliversTo } from '../restaurants/merchants';
import { isOpen, nextOpening } from './opening';

interface Wish {
  orderType: OrderingType;
  /** Null while nobody knows where the food shall go. */
  place: Point | null;
  now: IndiaTime;
  slot: IndiaTime | null;
}

/** Why the food can't get there, whatever the kitchen says; empty when it can. */
export function obstacleOnTheWay(restaurant: Restaurant, { orderType, place, slot }: Wish): string {
  const { name, modes, reachKm } = restaurant;
  if (orderType === 'take_away') {
    return modes.includes('take_away') ? '' : `${name} does not offer pickup.`;
  }
  if (!modes.includes('delivery')) return `${name} does not deliver. You can pick your order up.`;
  if (!place) return '';
  const distance = roadKilometres(restaurant, place);
  if (!deliversTo(restaurant, distance)) return `${name} does not deliver to this location.`;
  return slot || distance <= reachKm
    ? ''
    : `Few riders are out: ${name} delivers only close by right now.`;
}

function obstacleInTheKitchen(restaurant: Restaurant, { now, slot }: Wish): string {
  const { name, takesNow, takesPreOrder } = restaurant;
  if (slot) {
    if (!takesPreOrder) return `${name} takes no orders for later.`;
    if (slot.epoch <= now.epoch) return 'This slot has passed. Please choose another one.';
    return isOpen(restaurant, slot) ? '' : `${name} is closed at that time.`;
  }
  if (!isOpen(restaurant, now)) return `${name} is closed. ${nextOpening(restaurant, now)}.`;
  return takesNow ? '' : `${name} is not taking orders right now.`;
}

/** What a restaurant says to a wish that it can't fulfil; empty when it can. */
export const obstacleTo = (restaurant: Restaurant, wish: Wish): string =>
  obstacleOnTheWay(restaurant, wish) || obstacleInTheKitchen(restaurant, wish);

/** The nearest outlet that can fulfil a wish. */
export function closestOutlet(restaurant: Restaurant, wish: Wish): Restaurant | undefined {
  const away = (one: Restaurant) => (wish.place ? roadKilometres(one, wish.place) : 0);
  return restaurants
    .filter((one) => isSameChain(one, restaurant) && !obstacleTo(one, wish))
    .toSorted((a, b) => away(a) - away(b))[0];
}

/** Another outlet to go to when it is only the way that stands between the person and this one. */
export const betterOutlet = (restaurant: Restaurant, wish: Wish): number | undefined =>
  obstacleOnTheWay(restaurant, wish) ? closestOutlet(restaurant, wish)?.id : undefined;
