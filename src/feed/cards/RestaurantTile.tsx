/*
 * Draws one restaurant as a picture on top of a box with its name, cuisines and locality, all of
 * it one button. The sizes are constants taken from the window, so that a row can place tiles
 * without measuring them.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import type { PostRestaurant } from '../types';

interface Props {
  restaurant: PostRestaurant;
  /**
   * Called without the press event, so a handler can't come to depend on it.
   */
  onPress: () => void;
}

/** A restaurant that a post is about. The upper corners of its picture are left for buttons. */
export const RestaurantTile = ({ restaurant, onPress }: Props) => {
  // Cuisines that are missing or an empty list add no line; the lines that remain are centred in
  // the box.
  const { name, image_url: uri, cuisines, locality } = restaurant;
  return (
    <Press onPress={() => onPress()}>
      <GumletScaledImage
        source={{ uri }}
        defaultSource={imageRegistry.imgAllCuisine}
        contentFit="cover"
        style={styles.picture}
      />
      <View style={styles.facts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {cuisines && cuisines.length > 0 && (
          <Text numberOfLines={1} style={styles.fact}>
            {cuisines.join(', ')}
          </Text>
        )}
        {locality && (
          <Text numberOfLines={1} style={styles.fact}>
            {locality}
          </Text>
        )}
      </View>
    </Press>
  );
};

/**
 * Picture and box both have this width, and `RestaurantStrip` computes its steps from it. A margin
 * or padding around the tile would break that match.
 */
export const TILE_WIDTH = percentOfWidth(38);
const PICTURE_HEIGHT = percentOfWidth(34);
/**
 * A minimum for the box, which grows if large text needs more room. `TILE_HEIGHT` is therefore the
 * least height of a tile, not a fixed one.
 */
const FACTS_HEIGHT = percentOfHeight(10);
export const TILE_HEIGHT = PICTURE_HEIGHT + FACTS_HEIGHT;

const ROUND = percentOfWidth(3);
/**
 * Shared by picture and box. The box drops its upper border, so that the seam between them is one
 * line, not two.
 */
const edge = { borderWidth: StyleSheet.hairlineWidth, borderColor: '#00000033' };

const styles = StyleSheet.create({
  picture: {
    ...edge,
    width: TILE_WIDTH,
    height: PICTURE_HEIGHT,
    borderTopLeftRadius: ROUND,
    borderTopRightRadius: ROUND,
    backgroundColor: colorPalette.ligthGrey,
  },
  facts: {
    ...edge,
    borderTopWidth: 0,
    width: TILE_WIDTH,
    minHeight: FACTS_HEIGHT,
    justifyContent: 'center',
    gap: fontRatio(2),
    paddingHorizontal: percentOfWidth(2),
    borderBottomLeftRadius: ROUND,
    borderBottomRightRadius: ROUND,
  },
  name: { ...textStyles.cardTitle },
  fact: { ...textStyles.detail, fontSize: fontRatio(10) },
});
