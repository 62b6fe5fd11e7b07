import { useVideoPlayer, VideoView } from 'expo-video';
import type { ComponentProps } from 'react';

import type { VideoFrameProps } from './types';

/** In a file of its own, so that the player's code loads with the first video. */
export default function PausedPlayer({ uri, fit = 'cover', style }: VideoFrameProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.muted = true;
  });
  return (
    <VideoView
      player={player as ComponentProps<typeof VideoView>['player']}
      nativeControls={false}
      contentFit={fit}
      // Android's default surface ignores rounded corners and what lies over it.
      surfaceType="textureView"
      style={style}
    />
  );
}
