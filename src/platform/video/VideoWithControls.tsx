import { lazy, Suspense } from 'react';
import { View } from 'react-native';

import type { VideoFrameProps } from './types';

const ControlledPlayer = lazy(() => import('./ControlledPlayer'));

/** A whole video that begins at once, with the player's own controls. */
export function VideoWithControls(props: Omit<VideoFrameProps, 'fit'>) {
  return (
    <Suspense fallback={<View style={props.style} />}>
      <ControlledPlayer {...props} />
    </Suspense>
  );
}
