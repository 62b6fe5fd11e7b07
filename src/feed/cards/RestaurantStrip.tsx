/*
 * Shows up to five restaurants of a post in a sliding row, with a closing tile if more came along.
 * `useSeenTiles` turns the row's movement into positions, which are reported as seen. A press on a
 * tile is reported first and then opens the restaurant through `actions`. Questions and lists
 * share all this and differ in what they pass as `coverOf` and `reportPress`.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { useIsViewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { CardStrip } from '@/listings/cards/CardStrip';
import { SaveRestaurant } from '@/listings/SaveRestaurant';

import {
  postMerchantFeedSource,
  postMerchantPerformanceEvents,
  postShownEventsOnItemChanged,
} from '../events/restaurantEvents';
import type { PostActions, PostRestaurant } from '../types';
import { RestaurantTile, TILE_WIDTH } from './RestaurantTile';
import { useSeenTiles } from './useSeenTiles';
import { ViewMoreMerchant } from './ViewMoreMerchant';

interface Props<Restaurant> {
  post: FeedPost;
  restaurants: readonly Restaurant[];
  /** Of all restaurants of the post, when more are known than came with it. */
  total?: number;
  actions: PostActions;
  /** What else reports want to know of a press; the position counts from 0. */
  reportPress?: (restaurant: Restaurant, position: number) => void;
  onSeeAll: () => void;
  /** Lies on a restaurant's picture. */
  coverOf?: (restaurant: Restaurant) => ReactNode;
}

const MOST_SHOWN = 5;
/**
 * Equals the side padding of `PostCard`: the strip's negative margin cancels that padding, and the
 * row adds it again inside. Change both together.
 */
const EDGE = percentOfWidth(5);
const GAP = percentOfWidth(5);

/** The first few restaurants of a question or list. Give it the post's id as `key`. */
export function RestaurantStrip<Restaurant extends PostRestaurant>({
  post,
  restaurants,
  total = 0,
  actions,
  reportPress,
  onSeeAll,
  coverOf,
}: Props<Restaurant>) {
  const navigation = useNavigation<AppNavigation>();
  const isOwn = useIsViewer(post.user_data?.id);
  const shown = restaurants.slice(0, MOST_SHOWN);
  // With 12 in total and 8 that came, 12 - 5 = 7 others. With 3 it would be -2, but then the
  // closing tile isn't drawn.
  const others = Math.max(total, restaurants.length) - MOST_SHOWN;
  // Goes by the restaurants that came, not by `total`: the closing tile needs at least six of
  // them.
  const hasMore = restaurants.length > MOST_SHOWN;

  // `step` must match the width and gap given to `CardStrip` below, or positions would drift
  // further with each tile. `count` leaves out the closing tile, which has no restaurant to
  // report.
  const onMove = useSeenTiles(
    { count: shown.length, edge: EDGE, width: TILE_WIDTH, step: TILE_WIDTH + GAP },
    (positions) =>
      postShownEventsOnItemChanged(
        positions.map((index) => ({ item: shown[index]!, index })),
        navigation,
        post,
        'card',
      ),
  );

  // `position` counts from 0 for `reportPress` and `openRestaurant`, and from 1 in the event
  // between them.
  const open = (merchant: Restaurant, position: number) => {
    reportPress?.(merchant, position);
    postMerchantPerformanceEvents('post_restaurant_clicked', {
      post,
      merchant,
      position: position + 1,
      source: postMerchantFeedSource(navigation),
    });
    // Comes last, so that the event's source is read from the navigation before this can change
    // the screen.
    actions.openRestaurant(post, merchant, position);
  };

  // The closing tile is a `null` at the end of the data. Cover and save button are siblings of the
  // tile, not children, so pressing them doesn't open the restaurant. The author of a list gets no
  // save button on it.
  return (
    <View style={[styles.strip, shown.length <= 2 && styles.withoutSlider]}>
      <CardStrip
        data={hasMore ? [...shown, null] : shown}
        keyOf={(restaurant) => restaurant?.id ?? 'more'}
        itemWidth={TILE_WIDTH}
        gap={GAP}
        edge={EDGE}
        onMove={onMove}
        renderItem={(restaurant, position) =>
          restaurant ? (
            <>
              <RestaurantTile restaurant={restaurant} onPress={() => open(restaurant, position)} />
              {coverOf?.(restaurant)}
              {!(isOwn && post.post_type === 'list') && (
                <SaveRestaurant
                  merchantData={{ ...restaurant, postId: post.id, type: post.post_type }}
                  containerStyle={styles.save}
                />
              )}
            </>
          ) : (
            <ViewMoreMerchant others={others} onViewAll={onSeeAll} />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  /** From edge to edge of the screen, out of the card's own margins. */
  strip: {
    marginHorizontal: -EDGE,
    marginTop: percentOfHeight(0.5),
    marginBottom: percentOfHeight(1),
  },
  save: { position: 'absolute', top: percentOfWidth(2), right: percentOfWidth(2) },
  withoutSlider: { marginBottom: percentOfHeight(2) },
});
