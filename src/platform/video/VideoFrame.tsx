import { lazy, Suspense } from 'react';
import { View } from 'react-native';

import type { VideoFrameProps } from './types';

const PausedPlayer = lazy(() => import('./PausedPlayer'));

/** A video's first frame, standing still. */
export function VideoFrame(props: VideoFrameProps) {
  return (
    <Suspense fallback={<View style={props.style} />}>
      <PausedPlayer {...props} />
    </Suspense>
  );
}
