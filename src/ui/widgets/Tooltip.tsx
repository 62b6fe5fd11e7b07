/*
 * Places a bubble with an arrow above or below a measured spot, in a layer over the page. The spot
 * and the window's size give the side, then the bubble's left edge, then the arrow's place within
 * the bubble. A full-size press area lies under the bubble and calls onClose, and the owner must
 * then stop rendering the tooltip.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type ColorValue } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { ModalLayer } from '@/ui/popups/ModalLayer';

/** Where something stands in the window. */
export interface Spot {
  x: number;
  y: number;
  width: number;
  height: number;
}

export type Placement = 'top' | 'bottom';

interface Props {
  /** What the bubble points at. */
  spot: Spot;
  placement: Placement;
  color?: ColorValue;
  onClose: () => void;
  children: ReactNode;
}

/** A bubble beside a control. A touch anywhere else closes it. */
export function Tooltip({
  spot,
  placement,
  color: backgroundColor = colorPalette.pureWhite,
  onClose,
  children,
}: Props) {
  const window = useWindowDimensions();

  // Near an edge of the screen it opens on the other side.
  const roomAbove = spot.y;
  const roomBelow = window.height - spot.y - spot.height;
  // The wanted side is given up only if it has less than 140 and the other side has more. In a
  // window 800 high, a spot at y 100 and 20 high has 100 above and 680 below, so 'top' opens
  // below.
  const isTop =
    placement === 'top'
      ? roomAbove >= NEEDED_ROOM || roomAbove >= roomBelow
      : roomBelow < NEEDED_ROOM && roomBelow < roomAbove;

  const middle = spot.x + spot.width / 2;
  // Centred on the spot, but kept MARGIN away from both window edges.
  const left = Math.min(Math.max(middle - WIDTH / 2, MARGIN), window.width - WIDTH - MARGIN);
  // The arrow follows the spot even when the bubble was pushed aside, but stays off the rounded
  // corners. With WIDTH 240 and left 148, a middle of 365 gives 365 - 148 - 5 = 212, within 8 to
  // 222.
  const arrowLeft = Math.min(Math.max(middle - left - ARROW / 2, CORNER), WIDTH - CORNER - ARROW);

  return (
    <ModalLayer animationType="fade" onClose={onClose}>
      <Press accessibilityLabel="Close" style={StyleSheet.absoluteFill} onPress={onClose} />
      <View
        accessibilityViewIsModal
        style={[
          styles.bubble,
          { left, backgroundColor },
          isTop
            ? { bottom: window.height - spot.y + ARROW }
            : { top: spot.y + spot.height + ARROW },
        ]}
      >
        <View
          style={[
            styles.arrow,
            { left: arrowLeft, backgroundColor },
            isTop ? styles.pointsDown : styles.pointsUp,
          ]}
        />
        {children}
      </View>
    </ModalLayer>
  );
}

const WIDTH = percentOfWidth(60);
const MARGIN = percentOfWidth(3);
/**
 * Side of the arrow's square and also the gap to the spot. Turned by 45 degrees and centred on the
 * bubble's edge, it sticks out about 7, so it doesn't touch the spot.
 */
const ARROW = 10;
const CORNER = 8;
const NEEDED_ROOM = 140;

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    width: WIDTH,
    padding: percentOfWidth(3),
    borderRadius: CORNER,
    boxShadow: '0 2px 14px rgba(0, 0, 0, 0.25)',
  },
  arrow: {
    position: 'absolute',
    width: ARROW,
    height: ARROW,
    transform: [{ rotate: '45deg' }],
  },
  pointsDown: { bottom: -ARROW / 2 },
  pointsUp: { top: -ARROW / 2 },
});
