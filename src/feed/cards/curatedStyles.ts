import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';

/** What the cards of curated lists and restaurants share. */
export const curatedStyles = StyleSheet.create({
  card: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: fontRatio(12),
    backgroundColor: colorPalette.pureWhite,
  },
  facts: { flex: 1, padding: fontRatio(10) },
  name: { ...textStyles.label },
});
