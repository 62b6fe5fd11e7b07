/*
 * Lets the person choose a time slot in a sliding sheet and narrows the lists to it. PreOrderModal
 * supplies the frame and its ways out, while Schedule holds the picker and the button. Pressing
 * the button applies the slot first, then tells the parent to go on, then reports the slot.
 */
import { StyleSheet, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { slotText } from '@/listings/slots/slots';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { PopupCard } from '@/ui/popups/PopupCard';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';
import { SlotPicker } from '@/ui/widgets/SlotPicker';

import { useSlotPicker } from './useSlotPicker';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  /** The lists are narrowed to the slot already. */
  onContinue: () => void;
}

/** The sheet that schedules the order for later. */
export function PreOrderModal({ isVisible, onClose, onContinue }: Props) {
  return (
    <SlidingSheet isVisible={isVisible} onDismiss={onClose}>
      <PopupCard hasList heading={strings.lblScheduleOrder} onClose={onClose}>
        <Schedule onContinue={onContinue} />
      </PopupCard>
    </SlidingSheet>
  );
}

/**
 * The picker's state lives inside the sheet's content, so the parent learns of a slot only through
 * onContinue, which carries no value.
 */
function Schedule({ onContinue }: Pick<Props, 'onContinue'>) {
  const picker = useSlotPicker();

  const proceed = () => {
    void combinedEvents('button_clicked', {
      Button_source: 'Time Slot Modal',
      Button_title: strings.btnProceedWithSlot,
    });
    // The slot has to be applied before onContinue, whose caller counts on narrowed lists. When
    // apply gives nothing back, the sheet stays as it is and only the click has been reported.
    const slot = picker.apply();
    if (!slot) return;
    onContinue();
    const { pre_order_start_time: start, pre_order_end_time: end } = slot;
    // The start and end are joined by a single space, in the wording of slotText.
    void combinedEvents('select_time_slot', {
      Time_slot: `${slotText(start)} ${slotText(end)}`,
      Select_time_source: 'Home Screen',
    });
  };

  return (
    <>
      <SlotPicker picker={picker} onChoose={picker.chooseSlot} height={percentOfHeight(38)} />
      <View style={styles.foot}>
        <PrimaryButton
          label={strings.btnProceedWithSlot}
          disabled={!picker.slotId}
          width={percentOfWidth(86)}
          onPress={proceed}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  foot: { alignItems: 'center', paddingTop: percentOfHeight(2) },
});
