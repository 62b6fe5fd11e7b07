import { divIcon, marker, type Map as LeafletMap, type Marker } from 'leaflet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { createPortal } from 'react-dom';

import type { MapMarker } from './types';

interface Props extends MapMarker {
  map: LeafletMap;
}

/** The map places an empty box, and React draws the marker's view into it. */
export function LeafletMarker({
  map,
  latitude,
  longitude,
  view,
  width,
  height,
  anchor = 'bottom',
  label,
  onPress,
}: Props) {
  const [box] = useState(() => document.createElement('div'));
  const pin = useRef<Marker>(null);
  const press = useEffectEvent(() => onPress?.());
  const canBePressed = Boolean(onPress);

  useEffect(() => {
    const icon = divIcon({
      html: box,
      className: '',
      iconSize: [width, height],
      iconAnchor: [width / 2, anchor === 'bottom' ? height : height / 2],
    });
    const placed = marker([0, 0], {
      icon,
      interactive: canBePressed,
      keyboard: canBePressed,
      title: label,
    });
    placed.on('click', () => press()).addTo(map);
    pin.current = placed;
    return () => void placed.remove();
  }, [map, box, width, height, anchor, label, canBePressed]);

  // After each drawing, as a new marker needs it too.
  useEffect(() => void pin.current?.setLatLng([latitude, longitude]));

  return createPortal(view, box);
}
