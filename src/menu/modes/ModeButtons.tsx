/*
 * Lays out a row with one place for delivery and one for pickup, followed by whatever is passed as
 * children. A mode found in `offered` becomes a button that hands its mode to `onChoose`; a mode
 * that isn't there becomes a block of the same width, so the row keeps its shape. The choice
 * itself lives with the parent: which button is on follows from `mode` at each render. Only the
 * block for a mode that isn't offered keeps state, the spot of its tooltip, set at a touch and
 * cleared on closing.
 */
import { Image } from 'expo-image';
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { ModeButton } from '@/ui/buttons/ModeButton';
import { Press } from '@/ui/buttons/Press';
import { Tooltip, type Spot } from '@/ui/widgets/Tooltip';

interface Props {
  /** What the outlet offers. */
  offered: readonly OrderingType[];
  /**
   * The empty string equals neither entry of `MODES`, so no button is on until a mode is known.
   */
  mode: OrderingType | '';
  onChoose: (mode: OrderingType) => void;
  /** Told at a touch on the place of pickup, when the outlet has none. */
  whyNoPickup?: string;
  /** The clock, for outlets that take orders for later. */
  children?: ReactNode;
}

/** Delivery or pickup, as far as the outlet offers them. */
export const ModeButtons = ({ offered, mode, onChoose, whyNoPickup, children }: Props) => (
  <View style={[styles.row, !children && styles.withoutClock]}>
    {MODES.map(([one, label]) =>
      offered.includes(one) ? (
        <ModeButton
          key={one}
          isChoice
          isOn={one === mode}
          label={label}
          width={WIDTH}
          onPress={() => onChoose(one)}
        />
      ) : (
        <MissingMode
          key={one}
          label={label}
          reason={one === 'take_away' ? whyNoPickup : undefined}
        />
      ),
    )}
    {children}
  </View>
);

/** A way to order that the outlet doesn't offer. A touch tells so, if there is something to tell. */
function MissingMode({ label, reason }: { label: string; reason?: string }) {
  // The tooltip needs the block's place in the window, which can only be measured on the mounted
  // view. It is measured at each touch, because scrolling may have moved the block since the last
  // one.
  const block = useRef<View>(null);
  // Doubles as the open flag: undefined means that no tooltip is shown, and `aria-expanded`
  // follows it.
  const [spot, setSpot] = useState<Spot>();
  return (
    <>
      <Press
        ref={block}
        disabled={!reason}
        aria-expanded={reason ? spot !== undefined : undefined}
        onPress={() =>
          block.current?.measureInWindow((x, y, width, height) => setSpot({ x, y, width, height }))
        }
        style={styles.missing}
      >
        <Text style={styles.missingLabel}>{label}</Text>
      </Press>
      {spot && (
        <Tooltip spot={spot} placement="top" color="#FFEBEB" onClose={() => setSpot(undefined)}>
          <View style={styles.reason}>
            <Image source={imageRegistry.beanLoader} style={styles.bean} contentFit="contain" />
            <Text style={styles.reasonText}>{reason}</Text>
          </View>
        </Tooltip>
      )}
    </>
  );
}

/**
 * The order here is the order on the screen. `as const` keeps the modes as literal types, so that
 * they pass as `OrderingType` in `includes` and `onChoose`.
 */
const MODES = [
  ['delivery', strings.lblDelivery],
  ['take_away', strings.lblPickup],
] as const;

/**
 * Two places take 72 of 100 shares. In the frame of `OrderMode`, with 5 on either side, 18 remain
 * for the clock and the gaps.
 */
const WIDTH = percentOfWidth(36);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  withoutClock: { paddingHorizontal: percentOfWidth(5) },
  missing: {
    width: WIDTH,
    height: percentOfHeight(5.3) - 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colorPalette.silver,
  },
  missingLabel: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(17),
    color: colorPalette.white,
  },
  reason: { flexDirection: 'row', alignItems: 'center', gap: percentOfWidth(2) },
  bean: { width: fontRatio(32), height: fontRatio(32) },
  reasonText: {
    flexShrink: 1,
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: percentOfHeight(1.5),
    color: colorPalette.meatRed,
  },
});
