/*
 * Draws one curated restaurant as a pressable card: picture, name and up to three optional lines
 * for cuisines, cost and mentions. A line without data is left out instead of standing empty. What
 * a press does is up to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { SmallPicture } from '@/ui/images/SmallPicture';

import type { CuratedRestaurant } from '../curatedCard';
import { curatedStyles } from './curatedStyles';

interface Props {
  item: CuratedRestaurant;
  onClickItem: () => void;
}

export function CuratedRestaurantCard({ item, onClickItem }: Props) {
  // Of the cuisines the first two show: Andhra, Biryani and Sweets become "Andhra, Biryani". The
  // cost is tested against `undefined`, so a cost of 0 would still be drawn, whereas a plain truth
  // test would drop it.
  const { name, image_url: uri, cuisines = [], cost_for_two: cost } = item;
  // Missing data counts as 0 mentions, which hides the line. 1 gives "1 mention" and 2 gives "2
  // mentions".
  const mentions = item.mentions_data?.count ?? 0;
  return (
    <Press accessibilityRole="link" onPress={() => onClickItem()} style={styles.card}>
      <GumletScaledImage source={{ uri }} contentFit="cover" style={styles.picture} />
      <View style={curatedStyles.facts}>
        <Text numberOfLines={2} style={curatedStyles.name}>
          {name}
        </Text>
        {cuisines.length > 0 && (
          <Text numberOfLines={1} style={textStyles.detail}>
            {cuisines.slice(0, 2).join(', ')}
          </Text>
        )}
        {cost !== undefined && (
          <Text numberOfLines={1} style={textStyles.detail}>
            {`₹${cost} ${strings.lblForTwo}`}
          </Text>
        )}
        {mentions > 0 && (
          <View style={styles.mentions}>
            <SmallPicture source={imageRegistry.imgLighting} style={styles.lightning} />
            <Text numberOfLines={1} style={styles.count}>
              {`${mentions} ${mentions > 1 ? 'mentions' : 'mention'}`}
            </Text>
          </View>
        )}
      </View>
    </Press>
  );
}

/**
 * The strip lays out its items by this width, so card and strip must share it. The styles below
 * use it while the module loads, so it can't move beneath them.
 */
export const RESTAURANT_WIDTH = fontRatio(190);

const styles = StyleSheet.create({
  card: { ...curatedStyles.card, width: RESTAURANT_WIDTH },
  picture: {
    width: RESTAURANT_WIDTH,
    height: fontRatio(110),
    backgroundColor: colorPalette.ligthGrey,
  },
  mentions: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(4),
    marginTop: fontRatio(4),
  },
  lightning: { width: fontRatio(12), height: fontRatio(12) },
  count: { ...textStyles.strongBody, flexShrink: 1 },
});
