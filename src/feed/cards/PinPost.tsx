/*
 * Draws a yellow badge with a pin and a one-line title. When it isn't visible it gives `false`,
 * which React draws as nothing, so a card can include it without a check of its own.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { SmallPicture } from '@/ui/images/SmallPicture';

interface Props {
  strTitle: string;
  /**
   * Undefined counts as hidden, so a caller may hand on an optional flag.
   */
  isVisible?: boolean;
}

/** The badge of a post that its author keeps on top. */
export const PinPost = ({ strTitle, isVisible = false }: Props) =>
  isVisible && (
    <View style={styles.badge}>
      <SmallPicture source={imageRegistry.imgPinPost} style={styles.pin} />
      <Text numberOfLines={1} style={styles.title}>
        {strTitle}
      </Text>
    </View>
  );

/**
 * The width is a share of the window and doesn't follow the title. The gap below belongs to the
 * badge, so a card without one has no empty space on top.
 */
const styles = StyleSheet.create({
  badge: {
    width: percentOfWidth(22),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fontRatio(4),
    marginBottom: fontRatio(8),
    paddingVertical: fontRatio(4),
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.newLightYellow,
  },
  pin: { width: fontRatio(12), height: fontRatio(12) },
  title: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(14),
    color: colorPalette.black,
  },
});
