import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';

/** What the two pages share on which a guest of the feed signs in. */
export const socialStyles = StyleSheet.create({
  title: {
    fontFamily: fontFamilies.sofiaExtraBold,
    fontSize: fontRatio(46),
    lineHeight: fontRatio(54),
    color: colorPalette.black,
  },
  /** Says under the title what to do. */
  lead: { ...textStyles.strongBody, marginTop: percentOfHeight(10) },
});
