/*
 * Leaves loading, controls and playback to the browser's own player, which shows the picture
 * uncropped within the box.
 */
import { View } from 'react-native';

import type { VideoFrameProps } from './types';

export const VideoWithControls = ({ uri, style }: Omit<VideoFrameProps, 'fit'>) => (
  <View style={style}>
    <video
      src={uri}
      controls
      autoPlay
      playsInline
      aria-label="Video"
      style={{ width: '100%', height: '100%', objectFit: 'contain' }}
    />
  </View>
);
