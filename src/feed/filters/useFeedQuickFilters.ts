/*
 * Keeps the state of the filter bar: the choices, the open category, the one sliding out and
 * whether the sort sheet shows. On mount it loads cuisines and locations and puts them into the
 * state without telling the feed. Choices of the person go through `choose`, which reports new
 * filters only if the reducer returned a different state.
 */
import { useEffect, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { Id } from '@/core/store/types';

import type { FeedFilters } from '../types';
import { fetchOptions } from './fetchOptions';
import {
  filterOptionsReducer,
  INITIAL_OPTIONS,
  toFeedFilters,
  type CategoryKey,
  type FilterAction,
  type FilterState,
  type SelectionType,
} from './filterOptions';

/** Sorts and types needn't wait for cuisines and quarters for longer. */
const LONGEST_WAIT_MS = 4000;

/**
 * The order matters: the fetched lists are matched to these keys by index.
 */
const DYNAMIC_OPTIONS = ['cuisine', 'location'] as const;

/** What is chosen in the bar above the feed, and which of its parts is open. */
export function useFeedQuickFilters(onFilterChange: (filters: FeedFilters) => void) {
  const [state, setState] = useState<FilterState>(INITIAL_OPTIONS);
  const [isLoading, setIsLoading] = useState(true);
  const [openKey, setOpenKey] = useState<CategoryKey | null>(null);
  /** Closed, and on its way out. */
  const [leavingKey, setLeavingKey] = useState<CategoryKey | null>(null);
  const [shouldShowSortingOptions, setShouldShowSortingOptions] = useState(false);

  // The bar appears when both lists are there or after 4 seconds, whichever is first. Lists that
  // come later are still filled in; after unmounting they are ignored.
  useEffect(() => {
    let isGone = false;
    const waiting = setTimeout(() => setIsLoading(false), LONGEST_WAIT_MS);
    void Promise.all(DYNAMIC_OPTIONS.map(fetchOptions)).then((lists) => {
      if (isGone) return;
      // Works on the latest state, not that of the first render, since a sort order or type may
      // have been chosen while the lists were still on their way.
      setState((before) =>
        lists.reduce<FilterState>((current, options, index) => {
          const payload = { newKey: DYNAMIC_OPTIONS[index]!, options };
          return filterOptionsReducer(current, { type: 'UPDATE_OPTIONS', payload });
        }, before),
      );
      setIsLoading(false);
    });
    return () => {
      isGone = true;
      clearTimeout(waiting);
    };
  }, []);

  function collapseCategoryOptions(): void {
    // Remembers the category before it is closed, so its options can be drawn until they have slid
    // out.
    setLeavingKey(openKey);
    setOpenKey(null);
  }

  /** For what the person chooses: the feed follows. */
  function choose(action: FilterAction): void {
    // Computed outside the state setter because `onFilterChange` needs the result, and a setter's
    // function should have no side effects.
    const next = filterOptionsReducer(state, action);
    if (next === state) return;
    setState(next);
    onFilterChange(toFeedFilters(next));
  }

  return {
    isLoading,
    categories: Object.values(state),
    selectedCategory: openKey && state[openKey],
    leavingCategory: leavingKey && state[leavingKey],
    sortCategory: state.sort,
    shouldShowSortingOptions,
    setOption(categoryKey: CategoryKey, optionId: Id, selectionType: SelectionType) {
      choose({ type: 'SET_OPTION', payload: { categoryKey, optionId, selectionType } });
      // The state from before the choice will do, as a choice changes neither label nor names. The
      // event is sent even if the press changed nothing.
      const { label, options } = state[categoryKey];
      void combinedEvents('quick_filter_selected', {
        Filter_type_name: label,
        Quick_filter_name: options.find(({ id }) => id === optionId)?.name,
      });
    },
    handleCategorySelection(key: CategoryKey) {
      // Pressing the open chip closes it and reports nothing.
      if (key === openKey) return collapseCategoryOptions();
      void combinedEvents('quick_filter_type_selected', { Filter_type_name: state[key].label });
      // Sorting has a sheet of its own and never becomes the open category, so a row that is open
      // stays open beneath it.
      if (key === 'sort') setShouldShowSortingOptions(true);
      else setOpenKey(key);
    },
    collapseCategoryOptions,
    forgetLeaving: () => setLeavingKey(null),
    closeSortingOptions: () => setShouldShowSortingOptions(false),
    clearFilters: () => choose({ type: 'RESET_OPTIONS' }),
  };
}
