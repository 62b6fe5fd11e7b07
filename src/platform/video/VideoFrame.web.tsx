import { StyleSheet, View } from 'react-native';

import type { VideoFrameProps } from './types';

/** Safari draws nothing of a paused video until it is sent to a moment just after the start. */
const FIRST_MOMENT = 0.001;

export function VideoFrame({ uri, fit = 'cover', style }: VideoFrameProps) {
  return (
    <View style={[styles.frame, style]}>
      <video
        src={uri}
        muted
        playsInline
        preload="metadata"
        aria-hidden
        tabIndex={-1}
        onLoadedMetadata={({ currentTarget }) => {
          currentTarget.currentTime = FIRST_MOMENT;
        }}
        style={{ width: '100%', height: '100%', objectFit: fit }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
