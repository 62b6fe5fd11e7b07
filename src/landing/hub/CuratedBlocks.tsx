/*
 * Shows the curated lists and restaurants out of a section that the caller loads. Two of its
 * fields choose between three states: a message with a way to ask again, placeholders, or the
 * blocks themselves. A value goes before the other two states, and a block without entries is left
 * out along with its heading.
 */
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { LIST_WIDTH } from '@/feed/cards/CuratedListCard';
import { RESTAURANT_WIDTH } from '@/feed/cards/CuratedRestaurantCard';
import { CuratedListStrip, CuratedRestaurantStrip } from '@/feed/cards/CuratedStrip';
import type { Section } from '@/listings/pages/useSection';
import { Press } from '@/ui/buttons/Press';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

import type { LandingContents } from '../types';
import { BlockHeading } from './BlockHeading';
import { useSpotlightSource } from './useSpotlightSource';

/** Lists and restaurants that the platform picked. */
export function CuratedBlocks({ contents }: { contents: Section<LandingContents> }) {
  const { value, isAnswered, refresh } = contents;
  // Stands above the early returns because hooks have to run in the same order at every render;
  // until there is a value it gets an empty list.
  useSpotlightSource(value?.curated_restaurants ?? []);
  // An answer came, but no value with it. If a value is there, the blocks are shown whatever
  // isAnswered says.
  if (!value && isAnswered) {
    return (
      <View style={[styles.block, styles.failure]}>
        <Text style={textStyles.body}>{strings.lblSomethingWent}</Text>
        <Press hitSlop={14} onPress={refresh}>
          <Text style={textStyles.link}>{strings.lblRefresh}</Text>
        </Press>
      </View>
    );
  }
  // Still waiting for the answer: one placeholder for each of the two blocks below.
  if (!value) {
    return (
      <>
        <BlockSkeleton card={styles.list} />
        <BlockSkeleton card={styles.restaurant} />
      </>
    );
  }
  const { curated_lists: lists, curated_restaurants: restaurants } = value;
  return (
    <>
      {lists.length > 0 && (
        <View style={styles.block}>
          <BlockHeading title="Lists worth saving" picture={imageRegistry.newHomeList} />
          <CuratedListStrip lists={lists} />
        </View>
      )}
      {restaurants.length > 0 && (
        <View style={styles.block}>
          <BlockHeading title="In the spotlight" picture={imageRegistry.imgStartCurated} />
          <CuratedRestaurantStrip restaurants={restaurants} />
        </View>
      )}
    </>
  );
}

/** As high as the block that comes, so that nothing below it moves. */
const BlockSkeleton = ({ card }: { card: ViewStyle }) => (
  <View style={styles.block}>
    <View style={[skeletonStyles.block, styles.heading]} />
    <View style={[skeletonStyles.row, styles.cards]}>
      {[0, 1, 2].map((key) => (
        <View key={key} style={[skeletonStyles.block, styles.card, card]} />
      ))}
    </View>
  </View>
);

/**
 * The placeholder follows BlockHeading's measures: 8 + 20 + 8 makes the 36 of its picture, and the
 * 10 above the cards is the margin below its row. The widths come from the cards' own files, but
 * the heights are written out here, so a change to a card's height has to be repeated.
 */
const styles = StyleSheet.create({
  block: { marginTop: fontRatio(24) },
  failure: { alignItems: 'center', gap: fontRatio(8) },
  heading: {
    width: percentOfWidth(45),
    height: fontRatio(20),
    marginVertical: fontRatio(8),
    marginLeft: percentOfWidth(5),
    borderRadius: fontRatio(6),
  },
  cards: {
    gap: percentOfWidth(5),
    marginTop: fontRatio(10),
    marginBottom: fontRatio(29),
    paddingHorizontal: percentOfWidth(5),
    overflow: 'hidden',
  },
  card: { borderRadius: fontRatio(12) },
  list: { width: LIST_WIDTH, height: percentOfWidth(34) + fontRatio(75) },
  restaurant: { width: RESTAURANT_WIDTH, height: fontRatio(198) },
});
