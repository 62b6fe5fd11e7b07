import { ActivityIndicator, StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';

/** Fills a tab whose first people are on their way. */
export const TabSpinner = () => (
  <ActivityIndicator
    accessibilityRole="progressbar"
    accessibilityLabel="Loading"
    size="large"
    color={colorPalette.eggPlant}
    style={styles.spinner}
  />
);

const styles = StyleSheet.create({ spinner: { flex: 1 } });
