import { useRef } from 'react';
import { StyleSheet, type Animated } from 'react-native';

import { MovingVideo } from '@/platform/video/MovingVideo';
import { useEver } from '@/ui/frame/useEver';

export interface FilmProps {
  uri: string;
  /** The one in view, on a page in view. */
  active: boolean;
  /** In view or beside it. */
  isNear: boolean;
  muteVideo: boolean;
  /** Gets how much has been played, from 0 to 1. */
  played: Animated.Value;
  onReady: (shape?: number) => void;
}

/** A video that is fetched once it comes into view. After that it goes on where it was. */
export function Film({ uri, active, isNear, muteVideo, played, onReady }: FilmProps) {
  const position = useRef(0);
  const wasActive = useEver(active);
  if (!wasActive || !isNear) return null;

  return (
    <MovingVideo
      uri={uri}
      isPaused={!active}
      isMuted={muteVideo}
      isLooping
      fit="contain"
      startsAt={() => position.current}
      onReady={onReady}
      onProgress={(share, seconds) => {
        position.current = seconds;
        if (active) played.setValue(share);
      }}
      style={StyleSheet.absoluteFill}
    />
  );
}
