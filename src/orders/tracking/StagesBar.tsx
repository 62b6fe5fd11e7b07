/*
 * Draws an order's progress as a row of coloured pieces with the stage icons laid over it. The
 * colours come from currentStatusStep, two for the way between neighbouring stages, while the
 * icons are placed by percentage of the same width. Both must count the same stages, or the icons
 * would no longer stand where pairs of pieces meet.
 */
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfHeight } from '@/core/tables/windowShare';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import type { StageDetails } from '../trackingTypes';
import { currentStatusStep } from './currentStatusStep';

/** How far the order is between its stages, whose signs stand on the bar. */
export function StagesBar({ details }: { details: StageDetails }) {
  // Four stages give six pieces and signs at 0, 33.3, 66.7 and 100 percent. A single stage would
  // divide 0 by 0, so the divisor is at least 1 and its sign stands at 0.
  const { stages = [] } = details;
  return (
    <View style={styles.bar}>
      <View style={styles.pieces}>
        {currentStatusStep(details).map((color, piece) => (
          <View key={piece} style={[styles.piece, { backgroundColor: color }]} />
        ))}
      </View>
      {stages.map(({ icon }, index) => (
        <View
          key={index}
          style={[styles.stage, { left: `${(100 * index) / Math.max(stages.length - 1, 1)}%` }]}
        >
          {!!icon && (
            <GumletScaledImage source={{ uri: icon }} contentFit="contain" style={styles.icon} />
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The shift by half a sign centres each one on its percentage, and the bar's side margins leave
 * room for the halves that stick out. All of them have to change together, which is why they share
 * this value.
 */
const SIGN = fontRatio(24);

/**
 * The signs are drawn after the pieces and have a white ground, so the bar seems to break off
 * behind each icon.
 */
const styles = StyleSheet.create({
  // The signs of the first and the last stage reach beyond its ends.
  bar: { height: SIGN, marginHorizontal: SIGN / 2, justifyContent: 'center' },
  pieces: { height: percentOfHeight(0.75), flexDirection: 'row' },
  piece: { flex: 1 },
  stage: {
    position: 'absolute',
    width: SIGN,
    height: SIGN,
    marginLeft: -SIGN / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorPalette.pureWhite,
  },
  icon: { width: fontRatio(18), height: fontRatio(18) },
});
