import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';

/** What people write in posts, questions and the names of lists. */
export const { postText } = StyleSheet.create({
  postText: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(20),
    color: colorPalette.darkBlack,
  },
});
