/*
 * Draws copies of the ordering buttons where the real ones stand, for one step of the tour. The
 * parent owns the step and the measured spot; a press only hands the next step to `goTo`, so
 * nothing in the store changes here. The two clock steps show the clock alone, the others show the
 * pair of modes, and 'scheduled' adds the line about the slot that the store holds.
 */
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { CLOCK_WIDTH } from '@/ui/buttons/ClockButton';
import { ModeButton } from '@/ui/buttons/ModeButton';
import { TourClock } from '@/ui/buttons/TourClock';

import { LazyScheduledFor } from './LazyScheduledFor';
import type { TourStep } from './tourSteps';

/** Where the real buttons stand on the screen. */
export interface Spot {
  /**
   * The row begins PLATE_EDGE further left and the plate's padding makes up for it: with x at 20
   * the row starts at 14 and the first button at 20 again.
   */
  x: number;
  y: number;
  /**
   * Also decides the gap between the modes. If it is 360, a mode button 126 and the clock 48, then
   * 60 are left, which makes two gaps of 30.
   */
  width: number;
  height: number;
}

interface Props {
  spot: Spot;
  step: TourStep;
  goTo: (step: TourStep) => void;
}

/** The buttons that the step is about. Pressing them changes the step, never the order. */
export function TourCopies({ spot, step, goTo }: Props) {
  // Null while no time is chosen; the line below the plate is then left out even in the step
  // 'scheduled'.
  const slot = useAppSelector(({ filterReducer }) => filterReducer.preOrderFilter);
  const isClock = step === 'clock' || step === 'scheduled';
  return (
    <>
      <View
        style={[
          styles.row,
          { marginLeft: spot.x - PLATE_EDGE, width: spot.width + 2 * PLATE_EDGE },
        ]}
      >
        {isClock ? (
          <View style={[styles.plate, styles.clockPlate]}>
            <TourClock
              isOn={step === 'scheduled'}
              height={spot.height}
              onPress={() => goTo('pick')}
            />
          </View>
        ) : (
          <View style={[styles.plate, styles.modesPlate, { gap: gapOf(spot) }]}>
            <ModeButton
              isChoice
              isOn={step === 'delivery'}
              label={strings.lblDelivery}
              width={percentOfWidth(35)}
              onPress={() => goTo('delivery')}
            />
            <ModeButton
              isChoice
              isOn={step === 'pickup'}
              label={strings.lblPickup}
              width={percentOfWidth(35)}
              onPress={() => goTo('pickup')}
            />
          </View>
        )}
      </View>
      {step === 'scheduled' && slot && (
        <View style={styles.scheduled}>
          <LazyScheduledFor slot={slot} />
        </View>
      )}
    </>
  );
}

/** The three buttons share the width evenly. */
const gapOf = ({ width }: Spot) => (width - 2 * percentOfWidth(35) - CLOCK_WIDTH) / 2;

/** White around the copies. */
export const PLATE_EDGE = 6;

/**
 * Has to stand below PLATE_EDGE, which is read as soon as the module loads.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  plate: { padding: PLATE_EDGE, borderRadius: 8, backgroundColor: colorPalette.white },
  modesPlate: { flexDirection: 'row' },
  clockPlate: { marginLeft: 'auto' },
  scheduled: {
    // Over the real line, and one with the plate above.
    marginTop: 2 - PLATE_EDGE,
    marginHorizontal: percentOfWidth(5),
    paddingBottom: percentOfHeight(1),
    borderRadius: 8,
    backgroundColor: colorPalette.white,
  },
});
