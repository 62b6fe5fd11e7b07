/*
 * Edits a draft of the filter selection. Each toggle, pick or clear runs through a function of
 * `exploreSelection` and replaces the draft, from which the marks on the page are worked out
 * again. Applying hands the draft to the caller and closes.
 */
import { useState } from 'react';

import type { FilterGroup } from '@/core/store/types';
import { FilterPage } from '@/listings/filters/FilterPage';

import {
  clearSelection,
  markGroups,
  pickOption,
  toggleGroup,
  type ExploreFilterSelection,
} from './exploreSelection';

interface Props {
  filtersArr: readonly FilterGroup[];
  selectedFilters: ExploreFilterSelection;
  updateFilters: (selection: ExploreFilterSelection) => void;
  hidePopUp: () => void;
}

/** All filters for friends' restaurants. Nothing changes on the map until they are applied. */
export function ExploreFilterScreen({
  filtersArr,
  selectedFilters,
  updateFilters,
  hidePopUp,
}: Props) {
  // Read from the props at the mount only: a later change of `selectedFilters` doesn't reach an
  // open page. Going back hands nothing to the caller.
  const [picked, setPicked] = useState(selectedFilters);
  return (
    <FilterPage
      groups={markGroups(filtersArr, picked)}
      canClear={picked.length > 0}
      onBack={hidePopUp}
      onClear={() => setPicked(clearSelection(picked))}
      onToggle={(group) => setPicked(toggleGroup(picked, group))}
      onPickOption={(group, option) => setPicked(pickOption(picked, group, option))}
      onApply={() => {
        // The very same selection asks for nothing anew.
        updateFilters(picked);
        hidePopUp();
      }}
    />
  );
}
