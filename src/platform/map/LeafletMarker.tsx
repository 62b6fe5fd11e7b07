import { divIcon } from 'leaflet';
import { useState } from 'react';
import { createPortal } from 'react-dom';
import { Marker } from 'react-leaflet';

import type { MapMarker } from './types';

/** The map places an empty box, and React draws the marker's view into it. */
export function LeafletMarker({
  latitude,
  longitude,
  view,
  width,
  height,
  anchor = 'bottom',
  label,
  onPress,
}: MapMarker) {
  const [box] = useState(() => document.createElement('div'));
  const icon = divIcon({
    html: box,
    className: '',
    iconSize: [width, height],
    iconAnchor: [width / 2, anchor === 'bottom' ? height : height / 2],
  });

  return (
    <>
      <Marker
        // The map reads these once.
        key={String(Boolean(onPress))}
        interactive={Boolean(onPress)}
        keyboard={Boolean(onPress)}
        position={[latitude, longitude]}
        icon={icon}
        title={label}
        eventHandlers={{ click: () => onPress?.() }}
      />
      {createPortal(view, box)}
    </>
  );
}
