/*
 * Draws the strip of filter chips, the options of the open category below it and the sheet for
 * sorting. All choices live in useFeedQuickFilters; this component passes presses to it and draws
 * what it returns. A parent can clear the filters through the ref, and hears of choices through
 * onFilterChange.
 */
import { Image } from 'expo-image';
import { useImperativeHandle, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { unSelectedStateBorder } from '@/core/tables/chipStyles';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';

import type { FeedFilters } from '../types';
import { FilterCategoryChip } from './FilterCategoryChip';
import { FilterCategoryOptions } from './FilterCategoryOptions';
import { Skeleton } from './Skeleton';
import { SortOptionSelectorModal } from './SortOptionSelectorModal';
import { useFeedQuickFilters } from './useFeedQuickFilters';

export interface FilterBarControls {
  /** The order of the posts stays as chosen. */
  clearFilters: () => void;
}

interface Props {
  ref?: Ref<FilterBarControls>;
  /** Told with each choice of the person, not at the start. */
  onFilterChange: (filters: FeedFilters) => void;
}

/** What the feed is narrowed to, and in which order it comes. */
export const FeedQuickFilterBar = memo(function FeedQuickFilterBar({ ref, onFilterChange }: Props) {
  // A chip is marked as selected by comparing objects, which works because `selectedCategory` is
  // taken from the same state as `categories`.
  const {
    isLoading,
    categories,
    selectedCategory,
    leavingCategory,
    sortCategory,
    shouldShowSortingOptions,
    setOption,
    handleCategorySelection,
    collapseCategoryOptions,
    forgetLeaving,
    closeSortingOptions,
    clearFilters,
  } = useFeedQuickFilters(onFilterChange);
  // Has no dependency list on purpose of freshness: each render hands the parent the
  // `clearFilters` that knows the current choices. With an empty list it would keep clearing from
  // the state of the first render. It also has to stay above the early return, since hooks must
  // run in the same order in each render.
  useImperativeHandle(ref, () => ({ clearFilters }));

  if (isLoading) return <Skeleton />;
  // A closed category is still drawn until it has slid out. An open one takes precedence: if
  // "location" is opened while "cuisine" is leaving, "location" is drawn at once, and its
  // different key mounts it anew instead of reusing the slide of the other.
  const drawnCategory = selectedCategory ?? leavingCategory;
  return (
    <View>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.row}
      >
        {categories.map((category) => (
          <FilterCategoryChip
            key={category.key}
            category={category}
            isSelected={category === selectedCategory}
            onChange={handleCategorySelection}
          />
        ))}
        {selectedCategory && (
          <Press
            accessibilityLabel="Close the options"
            onPress={collapseCategoryOptions}
            style={styles.touch}
          >
            <View style={[unSelectedStateBorder, styles.close]}>
              <Image
                source={imageRegistry.upArrowBlack}
                tintColor={colorPalette.eggPlant}
                style={styles.arrow}
                contentFit="contain"
              />
            </View>
          </Press>
        )}
      </ScrollView>
      {drawnCategory && (
        <FilterCategoryOptions
          key={drawnCategory.key}
          category={drawnCategory}
          onChange={setOption}
          isOpen={drawnCategory === selectedCategory}
          onGone={forgetLeaving}
        />
      )}
      <SortOptionSelectorModal
        isVisible={shouldShowSortingOptions}
        state={sortCategory}
        onChange={setOption}
        onClose={closeSortingOptions}
      />
    </View>
  );
});

/**
 * The touch area of the close button is at least 44 high, even where `fontRatio(44)` comes out
 * smaller; the visible square inside is sized by the window instead.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { paddingHorizontal: percentOfWidth(5), gap: fontRatio(8) },
  touch: { height: Math.max(44, fontRatio(44)), justifyContent: 'center' },
  close: {
    width: percentOfHeight(3.9),
    height: percentOfHeight(3.9),
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrow: { width: fontRatio(12), height: fontRatio(12) },
});
