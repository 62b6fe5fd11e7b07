import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { SolidShadowWrapper } from '@/ui/buttons/SolidShadowWrapper';

const LARGE = fontRatio(8);
const SMALL = fontRatio(6);
const GAP = fontRatio(4);

/** From one dot of a column to the next. */
export const INDICATOR_STEP = LARGE + GAP;

/** A dot of the column that counts the offers. */
export const Indicator = ({ isSelected }: { isSelected: boolean }) => (
  <View style={styles.place}>
    {isSelected ? (
      <SolidShadowWrapper shadowWidth={1} shadowRadius={LARGE}>
        <View style={[styles.dot, styles.selected]} />
      </SolidShadowWrapper>
    ) : (
      <View style={styles.dot} />
    )}
  </View>
);

const styles = StyleSheet.create({
  // The first one begins in the middle of the column.
  place: {
    top: fontRatio(10),
    height: LARGE,
    marginBottom: GAP,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {
    width: SMALL,
    height: SMALL,
    borderWidth: 1,
    borderColor: colorPalette.black,
    borderRadius: SMALL / 2,
    backgroundColor: colorPalette.newLightYellow,
  },
  selected: {
    width: LARGE,
    height: LARGE,
    borderRadius: LARGE / 2,
    backgroundColor: colorPalette.newYellow,
  },
});
