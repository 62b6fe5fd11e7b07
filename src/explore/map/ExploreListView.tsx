/*
 * Shows restaurants as one scrolling list that asks for more as its end is reached. All props but
 * the header's height become the query of useExploreList, and the state that hook returns feeds
 * the paging callback, the rows and the foot alike. During the first load the foot stands in place
 * of the list; after that it moves below the rows.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { AppNavigation } from '@/core/navigation/screens';
import { useEndReached } from '@/core/paging/useEndReached';
import { colorPalette } from '@/core/tables/colors';
import { percentOfWidth } from '@/core/tables/windowShare';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { LongList } from '@/platform/longList/LongList';
import { ListFoot } from '@/ui/loader/ListFoot';

import { BUTTONS_REACH } from './ExploreButtonSection';
import type { ExploreFilterSelection } from './exploreSelection';
import { RatingCardSkeleton } from './RatingCardSkeleton';
import { RestaurantRatingCard } from './RestaurantRatingCard';
import type { ExploreZeroState } from './types';
import { useExploreList } from './useExploreList';

interface Props {
  filters: ExploreFilterSelection;
  sortValue: string | undefined;
  /** Of what lies over the top of the screen. */
  headerHeight: number;
  setZeroStateData: (zeroState: ExploreZeroState) => void;
}

/** The restaurants of the map, one below the other. */
export function ExploreListView({ headerHeight, ...query }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const { bottom } = useSafeAreaInsets();
  // Only the cards need the status. The rest is passed on whole, so useEndReached and ListFoot
  // work from the same paging state.
  const { status, ...list } = useExploreList(query);
  const onEndReached = useEndReached(list);

  const skeleton = (
    <View style={styles.skeleton}>
      <RatingCardSkeleton />
    </View>
  );
  // The empty fragment keeps the foot silent when nothing is found: the parent gets the zero state
  // through setZeroStateData and draws the note itself.
  const foot = <ListFoot list={list} skeleton={skeleton} empty={<></>} />;

  // The padding keeps the first row clear of the header, which lies over the page. The spacer at
  // the end lets the last row be scrolled out from under the buttons; without rows it is left out.
  // The first row has no line above it.
  return (
    <View style={[styles.page, { paddingTop: headerHeight }]}>
      {list.loading === 'first' ? (
        foot
      ) : (
        <LongList
          data={list.items}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item, index }) => (
            <View style={[styles.row, index > 0 && styles.line]}>
              <RestaurantRatingCard
                inlineTrackActions
                data={item}
                isWishlistMode={status === 'wishlist'}
                onPress={() =>
                  navigateToRestaurantDetails(navigation, {
                    restaurantId: item.id,
                    merchantData: item,
                  })
                }
              />
            </View>
          )}
          below={
            <>
              {foot}
              {list.items.length > 0 && <View style={{ height: bottom + BUTTONS_REACH }} />}
            </>
          }
          onEndReached={onEndReached}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: colorPalette.pureWhite },
  row: { marginHorizontal: percentOfWidth(5), paddingVertical: percentOfWidth(5) },
  skeleton: { paddingVertical: percentOfWidth(3) },
  line: { borderTopWidth: 1, borderTopColor: colorPalette.silverWithOpacity },
});
