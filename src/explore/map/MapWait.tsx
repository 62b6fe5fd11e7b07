/*
 * Shows a progress sign on a white disc, centred across the map at the given distance from the
 * top, while touches pass through to the map because pointerEvents is none.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';

import { liftedOffMap } from './liftedOffMap';

/** Lies over a map that has nothing to show yet. */
export const MapWait = ({ top }: { top: number }) => (
  <View pointerEvents="none" style={[styles.place, { top }]}>
    <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.face}>
      <Image source={imageRegistry.rollingBlack} style={styles.spinner} />
    </View>
  </View>
);

/**
 * Left and right at zero stretch the place over the full width, which gives alignItems room to
 * centre the face.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0, left: 0, alignItems: 'center' },
  face: {
    width: fontRatio(40),
    height: fontRatio(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fontRatio(20),
    backgroundColor: colorPalette.pureWhite,
    ...liftedOffMap,
  },
  spinner: { width: fontRatio(20), height: fontRatio(20) },
});
