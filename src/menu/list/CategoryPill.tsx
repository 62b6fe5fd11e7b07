/*
 * Draws a category's name and number of dishes as a dark, see-through label. The caller may pass
 * whatever row it has: one of another type, or none, draws nothing. Touches go through to the
 * dishes beneath.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import { withCount } from './CategoryTitle';
import type { MenuRow } from './menuRows';

/** Floats over the dishes of a category whose title has scrolled away. */
export const CategoryPill = ({ row }: { row: MenuRow | undefined }) =>
  row?.type === 'category' && (
    <View pointerEvents="none" style={styles.place}>
      <Text numberOfLines={1} style={styles.pill}>
        {withCount(row.item.name, row.items.length)}
      </Text>
    </View>
  );

/** How far it reaches below the header. */
export const PILL_REACH = Math.round(percentOfHeight(4) + fontRatio(15));

/**
 * `PILL_REACH` is the sum of these sizes: the margin of 2 and the padding of 1 above and 1 below
 * make `percentOfHeight(4)`, and one line of text adds `fontRatio(15)`. It has to change with
 * them.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', marginTop: percentOfHeight(2) },
  pill: {
    maxWidth: percentOfWidth(80),
    overflow: 'hidden',
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: percentOfHeight(1),
    borderRadius: percentOfHeight(5),
    backgroundColor: 'rgba(0,0,0,0.7)',
    fontFamily: fontFamilies.sofiaRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(15),
    color: colorPalette.white,
  },
});
