/*
 * Shows people in a long list that fetches further pages as its end nears. The caller owns the
 * paged list and decides how a follow is reported and what stands there when nobody does; rows,
 * spacing, the skeleton and the way to a profile are the same for each caller. ListFoot gets the
 * same list object as the scroll handler, so the foot and the fetching follow one state.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { useEndReached } from '@/core/paging/useEndReached';
import type { PagedListControls } from '@/core/paging/usePagedList';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { LongList } from '@/platform/longList/LongList';
import { ListFoot } from '@/ui/loader/ListFoot';

import type { FollowUser } from '../types';
import { FollowingFollowerLoder } from './FollowingFollowerLoder';
import { FollowUserRow } from './FollowUserRow';
import { openPerson } from './openPerson';

interface Props {
  list: PagedListControls<FollowUser>;
  /**
   * Called with the new state: true after a follow, false after an unfollow.
   */
  onFollowChange: (person: FollowUser, isFollowed: boolean) => void;
  /** In heights of the list: how near its end the next page is fetched. */
  fetchesAhead: number;
  /** What stands there without any people. */
  empty: ReactElement;
}

/** People who can be followed, as many as there are. */
export function PeopleList({ list, onFollowChange, fetchesAhead, empty }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const endReached = useEndReached(list);
  // Binds the navigation, so that a row has to pass only its person. Guests and one's own profile
  // are dealt with in openPerson.
  const open = (person: FollowUser) => openPerson(navigation, person);
  return (
    <LongList
      data={list.items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <FollowUserRow item={item} onFollowChange={onFollowChange} onProfileClick={open} />
        </View>
      )}
      above={<View style={styles.top} />}
      below={<ListFoot list={list} skeleton={<FollowingFollowerLoder />} empty={empty} />}
      onEndReached={endReached}
      onEndReachedThreshold={fetchesAhead}
    />
  );
}

const styles = StyleSheet.create({
  top: { height: percentOfHeight(1) },
  row: { paddingHorizontal: percentOfWidth(5), paddingVertical: percentOfHeight(1) },
});
