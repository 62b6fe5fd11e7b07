import type { ComponentType, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLaterCode } from '../laterCode/useLaterCode';
import type { MapCanvasProps } from './types';

/** The colour of the land between the streets, so that nothing flashes while the map loads. */
export const MAP_GROUND = '#F5F2EB';

interface Props extends MapCanvasProps {
  /** Stands in place of a map whose code can't be fetched. Without it there is plain ground. */
  renderFailure?: (retry: () => void) => ReactElement;
}

let Canvas: ComponentType<MapCanvasProps> | undefined;

async function fetchCanvas(): Promise<void> {
  Canvas = (await import('./MapCanvas')).MapCanvas;
}

/** The app's map, which fills its parent. Its code is heavy and is fetched with the first map. */
export function StreetMap({ renderFailure, ...props }: Props) {
  const { state, tryAgain } = useLaterCode(Canvas !== undefined, fetchCanvas);
  return (
    <View style={styles.ground}>
      {state === 'ready' && Canvas && <Canvas {...props} />}
      {state === 'failed' && renderFailure?.(tryAgain)}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: MAP_GROUND },
});
