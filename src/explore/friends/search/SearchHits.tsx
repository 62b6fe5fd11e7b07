/*
 * Lists the profiles that a search has found, page by page. One paged list feeds it all: its items
 * become cards, the handler for reaching the end is made from it, and the foot gets it along with
 * a skeleton and a note for an empty result.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useEndReached } from '@/core/paging/useEndReached';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { LongList } from '@/platform/longList/LongList';
import { ListFoot } from '@/ui/loader/ListFoot';

import { ExploreSearchCard } from '../rows/ExploreSearchCard';
import { ExploreSearchSkelton } from './ExploreSearchSkelton';
import type { ProfileSearch } from './useProfileSearch';

/** Whom a search has found. */
export function SearchHits({ search: { kind, searched, list } }: { search: ProfileSearch }) {
  const onEndReached = useEndReached(list);
  // Names `searched` and not `text`, so that the note speaks of the query these results belong to,
  // even while the field already holds other words.
  const empty = (
    <View style={styles.note}>
      <Text numberOfLines={2} style={textStyles.body}>
        {`Couldn’t find any ${kind === 'friend' ? 'friends' : 'foodies'} for “${searched}” `}
      </Text>
    </View>
  );
  return (
    <LongList
      data={list.items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ExploreSearchCard data={item} userType={kind} />}
      below={<ListFoot list={list} skeleton={<ExploreSearchSkelton />} empty={empty} />}
      onEndReached={onEndReached}
      onEndReachedThreshold={2}
    />
  );
}

const styles = StyleSheet.create({
  note: {
    marginTop: fontRatio(6),
    marginHorizontal: percentOfWidth(5),
    paddingVertical: fontRatio(12),
    paddingHorizontal: fontRatio(14),
    borderWidth: 1,
    borderColor: colorPalette.black,
    borderRadius: fontRatio(6),
  },
});
