import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Marker } from 'react-native-maps';

import { memo } from '../memo';
import { mapProvider } from './mapProvider';
import type { MapMarker } from './types';

/** By then the pictures in a marker have arrived. */
const DRAWN_AFTER_MS = 2000;

const anchors = { bottom: { x: 0.5, y: 1 }, center: { x: 0.5, y: 0.5 } };

interface Props {
  place: MapMarker;
  isButton: boolean;
}

/** The map draws a picture of the view. It goes on doing so with each frame for a little while only. */
export const PhoneMarker = memo(function PhoneMarker({ place, isButton }: Props) {
  const { id, latitude, longitude, view, anchor = 'bottom', label } = place;
  const [drawnView, setDrawnView] = useState<unknown>();
  // Apple's map knows no anchors: it puts the middle of the view on the point.
  const isRaised = anchor === 'bottom' && mapProvider() === 'apple';
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const timer = setTimeout(() => setDrawnView(view), DRAWN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [view]);

  return (
    <Marker
      identifier={id}
      coordinate={{ latitude, longitude }}
      anchor={anchors[anchor]}
      centerOffset={isRaised ? { x: 0, y: -height / 2 } : undefined}
      accessibilityLabel={label}
      tappable={isButton}
      tracksViewChanges={drawnView !== view}
    >
      {isRaised ? (
        <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{view}</View>
      ) : (
        view
      )}
    </Marker>
  );
});
