/*
 * Draws a highlighted restaurant as a pill with friends' faces and its name, above a black copy of
 * the same outline that is shifted to look like a hard shadow. The side of the faces decides both
 * which end is rounded and whether the row runs in reverse. The wishlist flag swaps the fill and
 * the colour of the name.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';

import { OverlappedProfileImages } from './OverlappedProfileImages';
import type { ExploreMapMarker } from './types';

interface Props {
  data: ExploreMapMarker;
  profilePosition: 'left' | 'right';
  wishlistSelected: boolean;
}

/** A restaurant that stands out on the map, with its name and the friends who know it. */
export function ShadowMarkerIcon({ data, profilePosition, wishlistSelected }: Props) {
  // An empty color_code falls back to eggPlant through ||. For a wished restaurant neither shows,
  // because styles.wished comes later in the style array.
  const { color_code, name, friends, total_friends } = data;
  const isLeft = profilePosition === 'left';
  const shape = isLeft ? styles.roundLeft : styles.roundRight;
  return (
    <View style={styles.room}>
      <View style={[styles.shadow, shape]} />
      <View
        style={[
          styles.pill,
          shape,
          { backgroundColor: color_code || colorPalette.eggPlant },
          wishlistSelected && styles.wished,
          !isLeft && styles.reversed,
        ]}
      >
        <OverlappedProfileImages
          profiles={friends}
          profilesCount={total_friends}
          positionLeft={isLeft}
        />
        <Text numberOfLines={1} style={[styles.name, wishlistSelected && styles.wishedName]}>
          {name}
        </Text>
      </View>
    </View>
  );
}

const CORNER = fontRatio(4);
const ROUND = fontRatio(24);
/**
 * Not scaled by fontRatio. The room adds this much padding at the right and bottom, and the shadow
 * starts this far from the top and left. A pill of 80 by 24 thus sits in a room of 82 by 26, with
 * a shadow of 80 by 24 moved by 2 both ways.
 */
const SHADOW = 2;

const styles = StyleSheet.create({
  room: { paddingRight: SHADOW, paddingBottom: SHADOW },
  shadow: {
    position: 'absolute',
    top: SHADOW,
    right: 0,
    bottom: 0,
    left: SHADOW,
    backgroundColor: colorPalette.black,
  },
  roundLeft: {
    borderRadius: CORNER,
    borderTopLeftRadius: ROUND,
    borderBottomLeftRadius: ROUND,
  },
  roundRight: {
    borderRadius: CORNER,
    borderTopRightRadius: ROUND,
    borderBottomRightRadius: ROUND,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: fontRatio(2),
    borderWidth: 0.5,
    borderColor: colorPalette.black,
  },
  reversed: { flexDirection: 'row-reverse' },
  wished: { backgroundColor: colorPalette.newLightYellow },
  name: {
    maxWidth: fontRatio(80),
    paddingHorizontal: fontRatio(4),
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(8),
    lineHeight: fontRatio(20),
    color: colorPalette.pureWhite,
  },
  wishedName: { color: colorPalette.black },
});
