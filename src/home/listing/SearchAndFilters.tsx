/*
 * Holds the two bars that can be pinned over the home list: search with filter chips, or a button
 * to choose a location. Chips and sorts end in scrollToListing, so that the changed restaurants
 * come into view, while the search and the filter screen are left to the callbacks. The sort goes
 * straight into the store, and only whether its sheet is open is kept here.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View, type LayoutChangeEvent } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setSortingTypeFilter } from '@/core/store/filterSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { FILTERS_CHIP, SORT_CHIP, type FilterChip } from '@/listings/filters/filterChips';
import type { SortOption } from '@/listings/filters/filterTypes';
import { LazyFilterModal } from '@/listings/filters/LazyFilterModal';
import { SortFilter } from '@/listings/filters/SortFilter';
import { Press } from '@/ui/buttons/Press';
import { AnimatedSearchBar } from '@/ui/search/AnimatedSearchBar';

interface Props {
  sorts: readonly SortOption[];
  openSearch: () => void;
  openFilters: () => void;
  scrollToListing: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** The way to the search, and the chips that narrow and sort the listing. */
export function SearchAndFilters({
  sorts,
  openSearch,
  openFilters,
  scrollToListing,
  onLayout,
}: Props) {
  const dispatch = useAppDispatch();
  const [isSortOpen, setIsSortOpen] = useState(false);

  // Two chips are known by their position and open something. For the others nothing is changed
  // here; the press only brings the listing into view.
  const pressChip = (_chip: FilterChip, position: number) => {
    if (position === SORT_CHIP) {
      setIsSortOpen(true);
      void combinedEvents('pop_up_shown', {
        Pop_up_type: 'Sort options - popup',
        Pop_up_page: 'Home Screen',
      });
    } else if (position === FILTERS_CHIP) {
      openFilters();
    } else {
      scrollToListing();
    }
  };

  // Takes the first option of the selection; an empty one changes nothing. The store is read at
  // the time of the choice, which spares the bar a subscription. The other fields of the filter
  // are kept, and if it was null the spread adds nothing, leaving just sort_by.
  const sort = ([chosen]: SortOption[]) => {
    if (!chosen) return;
    const { sortingTypeFilter } = store.getState().filterReducer;
    dispatch(setSortingTypeFilter({ ...sortingTypeFilter, sort_by: chosen.id }));
    scrollToListing();
  };

  // The outer view is measured, so its top padding counts towards the height by which the page
  // keeps the heading clear of the bar. The sheet closes through onRequestClose, whose argument
  // becomes the new state; sort doesn't close it.
  return (
    <View onLayout={onLayout} style={styles.bar}>
      <View style={styles.search}>
        <AnimatedSearchBar isButtonOnly renderSearch onSearchPress={openSearch} />
      </View>
      <SortFilter isFromHome onSelectItem={pressChip} />
      <LazyFilterModal
        isFromHome
        data={sorts}
        isShowModal={isSortOpen}
        onClickSort={sort}
        onRequestClose={setIsSortOpen}
      />
    </View>
  );
}

/** Stands in its place while nobody knows where to deliver. */
export function LocationSearchBar({ changePlace }: { changePlace: () => void }) {
  return (
    <View style={styles.bar}>
      <Press onPress={changePlace} style={styles.location}>
        <Text style={styles.text}>{strings.PLCSEARCHFORLOCATION}</Text>
        <Image source={imageRegistry.imgSearch} style={styles.icon} contentFit="contain" />
      </Press>
    </View>
  );
}

/**
 * The location button grows with the font but is at least 44 high: if fontRatio(42) gives 39 it is
 * 44, and if it gives 50 it is 50.
 */
const styles = StyleSheet.create({
  // The list scrolls by under it.
  bar: { paddingTop: percentOfHeight(1), backgroundColor: colorPalette.white },
  search: { paddingHorizontal: percentOfWidth(5) },
  location: {
    height: Math.max(44, fontRatio(42)),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: percentOfWidth(5),
    marginBottom: percentOfHeight(1),
    paddingHorizontal: fontRatio(12),
    borderRadius: percentOfHeight(0.8),
    backgroundColor: colorPalette.newLightYellow,
  },
  text: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
    color: colorPalette.newLightSilver,
  },
  icon: { width: fontRatio(20), height: fontRatio(20) },
});
