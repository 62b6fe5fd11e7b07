import { useVideoPlayer, VideoView, type VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, type ComponentProps } from 'react';

import type { MovingVideoProps } from './types';

/** How often it tells how far it is, in seconds. */
const REPORT_EVERY = 0.2;

function setSound(player: VideoPlayer, isOn: boolean): void {
  player.muted = !isOn;
}

/** In a file of its own, so that the player's code loads with the first video. */
export default function MovingPlayer({
  uri,
  isPaused,
  isMuted,
  onReady,
  onWaiting,
  onProgress,
  onEnd,
  style,
}: MovingVideoProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = REPORT_EVERY;
  });

  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [player, isPaused]);

  useEffect(() => setSound(player, !isMuted), [player, isMuted]);

  const wait = useEffectEvent(onWaiting);
  const progress = useEffectEvent(onProgress);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const subscriptions = [
      player.addListener('statusChange', ({ status }) => wait(status === 'loading')),
      player.addListener('timeUpdate', ({ currentTime }) => {
        if (player.duration > 0) progress(currentTime / player.duration);
      }),
      player.addListener('playToEnd', () => end()),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [player]);

  return (
    <VideoView
      player={player as ComponentProps<typeof VideoView>['player']}
      nativeControls={false}
      contentFit="fill"
      // Android's default surface ignores rounded corners and what lies over it.
      surfaceType="textureView"
      onFirstFrameRender={onReady}
      style={style}
    />
  );
}
