/*
 * Edits a draft of the filters and writes it to the store only on apply. `isFromHome` selects
 * which of two filter lists is read at the start and written at the end.
 */
import { useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import {
  setFilterApplied,
  setHomeFilters,
  setReastaurantFilters,
  setSortingTypeFilter,
} from '@/core/store/filterSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { store } from '@/core/store/store';

import { FilterPage } from './FilterPage';
import {
  chosenFilters,
  clearSelection,
  modeOf,
  toggleOption,
  toggleSwitch,
} from './filterSelection';

/** All filters of a list. Nothing changes there until they are applied. */
export default function FilterScreen({ navigation, route }: ScreenProps<'FilterScreen'>) {
  const { isFromHome = false, onReturn } = route.params ?? {};
  const dispatch = useAppDispatch();
  // Read once, without subscribing: `before` stays the state at opening, for comparison in
  // `apply`.
  const [before] = useState(() => {
    const { homeFilters, reastaurantFilters } = store.getState().filterReducer;
    return isFromHome ? homeFilters : reastaurantFilters;
  });
  const [groups, setGroups] = useState(before);
  const chosen = chosenFilters(groups);

  const apply = () => {
    // Once the screen is being left, a second press does nothing; otherwise it could go back
    // twice.
    if (!navigation.isFocused()) return;
    void combinedEvents('filter', {
      Filters: chosen.map(({ name }) => name).join(', '),
      Time_slot: store.getState().filterReducer.preOrderFilter?.pre_order_start_time,
    });
    if (isFromHome) {
      // Delivery and pickup are sorted by different things.
      if (modeOf(groups) !== modeOf(before)) dispatch(setSortingTypeFilter(null));
      dispatch(setFilterApplied(true));
      dispatch(setHomeFilters(groups));
    } else {
      dispatch(setReastaurantFilters(groups));
    }
    // Must follow the dispatches, as the callback may read the new filters from the store, like
    // the one from `FilteredList` does.
    onReturn?.();
    navigation.goBack();
  };

  // Leaving by the back button drops the draft. Clearing changes only the draft too, and keeps its
  // mode.
  return (
    <FilterPage
      groups={groups}
      canClear={chosen.length > 0}
      onBack={navigation.goBack}
      onClear={() => setGroups(clearSelection(groups, { keepsMode: true }))}
      onToggle={({ id }) => setGroups(toggleSwitch(groups, id))}
      onPickOption={(group, { id }) => setGroups(toggleOption(groups, group.id, id))}
      onApply={apply}
    />
  );
}
