import { useState } from 'react';

import { store } from '@/core/store/store';
import type { FilterGroup, OrderingType, SortChoice } from '@/core/store/types';

import { sortInForce, sortsFor } from '../pages/listQuery';
import { carrySelection, modeOf, openSelection, selectMode, type Opened } from './filterSelection';
import { useSortsAndFilters } from './useSortsAndFilters';

/**
 * The filters and the order of one list. They live in the list: the store only hands them to the
 * filter screen and back, since lists can be open in several tabs at once.
 */
export function useListFilters(opened: Opened, mode: OrderingType) {
  const openWith = (known: readonly FilterGroup[]) =>
    selectMode(openSelection(known, opened), mode);
  const [sort, setSort] = useState<SortChoice | null>(null);
  // The groups of the last visit are nearly always right still, so that the list can load at once.
  const [groups, setGroups] = useState<FilterGroup[] | null>(() => {
    const known = store.getState().filterReducer.reastaurantFilters;
    return known.length > 0 ? openWith(known) : null;
  });

  const { sorts, retry } = useSortsAndFilters((fresh) => {
    // Something can have been chosen while the filters were on their way.
    if (!fresh) setGroups(groups ?? []);
    else if (groups?.length) setGroups(carrySelection(fresh, groups));
    else setGroups(openWith(fresh));
  });

  const orderType = modeOf(groups ?? []) ?? mode;
  const inForce = sortInForce(sort, orderType);
  return {
    groups,
    setGroups,
    orderType,
    sorts: sortsFor(sorts, orderType).map((one) => ({
      ...one,
      isSelected: one.id === inForce?.sort_by,
    })),
    sort: inForce,
    setSort,
    retry,
  };
}
