/*
 * Draws a small strip with a message about free delivery, topped by a triangle that points up at
 * what stands above it. `deliveryNudge` works out from the cart and the restaurant whether there
 * is anything to say. The component merely picks colours for the answer, and draws nothing when
 * there is none.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';

import { deliveryNudge } from './deliveryNudge';

/** Under the delivery charges: what is missing for none. */
export function FreeDeliveryNudge() {
  // Takes the whole cart slice, so the strip is worked out again whenever anything in that slice
  // changes.
  const { cart, activeRestaurant } = useAppSelector(({ cartReducer }) => cartReducer);
  const nudge = deliveryNudge(cart, activeRestaurant);
  if (!nudge) return null;

  const { message, isUnlocked } = nudge;
  // The triangle and the strip share this colour and so read as one shape.
  const backgroundColor = isUnlocked ? colorPalette.accentGreen : colorPalette.accent;
  const color = isUnlocked ? colorPalette.green : colorPalette.eggPlant;
  return (
    <View>
      <View style={[styles.triangle, { borderBottomColor: backgroundColor }]} />
      <View style={[styles.strip, { backgroundColor }]}>
        <Image source={imageRegistry.twoWheeler} style={styles.bike} contentFit="contain" />
        <Text style={[styles.message, { color }]}>{message}</Text>
      </View>
    </View>
  );
}

/**
 * Three borders around an empty box make the triangle: with a size of 7 it is 14 wide and 7 high.
 * The side borders are transparent, and the bottom one gets its colour when drawn.
 */
const POINT = fontRatio(7);

const styles = StyleSheet.create({
  triangle: {
    width: 0,
    height: 0,
    marginLeft: percentOfWidth(4),
    borderLeftWidth: POINT,
    borderRightWidth: POINT,
    borderBottomWidth: POINT,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fontRatio(8),
    paddingVertical: fontRatio(7),
    paddingHorizontal: fontRatio(10),
    borderRadius: fontRatio(6),
  },
  bike: { width: fontRatio(18), height: fontRatio(18) },
  message: {
    flexShrink: 1,
    textAlign: 'center',
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(16),
  },
});
