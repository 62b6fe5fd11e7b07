/*
 * Turns the restaurants mentioned in a post into a horizontal strip of cards, and draws nothing
 * when there are none.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { FeedPost } from '@/core/store/socialTypes';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { useMouseScroll } from '@/ui/carousel/mouseScroll';

import { RestaurantCTACard } from './RestaurantCTACard';

/** The restaurants that a post names, one beside the other. */
export function RestaurantRow({ post }: { post: FeedPost }) {
  const strip = useRef<ScrollView>(null);
  // One step is a card and the gap after it. The hook stands before the early return because hooks
  // must run in the same order on every render.
  useMouseScroll(strip, CARD + GAP);
  // JavaScript lists whole-number keys in ascending order, whatever order they were added in: "12"
  // and "7" come as 7, 12, and `position` follows that.
  const restaurants = Object.entries(post.mentions_data?.Restaurant ?? {});
  if (restaurants.length === 0) return null;

  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {restaurants.map(([restaurantId, restaurantInfo], index) => (
        <RestaurantCTACard
          key={restaurantId}
          post={post}
          restaurantInfo={restaurantInfo}
          restaurantId={restaurantId}
          position={index + 1}
          width={restaurants.length > 1 ? CARD : ONLY_CARD}
        />
      ))}
    </ScrollView>
  );
}

const GAP = fontRatio(10);
const CARD = percentOfWidth(62);
const ONLY_CARD = percentOfWidth(80);

/**
 * `flexGrow` lets the content fill the strip, so a single card stands in the middle.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center', gap: GAP, paddingHorizontal: percentOfWidth(4) },
});
