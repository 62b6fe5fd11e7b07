/*
 * Draws a pin whose tip marks the middle of its parent, and a shadow on that same point. One
 * animated value, 0 on the ground and 1 in the air, drives the pin's offset and the shadow's size
 * and opacity, so the three can't drift apart.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight } from '@/core/tables/windowShare';
import { hasNativeDriver } from '@/platform/hasNativeDriver';

const HEIGHT = percentOfHeight(4);
const WIDTH = percentOfHeight(3);
const LIFT = fontRatio(12);

/** The pin over the middle of a map. It leaves the ground while the map moves, and lands with it. */
export function MapPinMarker({ isLifted }: { isLifted: boolean }) {
  // Made once and kept: a new value at each render would lose the height the pin has reached.
  const [height] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Going up has no bounce, landing has some. The landing can swing a little below 0, and the
    // interpolations go on past their range: at -0.1 the shadow's scale is 1.04.
    const move = Animated.spring(height, {
      toValue: isLifted ? 1 : 0,
      speed: 24,
      bounciness: isLifted ? 0 : 9,
      useNativeDriver: hasNativeDriver,
    });
    move.start();
    // Stops the running spring before the next one starts, which then sets out from the present
    // height.
    return () => move.stop();
  }, [height, isLifted]);

  // Halfway up, at 0.5, the shadow has scale 0.8 and opacity 0.275.
  const between = (onGround: number, inAir: number) =>
    height.interpolate({ inputRange: [0, 1], outputRange: [onGround, inAir] });

  return (
    <View pointerEvents="none" style={styles.middle}>
      <Animated.View
        style={[
          styles.shadow,
          { opacity: between(0.35, 0.2), transform: [{ scale: between(1, 0.6) }] },
        ]}
      />
      <Animated.View style={[styles.pin, { transform: [{ translateY: between(0, -LIFT) }] }]}>
        <Image
          source={imageRegistry.themeLocationPin}
          style={styles.picture}
          contentFit="contain"
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A point without a size: the pin's tip.
  middle: { position: 'absolute', left: '50%', top: '50%', width: 0, height: 0 },
  pin: { position: 'absolute', left: -WIDTH / 2, top: -HEIGHT, width: WIDTH, height: HEIGHT },
  picture: { width: '100%', height: '100%' },
  shadow: {
    position: 'absolute',
    left: -WIDTH * 0.22,
    top: -WIDTH * 0.09,
    width: WIDTH * 0.44,
    height: WIDTH * 0.18,
    borderRadius: WIDTH * 0.1,
    backgroundColor: colorPalette.darkBlack,
  },
});
