import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MovingVideoProps } from './types';

export function MovingVideo({
  uri,
  isPaused,
  isMuted,
  onReady,
  onWaiting,
  onProgress,
  onEnd,
  onRefused,
  style,
}: MovingVideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  const refuse = useEffectEvent((error: unknown) => {
    // A pause that comes before the first picture ends the attempt, too.
    if (error instanceof DOMException && error.name === 'NotAllowedError') onRefused();
  });

  useEffect(() => {
    if (isPaused) video.current?.pause();
    else video.current?.play().catch((error) => refuse(error));
  }, [isPaused]);

  return (
    <View style={[styles.frame, style]}>
      <video
        ref={video}
        src={uri}
        muted={isMuted}
        playsInline
        preload="auto"
        tabIndex={-1}
        onLoadedData={onReady}
        onWaiting={() => onWaiting(true)}
        onPlaying={() => onWaiting(false)}
        onTimeUpdate={({ currentTarget: { currentTime, duration } }) => {
          if (duration > 0) onProgress(currentTime / duration);
        }}
        onEnded={onEnd}
        style={{ width: '100%', height: '100%', objectFit: 'fill' }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
