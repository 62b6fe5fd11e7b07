/*
 * Shows a sheet in which the user picks a time slot and confirms it. The outer component supplies
 * the frame and the close button, the inner one owns the picker state and the confirm button. On
 * confirming, the picker applies the slot first and then the parent is told, so closing the sheet
 * after a choice is up to the parent.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { PreOrderFilter } from '@/core/store/types';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { DashBorder } from '@/ui/loader/DashBorder';
import { popupStyles } from '@/ui/loader/popupStyles';
import { SlidingSheet } from '@/ui/media/SlidingSheet';

import { SlotPicker } from './SlotPicker';
import { useSlotPicker } from './useSlotPicker';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  /** Gets the slot, by which the lists are narrowed already. */
  onContinue: (slot: PreOrderFilter) => void;
}

/** The sheet that schedules the order for later. */
export function PreOrderModal({ isVisible, onClose, onContinue }: Props) {
  return (
    <SlidingSheet isVisible={isVisible} onDismiss={onClose}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        hitSlop={10}
        onPress={onClose}
        style={popupStyles.closePopupImageView}
      >
        <Image source={imageRegistry.popupClose} style={styles.close} />
      </Pressable>
      <Schedule onContinue={onContinue} />
    </SlidingSheet>
  );
}

/**
 * The hook is called in here and not in the sheet's owner, so the picker's state lasts as long as
 * the sheet keeps this child mounted.
 */
function Schedule({ onContinue }: Pick<Props, 'onContinue'>) {
  const picker = useSlotPicker();

  const proceed = () => {
    // Sent before the slot is applied, so it counts presses and not successful choices.
    void combinedEvents('button_clicked', {
      Button_source: 'Time Slot Modal',
      Button_title: strings.btnProceedWithSlot,
    });
    // When apply gives nothing back, the parent is not called and the sheet stays open for another
    // try.
    const slot = picker.apply();
    if (slot) onContinue(slot);
  };

  // The button is disabled until the picker has a slotId, so proceed is normally reached with a
  // choice made.
  return (
    <View style={[popupStyles.whitebox, styles.box]}>
      <Text accessibilityRole="header" style={popupStyles.popupHeading}>
        {strings.lblScheduleOrder}
      </Text>
      <DashBorder />
      <SlotPicker picker={picker} onChoose={picker.chooseSlot} height={percentOfHeight(38)} />
      <View style={styles.foot}>
        <PrimaryButton
          label={strings.btnProceedWithSlot}
          disabled={!picker.slotId}
          width={percentOfWidth(80)}
          onPress={proceed}
        />
      </View>
    </View>
  );
}

/**
 * In the style array box comes after the shared whitebox, so its full width and zero margin win
 * over whatever that sets.
 */
const styles = StyleSheet.create({
  box: { width: '100%', marginLeft: 0 },
  close: { width: popupStyles.closeImage.width, height: popupStyles.closeImage.height },
  foot: { alignItems: 'center', paddingTop: percentOfHeight(2) },
});
