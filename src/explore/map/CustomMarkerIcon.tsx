/*
 * Chooses how a marker on the map is drawn. A highlighted one is left to `ShadowMarkerIcon`, a
 * cluster becomes a ring around its count, and the rest become a dot. The colours of that dot come
 * from `dotOf`, which also gives its sizes and is exported, so the same look can be had as plain
 * data without rendering anything.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import type { MapDot } from '@/platform/map/types';

import { ShadowMarkerIcon } from './ShadowMarkerIcon';
import type { ExploreMapMarker } from './types';

interface Props {
  markerData: ExploreMapMarker;
  wishlistSelected: boolean;
  /** Of the friends' faces on a marker that stands out. */
  profilePosition: 'left' | 'right';
}

/** A restaurant on the map: a dot, a pill with its name, or the number of those that stand together. */
export function CustomMarkerIcon({ markerData, wishlistSelected, profilePosition }: Props) {
  const { highlight, is_cluster, restaurant_count } = markerData;
  // Comes before the check for a cluster: a marker with both flags goes to `ShadowMarkerIcon` and
  // never reaches the ring.
  if (highlight) {
    return (
      <ShadowMarkerIcon
        data={markerData}
        profilePosition={profilePosition}
        wishlistSelected={wishlistSelected}
      />
    );
  }
  if (is_cluster) {
    return (
      <View style={styles.ring}>
        <View style={styles.cluster}>
          <Text numberOfLines={1} style={styles.count}>
            {restaurant_count}
          </Text>
        </View>
      </View>
    );
  }
  // The wishlist's yellow wins over the marker's own `color_code`, and a missing or empty code
  // falls back to `eggPlant`. The sizes are not taken from here but from the styles.
  const { color, lineColor } = dotOf(markerData, wishlistSelected);
  return (
    <View style={styles.reach}>
      <View style={[styles.dot, { borderColor: lineColor, backgroundColor: color }]}>
        <View style={[styles.core, { backgroundColor: lineColor }]} />
      </View>
    </View>
  );
}

/** How a restaurant looks that neither stands out nor stands for others. */
export const dotOf = ({ color_code }: ExploreMapMarker, isWishlist: boolean): MapDot => ({
  size: DOT,
  coreSize: CORE,
  color: isWishlist ? colorPalette.newYellow : color_code || colorPalette.eggPlant,
  lineColor: isWishlist ? colorPalette.black : colorPalette.pureWhite,
});

/**
 * `DOT` and `CORE` serve both the styles and `dotOf`. A new size belongs here, or the drawn dot
 * and the data of `dotOf` drift apart. At a scale of 1, the ring leaves (34 - 28) / 2 = 3 on each
 * side of the cluster, of which its border takes 1.
 */
const RING = fontRatio(34);
const CLUSTER = fontRatio(28);
const REACH = fontRatio(30);
const DOT = fontRatio(20);
const CORE = fontRatio(8);

const middle = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  ring: {
    ...middle,
    width: RING,
    height: RING,
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: RING / 2,
  },
  cluster: {
    ...middle,
    width: CLUSTER,
    height: CLUSTER,
    borderRadius: CLUSTER / 2,
    backgroundColor: colorPalette.eggPlant,
  },
  count: {
    fontFamily: fontFamilies.secondaryBold,
    fontSize: fontRatio(12),
    color: colorPalette.pureWhite,
  },
  // A finger needs more than the dot.
  reach: { ...middle, width: REACH, height: REACH },
  dot: { ...middle, width: DOT, height: DOT, borderWidth: 1, borderRadius: DOT / 2 },
  core: { width: CORE, height: CORE, borderRadius: CORE / 2 },
});
