/*
 * Draws the titles of categories and of their parts, and shares the function that adds a count to
 * a name. A category's title keeps no state: it shows `expanded` as given and reports a tap to the
 * parent, which has to pass the new value back. A part's title can't be pressed. A count of 0
 * leaves the brackets out, so "Soups" with 3 reads "Soups (3)" and with 0 just "Soups".
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

import type { CategoryRow } from './menuRows';

/** "Starters (12)" */
export const withCount = (name: string, count: number) => (count > 0 ? `${name} (${count})` : name);

/** Opens and closes a category. */
export const CategoryTitle = ({
  row: { item, items, expanded },
  handleToggle,
}: {
  /**
   * `expanded` feeds both the state told to screen readers and the turn of the arrow. Of `items`
   * only the length is used.
   */
  row: CategoryRow;
  /**
   * Gets the `pos_category_id`, not the `category_id` that the entry also has.
   */
  handleToggle: (categoryId: string) => void;
}) => (
  <Press
    aria-expanded={expanded}
    style={styles.category}
    onPress={() => handleToggle(item.pos_category_id)}
  >
    <Text numberOfLines={1} style={styles.name}>
      {withCount(item.name, items.length)}
    </Text>
    <Image
      source={imageRegistry.imgArrowDown}
      contentFit="contain"
      style={[styles.arrow, expanded && styles.up]}
    />
  </Press>
);

/** Stands over the dishes of a part of a category. */
export const PartTitle = ({ name, count }: { name: string; count: number }) => (
  <View style={styles.part}>
    <Text numberOfLines={1} style={styles.partName}>
      {withCount(name, count)}
    </Text>
  </View>
);

/**
 * `flexShrink` lets a long name be cut before it reaches the arrow.
 */
const styles = StyleSheet.create({
  category: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: percentOfWidth(3),
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: percentOfHeight(1.5),
    backgroundColor: colorPalette.white,
  },
  name: {
    flexShrink: 1,
    fontFamily: fontFamilies.sofiaSemiBold,
    fontSize: fontRatio(18),
    lineHeight: fontRatio(24),
    color: colorPalette.black,
  },
  arrow: { width: 18, height: 18 },
  up: { transform: [{ rotate: '180deg' }] },
  part: {
    paddingHorizontal: percentOfWidth(5),
    paddingBottom: percentOfHeight(1),
    backgroundColor: colorPalette.white,
  },
  partName: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(16),
    lineHeight: fontRatio(22),
    color: colorPalette.silver,
  },
});
