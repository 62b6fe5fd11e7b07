import { useVideoPlayer, VideoView, type VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, type ComponentProps } from 'react';

import type { MovingVideoProps } from './types';

/** How often it tells how far it is, in seconds. */
const REPORT_EVERY = 0.2;

/** Most videos are left long before their end. */
const BUFFER = { preferredForwardBufferDuration: 5, minBufferForPlayback: 2.5 };

function setSound(player: VideoPlayer, isOn: boolean): void {
  player.muted = !isOn;
}

function moveTo(player: VideoPlayer, seconds: number): void {
  player.currentTime = seconds;
}

/** In a file of its own, so that the player's code loads with the first video. */
export default function MovingPlayer({
  uri,
  isPaused,
  isMuted,
  isLooping = false,
  startsAt,
  fit = 'fill',
  onReady,
  onWaiting,
  onProgress,
  onEnd,
  style,
}: MovingVideoProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = REPORT_EVERY;
    created.bufferOptions = BUFFER;
    created.loop = isLooping;
    created.muted = isMuted;
    // Left out, an iPhone stops the person's music even for a film without sound.
    created.audioMixingMode = 'auto';
  });

  useEffect(() => {
    if (isPaused) player.pause();
    else if (player.duration > 0 && player.currentTime >= player.duration) player.replay();
    else player.play();
  }, [player, isPaused]);

  useEffect(() => setSound(player, !isMuted), [player, isMuted]);

  const load = useEffectEvent(() => {
    const start = startsAt?.() ?? 0;
    if (start > 0) moveTo(player, start);
  });
  const wait = useEffectEvent((isWaiting: boolean) => onWaiting?.(isWaiting));
  const progress = useEffectEvent(onProgress);
  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    const subscriptions = [
      player.addListener('sourceLoad', () => load()),
      player.addListener('statusChange', ({ status }) => wait(status === 'loading')),
      player.addListener('timeUpdate', ({ currentTime }) => {
        if (player.duration > 0) progress(currentTime / player.duration, currentTime);
      }),
      player.addListener('playToEnd', () => {
        if (!player.loop) end();
      }),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [player]);

  return (
    <VideoView
      player={player as ComponentProps<typeof VideoView>['player']}
      nativeControls={false}
      contentFit={fit}
      // Android's default surface ignores rounded corners and what lies over it.
      surfaceType="textureView"
      onFirstFrameRender={() => {
        const size = player.videoTrack?.size;
        onReady(size && size.width / size.height);
      }}
      style={style}
    />
  );
}
