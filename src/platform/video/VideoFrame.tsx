import { Image, type ImageStyle } from 'expo-image';
import { lazy, Suspense } from 'react';
import { Platform, View, type StyleProp } from 'react-native';

import type { VideoFrameProps } from './types';

const PausedPlayer = lazy(() => import('./PausedPlayer'));

/**
 * Android's image view reads the first frame of a file on the device. It has few players to give
 * away, and one picked video more would stay black.
 */
const imageViewShows = (uri: string) => Platform.OS === 'android' && !/^https?:/.test(uri);

/** A video's first frame, standing still. */
export function VideoFrame(props: VideoFrameProps) {
  const { uri, fit, style } = props;
  if (imageViewShows(uri)) {
    return <Image source={uri} contentFit={fit} style={style as StyleProp<ImageStyle>} />;
  }
  return (
    <Suspense fallback={<View style={style} />}>
      <PausedPlayer {...props} />
    </Suspense>
  );
}
