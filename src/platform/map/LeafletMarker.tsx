import { divIcon, marker, type Map as LeafletMap, type Marker } from 'leaflet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { createPortal } from 'react-dom';

import { memo } from '../memo';
import type { MapMarker } from './types';

interface Props {
  map: LeafletMap;
  place: MapMarker;
  /** The map tells of a press with the event "markerpress", which has the marker's `id`. */
  isButton: boolean;
}

/** The map places an empty box, and React draws the marker's view into it. */
export const LeafletMarker = memo(function LeafletMarker({ map, place, isButton }: Props) {
  const { id, latitude, longitude, view, anchor = 'bottom', label } = place;
  const [box] = useState(() => document.createElement('div'));
  const pin = useRef<Marker>(null);
  const add = useEffectEvent((options: object) => marker([latitude, longitude], options));

  useEffect(() => {
    const icon = divIcon({ html: box, className: `map-marker ${anchor}`, iconSize: undefined });
    const placed = add({ icon, interactive: isButton, keyboard: isButton, title: label });
    placed.on('click', () => map.fire('markerpress', { id })).addTo(map);
    // What stands in a button would be its name.
    if (isButton && label) placed.getElement()!.ariaLabel = label;
    pin.current = placed;
    return () => void placed.remove();
  }, [map, box, id, anchor, label, isButton]);

  useEffect(() => void pin.current?.setLatLng([latitude, longitude]), [latitude, longitude]);

  return createPortal(view, box);
});
