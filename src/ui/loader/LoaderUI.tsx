import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';

/** Dims the app and takes every touch. `MainNavigator` keeps keys and screen readers out. */
export function LoaderUI() {
  return (
    <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.overlay}>
      <ActivityIndicator size="large" color={colorPalette.pureWhite} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 999999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000075',
  },
});
