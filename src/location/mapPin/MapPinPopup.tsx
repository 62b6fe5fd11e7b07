/*
 * Gives the map's popups their common form: a heading, a message and one wide button in a sheet
 * from the bottom. It is up as long as it is rendered, so its users decide when it appears.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { popupStyles } from '@/ui/popups/popupStyles';

interface Props {
  heading: string;
  /**
   * Rendered inside a Text, so it should be a string or a nested Text.
   */
  children: ReactNode;
  button: string;
  onPress: () => void;
  onClose: () => void;
}

/** Stops at the map with a message and one way on. */
export const MapPinPopup = ({ heading, children, button, onPress, onClose }: Props) => (
  <BottomPopup heading={heading} onClose={onClose}>
    <Text style={[popupStyles.messageText, styles.message]}>{children}</Text>
    <PrimaryButton noDebounce label={button} width={percentOfWidth(86)} onPress={onPress} />
  </BottomPopup>
);

/**
 * Only spacing is set here; it comes after the shared message style and wins over it.
 */
const styles = StyleSheet.create({
  message: {
    marginTop: fontRatio(14),
    marginBottom: fontRatio(20),
    lineHeight: percentOfHeight(2.6),
  },
});
