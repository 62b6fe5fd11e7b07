/*
 * Draws a round sign that shows whether a rating was given: a plus before, a ticking animation
 * after. The animation gives way to a still picture when its time is up.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import type { Verdict } from '@/ui/rating/ratings';

const TICKING_MS = 2000;

/** A plus until there is a rating, which is ticked off. Another rating is ticked off anew. */
export const AnimatedChecked = ({ ratingId }: { ratingId?: Verdict }) => (
  <View aria-hidden style={styles.circle}>
    {ratingId ? (
      <Tick key={ratingId} />
    ) : (
      <Image source={imageRegistry.plusBlack} style={styles.plus} contentFit="contain" />
    )}
  </View>
);

/**
 * The parent keys this by the rating, so a changed rating mounts a new one with its own state and
 * timer. Without the key the still picture would simply stay.
 */
function Tick() {
  const [isStill, setStill] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setStill(true), TICKING_MS);
    // A rating changed within the two seconds unmounts this first, and its timer must not fire
    // afterwards.
    return () => clearTimeout(timer);
  }, []);
  return (
    <Image
      source={isStill ? imageRegistry.successCheckGifFrame : imageRegistry.successCheckGif}
      style={styles.tick}
    />
  );
}

const SIZE = fontRatio(44);

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: colorPalette.newLightYellow,
  },
  plus: { width: fontRatio(16), height: fontRatio(16) },
  tick: { width: SIZE, height: SIZE },
});
