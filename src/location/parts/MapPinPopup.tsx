/*
 * Shows a message box at the bottom of a modal, with a heading, a text and one button. The cross,
 * a tap beside the box and the system's own request to close all end in onClose, while the button
 * alone calls onPress. It keeps no state of its own, so it stays open until the parent stops
 * rendering it.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { DashBorder } from '@/ui/loader/DashBorder';
import { popupStyles } from '@/ui/loader/popupStyles';

interface Props {
  heading: string;
  /**
   * Rendered inside a Text, so it should be a string or inline text.
   */
  children: ReactNode;
  button: string;
  /**
   * Does not close the popup by itself; the parent has to do that too if it is wanted.
   */
  onPress: () => void;
  onClose: () => void;
}

/** Stops at the map with a message and one way on. */
export function MapPinPopup({ heading, children, button, onPress, onClose }: Props) {
  // The modal reaches under the system's navigation bar, so the bottom inset is added to the
  // padding to keep the box clear of it.
  const { bottom } = useSafeAreaInsets();
  // The pressable that fills the screen comes first, so the cross and the box lie above it and a
  // tap on the box does not close. It is hidden from screen readers because the labelled cross
  // does the same.
  return (
    <Modal
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <View style={[styles.backdrop, { paddingBottom: bottom + fontRatio(10) }]}>
        <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={12}
          style={popupStyles.closePopupImageView}
          onPress={onClose}
        >
          <Image source={imageRegistry.popupClose} style={styles.close} />
        </Pressable>
        <View style={popupStyles.whitebox}>
          <Text accessibilityRole="header" style={popupStyles.popupHeading}>
            {heading}
          </Text>
          <DashBorder />
          <Text style={[popupStyles.messageText, styles.message]}>{children}</Text>
          <PrimaryButton noDebounce label={button} width={percentOfWidth(86)} onPress={onPress} />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: colorPalette.modalBackground },
  close: { width: percentOfHeight(3.5), height: percentOfHeight(3.5) },
  message: {
    marginTop: fontRatio(14),
    marginBottom: fontRatio(20),
    lineHeight: percentOfHeight(2.6),
  },
});
