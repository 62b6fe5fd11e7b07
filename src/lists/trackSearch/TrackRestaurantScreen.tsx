/*
 * Shows a search field and, beneath it, the restaurants that `useRestaurantSearch` finds for the
 * typed text. The text passes through a throttle before it becomes the query, and the flags that
 * come back with the rows decide whether skeletons, a failure or the empty hint are drawn as well.
 * Two hints come on top: a nudge on one of the rows and a coach mark over the page. Each has its
 * own key in the key-value store and its own hook, so neither waits for the other.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useRestaurantSearch } from '@/compose/mentions/useRestaurantSearch';
import { useThrottledKeyword } from '@/compose/mentions/useThrottledKeyword';
import { hasBeenTo } from '@/core/marks/marks';
import type { ScreenProps } from '@/core/navigation/screens';
import { useEndReached } from '@/core/paging/useEndReached';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { LongList } from '@/platform/longList/LongList';
import { Press } from '@/ui/buttons/Press';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';
import { LoadMoreFooter } from '@/ui/loader/LoadMoreFooter';
import { SearchBar } from '@/ui/search/SearchBar';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { PlaceSkeleton } from './PlaceSkeleton';
import { RestaurantItem } from './RestaurantItem';
import { TrackRestaurantCoachMark } from './TrackRestaurantCoachMark';
import { useBeenToNudge } from './useBeenToNudge';
import { useTrackRestaurantCoachMark } from './useTrackRestaurantCoachMark';

/** Finds restaurants to save, or to tell of a visit. */
export default function TrackRestaurantScreen({ navigation }: ScreenProps<'TrackRestaurant'>) {
  const [text, setText] = useState('');
  // Calling this does more than read a flag: on mount it empties the store's
  // `restaurantAddedInBeenToList` and marks the hint on the map of friends as shown. The result is
  // false until storage has answered, and false again once a visit is told. The nudge goes to the
  // first row not yet visited: if rows 0 and 1 are visited and row 2 isn't, the index below is 2.
  // When the nudge is off or no such row exists it is -1, which matches no row.
  const beenToNudgeVisible = useBeenToNudge();
  // Stays invisible until storage has been read and the phone is upright. `close` hides the hint
  // at once and stores that it was closed, without waiting for the write.
  const coachMark = useTrackRestaurantCoachMark();
  // The field keeps the raw text while the search gets the throttled one, so for a moment the rows
  // can belong to an earlier text than the one on screen. `loadNext` serves the end of the list,
  // the footer and the retry button alike.
  const { data, isLoading, isSearching, hasFailed, loadNext } = useRestaurantSearch({
    query: useThrottledKeyword(text),
    onlyMorsleMerchants: true,
    fetchSuggestedMerchants: true,
    setRole: true,
  });
  // There it has a button to point at.
  const nudged = beenToNudgeVisible ? data.findIndex((row) => !hasBeenTo(row)) : -1;
  // Built from the same rows that the list draws, so that reaching the end is judged by what is on
  // screen.
  const endReached = useEndReached({ items: data, loadAhead: loadNext });

  // The blocks below don't exclude one another: rows on hand stay while skeletons or a failure
  // show beneath them. The empty hint needs no rows, no loading and no failure together, or it
  // would flash up before the first answer. Its link uses `replace`, which takes this screen off
  // the stack, so going back from the address search doesn't return here.
  return (
    <Page>
      <NewCommonHeader title={strings.trackRestaurants} backButton={navigation.goBack} />
      <DashBorder />
      <View style={styles.search}>
        <SearchBar
          renderSearch
          isFocused={false}
          value={text}
          placeholderText={strings.searchRestaurantHaveBeenPlaceholder}
          onChangeText={setText}
        />
      </View>
      {data.length > 0 && (
        <>
          <Text style={styles.label}>{strings.searchResultForTrackRestaurantLabel}</Text>
          <LongList
            data={data}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item, index }) => (
              <View style={styles.row}>
                <RestaurantItem
                  item={item}
                  beenToNudgeVisible={index === nudged}
                  place="Track Restaurants"
                />
              </View>
            )}
            below={
              <LoadMoreFooter hasNextPage={false} isLoadingMore={isLoading} loadMore={loadNext} />
            }
            onEndReached={endReached}
          />
        </>
      )}
      {isSearching && (
        <View aria-hidden style={styles.awaited}>
          {Array.from({ length: 6 }, (_, row) => (
            <PlaceSkeleton key={row} />
          ))}
        </View>
      )}
      {hasFailed && <LoadFailure onRetry={() => void loadNext()} />}
      {data.length === 0 && !isLoading && !hasFailed && (
        <View style={styles.nothing}>
          <Text style={styles.hint}>
            Search for your favourite restaurants or change location to see top suggestions
          </Text>
          <Press
            hitSlop={12}
            style={styles.link}
            onPress={() => navigation.replace('SearchAddress', { changingAddress: true })}
          >
            <Text style={textStyles.link}>Choose a different location</Text>
            <Image
              source={imageRegistry.imgRightArrow}
              tintColor={colorPalette.eggPlant}
              style={styles.arrow}
              contentFit="contain"
            />
          </Press>
        </View>
      )}
      {coachMark.isVisible && <TrackRestaurantCoachMark closeCoachmark={coachMark.close} />}
    </Page>
  );
}

/**
 * Skeletons should sit where the rows will appear. That is why `awaited` has the same side padding
 * as `row`, and a gap of 14 to match the row's bottom padding of 14. Change these in pairs, or the
 * page jumps when the rows arrive.
 */
const styles = StyleSheet.create({
  search: { marginTop: fontRatio(14), paddingHorizontal: percentOfWidth(5) },
  label: {
    ...textStyles.strongBody,
    marginVertical: fontRatio(12),
    marginLeft: percentOfWidth(5),
    // Two lines, and no word alone on the second.
    marginRight: percentOfWidth(20),
  },
  row: { paddingHorizontal: percentOfWidth(5), paddingBottom: 14 },
  /** Below the label that comes with the rows. */
  awaited: { gap: 14, marginTop: fontRatio(60), paddingHorizontal: percentOfWidth(5) },
  nothing: {
    alignItems: 'center',
    gap: fontRatio(12),
    marginTop: fontRatio(24),
    paddingHorizontal: percentOfWidth(10),
  },
  hint: { ...textStyles.body, textAlign: 'center' },
  link: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(6) },
  arrow: { width: fontRatio(10), height: fontRatio(10) },
});
