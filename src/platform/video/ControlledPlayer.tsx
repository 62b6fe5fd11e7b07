import { useVideoPlayer, VideoView } from 'expo-video';
import type { ComponentProps } from 'react';

import type { VideoFrameProps } from './types';

/** In a file of its own, so that the player's code loads with the first video. */
export default function ControlledPlayer({ uri, style }: VideoFrameProps) {
  const player = useVideoPlayer(uri, (created) => created.play());
  return (
    <VideoView
      player={player as ComponentProps<typeof VideoView>['player']}
      nativeControls
      contentFit="contain"
      style={style}
    />
  );
}
