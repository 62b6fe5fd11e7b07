import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoFrameProps {
  uri: string;
  /** "cover" fills the box and crops what doesn't fit. */
  fit?: 'cover' | 'contain';
  style?: StyleProp<ViewStyle>;
}

export interface MovingVideoProps {
  uri: string;
  isPaused: boolean;
  isMuted: boolean;
  /** Its first picture is there, and it plays from the start. */
  onReady: () => void;
  /** It stands still until more of the film has come, and goes on. */
  onWaiting: (isWaiting: boolean) => void;
  /** How much has been played, from 0 to 1. */
  onProgress: (share: number) => void;
  onEnd: () => void;
  /** A browser plays no sound on a page that nobody has touched yet. */
  onRefused: () => void;
  /** The video is stretched over it. */
  style?: StyleProp<ViewStyle>;
}
