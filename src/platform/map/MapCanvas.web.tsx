import { divIcon, latLngBounds, map as createMap, marker, tileLayer } from 'leaflet';
import type { Map as LeafletMap } from 'leaflet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { config } from '../config';
import { LeafletDots } from './LeafletDots';
import { LeafletMarker } from './LeafletMarker';
import { leafletRules } from './leafletRules';
import { FIT_MARGIN } from './regionAround';
import type { MapCanvasProps, MapMarker, MapRegion } from './types';
import { useBrowserPosition } from './useBrowserPosition';
import { useInParts } from './useInParts';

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

const NO_MARKERS: readonly MapMarker[] = [];
/** With more, each as an element of its own, the map no longer follows the finger. */
const MOST_DOTS = 120;

export function MapCanvas({ markers = NO_MARKERS, showsDevice = false, ...view }: MapCanvasProps) {
  const frame = useRef<HTMLDivElement>(null);
  const map = useMap(frame, view);
  const dots = markers.filter(({ dot }) => dot);
  const areDotsMany = dots.length > MOST_DOTS;
  const drawn = useInParts(areDotsMany ? markers.filter(({ dot }) => !dot) : markers);
  const isPressable = view.onPressMarker !== undefined;
  return (
    <>
      <style href="street-map" precedence="medium">
        {leafletRules}
      </style>
      <div ref={frame} role="region" aria-label="Map" data-ring="inside" />
      {map &&
        drawn.map((place) => (
          <LeafletMarker key={place.id} map={map} place={place} isButton={isPressable} />
        ))}
      {map && areDotsMany && <LeafletDots map={map} places={dots} />}
      {map && showsDevice && <DeviceDot map={map} />}
    </>
  );
}

/** The map in this element, once it is there. */
function useMap(
  frame: { readonly current: HTMLElement | null },
  {
    region,
    fit,
    covered = 0,
    isStill = false,
    isInPage = false,
    onPressMarker,
    onTouchStart,
    onMoveStart,
    onMoveEnd,
  }: MapCanvasProps,
): LeafletMap | undefined {
  const [map, setMap] = useState<LeafletMap>();
  const shown = useRef(region);

  const create = useEffectEvent((element: HTMLElement) => {
    // A pin that is fixed over the middle keeps its point.
    const zoom = isStill ? false : 'center';
    const created = createMap(element, {
      minZoom: 3,
      maxZoom: 19,
      zoomControl: false,
      attributionControl: config.MAP_TILES_CREDIT !== '',
      dragging: !isStill,
      keyboard: !isStill,
      touchZoom: zoom,
      doubleClickZoom: zoom,
      scrollWheelZoom: isInPage ? false : zoom,
    });
    created.fitBounds(toBounds(region));
    tileLayer(config.MAP_TILES, {
      attribution: config.MAP_TILES_CREDIT,
      errorTileUrl: NO_TILE,
      keepBuffer: 4,
    }).addTo(created);
    return created;
  });
  const tellPress = useEffectEvent((event: object) =>
    onPressMarker?.((event as { id: string }).id),
  );
  const tellTouch = useEffectEvent(() => onTouchStart?.());
  const tellStart = useEffectEvent(() => onMoveStart?.());
  const tellEnd = useEffectEvent((seen: MapRegion) => onMoveEnd?.(seen));

  useEffect(() => {
    const element = frame.current!;
    const created = create(element);
    created.on('markerpress', (event) => tellPress(event));
    created.on({ movestart: () => tellStart(), moveend: () => tellEnd(inView(created)) });
    // A panel that grows beside the map or a turned phone leaves the same point in the middle.
    const size = new ResizeObserver(() => {
      // Under another screen it has no size, and yet nothing moves.
      if (element.clientWidth > 0) created.invalidateSize({ animate: false });
    });
    size.observe(element);
    const touch = () => tellTouch();
    element.addEventListener('pointerdown', touch);
    created.whenReady(() => setMap(created));
    tellEnd(inView(created));
    return () => {
      size.disconnect();
      element.removeEventListener('pointerdown', touch);
      created.off().remove();
      // Leaflet would end a zoom that is under way on a map that is gone.
      Object.assign(created, { _animatingZoom: false });
    };
  }, [frame]);

  useEffect(() => {
    if (!map || shown.current === region) return;
    shown.current = region;
    map.setView([region.latitude, region.longitude], map.getBoundsZoom(toBounds(region)));
  }, [map, region]);

  useEffect(() => {
    if (!map || !fit?.length) return;
    map.fitBounds(latLngBounds(fit.map(({ latitude, longitude }) => [latitude, longitude])), {
      paddingTopLeft: [FIT_MARGIN, FIT_MARGIN],
      paddingBottomRight: [FIT_MARGIN, FIT_MARGIN + covered],
      // Around a single point it would go as near as it can.
      maxZoom: 16,
    });
  }, [map, fit, covered]);

  return map;
}

function DeviceDot({ map }: { map: LeafletMap }) {
  const place = useBrowserPosition();
  useEffect(() => {
    if (!place) return;
    const options = { icon: deviceDot, interactive: false, keyboard: false, zIndexOffset: -1000 };
    const dot = marker([place.latitude, place.longitude], options).addTo(map);
    return () => void dot.remove();
  }, [map, place]);
  return null;
}
