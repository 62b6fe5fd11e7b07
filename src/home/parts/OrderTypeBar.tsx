/*
 * Lets the user switch between delivery and pickup, and order for now or for a later slot. The
 * mode belongs to the parent: it arrives as a prop and changes go back through a callback. The
 * slot lives in the store, and local state only tells whether the scheduling sheet is open. The
 * clock clears a stored slot or opens the sheet, and the sheet hands its slot to a handler here
 * that closes it and scrolls to the listing.
 */
import { useState, type Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setPreOrderFilter } from '@/core/store/filterSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { OrderingType, PreOrderFilter } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { ClockButton } from '@/ui/buttons/ClockButton';
import { ModeButton } from '@/ui/buttons/ModeButton';

import { PreOrderModal } from './PreOrderModal';
import { slotText } from '../slots';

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
  // Null stands for an order for now. The lit clock and the line of text below the row both follow
  // this value, so clearing it in the store turns off both.
  const slot = useAppSelector(({ filterReducer }) => filterReducer.preOrderFilter);
  const [isScheduling, setIsScheduling] = useState(false);

  // Works as a toggle: with a slot stored, a press only removes it and returns before the sheet
  // can open. Changing a slot therefore takes one press to clear the old one and a second to pick
  // the next. The event goes out only when the sheet opens.
  const pressClock = () => {
    if (slot) {
      dispatch(setPreOrderFilter(null));
      scrollToListing();
      return;
    }
    setIsScheduling(true);
    void combinedEvents('pop_up_shown', {
      Pop_up_type: 'Time slot - popup',
      Pop_up_page: 'Home Screen',
    });
  };

  // Does not store the slot, since the sheet has applied it before calling; what is left is to
  // close, scroll and report.
  const proceed = ({ pre_order_start_time: start, pre_order_end_time: end }: PreOrderFilter) => {
    setIsScheduling(false);
    scrollToListing();
    void combinedEvents('select_time_slot', {
      Time_slot: `${slotText(start)} ${slotText(end)}`,
      Select_time_source: 'Home Screen',
    });
  };

  // A press on the mode that is already on calls selectOrderType as well, so the parent has to
  // cope with an unchanged value.
  return (
    <View style={styles.frame}>
      <View ref={ref} collapsable={false} style={orderTypeStyles.row}>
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
        <Text numberOfLines={1} adjustsFontSizeToFit style={orderTypeStyles.scheduled}>
          {strings.lblScheduleFor}: {slotText(slot.pre_order_start_time)}
        </Text>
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
 * The const assertion keeps each mode a literal type, which selectOrderType needs; as plain
 * strings they would not compile. The order here is the order on screen.
 */
const MODES = [
  ['delivery', strings.lblDelivery],
  ['take_away', strings.lblPickup],
] as const;

const styles = StyleSheet.create({
  frame: { paddingHorizontal: percentOfWidth(5), paddingVertical: percentOfHeight(1) },
});

/** Shared with the tour, which shows copies of the buttons in their places. */
export const orderTypeStyles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  scheduled: {
    marginTop: percentOfHeight(1),
    textAlign: 'center',
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(16),
    color: colorPalette.black,
  },
});
