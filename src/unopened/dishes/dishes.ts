import { anyRecord } from '@/core/net/records';
import type { DraftRestaurant, ListDraft } from '@/core/store/socialTypes';
import type { ListDish } from '@/core/text/mentions';

/** Dishes of the menu stand apart from those that people have added by name. */
type Kind = 'items' | 'custom_items';

const kindOf = (dish: ListDish): Kind =>
  dish.item_configured_for === 'custom_items' || dish.type === 'RestaurantItem'
    ? 'custom_items'
    : 'items';

const pickedOf = (one: DraftRestaurant | undefined, kind: Kind): unknown[] => {
  const picked = one?.entry[kind];
  return Array.isArray(picked) ? picked : [];
};

const idOf = (dish: unknown) => String(anyRecord(dish)?.id);

/** The dishes that a draft recommends at one of its restaurants, as they were sent. */
export function dishesOf({ restaurants }: ListDraft, key: string) {
  const found = restaurants.find((one) => one.key === key);
  return { items: pickedOf(found, 'items'), custom_items: pickedOf(found, 'custom_items') };
}

function withDishes(draft: ListDraft, key: string, kind: Kind, dishes: unknown[]): ListDraft {
  const restaurants = draft.restaurants.map((one) =>
    one.key === key ? { ...one, entry: { ...one.entry, [kind]: dishes } } : one,
  );
  return { ...draft, restaurants };
}

/** Picks a dish, or takes it out again. */
export function withDishToggled(draft: ListDraft, key: string, dish: ListDish): ListDraft {
  const kind = kindOf(dish);
  const picked = dishesOf(draft, key)[kind];
  const others = picked.filter((one) => idOf(one) !== idOf(dish));
  const isPicked = others.length < picked.length;
  return withDishes(
    draft,
    key,
    kind,
    isPicked ? others : [...picked, { ...dish, isSelected: true }],
  );
}

export const withoutMenuDishes = (draft: ListDraft, key: string): ListDraft =>
  withDishes(draft, key, 'items', []);
