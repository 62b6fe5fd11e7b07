import { StyleSheet, View } from 'react-native';

import type { CoveredProps } from './types';

/** What something else lies over for a while. Fingers don't reach it then, nor do keys and screen readers. */
export const Covered = ({ isCovered, children }: CoveredProps) => (
  <View
    aria-hidden={isCovered}
    // Or a phone would take everything out of it and back.
    collapsable={false}
    style={styles.room}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ room: { flexGrow: 1, flexShrink: 1 } });
