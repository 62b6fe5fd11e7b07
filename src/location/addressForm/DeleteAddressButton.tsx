/*
 * Asks before an address is deleted: a press only opens a dialog, and `onDelete` runs from its
 * delete button. Cancel has no handler and so changes nothing. The deletion itself is the caller's
 * work, which shows here through `isBusy`.
 */
import { Image } from 'expo-image';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { showDialog } from '@/platform/dialogs/dialogs';
import { Press } from '@/ui/buttons/Press';

interface Props {
  /**
   * While this is true the button takes no presses, so the question can't be asked a second time,
   * and a spinner replaces the icon.
   */
  isBusy: boolean;
  /** The person has confirmed it. */
  onDelete: () => void;
}

export const DeleteAddressButton = ({ isBusy, onDelete }: Props) => (
  <Press
    accessibilityLabel="Delete address"
    aria-busy={isBusy}
    disabled={isBusy}
    hitSlop={8}
    style={styles.button}
    onPress={() =>
      showDialog({
        title: strings.lblMorsle,
        message: strings.msgAskDeleteAddress,
        buttons: [
          { text: strings.btnCancel, style: 'cancel' },
          { text: strings.btnDelete, style: 'destructive', onPress: onDelete },
        ],
      })
    }
  >
    {isBusy ? (
      <ActivityIndicator size="small" color={colorPalette.eggPlant} />
    ) : (
      <Image source={imageRegistry.deleteIcon} style={styles.icon} contentFit="contain" />
    )}
  </Press>
);

/**
 * The fixed square keeps its size when the spinner takes the icon's place. Where `fontRatio`
 * leaves 32 as it is, the `hitSlop` of 8 on both sides makes 48 to touch.
 */
const styles = StyleSheet.create({
  button: {
    width: fontRatio(32),
    height: fontRatio(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fontRatio(6),
    backgroundColor: colorPalette.newLightYellow,
  },
  icon: { width: fontRatio(18), height: fontRatio(18) },
});
