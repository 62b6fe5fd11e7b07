/*
 * Draws a tile with a picture, a count and a link text in capitals. The whole tile is one press
 * target, so the link text has no handler of its own.
 */
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

import { TILE_HEIGHT, TILE_WIDTH } from './RestaurantTile';

interface Props {
  /**
   * Shown as given, so 3 reads "+3 others". Zero isn't hidden here: whether the tile appears is up
   * to the caller.
   */
  others: number;
  onViewAll: () => void;
}

/** Stands after the first few restaurants of a post, and leads to all of them. */
export const ViewMoreMerchant = ({ others, onViewAll }: Props) => (
  <Press onPress={onViewAll} style={styles.tile}>
    <SmallPicture source={imageRegistry.storefront} style={styles.picture} />
    <Text numberOfLines={1} style={styles.count}>
      {`+${others} others`}
    </Text>
    <Text style={styles.all}>{`${strings.LBLSEE_ALL.toUpperCase()} >`}</Text>
  </Press>
);

/**
 * Width and height come from the restaurant tile, so the two stay equal in size when that one
 * changes.
 */
const styles = StyleSheet.create({
  tile: {
    width: TILE_WIDTH,
    height: TILE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#00000033',
    borderRadius: percentOfWidth(3),
    backgroundColor: colorPalette.newLightYellow,
  },
  picture: { width: fontRatio(48), height: fontRatio(48), marginBottom: fontRatio(10) },
  count: { ...textStyles.cardTitle },
  all: { ...textStyles.link, marginTop: fontRatio(6) },
});
