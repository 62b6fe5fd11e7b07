import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { CuratedListStrip, CuratedRestaurantStrip } from '@/feed/cards/CuratedStrip';
import type { Section } from '@/listings/pages/useSection';
import { Press } from '@/ui/buttons/Press';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

import { BlockHeading } from './BlockHeading';
import type { LandingContents } from '../types';

/** Lists and restaurants that the platform picked. */
export function CuratedBlocks({ contents }: { contents: Section<LandingContents> }) {
  const { value, isAnswered, refresh } = contents;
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
  if (!value) {
    return (
      <View style={[styles.block, skeletonStyles.row, styles.skeletons]}>
        {[0, 1, 2].map((key) => (
          <View key={key} style={[skeletonStyles.block, styles.skeleton]} />
        ))}
      </View>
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

const styles = StyleSheet.create({
  block: { marginTop: fontRatio(24) },
  failure: { alignItems: 'center', gap: fontRatio(8) },
  skeletons: { gap: percentOfWidth(5), paddingHorizontal: percentOfWidth(5), overflow: 'hidden' },
  skeleton: { width: percentOfWidth(38), height: fontRatio(220), borderRadius: fontRatio(12) },
});
