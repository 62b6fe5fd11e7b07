/*
 * Lays a layer with a picture and an optional message over its parent while something loads, and
 * announces the message to screen readers. The children go through `Covered`, which is told of the
 * same `isLoading` that shows the layer, so both change in one render. Without children it is just
 * the layer.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isStringNonEmpty } from '@/core/util/values';
import { Covered } from '@/platform/covered/Covered';
import { useAnnounced } from '@/ui/frame/useAnnounced';

interface Props {
  isLoading?: boolean;
  message?: string;
  /** What it covers. */
  children?: ReactNode;
}

/** Covers its parent while that waits. What stands higher stays open, such as the way back. */
export function FullScreenLoader({ isLoading = true, message, children }: Props) {
  // Passing null once loading ends keeps a message that the caller still holds from being
  // announced.
  useAnnounced(isLoading ? message : null);
  // The children stay inside `Covered` in both states. Wrapping them only during the wait would
  // change the tree and mount them anew, losing their state.
  return (
    <>
      {children && <Covered isCovered={isLoading}>{children}</Covered>}
      {isLoading && (
        <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.layer}>
          <View style={styles.tile}>
            <Image source={imageRegistry.morsle_loader_cropped} style={styles.picture} />
          </View>
          {isStringNonEmpty(message) && <Text style={styles.message}>{message}</Text>}
        </View>
      )}
    </>
  );
}

const SIDE = percentOfWidth(20);

/**
 * The tile clips its content, because the square picture would otherwise stick out of the rounded
 * corners.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorPalette.whiteWithOpacity,
  },
  tile: {
    overflow: 'hidden',
    borderRadius: percentOfWidth(3),
    backgroundColor: colorPalette.accent,
  },
  picture: { width: SIDE, height: SIDE },
  message: {
    marginTop: percentOfWidth(2),
    paddingHorizontal: percentOfWidth(5),
    textAlign: 'center',
    ...textStyles.cardTitle,
  },
});
