/*
 * Shows the phone's map and turns its events into the callbacks of the props. The map keeps its
 * own position: `region` only sets where it opens, and later changes of `region` or `fit` reach it
 * as animations through the ref. Markers arrive in parts from useInParts.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { type MarkerPressEvent } from 'react-native-maps';

import { mapProvider } from './mapProvider';
import { PhoneMarker } from './PhoneMarker';
import { FIT_MARGIN, regionAround } from './regionAround';
import type { MapCanvasProps, MapMarker, MapRegion } from './types';
import { useInParts } from './useInParts';

const margins = { top: FIT_MARGIN, right: FIT_MARGIN, left: FIT_MARGIN };
/**
 * One list for all renders, so that the effect in useInParts doesn't run anew with each.
 */
const NO_MARKERS: readonly MapMarker[] = [];
/** A map that has said nothing by then shows the region that it was given. */
const REPORTS_WITHIN_MS = 300;

export function MapCanvas({
  region,
  fit,
  covered = 0,
  markers = NO_MARKERS,
  onPressMarker,
  showsDevice = false,
  isStill = false,
  moveMs,
  onTouchStart,
  onMoveStart,
  onMoveEnd,
}: MapCanvasProps) {
  const map = useRef<MapView>(null);
  // The region last asked for, compared by identity: the first one starts no animation, as the map
  // already opens there.
  const shown = useRef(region);
  const hasReported = useRef(false);
  const [isReady, setReady] = useState(false);
  const drawn = useInParts(markers);
  const provider = mapProvider();

  const report = (seen: MapRegion) => {
    hasReported.current = true;
    onMoveEnd?.(seen);
  };
  // Reads the latest `onMoveEnd` when the timer ends, without a new callback starting the wait
  // again. A report from the map itself makes this one fall away.
  const reportFirst = useEffectEvent(() => {
    if (!hasReported.current) report(shown.current);
  });
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => reportFirst(), REPORTS_WITHIN_MS);
    return () => clearTimeout(timer);
  }, [isReady]);

  useEffect(() => {
    if (shown.current === region) return;
    shown.current = region;
    map.current?.animateToRegion(region, moveMs);
  }, [region, moveMs]);

  // With two points or more and 200 covered, the foot keeps 50 + 200 = 250 free and the other
  // sides 50. An empty list moves nothing.
  useEffect(() => {
    const [first, second] = fit ?? [];
    if (!fit || !first) return;
    // Around a single point it would go as near as it can.
    if (second) {
      const edgePadding = { ...margins, bottom: FIT_MARGIN + covered };
      map.current?.fitToCoordinates([...fit], { edgePadding });
    } else map.current?.animateToRegion(regionAround(first));
  }, [fit, covered]);

  // Stands behind all hooks, since React needs the same ones in each render.
  if (!provider) return null;
  return (
    <MapView
      ref={map}
      provider={provider === 'google' ? provider : undefined}
      style={StyleSheet.absoluteFill}
      initialRegion={region}
      showsUserLocation={showsDevice}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      rotateEnabled={false}
      pitchEnabled={false}
      scrollEnabled={!isStill}
      zoomEnabled={!isStill}
      showsBuildings={false}
      moveOnMarkerPress={false}
      onMapReady={() => setReady(true)}
      onTouchStart={() => onTouchStart?.()}
      onMarkerPress={({ nativeEvent }: MarkerPressEvent) => onPressMarker?.(nativeEvent.id)}
      onRegionChangeStart={() => onMoveStart?.()}
      onRegionChangeComplete={report}
    >
      {drawn.map((place) => (
        <PhoneMarker key={place.id} place={place} isButton={onPressMarker !== undefined} />
      ))}
    </MapView>
  );
}
