import { useState } from 'react';

import type { RestaurantMenu } from '../menuTypes';
import { listMenu, type MenuRows } from './menuRows';

const NO_MENU: Pick<RestaurantMenu, 'brands' | 'categories'> = { brands: [], categories: {} };

/** The rows of a menu, the same ones until something about them changes, and what closes a category. */
export function useRecyclerList(
  menu: RestaurantMenu | undefined,
  selectedAttr: readonly string[],
): MenuRows & { handleToggle: (categoryId: string) => void } {
  const [collapsed, setCollapsed] = useState<ReadonlySet<string>>(new Set());
  const { brands, categories } = menu ?? NO_MENU;

  const handleToggle = (categoryId: string) =>
    setCollapsed((before) => {
      const after = new Set(before);
      if (!after.delete(categoryId)) after.add(categoryId);
      return after;
    });

  const rows = listMenu(brands[0]?.categories ?? [], categories, selectedAttr, collapsed);
  return { ...rows, handleToggle };
}
