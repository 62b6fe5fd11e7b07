import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

/** Styles that screens share: headings of the sign-in, and what belongs to forms. */
export const screenStyles = StyleSheet.create({
  authTitle: {
    marginTop: percentOfHeight(1),
    ...textStyles.pageTitle,
  },
  lblSubtitleHeading: {
    marginTop: percentOfHeight(1),
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(11),
    color: colorPalette.black,
  },
  TitleText: {
    ...textStyles.label,
  },
  /** The bar at the foot of a form that holds its main button. */
  fixedBottom: {
    alignItems: 'center',
    paddingTop: percentOfWidth(2),
    paddingBottom: fontRatio(12),
    backgroundColor: colorPalette.white,
  },
  spaceHorizontal: { paddingHorizontal: percentOfWidth(5) },
  /** Between the parts of a form. */
  divider: {
    height: 1.5,
    marginVertical: percentOfWidth(5),
    backgroundColor: colorPalette.newLightGrey,
  },

  // Nothing uses the rest.
  safeAreaRoot: { flex: 1, backgroundColor: colorPalette.pureWhite },
  safeAreaRootBlue: { flex: 1, backgroundColor: colorPalette.eggPlant },
  safeAreaRootYellow: { flex: 1, backgroundColor: colorPalette.newYellow },
  baseViewStyle: { flex: 1, backgroundColor: colorPalette.white },
  container: {
    flex: 1,
    paddingHorizontal: percentOfWidth(5),
    paddingTop: percentOfWidth(5),
    backgroundColor: colorPalette.white,
  },
  authContainer: {
    flex: 1,
    marginHorizontal: percentOfWidth(5),
    backgroundColor: colorPalette.white,
  },
  playBtn: {
    width: percentOfHeight(5),
    height: percentOfHeight(5),
    tintColor: colorPalette.white,
  },
});
