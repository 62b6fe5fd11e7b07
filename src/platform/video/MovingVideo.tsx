import { lazy, Suspense } from 'react';
import { View } from 'react-native';

import type { MovingVideoProps } from './types';

const MovingPlayer = lazy(() => import('./MovingPlayer'));

/** A video that plays with its sound, without any controls of its own. */
export function MovingVideo(props: MovingVideoProps) {
  return (
    <Suspense fallback={<View style={props.style} />}>
      <MovingPlayer {...props} />
    </Suspense>
  );
}
