import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';

interface Props {
  isMoving: boolean;
  isVeiled?: boolean;
}

/** Lies over a video that hasn't come yet. */
export const VideoLoader = ({ isMoving, isVeiled = false }: Props) => (
  <View pointerEvents="none" style={[styles.box, isVeiled && styles.veil]}>
    {isMoving && <VectorAnimation source={imageRegistry.videoLoader} style={styles.loader} />}
  </View>
);

const styles = StyleSheet.create({
  box: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: '#00000066' },
  loader: { width: fontRatio(64), height: fontRatio(64) },
});
