import { StyleSheet } from 'react-native';

import { colorPalette } from './colors';
import { percentOfHeight } from './windowShare';

const thinBorder = percentOfHeight(0.1);
const thickBorder = percentOfHeight(0.4);
const borderRadius = percentOfHeight(0.8);

const styles = StyleSheet.create({
  selected: {
    borderLeftWidth: thinBorder,
    borderTopWidth: thinBorder,
    borderBottomWidth: thickBorder,
    borderRightWidth: thickBorder,
    borderRadius,
    borderColor: colorPalette.black,
    backgroundColor: colorPalette.newYellow,
  },
  unselected: {
    borderWidth: thinBorder,
    borderRadius,
    borderColor: colorPalette.newSilver,
    backgroundColor: colorPalette.white,
  },
});

/** A selected chip or toggle, and the button that confirms a deletion: it stands on a solid edge. */
export const selectedStateBorder = styles.selected;

/** A chip or toggle that isn't selected. */
export const unSelectedStateBorder = styles.unselected;

/** Where a shadow falls. Nothing uses it. */
export const shadowOffsert = {
  Bottom: { width: 0, height: 10 },
  Top: { width: 0, height: -10 },
  Right: { width: 10, height: 0 },
  Left: { width: -10, height: 10 },
  BottomRight: { width: 3, height: 3 },
} as const;
