/*
 * Lays out a counted list of places for the screens that pass their title and card. The state of
 * the list decides what is seen: rows with a foot that loads more, or the zero state once it is
 * sure that there are none. The same state drives the count in the title and pulling to refresh.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CountedList } from '@/core/paging/useCountedList';
import { useEndReached } from '@/core/paging/useEndReached';
import type { Id } from '@/core/store/types';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PlaceSkeleton } from '@/lists/trackSearch/PlaceSkeleton';
import { LongList } from '@/platform/longList/LongList';
import { ScreenContainer } from '@/ui/frame/ScreenContainer';
import { ListFoot } from '@/ui/loader/ListFoot';

import { ZeroStateBeenTo } from './ZeroStateBeenTo';

interface Props<Place> {
  title: string;
  list: CountedList<Place>;
  renderPlace: (place: Place) => ReactNode;
}

/** The places of a person, one below the other. */
export function PlacesPage<Place extends { id: Id }>({ title, list, renderPlace }: Props<Place>) {
  const { items, total, loading, failed, hasNextPage, refresh } = list;
  const endReached = useEndReached(list);
  // A count may be shown once there are places, or once the first load ended without failing. So
  // an empty list that still loads or has failed gets the bare title and the foot, not a false
  // "(0)". The larger number wins: a total of 0 with 20 places loaded reads 20. An empty list with
  // a next page stays a list, so that the page can still be fetched.
  const isKnown = items.length > 0 || (loading !== 'first' && !failed);

  return (
    <ScreenContainer
      withHeaderShadow
      withPadding={false}
      title={isKnown ? `${title} (${Math.max(total, items.length)})` : title}
    >
      {isKnown && items.length === 0 && !hasNextPage ? (
        <ZeroStateBeenTo />
      ) : (
        <LongList
          data={items}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <View style={styles.row}>{renderPlace(item)}</View>}
          above={<View style={styles.top} />}
          below={
            <ListFoot list={list} skeleton={<PlaceSkeleton />} firstSkeletons={7} empty={<></>} />
          }
          onEndReached={endReached}
          onEndReachedThreshold={0.7}
          refreshing={loading === 'refresh'}
          onRefresh={() => void refresh()}
        />
      )}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  top: { height: 14 },
  row: { paddingHorizontal: percentOfWidth(5), paddingBottom: 14 },
});
