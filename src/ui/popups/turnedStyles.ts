import { StyleSheet } from 'react-native';

import { percentOfWidth } from '@/core/tables/windowShare';

/** Of pop-ups on a phone that lies on its side. */
export const turnedStyles = StyleSheet.create({
  /** As wide as upright, in the middle, and never higher than the window. */
  card: { flexShrink: 1, alignSelf: 'center', width: percentOfWidth(100) },
});
