import { imageRegistry } from '@/core/tables/images';

const CHOICES = ['variations', 'addons', 'combos', 'upsell'] as const;

type Customizable = { [Choice in (typeof CHOICES)[number]]?: readonly unknown[] | null };

/** What there is to choose about an item: the first of its lists that isn't empty. */
export function getCustomizableItem<Item extends Customizable>(
  item: Item | null | undefined,
): NonNullable<Item[keyof Customizable]> | [] {
  const choice = CHOICES.find((name) => item?.[name]?.length);
  return (choice && item?.[choice]) ?? [];
}

/** The mark of a vegetarian, meat or egg dish. */
export function itemAttributeImage(item: { item_attribute?: string | null } | null | undefined) {
  switch (item?.item_attribute) {
    case 'veg':
      return imageRegistry.imgVeg;
    case 'non-veg':
      return imageRegistry.imgNonVeg;
    case 'egg':
      return imageRegistry.imgEgg;
    default:
      return '';
  }
}

/** A dish's mark where every dish has one: an unknown word stands for egg, and so does none. */
export const markOf = (item: { item_attribute?: string }) =>
  itemAttributeImage(item) || imageRegistry.imgEgg;

/** What the mark says to those who can't see it. */
export function markLabel(mark: ReturnType<typeof itemAttributeImage>): string | undefined {
  if (!mark) return undefined;
  if (mark === imageRegistry.imgVeg) return 'Vegetarian';
  return mark === imageRegistry.imgNonVeg ? 'Non-vegetarian' : 'With egg';
}

/** Whether an option is ticked. A radio group may keep its single choice without a list. */
export function checkedOption(groupType: string, selection: unknown, option: number): boolean {
  if (Array.isArray(selection)) return selection.includes(option);
  return groupType === 'radio' && selection === option;
}
