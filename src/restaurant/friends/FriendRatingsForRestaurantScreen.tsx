/*
 * Lists, in a card over the page, the friends who know a restaurant. The first page of the list
 * settles who they are: visitors, or those who saved the place if there are no visitors.
 * `isWishlist` keeps that outcome, and both the title and the requests for later pages follow it.
 * A press on a row puts a profile in the place of the card. Without a restaurant the card draws
 * nothing and closes itself.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { useEndReached } from '@/core/paging/useEndReached';
import { usePagedList } from '@/core/paging/usePagedList';
import { isViewer } from '@/core/session/viewer';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { isStringNonEmpty } from '@/core/util/values';
import { ListFoot } from '@/ui/loader/ListFoot';
import { CardOverPage } from '@/ui/popups/CardOverPage';
import { PeopleSearchItemSkelton } from '@/ui/skeletons/PeopleSearchItemSkelton';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

import { fetchFriendRatings } from '../api';
import { FriendRow } from './FriendRow';

/** What each friend thinks of a restaurant. Where none of them has been, it names those who saved it. */
export default function FriendRatingsForRestaurantScreen({
  navigation,
  route,
}: ScreenProps<'FriendRatingsForRestaurant'>) {
  const { merchantId, merchantName, wishlistedOnly = false } = route.params;
  // Numeric ids such as 71 pass as well as text; an empty text does not.
  const hasRestaurant = isStringNonEmpty(merchantId);
  // It can go from false to true but not back: once savers are listed, later pages are theirs,
  // too.
  const [isWishlist, setIsWishlist] = useState(wishlistedOnly);
  const list = usePagedList({
    query: hasRestaurant ? String(merchantId) : null,
    // Opened with `wishlistedOnly`, page 1 is a single request for savers. Otherwise it asks for
    // visitors and, if the answer is empty, for savers: two requests for one page. Page 2 then
    // goes straight to savers, as `isWishlist` is true by that time.
    async load(page, signal) {
      const ask = (status: 'been_to' | 'wishlist') =>
        fetchFriendRatings(merchantId, status, page, signal);
      if (isWishlist) return ask('wishlist');
      const visitors = await ask('been_to');
      // Only an empty first page means that no friend has been there. An empty later page is
      // merely the end of the visitors, and savers must not be appended to them. A missing answer
      // is handed on as it is, not taken for an empty one.
      if (page > 1 || !visitors || visitors.items.length > 0) return visitors;
      const savers = await ask('wishlist');
      // A load that was given up must not change the title of what is shown now. With no savers
      // either, the title stays the one for ratings.
      if (savers && savers.items.length > 0 && !signal.aborted) setIsWishlist(true);
      return savers;
    },
    keyOf: ({ id }) => id,
  });
  // Hooks have to run in the same order on each render, so the early return for a missing
  // restaurant stands below them.
  const onEndReached = useEndReached(list);

  // Without a restaurant nothing would show, and yet it would cover the page.
  useEffect(() => {
    // Navigating is a side effect and has to wait until rendering is over; until then the
    // component returns null.
    if (!hasRestaurant) navigation.goBack();
  }, [hasRestaurant, navigation]);
  if (!hasRestaurant) return null;

  // The title has a placeholder while the first page may still turn out to be either list. If
  // `isWishlist` is already true, the title is certain and shows at once.
  return (
    <CardOverPage hasList closesOnTouchBeside style={styles.card} onClose={navigation.goBack}>
      {list.loading === 'first' && !isWishlist ? (
        <View
          style={[skeletonStyles.block, skeletonStyles.rounded, styles.title, styles.noTitle]}
        />
      ) : (
        <Text accessibilityRole="header" style={styles.title}>
          {isWishlist ? 'Friends who wishlisted' : 'Your friends rating for'} {merchantName}
        </Text>
      )}
      <FlatList
        data={list.items}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <FriendRow
            friend={item}
            onPress={() =>
              navigation.dispatch(
                isViewer(item.id)
                  ? StackActions.replace('OwnProfile')
                  : StackActions.replace('PublicProfile', { userData: item.id }),
              )
            }
          />
        )}
        style={styles.list}
        contentContainerStyle={styles.rows}
        onEndReached={onEndReached}
        ListFooterComponentStyle={styles.foot}
        ListFooterComponent={
          <ListFoot isLow list={list} skeleton={<PeopleSearchItemSkelton />} empty={<></>} />
        }
      />
    </CardOverPage>
  );
}

/**
 * The card's padding and the negative margins that undo it must be the same size, so both come
 * from here.
 */
const EDGE = percentOfWidth(6);

const styles = StyleSheet.create({
  card: {
    maxHeight: percentOfHeight(60),
    paddingTop: percentOfWidth(7),
    paddingHorizontal: EDGE,
  },
  title: { ...textStyles.heading, marginBottom: percentOfWidth(5) },
  /** While nobody knows who is listed. */
  noTitle: { width: '70%', height: textStyles.heading.lineHeight },
  // From edge to edge: what stands at the foot brings its own margins.
  list: { marginHorizontal: -EDGE },
  rows: { gap: percentOfWidth(5), paddingHorizontal: EDGE },
  foot: { marginHorizontal: -EDGE },
});
