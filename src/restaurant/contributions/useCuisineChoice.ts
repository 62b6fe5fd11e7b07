import { useState } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import type { FilterOption } from '@/core/store/types';
import { useDebounce } from '@/core/util/debounce';

import { triggerRestaurantEvent } from '../restaurantEvents';

const SEARCHED_AFTER_MS = 1000;

/** The cuisines that somebody ticks for a restaurant. They stay ticked while the sheet is closed. */
export function useCuisineChoice(Restaurant_ID: number) {
  const all = useAppSelector(({ filterReducer }) => filterReducer.arrCuisines);
  const [keyword, setKeyword] = useState('');
  /** What the list is narrowed to. A tick brings all back, for the next one to look for. */
  const [part, setPart] = useState('');
  const [selected, setSelected] = useState<readonly FilterOption[]>([]);

  const reportSearch = useDebounce(
    (Search_keyword: string) =>
      triggerRestaurantEvent('cuisines_searched', { Restaurant_ID, Search_keyword }),
    SEARCHED_AFTER_MS,
  );

  return {
    keyword,
    cuisines: all.filter(({ name }) => name.toLowerCase().includes(part.toLowerCase())),
    /** In the order in which they were ticked. */
    selected,
    isSelected: ({ id }: FilterOption) => selected.some((one) => one.id === id),
    search(text: string): void {
      setKeyword(text);
      setPart(text);
      reportSearch(text);
    },
    toggle(cuisine: FilterOption): void {
      const { id, name } = cuisine;
      const others = selected.filter((one) => one.id !== id);
      const isNew = others.length === selected.length;
      setSelected(isNew ? [...selected, cuisine] : others);
      setPart('');
      if (!isNew) return;
      triggerRestaurantEvent('cuisine_selected', {
        Restaurant_ID,
        Cuisine_ID: id,
        Cuisine_name: name,
      });
    },
  };
}

export type CuisineChoice = ReturnType<typeof useCuisineChoice>;
