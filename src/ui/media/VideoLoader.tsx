import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';

/** A veil over a video that hasn't come yet. */
export const VideoLoader = ({ isMoving }: { isMoving: boolean }) => (
  <View pointerEvents="none" style={styles.veil}>
    {isMoving && <VectorAnimation source={imageRegistry.videoLoader} style={styles.loader} />}
  </View>
);

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000066',
  },
  loader: { width: fontRatio(64), height: fontRatio(64) },
});
