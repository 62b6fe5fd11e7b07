import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { personForgotten } from './sessionEnded';
import { settersOf } from './settersOf';
import type { FilterGroup, FilterOption, PreOrderFilter, SortChoice } from './types';

export interface FilterState {
  reastaurantFilters: FilterGroup[];
  /** Nothing uses it. */
  dishFilters: FilterGroup[];
  /** The sort of the Home listing. */
  sortingTypeFilter: SortChoice | null;
  preOrderFilter: PreOrderFilter | null;
  homeFilters: FilterGroup[];
  /** The sort of the search results. Nothing reads it. */
  sortCusineFilter: SortChoice | null;
  /** Filters were just applied: the Home listing scrolls to its results. */
  filterApplied: boolean;
  /** The groups to filter by, and those to sort by. Nothing fills it. */
  feedFilter: FilterGroup[][];
  /** Nothing uses it. */
  searchQuery: string;
  /** The choices of the cuisine filter. */
  arrCuisines: FilterOption[];
}

const initialState: FilterState = {
  reastaurantFilters: [],
  dishFilters: [],
  sortingTypeFilter: null,
  preOrderFilter: null,
  homeFilters: [],
  sortCusineFilter: null,
  filterApplied: false,
  feedFilter: [],
  searchQuery: '',
  arrCuisines: [],
};

const set = settersOf<FilterState>();

export const filterSlice = createSlice({
  name: 'message',
  initialState,
  reducers: {
    /** A reply without filters leaves none. */
    setReastaurantFilters(state, { payload }: PayloadAction<FilterGroup[] | null | undefined>) {
      state.reastaurantFilters = payload ?? [];
      state.arrCuisines = payload?.find(({ id }) => id === 'cuisines')?.options ?? [];
    },
    setDishFilters: set('dishFilters'),
    setSortingTypeFilter: set('sortingTypeFilter'),
    setPreOrderFilter: set('preOrderFilter'),
    setHomeFilters: set('homeFilters'),
    setSortCuision: set('sortCusineFilter'),
    setFilterApplied: set('filterApplied'),
    setFeedFilter: set('feedFilter'),
    setSearchQuery: set('searchQuery'),
  },
  extraReducers: (builder) =>
    builder.addCase(personForgotten, (state) => {
      // Filters say nothing about a person. What they looked for and when they mean to eat does.
      state.searchQuery = '';
      state.preOrderFilter = null;
    }),
});

export const {
  setReastaurantFilters,
  setDishFilters,
  setSortingTypeFilter,
  setPreOrderFilter,
  setHomeFilters,
  setSortCuision,
  setFilterApplied,
  setFeedFilter,
  setSearchQuery,
} = filterSlice.actions;
