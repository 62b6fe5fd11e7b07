import type { RestaurantIds } from '@/core/marks/marks';
import type { SaveRestaurantTarget } from '@/core/store/socialTypes';
import type { WholeMentions } from '@/core/text/mentions';
import { idsOfTarget } from '@/listings/idsOfTarget';

/** Where a restaurant stands among what a list holds: its kind and its key there. */
function placeOf(held: WholeMentions, { restaurant_id, merchant_id }: RestaurantIds) {
  const isMerchant = (id: unknown) => Boolean(merchant_id) && String(id) === String(merchant_id);
  const found = Object.entries(held.Restaurant ?? {}).find(
    ([key, entry]) =>
      key === String(restaurant_id) || isMerchant((entry as RestaurantIds).merchant_id),
  );
  if (found) return ['Restaurant', found[0]] as const;
  const key = Object.keys(held.Merchant ?? {}).find(isMerchant);
  return key && (['Merchant', key] as const);
}

/** All that a list holds, and the restaurant; undefined where that is there already. */
export function mentionsWith(
  held: WholeMentions = {},
  restaurant: SaveRestaurantTarget,
): WholeMentions | undefined {
  const ids = idsOfTarget(restaurant);
  if (placeOf(held, ids)) return undefined;
  const type = ids.restaurant_id ? 'Restaurant' : 'Merchant';
  const id = ids.restaurant_id ?? ids.merchant_id!;
  return { ...held, [type]: { ...held[type], [id]: { id, type, name: restaurant.name } } };
}

/** All else that a list holds; undefined where the restaurant isn't there. */
export function mentionsWithout(
  held: WholeMentions = {},
  restaurant: SaveRestaurantTarget,
): WholeMentions | undefined {
  const place = placeOf(held, idsOfTarget(restaurant));
  if (!place) return undefined;
  const [type, key] = place;
  const { [key]: _, ...others } = held[type]!;
  return { ...held, [type]: others };
}
