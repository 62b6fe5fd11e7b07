import { divIcon, latLngBounds, type Map as LeafletMap } from 'leaflet';
import { useEffect, useRef } from 'react';
import { MapContainer, Marker, TileLayer, useMapEvents } from 'react-leaflet';

import { config } from '../config';
import { LeafletMarker } from './LeafletMarker';
import { leafletRules } from './leafletRules';
import { FIT_MARGIN } from './regionAround';
import type { MapCanvasProps, MapRegion } from './types';
import { useBrowserPosition } from './useBrowserPosition';

/** In place of a tile that can't be had: nothing, so that the ground shows. */
const NO_TILE = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

const deviceDot = divIcon({ className: 'map-device', iconSize: [20, 20] });

const toBounds = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) =>
  latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );

function inView(map: LeafletMap): MapRegion {
  const { lat, lng } = map.getCenter();
  const bounds = map.getBounds();
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

export function MapCanvas({
  region,
  fit,
  markers = [],
  showsDevice = false,
  isStill = false,
  onMoveStart,
  onMoveEnd,
}: MapCanvasProps) {
  return (
    <>
      <style href="street-map" precedence="medium">
        {leafletRules}
      </style>
      <MapContainer
        bounds={toBounds(region)}
        minZoom={3}
        maxZoom={19}
        zoomControl={false}
        attributionControl={config.MAP_TILES_CREDIT !== ''}
        dragging={!isStill}
        keyboard={!isStill}
        // A pin that is fixed over the middle keeps its point.
        touchZoom={isStill ? false : 'center'}
        scrollWheelZoom={isStill ? false : 'center'}
        doubleClickZoom={isStill ? false : 'center'}
      >
        <TileLayer
          url={config.MAP_TILES}
          attribution={config.MAP_TILES_CREDIT}
          errorTileUrl={NO_TILE}
          keepBuffer={4}
        />
        <Moves region={region} fit={fit} onMoveStart={onMoveStart} onMoveEnd={onMoveEnd} />
        {markers.map((marker) => (
          <LeafletMarker key={marker.id} {...marker} />
        ))}
        {showsDevice && <DeviceDot />}
      </MapContainer>
    </>
  );
}

function Moves({
  region,
  fit,
  onMoveStart,
  onMoveEnd,
}: Pick<MapCanvasProps, 'region' | 'fit' | 'onMoveStart' | 'onMoveEnd'>) {
  const shown = useRef(region);
  const map = useMapEvents({
    movestart: () => onMoveStart?.(),
    moveend: () => onMoveEnd?.(inView(map)),
  });

  useEffect(() => {
    if (shown.current === region) return;
    shown.current = region;
    map.setView([region.latitude, region.longitude], map.getBoundsZoom(toBounds(region)));
  }, [map, region]);

  useEffect(() => {
    if (!fit?.length) return;
    map.fitBounds(latLngBounds(fit.map(({ latitude, longitude }) => [latitude, longitude])), {
      padding: [FIT_MARGIN, FIT_MARGIN],
      // Around a single point it would go as near as it can.
      maxZoom: 16,
    });
  }, [map, fit]);

  // A panel that grows beside the map or a turned phone leaves the same point in the middle.
  useEffect(() => {
    const size = new ResizeObserver(() => map.invalidateSize({ animate: false }));
    size.observe(map.getContainer());
    return () => size.disconnect();
  }, [map]);

  return null;
}

function DeviceDot() {
  const place = useBrowserPosition();
  return (
    place && (
      <Marker
        position={[place.latitude, place.longitude]}
        icon={deviceDot}
        interactive={false}
        keyboard={false}
        zIndexOffset={-1000}
      />
    )
  );
}
