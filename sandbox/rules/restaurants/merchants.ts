/*
 * Turns a restaurant record into the two shapes sent to the app: the card of a listing and the
 * fuller detail. Both need a View, since distance, opening and availability are worked out for one
 * place, moment and person. toMerchant does that work, and toDetail builds on its result, so a
 * card and its detail agree when they get the same View. Nothing is kept between calls.
 */
import type { MerchantDetail } from '@/cart/outletTypes';
import type { OrderingType } from '@/core/store/types';
import type { ListingMerchant } from '@/listings/merchantTypes';

import type { IndiaTime } from '../../clock';
import { coverPicture } from '../../data/pictures';
import { roadKilometres, type Point } from '../../data/places';
import type { Restaurant } from '../../data/restaurants';
import type { Person } from '../../records/people';
import type { Sent } from '../../sent';
import { hoursText, isOpen, nextOpening } from '../cart/opening';
import { hasBeenTo } from './visits';

/** What a restaurant's card depends on: who asks, from where, when, and for delivery or pickup. */
export interface View {
  point: Point;
  /**
   * Changes just two fields of a card: the offer's title and currently_available. Distance and
   * delivery time come out the same for pickup.
   */
  orderType: OrderingType;
  now: IndiaTime;
  /**
   * With null, is_saved and is_been_to are both false.
   */
  person: Person | null;
}

/** Road kilometres that people go to pick food up: what is further away has no distance for them. */
export const PICKUP_WAY = 12;

/**
 * The radius itself still counts as inside. The minutes build on this: 20 of preparation and 4 km
 * give 20 + ceil(14) = 34.
 */
export const deliversTo = (restaurant: Restaurant, distance: number): boolean =>
  restaurant.modes.includes('delivery') && distance <= restaurant.radiusKm;

/** Null where nobody brings the food. */
export const deliveryMinutes = (restaurant: Restaurant, distance: number): number | null =>
  deliversTo(restaurant, distance) ? restaurant.prepMinutes + Math.ceil(distance * 3.5) : null;

/**
 * Follows from what toMerchant returns, so a field added there turns up here too.
 */
export type Merchant = ReturnType<typeof toMerchant>;

export function toMerchant(restaurant: Restaurant, { point, orderType, now, person }: View) {
  const distance = roadKilometres(restaurant, point);
  const open = isOpen(restaurant, now);
  // A closed restaurant takes no order for now, even if it otherwise does.
  const onDemand = open && restaurant.takesNow;
  const delivers = deliversTo(restaurant, distance);
  // A second limit beside radiusKm. A delivery needs both, a pickup neither: with a radius of 8, a
  // reach of 5 and 6 km to go, delivery_possible is true, yet currently_available is false for
  // delivery.
  const inReach = distance <= restaurant.reachKm;
  const isFreeDelivery = restaurant.offer === 'Free delivery';
  return {
    id: restaurant.id,
    name: restaurant.name,
    feed_restaurant_id: restaurant.eateryId,
    chain_id: restaurant.chainId,
    chain_name: restaurant.chainId === null ? null : restaurant.name,
    location: restaurant.locality.name,
    background_image_url: coverPicture(restaurant),
    image: coverPicture(restaurant),
    cuisines: [...restaurant.kitchen.cuisines],
    delivery_time: deliveryMinutes(restaurant, distance),
    distance: distance <= PICKUP_WAY ? distance : null,
    average_spend: restaurant.spend,
    // Nobody who fetches the food saves the rider's fee.
    offer_display_title: isFreeDelivery && orderType === 'take_away' ? '' : restaurant.offer,
    next_open_time: nextOpening(restaurant, now),
    open_now: open,
    on_demand: onDemand,
    is_pre_order: restaurant.takesPreOrder,
    pre_order_only: restaurant.takesPreOrder && !restaurant.takesNow,
    currently_available: onDemand && (orderType === 'take_away' || (delivers && inReach)),
    delivery_possible: delivers,
    serviceable_after_delivery_radius_limit: inReach,
    morsle_exclusive: restaurant.exclusive,
    // New restaurants deliver for free, whatever else they offer.
    has_free_delivery_offer: isFreeDelivery || restaurant.isNew,
    is_saved: person?.wishlist.includes(restaurant.eateryId) ?? false,
    is_been_to: hasBeenTo(person, restaurant.eateryId),
  } satisfies Sent<ListingMerchant>;
}

/**
 * Numbers become texts with their units here, and what is null on the card stays null. A spend of
 * 900 or more raises the minimum for delivery from 99 to 199.
 */
export function toDetail(restaurant: Restaurant, view: View): Sent<MerchantDetail> {
  const merchant = toMerchant(restaurant, view);
  // Both are compared with null below, not tested for truth, so a distance of 0 still reads "0
  // Kms".
  const { delivery_time: minutes, distance } = merchant;
  return {
    id: merchant.id,
    name: merchant.name,
    chain_id: merchant.chain_id,
    location: merchant.location,
    outlet_address: restaurant.address,
    lat: restaurant.lat,
    lon: restaurant.lon,
    outlet_number: [restaurant.phone],
    operational_hours: hoursText(restaurant),
    cuisines: merchant.cuisines,
    delivery_time: minutes === null ? null : `${minutes} Mins`,
    delivery_distance: distance === null ? null : `${distance} Kms`,
    average_spend: merchant.average_spend,
    ordering_types: [...restaurant.modes],
    on_demand: merchant.on_demand,
    pre_order: merchant.is_pre_order,
    has_multiple_outlets: restaurant.chainId !== null,
    minimum_order_value: { delivery: restaurant.spend >= 900 ? 199 : 99, take_away: 0 },
    morsle_exclusive: merchant.morsle_exclusive,
    is_saved: merchant.is_saved,
    is_been_to: merchant.is_been_to,
    fssai_license_no: restaurant.licence,
    free_delivery_available: merchant.has_free_delivery_offer,
    free_delivery_min_order_value: merchant.has_free_delivery_offer ? 299 : 0,
  };
}
