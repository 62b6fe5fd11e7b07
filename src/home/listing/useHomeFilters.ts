import { useEffect, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setOrderingType } from '@/core/store/cartSlice';
import {
  setHomeFilters,
  setReastaurantFilters,
  setSortingTypeFilter,
} from '@/core/store/filterSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import type { OrderingType } from '@/core/store/types';
import {
  carrySelection,
  clearSelection,
  modeOf,
  selectMode,
} from '@/listings/filters/filterSelection';
import { useSortsAndFilters } from '@/listings/filters/useSortsAndFilters';
import { sortInForce, sortsFor } from '@/listings/pages/listQuery';

/**
 * Delivery or pickup, and what the Home listing can be narrowed and sorted by. Every visit begins
 * with delivery and nothing chosen; from then on the filters in the store say what counts.
 */
export function useHomeFilters(hasPlace: boolean) {
  const dispatch = useAppDispatch();
  const groups = useAppSelector(({ filterReducer }) => filterReducer.homeFilters);
  const storedSort = useAppSelector(({ filterReducer }) => filterReducer.sortingTypeFilter);
  // Counts until the filters are there, and where the backend offers no choice of mode.
  const [chosenMode, setChosenMode] = useState<OrderingType>('delivery');
  const orderType = modeOf(groups) ?? chosenMode;

  useEffect(
    () => () => {
      const { homeFilters } = store.getState().filterReducer;
      dispatch(setHomeFilters(selectMode(clearSelection(homeFilters), 'delivery')));
      dispatch(setSortingTypeFilter(null));
    },
    [dispatch],
  );

  const { sorts, retry } = useSortsAndFilters(
    (fresh) => {
      if (!fresh) return;
      // Something can have been chosen while the filters were on their way.
      const chosen = groups.length > 0 ? groups : selectMode(fresh, chosenMode);
      dispatch(setHomeFilters(carrySelection(fresh, chosen)));
      dispatch(setReastaurantFilters(fresh));
    },
    { isWanted: hasPlace },
  );

  const switchMode = (mode: OrderingType) => {
    void combinedEvents('ordering_type', {
      Ordering_type: mode === 'delivery' ? 'Delivery' : 'Pick Up',
      Source: 'Listing Page',
    });
    setChosenMode(mode);
    dispatch(setOrderingType(mode));
    dispatch(setHomeFilters(selectMode(groups, mode)));
    // Who walks doesn't sort by delivery time.
    dispatch(setSortingTypeFilter(null));
  };

  return {
    groups,
    orderType,
    switchMode,
    sorts: sortsFor(sorts, orderType),
    sort: sortInForce(storedSort, orderType),
    retry,
  };
}
