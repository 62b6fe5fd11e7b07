/*
 * Gathers flags and the number of stored categories into a row layout, read afresh at each call.
 */
import { getFlagValue, isFlagOn } from '@/core/analytics/flagClient';
import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { store } from '@/core/store/store';

import type { RowLayout } from './listingRows';

/** What comes between the restaurants, with the categories that are known by now. */
export function layoutOfToday(): RowLayout {
  const value = getFlagValue(FEATURE_FLAG_KEY.category_position);
  // With the flag on but no positions in it, the empty object means no categories, whereas
  // undefined means every tenth place.
  return {
    spreadsCategories: isFlagOn(FEATURE_FLAG_KEY.dynamic_category),
    categories: store.getState().homeReducer.arrCategory?.length ?? 0,
    positions: isFlagOn(FEATURE_FLAG_KEY.category_position)
      ? (value?.categoriesDynamicPosition ?? {})
      : undefined,
    colors: value?.categoriesDynamicBackground,
  };
}
