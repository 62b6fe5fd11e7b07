/*
 * Plays a film in a bare video element and hands the element's events on to the callbacks in its
 * props. One effect decides between playing and pausing, from `isPaused` and the page's visibility
 * together; another ends the download once the element is gone.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MovingVideoProps } from './types';

export function MovingVideo({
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
  onRefused,
  style,
}: MovingVideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  const refuse = useEffectEvent((error: unknown) => {
    // A pause that comes before the first picture ends the attempt, too.
    if (error instanceof DOMException && error.name === 'NotAllowedError') onRefused?.();
  });

  useEffect(() => {
    const obey = () => {
      // As on phones, nothing plays behind another tab.
      if (isPaused || document.hidden) video.current?.pause();
      else video.current?.play().catch((error) => refuse(error));
    };
    obey();
    document.addEventListener('visibilitychange', obey);
    return () => document.removeEventListener('visibilitychange', obey);
  }, [isPaused]);

  // An element that has left the page goes on fetching its film.
  useEffect(() => {
    // Held here because React has already emptied the ref when the cleanup runs on unmounting.
    const element = video.current;
    return () => {
      // React's StrictMode also runs this cleanup while the element stays in the page: its `src`
      // must survive that, as React wouldn't set it again.
      if (!element || element.isConnected) return;
      element.removeAttribute('src');
      element.load();
    };
  }, []);

  return (
    <View style={[styles.frame, style]}>
      <video
        ref={video}
        src={uri}
        muted={isMuted}
        loop={isLooping}
        playsInline
        preload="auto"
        tabIndex={-1}
        onLoadedMetadata={({ currentTarget }) => {
          const start = startsAt?.() ?? 0;
          if (start > 0) currentTarget.currentTime = start;
        }}
        onLoadedData={({ currentTarget: { videoWidth, videoHeight } }) =>
          onReady(videoWidth / videoHeight || undefined)
        }
        onWaiting={() => onWaiting?.(true)}
        onPlaying={() => onWaiting?.(false)}
        onTimeUpdate={({ currentTarget: { currentTime, duration } }) => {
          // Until the length is known it is NaN, which fails this test. At 3 of 12 seconds the
          // share is 0.25.
          if (duration > 0) onProgress(currentTime / duration, currentTime);
        }}
        onEnded={onEnd}
        style={{ width: '100%', height: '100%', objectFit: fit }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
