/*
 * Draws the home feed as one long list: seven fixed rows at the top, then the restaurants with
 * other rows between them. The rows ref is shared by whatever scrolls the list, so a change of
 * mode, a chip, a sort, a slot or a request through the store ends in scrollToListing. Rows are
 * known by their index in the whole list, which positionOf turns into a count for analytics.
 * Without a place the header and the list foot are left out, and the search bar gives way to one
 * that asks for a location.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { afterInteractions } from '@/core/afterInteractions';
import { merchantPerformanceEvents } from '@/core/analytics/restaurantEvents';
import { useEndReached } from '@/core/paging/useEndReached';
import { setFilterApplied } from '@/core/store/filterSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';
import type { MerchantTarget } from '@/listings/cards/HomeItemCard';
import { useFilterActions } from '@/listings/filters/useFilterActions';
import type { ListingMerchant } from '@/listings/merchantTypes';
import { openMenu } from '@/listings/openMenu';
import { emptyListTexts } from '@/listings/pages/emptyListTexts';
import { LongList } from '@/platform/longList/LongList';
import type { LongListControls, ShownRow } from '@/platform/longList/types';
import { lazyPart } from '@/ui/frame/lazyPart';
import { useTopOnRequest } from '@/ui/frame/useTopOnRequest';
import { ListFoot } from '@/ui/loader/ListFoot';
import { RestaurentItem } from '@/ui/skeletons/RestaurentItem';

import { useLateCategories } from '../sections/useLateCategories';
import { ListingHeader } from './ListingHeader';
import { ListingRow } from './ListingRow';
import { keyOfRow, listingRows, TOP_ROWS, type ListingRowData } from './listingRows';
import { OrderTypeBar } from './OrderTypeBar';
import { LocationSearchBar, SearchAndFilters } from './SearchAndFilters';
import type { useListing } from './useListing';

/**
 * The import starts only when lazyPart calls this function, and it resolves to the named component
 * rather than to the whole module.
 */
const SchedulingTour = lazyPart(() =>
  import('../slots/SchedulingTour').then((file) => file.SchedulingTour),
);

/** Analytics counts the restaurants, and what stands between them, from 1. */
const positionOf = (index: number) => index - TOP_ROWS.length + 1;

/**
 * With seven top rows this is 6. The first restaurant follows at index 7, which positionOf counts
 * as 1.
 */
const HEADING = TOP_ROWS.length - 1;

export function ListingPage({ listing }: { listing: ReturnType<typeof useListing> }) {
  const { list, filters, isServerError, whyEmpty, place } = listing;
  const { orderType, sorts, switchMode } = filters;
  const navigation = useNavigation();
  const { openPromise } = useFilterActions(orderType);
  const endReached = useEndReached(list);
  const rows = useRef<LongListControls>(null);
  const modes = useRef<View>(null);
  // Kept in a ref, so that a new height doesn't draw the page again; scrollToListing reads it at
  // the moment it is called.
  const barHeight = useRef(0);
  useLateCategories(list, rows);

  // With a bar of 100 and a list 800 high, a heading at a distance of 250 stays where it is, while
  // one at 60 or at 500 makes the list scroll. Before the list has mounted there is no distance,
  // and nothing happens.
  const scrollToListing = () => {
    const distance = rows.current?.distanceTo(HEADING);
    if (distance === undefined) return;
    // Whoever sees the first restaurants already is left in peace.
    if (distance >= barHeight.current && distance < rows.current!.height() / 2) return;
    rows.current!.scrollToRow(HEADING, barHeight.current);
  };
  useTopOnRequest(() => rows.current?.scrollToTop());
  useFilterRequests(scrollToListing);

  // Pressing the mode in force must do nothing, as switchMode would send its event and drop the
  // chosen sort without any change of mode.
  const selectOrderType = (mode: OrderingType) => {
    if (mode === orderType) return;
    switchMode(mode);
    scrollToListing();
  };

  const openRestaurant = (target: MerchantTarget, merchant: ListingMerchant, index: number) => {
    merchantPerformanceEvents('restaurant_card_clicked', 'Home Feed', merchant, positionOf(index));
    openMenu(navigation, { ...target, showSimilarMerchant: true });
  };

  const changePlace = () => navigation.navigate('SearchAddress');

  const above = place && (
    <>
      <ListingHeader
        place={place}
        changePlace={changePlace}
        openMenu={() => navigation.navigate('SideBar')}
      />
      <OrderTypeBar
        ref={modes}
        orderType={orderType}
        selectOrderType={selectOrderType}
        scrollToListing={scrollToListing}
      />
      <SchedulingTour modes={modes} />
    </>
  );
  // Only the full bar reports its height. While the location bar stands here, barHeight keeps its
  // last value, or 0 if there was none.
  const pinned = place ? (
    <SearchAndFilters
      sorts={sorts}
      openSearch={() => navigation.navigate('SearchItem', { orderType, isFrom: 'food' })}
      openFilters={() => navigation.navigate('FilterScreen', { isFromHome: true })}
      scrollToListing={scrollToListing}
      onLayout={({ nativeEvent }) => {
        barHeight.current = nativeEvent.layout.height;
      }}
    />
  ) : (
    <LocationSearchBar changePlace={changePlace} />
  );

  return (
    <LongList
      ref={rows}
      data={listingRows(list.items)}
      keyExtractor={keyOfRow}
      getItemType={({ type }) => type}
      renderItem={({ item, index }) => (
        <ListingRow
          row={item}
          position={index}
          list={rows}
          hasPlace={place !== undefined}
          orderType={orderType}
          openRestaurant={openRestaurant}
          openPromise={openPromise}
        />
      )}
      above={above}
      pinned={pinned}
      below={
        place &&
        !isServerError && (
          <ListFoot list={list} skeleton={<RestaurentItem />} empty={emptyListTexts(whyEmpty)} />
        )
      }
      onEndReachedThreshold={5}
      onEndReached={endReached}
      onShown={(shown) => {
        // Rows can also appear behind another screen, where nobody sees them.
        if (navigation.isFocused()) reportShown(shown);
      }}
    />
  );
}

/** Other screens that filter the restaurants ask for it through the store. */
function useFilterRequests(scrollToListing: () => void): void {
  const dispatch = useAppDispatch();
  const isFilterApplied = useAppSelector(({ filterReducer }) => filterReducer.filterApplied);

  // Without a dependency list this runs after each render, with the scrollToListing of that
  // render. The flag is lowered first: the render that follows finds it false and stops here, and
  // the next request can raise it again.
  useEffect(() => {
    if (!isFilterApplied) return;
    dispatch(setFilterApplied(false));
    scrollToListing();
  });
}

function reportShown(rows: ShownRow<ListingRowData>[]): void {
  afterInteractions(() =>
    rows.forEach(({ item, index }) => {
      // Other rows aren't reported but still take up a number: with a category at index 12, the
      // restaurant at 13 is reported as 7.
      if (item.type !== 'restaurant') return;
      merchantPerformanceEvents(
        'restaurant_card_shown',
        'Home Feed',
        item.merchant,
        positionOf(index),
      );
    }),
  );
}
