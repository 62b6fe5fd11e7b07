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
  /** Starts over at its end, which is then not told. */
  isLooping?: boolean;
  /** Asked once the film is known: where to begin, in seconds. */
  startsAt?: () => number;
  /** "fill" stretches it over the box. */
  fit?: 'fill' | 'cover' | 'contain';
  /** Its first picture is there, with its width over its height where that is known. */
  onReady: (shape?: number) => void;
  /** It stands still until more of the film has come, and goes on. */
  onWaiting?: (isWaiting: boolean) => void;
  /** How much has been played, from 0 to 1, and in seconds. */
  onProgress: (share: number, seconds: number) => void;
  onEnd?: () => void;
  /** A browser plays no sound on a page that nobody has touched yet. */
  onRefused?: () => void;
  style?: StyleProp<ViewStyle>;
}
