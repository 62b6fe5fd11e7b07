import { StyleSheet } from 'react-native';

import { colorPalette } from './colors';
import { fontRatio } from './fontRatio';
import { fontFamilies } from './fonts';
import { percentOfWidth } from './windowShare';

/** The mobile-number field of the login screen: "+91", a line, the input. */
export const loginStyles = StyleSheet.create({
  borderTopStyle: { height: fontRatio(40), width: fontRatio(40) },
  actionSection: { flexDirection: 'row', justifyContent: 'center' },
  viewMain: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: fontRatio(42),
    maxHeight: fontRatio(42),
    borderWidth: 1,
    borderColor: colorPalette.silver,
    borderRadius: fontRatio(4),
  },
  countryCode: {
    marginLeft: percentOfWidth(3),
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(14),
  },
  viewSeparator: {
    width: 1.4,
    height: fontRatio(28),
    marginHorizontal: percentOfWidth(3),
    backgroundColor: colorPalette.silverWithOpacity,
  },
  txtNumberInput: {
    flex: 1,
    // An input brings padding of its own on Android.
    padding: 0,
    borderWidth: 0,
    letterSpacing: 0,
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(14),
  },
});
