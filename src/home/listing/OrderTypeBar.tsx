/*
 * Shows the two ordering modes and the clock, and below them the chosen slot, if there is one. The
 * slot lives in the store and only the open sheet is local state, so the bar follows a slot set
 * elsewhere. Changes of slot scroll to the listing only after the interactions they cause, because
 * the rows above it change their height.
 */
import { useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { afterInteractions } from '@/core/afterInteractions';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setPreOrderFilter } from '@/core/store/filterSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { ClockButton } from '@/ui/buttons/ClockButton';
import { ModeButton } from '@/ui/buttons/ModeButton';
import { lazyPart } from '@/ui/frame/lazyPart';

import { LazyScheduledFor } from '../slots/LazyScheduledFor';

const PreOrderModal = lazyPart(() =>
  import('../slots/PreOrderModal').then((file) => file.PreOrderModal),
);

interface Props {
  orderType: OrderingType;
  selectOrderType: (orderType: OrderingType) => void;
  scrollToListing: () => void;
  /** The row of buttons. */
  ref?: Ref<View>;
}

/** Delivery or pickup, now or later. */
export function OrderTypeBar({ orderType, selectOrderType, scrollToListing, ref }: Props) {
  const dispatch = useAppDispatch();
  const slot = useAppSelector(({ filterReducer }) => filterReducer.preOrderFilter);
  const [isScheduling, setIsScheduling] = useState(false);

  // The clock works as a switch: with a slot it clears the slot at once, without one it opens the
  // sheet. The slot itself is not set here.
  const pressClock = () => {
    if (slot) {
      dispatch(setPreOrderFilter(null));
      // The recommendations come back first, which wait for a quiet moment, too.
      afterInteractions(() => afterInteractions(scrollToListing));
      return;
    }
    setIsScheduling(true);
    void combinedEvents('pop_up_shown', {
      Pop_up_type: 'Time slot - popup',
      Pop_up_page: 'Home Screen',
    });
  };

  // Closing comes first, so that the scroll waits for the sheet. Dismissing it through onClose
  // doesn't scroll.
  const proceed = () => {
    setIsScheduling(false);
    // Once the sheet is gone, and with it the recommendations that don't suit the slot.
    afterInteractions(scrollToListing);
  };

  // Android may leave a view that only arranges its children out of the native tree. With
  // collapsable off the row stays there, so whoever holds the ref can measure it.
  return (
    <View style={styles.frame}>
      <View ref={ref} collapsable={false} style={styles.row}>
        {MODES.map(([mode, label]) => (
          <ModeButton
            key={mode}
            isChoice
            isOn={mode === orderType}
            label={label}
            width={percentOfWidth(35)}
            onPress={() => selectOrderType(mode)}
          />
        ))}
        <ClockButton isOn={slot !== null} onPress={pressClock} />
      </View>
      {slot && (
        <View style={styles.slot}>
          <LazyScheduledFor slot={slot} />
        </View>
      )}
      <PreOrderModal
        isVisible={isScheduling}
        onClose={() => setIsScheduling(false)}
        onContinue={proceed}
      />
    </View>
  );
}

/**
 * The constant types keep each mode a literal, which selectOrderType accepts as an OrderingType.
 * The order here is the order of the buttons.
 */
const MODES = [
  ['delivery', strings.lblDelivery],
  ['take_away', strings.lblPickup],
] as const;

const styles = StyleSheet.create({
  frame: { paddingHorizontal: percentOfWidth(5), paddingVertical: percentOfHeight(1) },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  // As high before the words come as after.
  slot: { height: percentOfHeight(1) + fontRatio(16) },
});
