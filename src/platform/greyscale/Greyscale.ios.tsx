import { StyleSheet, View } from 'react-native';

import type { GreyscaleProps } from './types';

/**
 * iOS has no greyscale filter for views. A grey layer that gives its saturation (none) to what lies
 * under it has the same effect, and leaves a white page around round corners white.
 */
export const Greyscale = ({ isOn, children }: GreyscaleProps) => (
  <View>
    {children}
    {isOn && <View pointerEvents="none" style={styles.layer} />}
  </View>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'grey', mixBlendMode: 'saturation' },
});
