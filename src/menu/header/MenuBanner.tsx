/*
 * Shows the outlet's pictures in a carousel of the screen's width, with a row of dots over its
 * lower edge. The carousel reports the picture it has turned to, and that index alone decides
 * which dot is coloured.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { LoopingCarousel } from '@/ui/carousel/LoopingCarousel';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import type { RestaurantMenu } from '../menuTypes';

const TURN_MS = 8000;

/** The pictures of an outlet, or the one that stands in for them. */
export function MenuBanner({ menuList }: { menuList: RestaurantMenu | undefined }) {
  const [shown, setShown] = useState(0);
  const { banners, default_banners: standIn } = menuList ?? {};
  const addresses = banners?.length === 0 ? [standIn] : (banners ?? []).map((one) => one.image_url);
  // The place serves as the key because two banners may share an address.
  const pictures = addresses.map((address, place) => (
    <GumletScaledImage
      key={place}
      source={{ uri: address }}
      contentFit="cover"
      style={styles.area}
    />
  ));

  // One picture needs no dots. They ignore touches, so a swipe that starts on them reaches the
  // carousel.
  return (
    <View style={styles.area}>
      <LoopingCarousel
        data={pictures}
        width={WIDTH}
        height={HEIGHT}
        interval={TURN_MS}
        onIndexChange={setShown}
      />
      {pictures.length > 1 && (
        <View pointerEvents="none" style={styles.dots}>
          {pictures.map((_, place) => (
            <View key={place} style={[styles.dot, place === shown && styles.present]} />
          ))}
        </View>
      )}
    </View>
  );
}

const WIDTH = percentOfWidth(100);
/**
 * A ratio of 16 to 9: a width of 400 gives a height of 225.
 */
const HEIGHT = (WIDTH * 9) / 16;
const DOT = percentOfWidth(2.5);

const styles = StyleSheet.create({
  area: { width: WIDTH, height: HEIGHT, backgroundColor: '#ccc' },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: percentOfHeight(2),
    flexDirection: 'row',
    justifyContent: 'center',
    gap: DOT / 2,
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: colorPalette.black },
  present: { backgroundColor: colorPalette.eggPlant },
});
