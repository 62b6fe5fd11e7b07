/*
 * Shows where a restaurant lies, as a map that fills the box with a pin and a label laid over it.
 * On mounting, the pin falls into place while the label grows to full size, both driven by values
 * that are kept for the component's lifetime. If a coordinate is missing, the map is left out and
 * the pin stands on the plain ground colour.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { MAP_GROUND, StreetMap } from '@/platform/map/StreetMap';
import { useReducedMotion } from '@/platform/reducedMotion';

interface Props {
  merchant: { name: string; lat?: number; lon?: number };
}

/** Degrees from edge to edge: some three kilometres. */
const SPAN = 0.03;
const HEIGHT = percentOfHeight(30);
const PIN = percentOfWidth(20);

/** A restaurant's place on a still map, with a pin that drops on it. */
export function MapViewComponent({ merchant: { name, lat, lon } }: Props) {
  const isStill = useReducedMotion();
  // Starts one box height above its resting place. With reduced motion both values start where
  // their animations end, so the entrance runs without moving anything.
  const [drop] = useState(() => new Animated.Value(isStill ? 0 : -HEIGHT));
  const [scale] = useState(() => new Animated.Value(isStill ? 1 : 0.4));
  // Compared with undefined rather than tested for truth, because 0 is a real latitude and
  // longitude. The span across is scaled by the window's shape: at 400 by 800 it is 0.03 * 400 /
  // 800 = 0.015.
  const region = lat !== undefined &&
    lon !== undefined && {
      latitude: lat,
      longitude: lon,
      latitudeDelta: SPAN,
      longitudeDelta: (SPAN * percentOfWidth(100)) / percentOfHeight(100),
    };

  useEffect(() => {
    const entrance = Animated.parallel([
      Animated.spring(drop, {
        toValue: 0,
        friction: 5,
        tension: 100,
        useNativeDriver: hasNativeDriver,
      }),
      Animated.timing(scale, { toValue: 1, duration: 300, useNativeDriver: hasNativeDriver }),
    ]);
    entrance.start();
    // The animations must not go on driving the values after the view is gone.
    return () => entrance.stop();
  }, [drop, scale]);

  // The layer with pin and label lets touches through to what lies under it.
  return (
    <View style={styles.box}>
      {region && <StreetMap isStill region={region} />}
      <View pointerEvents="none" style={styles.overMap}>
        <Animated.View style={{ transform: [{ translateY: drop }] }}>
          <Image source={imageRegistry.mapLocationPin} style={styles.pin} contentFit="contain" />
        </Animated.View>
        <Animated.View style={[styles.label, { transform: [{ scale }] }]}>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.text}>is now on your territory</Text>
        </Animated.View>
      </View>
    </View>
  );
}

/**
 * With a box 240 high and a pin of 80, the padding is 120 - 80 = 40, so the pin's lower edge rests
 * at 120, half the height. The label is then pulled up by 12, over the pin's foot.
 */
const styles = StyleSheet.create({
  box: { height: HEIGHT, backgroundColor: MAP_GROUND },
  overMap: {
    ...StyleSheet.absoluteFill,
    // Over the map's own layers.
    zIndex: 1000,
    alignItems: 'center',
    // The pin stands in the middle, on its point.
    paddingTop: HEIGHT / 2 - PIN,
  },
  pin: { width: PIN, height: PIN },
  label: {
    alignItems: 'center',
    maxWidth: percentOfWidth(70),
    marginTop: -PIN * 0.15,
    paddingHorizontal: percentOfWidth(4),
    paddingVertical: fontRatio(6),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.black,
  },
  name: { ...textStyles.cardTitle, textAlign: 'center', color: colorPalette.newYellow },
  text: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(11),
    color: colorPalette.white,
  },
});
