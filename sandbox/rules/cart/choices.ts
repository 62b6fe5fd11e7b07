/*
 * Numbers the choices of a dish, prices them, and checks what somebody has chosen. One walk
 * through the option sets yields two views of the same choices: nested groups to send, and a flat
 * map by id for looking up names and prices. The result is kept per dish object, so a repriced
 * copy of a dish gets prices of its own.
 */
import type { OptionGroup, OptionItem } from '@/cart/itemTypes';

import type { Choice, ChoiceGroup } from '../../data/optionSets';
import type { MenuDish } from '../../records/carts';
import type { Sent } from '../../sent';

type Kind = 'variations' | 'addons' | 'combos';
const KINDS = ['variations', 'addons', 'combos'] as const;

interface ChosenOption {
  id: number;
  kind: Kind;
  name: string;
  price: number;
}

interface DishChoices extends Record<Kind, Sent<OptionGroup>[]> {
  byId: ReadonlyMap<number, ChosenOption>;
  /** What somebody gets who adds the dish without choosing. */
  usual: readonly number[];
}

/** The first of each size, and of the rest as many as are needed. */
function usualOf(groups: readonly Sent<OptionGroup>[]): number[] {
  return groups.flatMap(({ items, min }) =>
    items
      .slice(0, min)
      .flatMap(({ item_id, variations, addons }) => [
        Number(item_id),
        ...usualOf(variations ?? []),
        ...usualOf(addons ?? []),
      ]),
  );
}

/**
 * An id depends on nothing but the dish's id and the order of the walk, so a repriced copy gets
 * the same ids, and options stored in carts still match.
 */
function numberChoices(dish: MenuDish): DishChoices {
  const byId = new Map<number, ChosenOption>();
  const toOption = ({ name, share = 0, more = 0, ...brings }: Choice, kind: Kind) => {
    const id = dish.id * 100 + byId.size;
    const full = dish.price * share;
    // A share is rounded to the nearest 5, a full share is not. For a dish at 249, a share of 0.6
    // is 149.4 and becomes 150; a share of 1 stays 249. `more` is added after rounding.
    const price = (share === 1 ? full : Math.round(full / 5) * 5) + more;
    // Entered before the nested groups are walked: the next id comes from the map's size, and a
    // nested choice would otherwise get this same id.
    byId.set(id, { id, kind, name, price });
    const option: Sent<OptionItem> = {
      id,
      item_id: id,
      type: kind,
      name,
      display_price: price,
      addons: brings.addons ? toGroups(brings.addons, 'addons') : null,
      variations: brings.variations ? toGroups(brings.variations, 'variations') : null,
      // Only what is offered beside a dish has these.
      discounted_price: null,
      offer_related_tags: null,
      image_url: null,
      item_attribute: null,
    };
    return option;
  };
  const toGroups = (groups: readonly ChoiceGroup[] = [], kind: Kind): Sent<OptionGroup>[] =>
    groups.map(({ choices, ...group }) => ({
      description: null,
      ...group,
      items: choices
        .filter(({ attribute }) => !dish.isVegKitchen || !attribute)
        .map((choice) => toOption(choice, kind)),
    }));

  const [variations, addons, combos] = KINDS.map((kind) => toGroups(dish.options[kind], kind));
  const groups = { variations: variations!, addons: addons!, combos: combos! };
  return { ...groups, byId, usual: usualOf(Object.values(groups).flat()) };
}

const numbered = new WeakMap<MenuDish, DishChoices>();

export function choicesOf(dish: MenuDish): DishChoices {
  let choices = numbered.get(dish);
  if (!choices) numbered.set(dish, (choices = numberChoices(dish)));
  return choices;
}

/** The name of a group of which too few or too many were chosen. */
export function wrongGroup(
  groups: readonly Sent<OptionGroup>[],
  chosen: readonly number[],
): string | undefined {
  for (const { name, min, max, items } of groups) {
    // Counts items, not ids, so an id chosen twice counts once.
    const taken = items.filter(({ item_id }) => chosen.includes(Number(item_id)));
    if (taken.length < min || taken.length > (max ?? Infinity)) return name;
    // Nested groups matter only under options that were taken; a size left alone asks for nothing.
    for (const { variations, addons } of taken) {
      const wrong = wrongGroup(variations ?? addons ?? [], chosen);
      if (wrong) return wrong;
    }
  }
  return undefined;
}
