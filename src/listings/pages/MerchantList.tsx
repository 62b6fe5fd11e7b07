/*
 * Draws restaurants from the paged list it is handed and keeps none of its own. Rows come from
 * `list.items`, and everything that asks for more goes back to the same controls: nearing the end,
 * pulling down, or returning after the list has gone stale. The foot gets those controls too,
 * along with the skeleton and the empty texts. Taps and shown rows pass through `report` with
 * their place, and opening a restaurant is left to the caller.
 */
import { useEffect, useRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { afterInteractions } from '@/core/afterInteractions';
import { useEndReached } from '@/core/paging/useEndReached';
import type { PagedListControls } from '@/core/paging/usePagedList';
import type { OrderingType } from '@/core/store/types';
import { percentOfWidth } from '@/core/tables/windowShare';
import { LongList } from '@/platform/longList/LongList';
import type { LongListControls, ShownRow } from '@/platform/longList/types';
import { useWhenStale } from '@/ui/frame/useWhenStale';
import { ListFoot } from '@/ui/loader/ListFoot';
import { RestaurentItem } from '@/ui/skeletons/RestaurentItem';

import { HomeItemCard, type MerchantTarget } from '../cards/HomeItemCard';
import { useFilterActions } from '../filters/useFilterActions';
import type { ListingMerchant } from '../merchantTypes';
import { dropPassedSlot } from '../slots/dropPassedSlot';

interface Props {
  list: PagedListControls<ListingMerchant>;
  orderType: OrderingType;
  /** The name of the list, as analytics knows it. */
  source: string;
  /** What is said of a list without restaurants. */
  empty: { title: string; subtitle: string };
  header?: ReactElement;
  /** Says of each restaurant whether it delivers for free. */
  showFreeDelivery?: boolean;
  openMerchant: (target: MerchantTarget, merchant: ListingMerchant) => void;
  /** Tells analytics about a card; places count from 1. */
  report: (
    event: 'restaurant_card_shown' | 'restaurant_card_clicked',
    merchant: ListingMerchant,
    place: number,
  ) => void;
}

/** Restaurants that arrive page by page: cards, skeletons, and a way on from a failure. */
export function MerchantList({
  list,
  orderType,
  source,
  empty,
  header,
  showFreeDelivery,
  openMerchant,
  report,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const { openPromise } = useFilterActions(orderType);
  const endReached = useEndReached(list);
  // `dropPassedSlot` returns before the backend has answered, so `renew` doesn't wait for it. A
  // chosen time that has passed is cleared from the store later, and only if the backend no longer
  // offers it.
  useWhenStale(() => {
    dropPassedSlot();
    void list.renew();
  });

  // A list that begins anew begins at its top.
  const rows = useRef<LongListControls>(null);
  // Only 'first' moves the list. A pull to refresh sets 'refresh' instead and leaves the scroll
  // position alone.
  useEffect(() => {
    if (list.loading === 'first') rows.current?.scrollToTop(false);
  }, [list.loading]);

  // Rows count from 0 and analytics from 1, so a tap on the top card is reported as place 1. The
  // click is reported before the caller's `openMerchant` runs.
  const open = (target: MerchantTarget, merchant: ListingMerchant, index: number) => {
    report('restaurant_card_clicked', merchant, index + 1);
    openMerchant(target, merchant);
  };

  // The same shift applies here: rows 0 and 1 are reported as places 1 and 2.
  const reportShown = (shown: ShownRow<ListingMerchant>[]) =>
    afterInteractions(() =>
      shown.forEach(({ item, index }) => report('restaurant_card_shown', item, index + 1)),
    );

  // The bottom inset pads the foot rather than the whole list, so cards still scroll through that
  // area while the last content stays clear of it.
  return (
    <LongList
      ref={rows}
      data={list.items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => (
        <HomeItemCard
          showSeeAll
          showFreeDelivery={showFreeDelivery}
          item={item}
          index={index}
          orderType={orderType}
          source={source}
          navigate={open}
          onMorslePromiseClick={openPromise}
        />
      )}
      above={header && <View style={styles.inset}>{header}</View>}
      below={
        <View style={{ paddingBottom: bottom }}>
          <ListFoot list={list} skeleton={<RestaurentItem />} empty={empty} />
        </View>
      }
      onEndReachedThreshold={2}
      onEndReached={endReached}
      onShown={reportShown}
      refreshing={list.loading === 'refresh'}
      onRefresh={() => void list.refresh()}
    />
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: percentOfWidth(5) },
});
