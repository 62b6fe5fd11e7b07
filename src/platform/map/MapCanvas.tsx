import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Marker } from 'react-native-maps';

import { mapProvider } from './mapProvider';
import { FIT_MARGIN, regionAround } from './regionAround';
import type { MapCanvasProps, MapRegion } from './types';

const margins = { top: FIT_MARGIN, right: FIT_MARGIN, left: FIT_MARGIN };
const anchors = { bottom: { x: 0.5, y: 1 }, center: { x: 0.5, y: 0.5 } };

export function MapCanvas({
  region,
  fit,
  covered = 0,
  markers = [],
  showsDevice = false,
  isStill = false,
  onMoveStart,
  onMoveEnd,
}: MapCanvasProps) {
  const map = useRef<MapView>(null);
  const shown = useRef(region);
  const provider = mapProvider();

  useEffect(() => {
    if (shown.current === region) return;
    shown.current = region;
    map.current?.animateToRegion(region);
  }, [region]);

  useEffect(() => {
    const [first, second] = fit ?? [];
    if (!fit || !first) return;
    // Around a single point it would go as near as it can.
    if (second) {
      const edgePadding = { ...margins, bottom: FIT_MARGIN + covered };
      map.current?.fitToCoordinates([...fit], { edgePadding });
    } else map.current?.animateToRegion(regionAround(first));
  }, [fit, covered]);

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
      onRegionChangeStart={() => onMoveStart?.()}
      onRegionChangeComplete={(seen: MapRegion) => onMoveEnd?.(seen)}
    >
      {markers.map(({ id, latitude, longitude, view, anchor = 'bottom', label, onPress }) => (
        <Marker
          key={id}
          coordinate={{ latitude, longitude }}
          anchor={anchors[anchor]}
          accessibilityLabel={label}
          tappable={Boolean(onPress)}
          onPress={onPress && (() => onPress())}
        >
          {view}
        </Marker>
      ))}
    </MapView>
  );
}
