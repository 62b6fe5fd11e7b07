import { ActivityIndicator, StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { Page } from '@/ui/frame/Page';

/** For the moment until it is known what profile somebody has. */
export const ProfileWait = () => (
  <Page style={styles.page}>
    <ActivityIndicator accessibilityLabel="Loading" color={colorPalette.eggPlant} />
  </Page>
);

const styles = StyleSheet.create({ page: { justifyContent: 'center' } });
