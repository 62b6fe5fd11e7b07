/*
 * Shows a pop-up in which a day and a slot are picked and then confirmed. The picker state comes
 * from useMenuSlots and starts from the slot that the open order has now. A press on a slot
 * changes that state alone; the caller hears of it when the button hands both ids to onContinue.
 */
import { StyleSheet, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { OrderingType } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { SlotPicker } from '@/ui/widgets/SlotPicker';

import { usePresentSlot } from './presentSlot';
import { useMenuSlots } from './useMenuSlots';

interface Props {
  restaurant_id: number;
  deliveryMethod: OrderingType;
  onClose: () => void;
  onContinue: (slotId: string, dayId: string) => void;
}

/** Chooses a day and a slot to order for, for as long as it is mounted. */
export function ScheduleOrder({
  restaurant_id: merchantId,
  deliveryMethod,
  onClose,
  onContinue,
}: Props) {
  const picker = useMenuSlots(merchantId, deliveryMethod, usePresentSlot());
  const { day, slotId } = picker;

  const proceed = () => {
    // The button is disabled by the slot alone. This check covers the day too and narrows both to
    // defined values for the call below.
    if (!day || !slotId) return;
    void combinedEvents('button_clicked', {
      Button_source: 'Schedule Order Modal',
      Button_title: strings.btnProceedWithSlot,
    });
    // Slot first, then day: both are strings, so swapped arguments would still compile.
    onContinue(slotId, day.id);
  };

  return (
    <BottomPopup hasList heading={`${strings.lblScheduleOrder}:`} onClose={onClose}>
      <SlotPicker picker={picker} onChoose={picker.chooseSlot} height={percentOfHeight(38)} />
      <View style={styles.foot}>
        <PrimaryButton
          label={strings.btnProceedWithSlot}
          disabled={!slotId}
          width={percentOfWidth(85)}
          onPress={proceed}
        />
      </View>
    </BottomPopup>
  );
}

const styles = StyleSheet.create({
  foot: { alignItems: 'center', paddingTop: percentOfHeight(2) },
});
