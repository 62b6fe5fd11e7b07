import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';

/** What the steps of making a list have in common. */
export const formStyles = StyleSheet.create({
  footer: {
    alignItems: 'center',
    paddingVertical: fontRatio(12),
    backgroundColor: colorPalette.pureWhite,
  },
});
