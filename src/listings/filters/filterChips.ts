import type { FilterGroup } from '@/core/store/types';
import { strings } from '@/core/tables/strings';

import { chosenFilters, toggleSwitch } from './filterSelection';

/** A chip above a list of restaurants. */
export interface FilterChip {
  /** Of the switch that it stands for; "Sort" and "Filters" stand for none. */
  id?: string;
  name: string;
  isSelected?: boolean;
}

/** Places of the first two chips. */
export const SORT_CHIP = 0;
export const FILTERS_CHIP = 1;

const chosenFirst = (groups: readonly FilterGroup[]): FilterGroup[] =>
  groups
    .filter(({ options }) => !options)
    .sort((a, b) => Number(b.isSelected === true) - Number(a.isSelected === true));

/**
 * "Sort", "Filters (2)", then the switches that have a chip, chosen ones first. None while the
 * filters are unknown.
 */
export function filterChips(groups: readonly FilterGroup[], sortBy = 'recommended'): FilterChip[] {
  if (groups.length === 0) return [];
  const count = chosenFilters(groups).length;
  return [
    { name: 'Sort', isSelected: sortBy !== 'recommended' },
    {
      name: count > 0 ? `${strings.lblFilters} (${count})` : strings.lblFilters,
      isSelected: count > 0,
    },
    ...chosenFirst(groups).filter((group) => group.show_on_filters === true),
  ];
}

/** The groups after a tap on a switch's chip. The switches take the order of the chips. */
export const flipChip = (groups: readonly FilterGroup[], id: string): FilterGroup[] =>
  toggleSwitch([...groups.filter(({ options }) => options), ...chosenFirst(groups)], id);
