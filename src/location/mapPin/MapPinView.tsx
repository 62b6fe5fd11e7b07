/*
 * Lays out the screen that both map pin screens share and turns the map's movements into two
 * signals: the pin is lifted while the map moves, and `onRest` gets the point once it stops.
 * Whether the map moves is its only state; the place and the confirmation belong to the parent and
 * pass through to the panel.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { MAP_GROUND, StreetMap } from '@/platform/map/StreetMap';
import type { MapRegion } from '@/platform/map/types';
import { BackButton } from '@/ui/buttons/BackButton';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';

import type { Point } from '../types';
import { MapPinHint } from './MapPinHint';
import { MapPinMarker } from './MapPinMarker';
import { MapPinPanel, type MapPinPanelProps } from './MapPinPanel';

/**
 * Extends the panel's props, so what remains after taking out the map's own three can be handed on
 * whole.
 */
interface Props extends MapPinPanelProps {
  /** There is no map before it. */
  region?: MapRegion;
  /** The map has come to rest with this point under the pin. */
  onRest: (point: Point) => void;
  onBack: () => void;
}

/** A whole screen: the map with its fixed pin, and what stands under the pin. */
export function MapPinView({ region, onRest, onBack, ...panel }: Props) {
  // Keeps the back button and the hint clear of the system's bar; the panel sees to the lower edge
  // itself.
  const { top } = useSafeAreaInsets();
  const [isMoving, setMoving] = useState(false);

  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={colorPalette.white} />
      <View style={styles.map}>
        {!region && panel.isLost && (
          <Image
            source={imageRegistry.imgIntroLocation}
            style={styles.picture}
            contentFit="contain"
          />
        )}
        {region && (
          <>
            <StreetMap
              showsDevice
              region={region}
              onMoveStart={() => setMoving(true)}
              onMoveEnd={({ latitude, longitude }) => {
                // The pin lands at once and doesn't wait for the new address, which the panel
                // shows when it is there.
                setMoving(false);
                onRest({ lat: latitude, lon: longitude });
              }}
            />
            <MapPinMarker isLifted={isMoving} />
          </>
        )}
        <View pointerEvents="box-none" style={[styles.top, { paddingTop: top + fontRatio(12) }]}>
          <BackButton isShadow onPress={onBack} />
          <MapPinHint style={styles.hint} />
        </View>
      </View>
      <MapPinPanel {...panel} />
    </View>
  );
}

/**
 * The map takes the height that the panel leaves. A panel that grew would shrink the map and shift
 * its middle, where the pin stands. The picture fills the same area, but only when the device is
 * lost and there is no region.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorPalette.white },
  map: { flex: 1, backgroundColor: MAP_GROUND },
  picture: { ...StyleSheet.absoluteFill, margin: percentOfWidth(20) },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(3),
    paddingHorizontal: percentOfWidth(5),
  },
  hint: { flex: 1, minHeight: fontRatio(40) },
});
