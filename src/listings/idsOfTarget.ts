import type { SaveRestaurantTarget } from '@/core/store/socialTypes';

/**
 * What the restaurant of a wishlist button is known by. Records of lists and posts have the restaurant's
 * `id`, those of the map service their `place_id`. Otherwise the `id` is the merchant's.
 */
export const idsOfTarget = ({
  id,
  type,
  restaurant_id = type === 'list' ? id : undefined,
  place_id,
  merchant_id = restaurant_id || place_id ? undefined : id,
}: SaveRestaurantTarget) => ({ merchant_id, restaurant_id, place_id });
