import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MapCanvasProps } from './types';

/** The colour of the land between the streets, so that nothing flashes while the map loads. */
export const MAP_GROUND = '#F5F2EB';

let Canvas: ComponentType<MapCanvasProps> | undefined;

/**
 * The app's map, which fills its parent. Its code is heavy and is fetched with the first map; until then, and where it can't
 * be had, there is plain ground.
 */
export function StreetMap(props: MapCanvasProps) {
  const [isLoaded, setIsLoaded] = useState(Canvas !== undefined);

  useEffect(() => {
    if (isLoaded) return;
    let isGone = false;
    import('./MapCanvas').then(
      ({ MapCanvas }) => {
        Canvas = MapCanvas;
        if (!isGone) setIsLoaded(true);
      },
      () => undefined,
    );
    return () => {
      isGone = true;
    };
  }, [isLoaded]);

  return <View style={styles.ground}>{Canvas && <Canvas {...props} />}</View>;
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: MAP_GROUND },
});
